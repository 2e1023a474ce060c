namespace Vitrail.Economy;

/// <summary>Sees to it that the caravan has a stock of the present period.</summary>
public sealed class RenewShopVendorStockSignal : Signal;

/// <summary>Draws a stock if there is none or its period is over. Periods keep to the grid of the first, however many were missed.</summary>
public sealed class RenewShopVendorStockCmd : AbsShopVendorStockCmd
{
    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        var (vendor, now, period) = (Hero.shopVendorData, TimeUtils.CurrentTimeInSecond(), ShopUtils.VendorPeriod(ConfigManager));
        var elapsed = now - (int)TimeUtils.Trust(vendor.lastTimeAppearInSeconds, now);
        var hasStock = vendor.itemDatas.Exists(item => item.productInfo.Price > 0);
        if (hasStock && elapsed < period)
            return;
        DrawStock(hasStock ? now - elapsed % period : now);
        SaveAndLoadController.SaveFrame();
    }
}

/// <summary>The pieces in a stock lie open, so they are certain before anyone buys them.</summary>
public abstract class AbsShopVendorStockCmd : AbsRewardLogic.DrawingCmd
{
    /// <summary>Different products, drawn by weight.</summary>
    protected void DrawStock(int startTime)
    {
        if (Hero.worldMapData.GetHighestNodePlayable() is not { } node)
            return;
        var products = ConfigManager.GetConfig<ShopVendorConfig>().GetListShopVendorProductInfos(node.dungeonId);
        var drawn = CardPicker.PickMultipleCards(products.ConvertAll(ShopUtils.ConvertToCard), ShopUtils.VendorSlots);
        Hero.shopVendorData.UpdateListItem(
            drawn.ConvertAll(card => ToShopVendorItemData(products.Find(product => product.ProductId == card.Id)!)),
            startTime
        );
    }

    protected ShopVendorItemData ToShopVendorItemData(ShopVendorProductInfo product)
    {
        var reward = ShopUtils.CreateReward(product.ItemType, product.Value, product.Quantity, ConfigManager);
        return new() { productInfo = product, rewardInfo = (reward == null ? null : ShopUtils.SerializeReward(new(Draw(reward)))) ?? "" };
    }
}
