namespace Vitrail.Economy;

// NotBuilt.Yet(): the offers' conditions and their other marks.
public static partial class PackUtils
{
    public static bool HasReachedLimitPurchased(MainCharacterData hero, BundleProductInfo bundle) =>
        bundle.Limit != -1 && hero.firstBundleData.GetPurchasedCount(bundle.Id) >= bundle.Limit;

    // NotBuilt.Yet(): the group's conditions.
    public static bool IsBundleSatisfyActiveCondition(
        BundleProductInfo bundle,
        MainCharacterData hero,
        ConfigManager configManager,
        bool checkOffCondition
    ) => !HasReachedLimitPurchased(hero, bundle);

    /// <summary>Marks the stamina spent so far, for offers that count from the last video.</summary>
    public static void TriggerStaminaWhenOpenVideoAds(MainCharacterData hero) =>
        hero.SetKeyValue(new("Pack: ConsumeStaminaAfterOpenAds", hero.StaminaKeyData.TotalConsume));
}
