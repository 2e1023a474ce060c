/*
 * Derives a tab's text key, icon and kind from its enum value, for the tab column and the banner.
 */
namespace Vitrail.Economy;

public static class ShopTabTypeMethod
{
    /// <summary>
    /// LevelPass2 is 11 and Pass is 9, so its key is "LEVEL_PASS_BUTTON_2". Tabs without a case use
    /// their own name in capitals: Soul gives "SOUL".
    /// </summary>
    public static string TextKey(this ShopTabType tab) =>
        tab switch
        {
            ShopTabType.Pack => "RESOURCE",
            ShopTabType.Arcana => "SHOP_CARD",
            ShopTabType.Aeon => "ARCANA_AEON",
            ShopTabType.Pass => "LEVEL_PASS",
            > ShopTabType.Pass => $"LEVEL_PASS_BUTTON_{tab - ShopTabType.Pass}",
            _ => $"{tab}".ToUpperInvariant(),
        };

    public static string ToLocalize(this ShopTabType tab) => LocalizationText.GetString(tab.TextKey());

    public static string Icon(this ShopTabType tab) =>
        tab switch
        {
            ShopTabType.Currency => "coin",
            ShopTabType.Soul => "sapphire",
            ShopTabType.Blood => "ruby-dust",
            ShopTabType.Pass => "crown",
            ShopTabType.Arcana => "golden-card",
            ShopTabType.Pack => "bag",
            ShopTabType.Potion => "potion",
            ShopTabType.Aeon => "honey-jar",
            ShopTabType.Essence => "essence",
            ShopTabType.Equipment => "sword",
            _ => "star",
        };

    /// <summary>
    /// Also true for the main tab Pass. A new tab numbered above 9 would count as a level pass too.
    /// </summary>
    public static bool IsLevelPass(this ShopTabType tab) => tab >= ShopTabType.Pass;
}
