/*
 * Each mark stores the hero's total stamina consumption at the moment of an event. SpentSince
 * subtracts it from the current total, and the Check methods compare the difference with the
 * amount a condition asks for. Marks for videos, offers and purchases are set anew each time,
 * which restarts their count, whereas Evaluate writes the expiry mark only once.
 */
namespace Vitrail.Economy;

/// <summary>Marks of the stamina spent so far, for offers that count from a video or from what happened to another offer.</summary>
public static partial class PackUtils
{
    private const string VideoKey = "Pack: ConsumeStaminaAfterOpenAds";

    public static void TriggerStaminaWhenOpenVideoAds(MainCharacterData hero) => hero.SetKeyValue(StaminaMark(VideoKey, hero));

    public static void TriggerStaminaWhenOfferPack(BundleProductInfo bundle, MainCharacterData hero) =>
        hero.SetKeyValue(StaminaMark(OfferedKey(bundle.Id), hero));

    /// <summary>Call it after the purchase was logged. Of a group of starter packs only the highest one bought keeps a mark.</summary>
    public static void TriggerStaminaWhenBuyPack(BundleProductInfo bundle, MainCharacterData hero, ConfigManager configManager)
    {
        var group = GroupOf(bundle, configManager);
        // Only starter packs form a ladder, ordered by id; for other groups it is empty, so no
        // mark is removed and the bundle's own is set. In a ladder of 1, 2 and 3, buying 2 removes
        // the mark of 1 and sets that of 2, unless 3 already has one.
        var ladder = group.PackCategory == PackCategory.Started ? group.PackIds : [];
        foreach (var id in ladder.Where(id => id < bundle.Id))
            hero.RemoveKeyValue(BoughtKey(id));
        // Off conditions are not allowed to block here, so a purchase that completes after the
        // offer ran out can still retire its On condition. Evaluate returns null once the purchase
        // limit is reached, and then nothing is retired at this step.
        if (Evaluate(bundle, hero, configManager, checkOffCondition: false) is { } on)
            Retire(group, on, hero);
        if (!ladder.Any(id => id > bundle.Id && HasBuyMark(id, hero)))
            hero.SetKeyValue(StaminaMark(BoughtKey(bundle.Id), hero));
    }

    public static bool HasBuyMark(int bundleId, MainCharacterData hero) => hero.FindByKey(BoughtKey(bundleId), out _);

    public static bool CheckConsumeStaminaAfterOpenVideoAds(int amount, MainCharacterData hero) => SpentSince(VideoKey, hero) >= amount;

    public static bool CheckConsumeStaminaAfterOfferPack(int amount, BundleProductInfo bundle, MainCharacterData hero) =>
        SpentSince(OfferedKey(bundle.Id), hero) >= amount;

    public static bool CheckConsumeStaminaAfterBuyPack(int amount, BundleProductInfo bundle, MainCharacterData hero) =>
        SpentSince(BoughtKey(bundle.Id), hero) >= amount;

    /// <summary>
    /// A bundle bought up to its limit does not count as expired, even if its expiry mark exists.
    /// </summary>
    public static bool CheckStaminaWhenExpiredPack(int amount, BundleProductInfo bundle, MainCharacterData hero) =>
        !HasReachedLimitPurchased(hero, bundle) && SpentSince(ExpiredKey(bundle.Id), hero) >= amount;

    private static KeyValue StaminaMark(string key, MainCharacterData hero) => new(key, hero.StaminaKeyData.TotalConsume);

    /// <summary>
    /// With a total of 130 and a mark of 100 the result is 30. Without a mark it is null, and
    /// comparing null with an amount gives false, even for an amount of 0.
    /// </summary>
    private static int? SpentSince(string key, MainCharacterData hero) => hero.StaminaKeyData.TotalConsume - ReadMark(hero, key);

    private static string BoughtKey(int bundleId) => $"Pack: ConsumeStaminaAfterBuyPack: productId: {bundleId}";

    private static string OfferedKey(int bundleId) => $"Pack: ConsumeStaminaAfterOfferPack: productId: {bundleId}";

    private static string ExpiredKey(int bundleId) => $"Pack: ConsumeStaminaAfterExpiredPack: productId: {bundleId}";
}
