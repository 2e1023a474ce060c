/*
 * Supplies the asset path and camera group with which AbsShowPopupCmd shows the item tooltip.
 */
namespace Vitrail.Lobby;

public sealed class ShowItemTooltipPopupCmd : AbsShowPopupCmd<ItemTooltipPopup, ShowItemTooltipParameter>
{
    protected override string GetAssetPath() => AssetPaths.ITEM_TOOLTIP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
