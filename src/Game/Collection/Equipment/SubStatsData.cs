using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>One of the five sub-stats of a piece. It opens when the piece reaches the rarity.</summary>
public sealed class SubStatsData
{
    public Rarity rarity;
    public StatType statType = StatType.Invalid;

    /// <summary>-1: no stat drawn yet; 0: drawn; above: how often it was ascended.</summary>
    public int enhance = -1;

    public SubStatsData() { }

    public SubStatsData(Rarity rarity) => this.rarity = rarity;

    [JsonIgnore]
    public bool IsValid => enhance >= 0;

    public void UpdateStat(StatType type)
    {
        statType = type;
        enhance = 0;
    }

    public void IncreaseEnhance() => enhance++;
}
