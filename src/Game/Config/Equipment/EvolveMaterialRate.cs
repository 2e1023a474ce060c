/*
 * Holds a row of evolution rates: a base rate and one number for each material rarity from common
 * to legendary.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What materials of each rarity contribute to an evolution.</summary>
public sealed class EvolveMaterialRate
{
    [JsonInclude]
    private string rarity;

    [JsonInclude]
    private double baseRate,
        common,
        uncommon,
        magic,
        rare,
        legendary;

    /// <summary>
    /// Parsed at each read; the text must match an enum name including case, or this throws.
    /// </summary>
    public Rarity Rarity => Enum.Parse<Rarity>(rarity);
    public double BaseRate => baseRate;
    public double Common => common;
    public double Uncommon => uncommon;
    public double Magic => magic;
    public double Rare => rare;
    public double Legendary => legendary;
}
