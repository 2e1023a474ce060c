/*
 * Builds the celebration dialog around a helmet medal and attaches the popup to it. The button is
 * named btnClose to match the popup's [Child] field.
 */
namespace Vitrail.Events;

[Template(AssetPaths.HIGHLIGHT_UNIQUE_ITEM_POPUP)]
internal sealed class HighlightUniqueItemPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog(
                "HighlightUniqueItemPopup",
                "FESTIVAL_NEW_HERO",
                Kit.Group("picture", 300, 300)
                    .With(Kit.Rose("window", 300), Kit.Medal("medal", 130).With(Kit.Icon("sp_hero", "helmet", 90))),
                Kit.Button("btnClose", "BTN_CONTINUE")
            )
            .With(new HighlightUniqueItemPopup());
}
