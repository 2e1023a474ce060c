using System.Globalization;

namespace Vitrail.Economy;

/// <summary>When offers were claimed. The records are entries of the hero's key-value list; callers request the save.</summary>
public static partial class ShopUtils
{
    private const int NeverClaimed = -1;

    public static TimeSpan TimeUntilMidnight => TimeUtils.CurrentTime() is var now ? now.Date.AddDays(1) - now : default;

    /// <summary>Epoch seconds; -1 if the bundle was never claimed.</summary>
    public static int GetLastTimeClaimItemInShop(BundleProductInfo bundle, MainCharacterData hero) => ReadClaims(bundle, hero).Time;

    public static void SaveHistoryClaimItemInShop(BundleProductInfo bundle, MainCharacterData hero) =>
        hero.SetKeyValue(new(ClaimKey(bundle), Json.Write<int[]>([ReadClaims(bundle, hero).Count + 1, TimeUtils.CurrentTimeInSecond()])));

    public static void SaveFreeStamp(ShopMappingData offer, MainCharacterData hero) =>
        hero.SetKeyValue(new(StampKey(offer), TimeUtils.CurrentTime().ToString(CultureInfo.InvariantCulture)));

    /// <summary>Whether a free or video offer was last claimed on an earlier day, or never. A clock that was set back by days gives nothing.</summary>
    public static bool CheckEnableItemAvailableInMainScene(ShopMappingData offer, MainCharacterData hero) =>
        offer.ShopItemType is ShopItemType.Free or ShopItemType.Ad && !IsClaimedToday(offer, hero);

    private static bool IsClaimedToday(ShopMappingData offer, MainCharacterData hero) =>
        !TimeUtils.IsThroughNewDay(GetLastTimeClaimItemInShop(offer.Bundle, hero), TimeUtils.CurrentTimeInSecond());

    private static bool IsFreeStampOver(ShopMappingData offer, MainCharacterData hero) =>
        !hero.FindByKey(StampKey(offer), out var stamp)
        || TimeUtils.IsThroughNewDay(
            (long)(DateTime.Parse(stamp.value, CultureInfo.InvariantCulture) - TimeUtils.epoch).TotalSeconds,
            TimeUtils.CurrentTimeInSecond()
        );

    private static (int Count, int Time) ReadClaims(BundleProductInfo bundle, MainCharacterData hero) =>
        hero.FindByKey(ClaimKey(bundle), out var record) && Json.Read<int[]>(record.value) is [var count, var time]
            ? (count, time)
            : (0, NeverClaimed);

    private static string ClaimKey(BundleProductInfo bundle) => $"{bundle.ShopType}_{bundle.Id}";

    private static string StampKey(ShopMappingData offer) => $"Shop_{offer.ShopItemType}_{offer.ShopTabType}_{offer.Bundle.Id}";
}
