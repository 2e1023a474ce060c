namespace Vitrail.Lobby;

/// <summary>A card can be drawn for free or with tokens.</summary>
public sealed class MainSceneShopCardIconNotify : AbsHeroIconNotify
{
    public ShopCardPackType[] PackTypes { get; init; } =
    [ShopCardPackType.Weapon, ShopCardPackType.Armor, ShopCardPackType.Accessory, ShopCardPackType.Wing];

    protected override bool IsNotify() => Array.Exists(PackTypes, CanOpen);

    private bool CanOpen(ShopCardPackType pack)
    {
        if (pack == ShopCardPackType.Wing && !FeatureUtils.IsUnlockFeature(FeatureName.Wing, Hero, ConfigManager))
            return false;
        // The draw for a video stands in the place of the single one.
        return ShopCardUtils.IsFreeDrawAvailable(pack, Hero)
            || CanPay(pack, ShopCardOffer.Ten)
            || (ShopCardUtils.IsAdDrawAvailable(pack, Hero) ? Hero.CheckHasRemainTimeRemoveAdsPack() : CanPay(pack, ShopCardOffer.Single));
    }

    private bool CanPay(ShopCardPackType pack, ShopCardOffer offer) =>
        ShopCardUtils.GetShopCardPackageInfo(pack, offer, ConfigManager) is { } package
        && ShopCardUtils.IsEnoughToResourcesToDraw(package.Price, package.Currency, Hero);
}
