/*
 * Opens the buy popup from its asset path, in the UI_3 camera group.
 */
namespace Vitrail.Events;

public sealed class RecurringEventShowBuyItemPopupCmd : AbsShowPopupCmd<RecurringEventBuyItemScrollPopup, BuyShopItemParamter>
{
    protected override string GetAssetPath() => AssetPaths.RECURRING_EVENT_BUY_ITEM_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
