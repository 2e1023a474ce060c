/*
 * Lights the shop-card dot as soon as one of the listed packs can be opened. The base class
 * supplies the hero and the config, and CanOpen decides for each pack.
 */
namespace Vitrail.Lobby;

/// <summary>The day's free draw waits, or the tokens suffice for ten cards.</summary>
public sealed class MainSceneShopCardIconNotify : AbsHeroIconNotify
{
    /// <summary>
    /// Can be narrowed at creation, so that a dot covers a single pack.
    /// </summary>
    public ShopCardPackType[] PackTypes { get; init; } =
    [ShopCardPackType.Weapon, ShopCardPackType.Armor, ShopCardPackType.Accessory, ShopCardPackType.Wing];

    protected override bool IsNotify() => Array.Exists(PackTypes, CanOpen);

    private bool CanOpen(ShopCardPackType pack)
    {
        // Wings count only once their feature is unlocked, even if the hero could pay.
        if (pack == ShopCardPackType.Wing && !FeatureUtils.IsUnlockFeature(FeatureName.Wing, Hero, ConfigManager))
            return false;
        // The free draw is enough by itself. Otherwise an offer of ten must exist and be
        // affordable; a pack without one gives false.
        return ShopCardUtils.IsFreeDrawAvailable(pack, Hero)
            || ShopCardUtils.GetShopCardPackageInfo(pack, ShopCardOffer.Ten, ConfigManager) is { } offer
                && ShopCardUtils.IsEnoughToResourcesToDraw(offer.Price, offer.Currency, Hero);
    }
}
