namespace Vitrail.Lobby;

/// <summary>A card can be drawn for free or with tokens.</summary>
public sealed class MainSceneShopCardIconNotify : AbsHeroIconNotify, IDailyGift
{
    public bool IsGiftWaiting => Array.Exists(PackTypes, pack => ShopCardUtils.IsFreeDrawAvailable(pack, Hero));

    public ShopCardPackType[] PackTypes { get; init; } =
    [ShopCardPackType.Weapon, ShopCardPackType.Armor, ShopCardPackType.Accessory, ShopCardPackType.Wing];

    protected override bool IsNotify() => Array.Exists(PackTypes, CanOpen);

    private bool CanOpen(ShopCardPackType pack)
    {
        if (pack == ShopCardPackType.Wing && !FeatureUtils.IsUnlockFeature(FeatureName.Wing, Hero, ConfigManager))
            return false;
        return ShopCardUtils.IsFreeDrawAvailable(pack, Hero)
            || ShopCardUtils.GetShopCardPackageInfo(pack, ShopCardOffer.Single, ConfigManager) is { } offer
                && ShopCardUtils.IsEnoughToResourcesToDraw(offer.Price, offer.Currency, Hero);
    }
}
