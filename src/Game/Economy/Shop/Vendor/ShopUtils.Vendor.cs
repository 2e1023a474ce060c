namespace Vitrail.Economy;

/// <summary>The vendor's stock. Callers request the save.</summary>
public static partial class ShopUtils
{
    public const int VendorSlots = 10;

    /// <summary>Logs and returns null for a reward whose class is not among <see cref="SavedRewardTypes"/>.</summary>
    public static string? SerializeReward(ShopVendorItem item)
    {
        try
        {
            return Json.Write(item);
        }
        catch (NotSupportedException error)
        {
            Log.Error(error);
            return null;
        }
    }

    /// <summary>Null for an empty text, and for one that cannot be read, which is logged.</summary>
    public static ShopVendorItem? DeserializeReward(string? text)
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : Json.Read<ShopVendorItem>(text);
        }
        catch (Exception error)
        {
            Log.Error(text!, error);
            return null;
        }
    }

    public static int GetShopVendorRefreshRemaining(MainCharacterData hero, ConfigManager configManager) =>
        Math.Max(
            0,
            configManager.GetConfig<ShopVendorConfig>().GetShopVendorRefreshInfo().MaxShopVendorRefresh - hero.shopVendorData.refreshCount
        );

    public static int SecondsToNextStock(MainCharacterData hero, ConfigManager configManager) =>
        TimeUtils.SecondsLeft(hero.shopVendorData.lastTimeAppearInSeconds, VendorPeriod(configManager));

    /// <summary>0 or less when the ticket is available.</summary>
    public static int SecondsToFreeTicket(MainCharacterData hero, ConfigManager configManager) =>
        TimeUtils.SecondsLeft(
            hero.shopVendorData.lastTimeAppearFreeTokenInSeconds,
            configManager.GetConfig<ShopVendorConfig>().GetFreeTokenCoolDown()
        );

    /// <summary>A period of 0 would renew the stock for ever, so it counts as not set.</summary>
    internal static int VendorPeriod(ConfigManager configManager) =>
        configManager.GetConfig<ShopVendorConfig>().GetShopVendorRefreshInfo().Cooldown is > 0 and var seconds
            ? seconds
            : new ShopVendorRefreshInfo().Cooldown;
}
