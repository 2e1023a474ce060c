namespace Vitrail.Economy;

// NotBuilt.Yet(): the offers' conditions and their other marks.
public static partial class PackUtils
{
    /// <summary>Marks the stamina spent so far, for offers that count from the last video.</summary>
    public static void TriggerStaminaWhenOpenVideoAds(MainCharacterData hero) =>
        hero.SetKeyValue(new("Pack: ConsumeStaminaAfterOpenAds", hero.StaminaKeyData.TotalConsume));
}
