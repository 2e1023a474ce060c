using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

public sealed class ShopVendorRefreshInfo
{
    [JsonInclude]
    private int maxShopVenderRefresh,
        soul = 999,
        cooldown = 999_999;

    /// <summary>Early refreshes on one day.</summary>
    public int MaxShopVendorRefresh => maxShopVenderRefresh;

    /// <summary>The price shown in the confirmation of an early refresh.</summary>
    public int Soul => soul;

    /// <summary>Seconds from one stock to the next.</summary>
    public int Cooldown => cooldown;
}

public sealed class ShopVendorFreeToken
{
    [JsonInclude]
    private int cooldown;

    public int Cooldown => cooldown;
}

/// <summary>From a battle on, the goods come from another sheet.</summary>
public sealed class ShopVendorItemUnlockInfo
{
    [JsonInclude]
    private int mapId,
        nodeId;

    [JsonInclude]
    private string difficulty,
        itemSheet;

    public DungeonId DungeonId => new(mapId, nodeId, difficulty.Parse<Difficulty>());
    public string ItemSheet => itemSheet;
}

/// <summary>Something that the vendor may offer. The hero's stock keeps it as it was when it was drawn.</summary>
public sealed class ShopVendorProductInfo
{
    [JsonInclude]
    private int productId,
        weight,
        value,
        quantity,
        price;

    [JsonInclude]
    private string itemType,
        currency;

    [JsonIgnore]
    public int ProductId => productId;

    /// <summary>Its draw weight, relative to the others.</summary>
    [JsonIgnore]
    public int Weight => weight;

    [JsonIgnore]
    public int Value => value;

    [JsonIgnore]
    public int Quantity => quantity;

    [JsonIgnore]
    public int Price => price;

    [JsonIgnore]
    public ItemType ItemType => itemType.ToItemTypeOrUndefined();

    [JsonIgnore]
    public ResourcesType ResourcesType => currency.ToResourceType();
}
