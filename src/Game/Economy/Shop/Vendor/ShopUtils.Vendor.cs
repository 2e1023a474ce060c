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

    /// <summary>Draws different products by weight, and fixes the random parts of their rewards.</summary>
    public static List<ShopVendorItemData> GenerateListShopVendorItemDatas(ConfigManager configManager, MainCharacterData hero, int count)
    {
        if (hero.worldMapData.GetHighestNodePlayable() is not { } node)
            return [];
        var products = configManager.GetConfig<ShopVendorConfig>().GetListShopVendorProductInfos(node.dungeonId);
        return
        [
            .. CardPicker
                .PickMultipleCards(products.ConvertAll(ConvertToCard), count)
                .Select(card => ToShopVendorItemData(products.Find(product => product.ProductId == card.Id)!, hero, configManager)),
        ];
    }

    public static ShopVendorItemData ToShopVendorItemData(
        ShopVendorProductInfo product,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        var reward = CreateReward(product.ItemType, product.Value, product.Quantity, hero, configManager);
        return new() { productInfo = product, rewardInfo = (reward == null ? null : SerializeReward(new(reward))) ?? "" };
    }

    public static void RefreshShopVendorItem(MainCharacterData hero, ConfigManager configManager, int startTime, bool countsRefresh)
    {
        hero.shopVendorData.UpdateListItem(GenerateListShopVendorItemDatas(configManager, hero, VendorSlots), startTime);
        if (countsRefresh)
            hero.shopVendorData.Refresh();
    }

    public static int GetShopVendorRefreshRemaining(MainCharacterData hero, ConfigManager configManager) =>
        Math.Max(
            0,
            configManager.GetConfig<ShopVendorConfig>().GetShopVendorRefreshInfo().MaxShopVendorRefresh - hero.shopVendorData.refreshCount
        );

    /// <summary>
    /// Draws a stock if there is none or its period is over, and returns whether it did. Periods keep to the grid of the
    /// first, however many were missed.
    /// </summary>
    public static bool RenewShopVendorStock(MainCharacterData hero, ConfigManager configManager)
    {
        var (vendor, now, period) = (hero.shopVendorData, TimeUtils.CurrentTimeInSecond(), VendorPeriod(configManager));
        var elapsed = now - vendor.lastTimeAppearInSeconds;
        var hasStock = vendor.itemDatas.Exists(item => item.productInfo.Price > 0);
        if (hasStock && elapsed < period)
            return false;
        RefreshShopVendorItem(hero, configManager, hasStock ? now - elapsed % period : now, countsRefresh: false);
        return true;
    }

    public static long SecondsToNextStock(MainCharacterData hero, ConfigManager configManager) =>
        (long)hero.shopVendorData.lastTimeAppearInSeconds + VendorPeriod(configManager) - TimeUtils.CurrentTimeInSecond();

    /// <summary>0 or less when the ticket is available.</summary>
    public static int SecondsToFreeTicket(MainCharacterData hero, ConfigManager configManager) =>
        hero.shopVendorData.lastTimeAppearFreeTokenInSeconds
        + configManager.GetConfig<ShopVendorConfig>().GetFreeTokenCoolDown()
        - TimeUtils.CurrentTimeInSecond();

    /// <summary>A period of 0 would renew the stock for ever, so it counts as not set.</summary>
    private static int VendorPeriod(ConfigManager configManager) =>
        configManager.GetConfig<ShopVendorConfig>().GetShopVendorRefreshInfo().Cooldown is > 0 and var seconds
            ? seconds
            : new ShopVendorRefreshInfo().Cooldown;
}
