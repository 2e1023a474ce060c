/*
 * Builds the tooltip tree: a bubble around a fixed row of MaxItems hidden cells, 76 units each.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.MULTIPLE_ITEM_TOOLTIP_POPUP)]
internal sealed class MultipleItemTooltipPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Tooltip("MultipleItemTooltipPopup", Kit.Items("itemViews", MultipleItemTooltipPopup.MaxItems, 76))
            .With(new MultipleItemTooltipPopup());
}
