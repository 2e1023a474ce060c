/*
 * Opens the rate popup for the pack type that the signal carries, which is injected and wrapped in
 * a ShopCardRateParameter. If GetInstance returns null, nothing is shown.
 */
namespace Vitrail.Economy;

public sealed class ShowShopCardRatePopupSignal : Signal<ShopCardPackType>;

public sealed class ShopCardRateParameter(ShopCardPackType packType) : AbsShowPopupParameter
{
    public ShopCardPackType PackType { get; } = packType;
}

public sealed class ShowShopCardRatePopupCmd : AbsShowPopupCmd
{
    [Inject]
    private ShopCardPackType PackType { get; set; }

    public override void Execute() => GetInstance<ShopCardRatePopup>()?.ShowPopup(new ShopCardRateParameter(PackType));

    protected override string GetAssetPath() => AssetPaths.SHOP_CARD_RATE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
