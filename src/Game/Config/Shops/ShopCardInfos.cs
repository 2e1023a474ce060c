using System.Globalization;
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>A pack on sale.</summary>
public sealed class ShopCardPackageInfo
{
    [JsonInclude]
    private int id,
        price,
        quantity;

    [JsonInclude]
    private string packageCategory;

    [JsonInclude]
    private ResourcesType currency;

    public int Id => id;
    public ShopCardPackType PackType => packageCategory.ToPackType();

    /// <summary>0 for packs that are free or cost a video; these draw by rates of their own.</summary>
    public int Price => price;

    /// <summary>Cards in the pack.</summary>
    public int Quantity => quantity;
    public ResourcesType Currency => currency;
}

/// <summary>The minimum and maximum number of draws of a pack until a rarity drops.</summary>
public sealed class EquipmentDrawCountConfig
{
    [JsonInclude]
    private string packageCategory,
        rarity;

    [JsonInclude]
    private int guarantee,
        threshold;

    public ShopCardPackType PackType => packageCategory.ToPackType();
    public Rarity Rarity => rarity.ToRarity();
    public int Guarantee => guarantee;
    public int Threshold => threshold;

    /// <summary>Whether the hero remembers the draws since the rarity last came.</summary>
    public bool IsCounted => guarantee >= 1 || threshold >= 1;
}

/// <summary>A rarity's weight relative to the others.</summary>
public sealed class EquipmentRairityRateConfig
{
    [JsonInclude]
    private int rate,
        rateFree;

    [JsonInclude]
    private string rarity;

    public int Rate => rate;

    /// <summary>In packs without a price.</summary>
    public int RateFree => rateFree;
    public Rarity Rarity => rarity.ToRarity();
}

/// <summary>How often the cards of a pack are for a slot, and which looks they have.</summary>
public sealed class EquipmentTypeRateConfig
{
    [JsonInclude]
    private int rateType;

    [JsonInclude]
    private string equipmentType,
        itemAvailable,
        rateItem;

    public int Rate => rateType;
    public EquipmentType EquipmentType => equipmentType.ToEquipmentType();
    public List<int> VisualIds => Numbers(itemAvailable);

    /// <summary>One for each look.</summary>
    public List<int> RateVisualID => Numbers(rateItem);

    private static List<int> Numbers(string text) =>
        [
            .. text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
                .Select(piece => int.Parse(piece, CultureInfo.InvariantCulture)),
        ];
}

/// <summary>What one of the tokens that pay for draws costs.</summary>
public sealed class ShopCardPurchaseInfo
{
    [JsonInclude]
    private int price;

    [JsonInclude]
    private ResourcesType resource,
        currency;

    public ResourcesType Resource => resource;
    public int Price => price;
    public ResourcesType Currency => currency;
}

/// <summary>A row of a reward sheet.</summary>
public sealed class ShopCardRewardInfo
{
    private int weight,
        value,
        quantity;
    private string itemType;

    public ItemType ItemType => itemType.ToItemType();
    public int Weight => weight;
    public int Value => value;
    public int Quantity => quantity;
}
