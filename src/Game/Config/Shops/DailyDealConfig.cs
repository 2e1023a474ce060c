namespace Vitrail.Configuration;

/// <summary>The deals of the day, in a sheet for each season.</summary>
public sealed class DailyDealConfig : Config
{
    private static readonly string[] NoSheets = ["Slot"];

    private Dictionary<string, List<ItemShopDailyDealConfig>> itemsCache = [];

    public void OnMapValue(string text) =>
        itemsCache = text.MapSheetToDictionary<ItemShopDailyDealConfig>(NoSheets, new ValidatorItemShopDailyDeal());

    public List<ItemShopDailyDealConfig> GetItemShopDailyDeal(string key) => itemsCache.GetValueOrDefault(key) ?? [];

    public ItemShopDailyDealConfig? GetProductInfo(string keySeason, int productId) =>
        GetItemShopDailyDeal(keySeason).Find(offer => offer.Id == productId);

    /// <summary>Draws one offer of the season; the first when none has a chance.</summary>
    public ItemShopDailyDealConfig RandomItemByRate(string keySeason) => GetItemShopDailyDeal(keySeason).DrawByRate(offer => offer.Rate);
}

public sealed class ItemShopDailyDealConfig
{
    private int id,
        itemid,
        rate,
        quantity,
        price,
        time,
        sale;
    private string itemtype,
        currency,
        sku;

    public int Id => id;
    public ItemType ItemType => itemtype.ToItemType();
    public int ItemId => itemid;

    /// <summary>Its draw weight, relative to the others.</summary>
    public int Rate => rate;
    public int Quantity => quantity;
    public ResourcesType ResourcesType => currency.ToResourceType();
    public int Price => price;
    public string Sku => sku;
    public int Time => time;
    public int Sale => sale;
}

/// <summary>A negative id takes an offer off the sheet.</summary>
public sealed class ValidatorItemShopDailyDeal : StringExtension.IItemValidator
{
    public bool IsValid<T>(T item) => item is ItemShopDailyDealConfig { Id: >= 0 };
}
