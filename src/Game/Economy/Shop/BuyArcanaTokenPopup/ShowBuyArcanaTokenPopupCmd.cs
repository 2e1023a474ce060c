/*
 * Opens the token purchase popup for a resource type and a quantity. BuyArcanaTokenParamter serves
 * twice: it brings the suggested quantity to the popup and later the chosen one to
 * BuyArcanaTokenCmd.
 */
namespace Vitrail.Economy;

public sealed class ShowBuyArcanaTokenPopupSignal : Signal<BuyArcanaTokenParamter>;

public sealed class BuyArcanaTokenParamter(ResourcesType resourceType, int quantity) : AbsShowPopupParameter
{
    public ResourcesType resourceType { get; } = resourceType;
    public int quantity { get; } = quantity;
}

public sealed class ShowBuyArcanaTokenPopupCmd : AbsShowPopupCmd<BuyArcanaTokenScrollPopup, BuyArcanaTokenParamter>
{
    protected override string GetAssetPath() => AssetPaths.SHOP_CARD_BUY_MORE_TOKEN_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
