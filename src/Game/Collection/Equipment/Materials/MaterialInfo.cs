/*
 * Carries material amounts and prices in JSON, with their enum values written as names. The
 * constructors store the name and the properties parse it again on each read, so a missing or
 * unknown name throws when the property is read, not when the JSON is loaded.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>A material that an upgrade requires or gives.</summary>
public sealed class MaterialInfo
{
    [JsonInclude]
    private string type;

    [JsonInclude]
    private string rarity;

    public MaterialInfo() { }

    public MaterialInfo(MaterialType type, Rarity rarity, int quantity)
    {
        this.type = type.ToString();
        this.rarity = rarity.ToString();
        Quantity = quantity;
    }

    [JsonPropertyName("quantity")]
    public int Quantity { get; set; }

    /// <summary>
    /// Parsing is case-sensitive, so the text must match the member's spelling exactly.
    /// </summary>
    [JsonIgnore]
    public MaterialType Type => Enum.Parse<MaterialType>(type);

    [JsonIgnore]
    public Rarity Rarity => Enum.Parse<Rarity>(rarity);
}

public sealed class PriceInfo
{
    [JsonInclude]
    private string type;

    [JsonInclude]
    private double value;

    public PriceInfo() { }

    public PriceInfo(ResourcesType resourcesType, double value)
    {
        type = resourcesType.ToString();
        this.value = value;
    }

    [JsonIgnore]
    public ResourcesType ResourcesType => Enum.Parse<ResourcesType>(type);

    /// <summary>
    /// The stored value keeps its fraction; rounding happens here, so callers compare and charge
    /// whole amounts.
    /// </summary>
    [JsonIgnore]
    public int Price => Numbers.Round(value);
}
