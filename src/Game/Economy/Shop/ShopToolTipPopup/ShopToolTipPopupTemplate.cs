/*
 * Builds the reward tooltip with its text and the small "anchor" that ShopToolTipPopup moves.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_TOOLTIP_POPUP)]
internal sealed class ShopToolTipPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Tooltip("ShopTooltipPopup", Kit.Text("lb_des").Width(300)).With(Kit.Group("anchor", 2, 2)).With(new ShopToolTipPopup());
}
