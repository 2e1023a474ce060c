/*
 * Answers stateless questions about a pack: which package an offer stands for, and whether the
 * hero can pay with tokens or still has today's free or ad draw.
 */
namespace Vitrail.Economy;

public static class ShopCardUtils
{
    /// <summary>Null if the pack type has no such package.</summary>
    public static ShopCardPackageInfo? GetShopCardPackageInfo(
        ShopCardPackType packType,
        ShopCardOffer offer,
        ConfigManager configManager
    ) => configManager.GetConfig<ShopCardConfig>().GetShopCardPackageInfos(packType).ElementAtOrDefault((int)offer);

    /// <summary>False for every currency but the three tokens.</summary>
    public static bool IsEnoughToResourcesToDraw(int price, ResourcesType currency, MainCharacterData hero) =>
        DrawToken.Find(currency)?.HeldBy(hero) >= price;

    /// <summary>
    /// Other pack types return false before their timestamp is read.
    /// </summary>
    public static bool IsFreeDrawAvailable(ShopCardPackType packType, MainCharacterData hero) =>
        packType == ShopCardPackType.Weapon && IsBeforeToday(hero.shopCardData.GetLastTimeOpenFree(packType));

    public static bool IsAdDrawAvailable(ShopCardPackType packType, MainCharacterData hero) =>
        IsBeforeToday(hero.shopCardData.GetLastTimeWatchAds(packType));

    /// <summary>
    /// Shared by both daily draws, so they agree on when a new day begins.
    /// </summary>
    private static bool IsBeforeToday(int time) => TimeUtils.IsThroughNewDay(time, TimeUtils.CurrentTimeInSecond());
}
