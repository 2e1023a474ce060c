/*
 * Defines the signal, its data and the command that opens the reveal popup from its asset path.
 */
namespace Vitrail.Economy;

/// <summary>Reveals cards that the hero has already been granted.</summary>
public sealed class ShowCardShopBoughtPopupSignal : Signal<CardShopBoughtParameter>;

/// <summary>
/// The rewards are only displayed. OnFinishPopup runs when the popup closes, after the cards are
/// cleared.
/// </summary>
public sealed class CardShopBoughtParameter(List<AbsRewardLogic> rewards, ShopCardPackageInfo package, Action onFinishPopup)
    : AbsShowPopupParameter
{
    public List<AbsRewardLogic> AbsRewardLogics { get; } = rewards;
    public ShopCardPackageInfo PackageInfo { get; } = package;
    public Action OnFinishPopup { get; } = onFinishPopup;
}

public sealed class ShowCardShopBoughtPopupCmd : AbsShowPopupCmd<CardShopBoughtPopup, CardShopBoughtParameter>
{
    protected override string GetAssetPath() => AssetPaths.CARD_SHOP_BOUGHT_POPUP;
}
