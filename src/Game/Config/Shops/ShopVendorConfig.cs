/*
 * Answers what the vendor may sell at a given point of progress and how its timers run. OnMapValue
 * reads the text a second time to get the goods, one list per sheet, and picks the refresh
 * settings. A lookup then goes from the highest dungeon to an unlock step, from its ItemSheet to
 * the list with that key, and from there to the product.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The vendor: its possible stock, from which battle on, and how often it restocks.</summary>
public sealed class ShopVendorConfig : Config
{
    private static readonly string[] NoSheets = ["rewards", "itemUnlockInfos"];

    [JsonInclude]
    private Dictionary<string, ShopVendorRefreshInfo> refreshInfo = [];

    [JsonInclude]
    private Dictionary<string, ShopVendorItemUnlockInfo> itemUnlockInfos = [];

    [JsonInclude]
    private Dictionary<string, ShopVendorFreeToken> freeTokenRefresh = [];
    private Dictionary<string, List<ShopVendorProductInfo>> cache = [];
    /// <summary>
    /// Stands in until the table is read, and afterwards if it has no refresh row: no early
    /// refreshes, a price of 999 and a cooldown of 999,999 seconds.
    /// </summary>
    private ShopVendorRefreshInfo refresh = new();
    private ShopVendorFreeToken? freeTokenRefreshinfo;

    public void OnMapValue(string text)
    {
        cache = text.MapSheetToDictionary<ShopVendorProductInfo>(NoSheets, new Validator());
        // The last row wins if there are several. Unlike the refresh settings, the free ticket has
        // no fallback, and GetFreeTokenCoolDown throws without a row.
        refresh = refreshInfo.Values.LastOrDefault() ?? new();
        freeTokenRefreshinfo = freeTokenRefresh.Values.LastOrDefault();
    }

    public ShopVendorRefreshInfo GetShopVendorRefreshInfo() => refresh;

    /// <summary>Seconds between two free tickets.</summary>
    public int GetFreeTokenCoolDown() =>
        freeTokenRefreshinfo?.Cooldown ?? throw new KeyNotFoundException("Nothing says how often the free ticket comes");

    public List<ShopVendorItemUnlockInfo> GetShopVendorItemUnlockInfos() => [.. itemUnlockInfos.Values];

    /// <summary>The farthest step that the battle has reached.</summary>
    public ShopVendorItemUnlockInfo? GetShopVendorItemUnlockInfo(DungeonId highestDungeonUnlocked) =>
        itemUnlockInfos.Values.Where(step => highestDungeonUnlocked.IsBiggerThan(step.DungeonId)).MaxBy(step => step.DungeonId.Order);

    /// <summary>
    /// Before the first unlock step is reached there is no sheet, and the result is an empty list.
    /// </summary>
    public List<ShopVendorProductInfo> GetListShopVendorProductInfos(DungeonId highestDungeonUnlocked) =>
        GetShopVendorItemUnlockInfo(highestDungeonUnlocked) is { } step ? GetListShopVendorProductInfos(step.ItemSheet) : [];

    /// <summary>
    /// An unknown sheet also gives an empty list, so a misspelt ItemSheet looks like a vendor
    /// without goods.
    /// </summary>
    public List<ShopVendorProductInfo> GetListShopVendorProductInfos(string key) => cache.GetValueOrDefault(key) ?? [];

    public ShopVendorProductInfo? GetProductInfo(DungeonId highestDungeonUnlocked, int productId) =>
        GetListShopVendorProductInfos(highestDungeonUnlocked).Find(product => product.ProductId == productId);

    public Dictionary<string, List<ShopVendorProductInfo>> GetAllShopVendorProductInfos() => cache;

    /// <summary>Rows that can't be drawn are left out.</summary>
    public sealed class Validator : StringExtension.IItemValidator
    {
        /// <summary>
        /// The pattern also rejects null and rows of another type; a weight of 0 or less fails.
        /// </summary>
        public bool IsValid<T>(T item) => item is ShopVendorProductInfo { Weight: > 0 };
    }
}
