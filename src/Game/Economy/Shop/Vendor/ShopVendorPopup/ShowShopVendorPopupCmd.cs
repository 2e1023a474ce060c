/*
 * Opens the vendor popup and reports the view to the metrics. GetAssetPath returns the same path
 * that ShopVendorPopupTemplate carries in its attribute, so the two must change together.
 */
namespace Vitrail.Economy;

public sealed class ShowShopVendorPopupSignal : Signal;

public sealed class ShowShopVendorPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    public override void Execute()
    {
        GetInstance<ShopVendorPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        Metrics.ShopAndIap.SendViewCaravan(Hero, ConfigManager);
    }

    protected override string GetAssetPath() => AssetPaths.SHOP_VENDOR_POPUP;
}
