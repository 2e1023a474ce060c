/*
 * Opens the refresh question on its signal; the asset path must stay the one in the attribute of
 * ShopVendorRefreshConfirmPopupTemplate.
 */
namespace Vitrail.Economy;

public sealed class ShowShopVendorRefreshConfirmPopupSignal : Signal;

public sealed class ShowShopVendorRefreshConfirmPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<ShopVendorRefreshConfirmPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.SHOP_VENDOR_REFRESH_CONFIRM_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
