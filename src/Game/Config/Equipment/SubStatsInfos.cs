using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>How a bonus grows each time it is raised.</summary>
public sealed class StatUpgradeInfo
{
    [JsonInclude]
    private string stat;

    [JsonInclude]
    private bool isPercent;

    [JsonInclude]
    private double baseValue,
        upValue;

    /// <summary>How often it can be raised on Uncommon, Magic, Rare, Legendary and Ultimate pieces, as in "3;5;7;10;15".</summary>
    [JsonInclude]
    private string maxEnhance;
    private List<int> maximum = [];

    public StatType StatType => stat.ToStatType();

    /// <summary>Whether the value is in hundredths.</summary>
    public bool IsPercent => isPercent;

    /// <summary>After the first time; every further time adds <see cref="UpValue"/>.</summary>
    public double BaseValue => baseValue;
    public double UpValue => upValue;

    public int GetMax(Rarity rarity) => rarity == Rarity.Common ? 0 : maximum[rarity - Rarity.Uncommon];

    internal void Prepare() => maximum = SubStatsConfig.ReadNumbers(maxEnhance, 5, stat, "maxValue");
}

/// <summary>The bonuses that a look can draw when its piece reaches a rarity.</summary>
public sealed class StatEquipmentInfo
{
    [JsonInclude]
    private int equipmentId;

    [JsonInclude]
    private string rarity,
        poolStat;
    private StatType[] statTypes = [];

    /// <summary>The look.</summary>
    public int EquipmentId => equipmentId;
    public Rarity Rarity => rarity.ToRarity();
    public IReadOnlyList<StatType> StatTypes => statTypes;

    internal void Prepare() => statTypes = Array.ConvertAll(poolStat.Split(';'), Read);

    private static StatType Read(string name)
    {
        try
        {
            return name.ToStatType();
        }
        catch (ArgumentException error)
        {
            DLog.LogError($"Error: {name}");
            DLog.LogException(error);
            return default;
        }
    }
}

/// <summary>Catalysts for the bonuses of a slot's pieces, by rarity.</summary>
public sealed class StatUpgradeCostInfo
{
    [JsonInclude]
    private string equipmentType;

    /// <summary>Six numbers from Common on: what a piece gives back when it is sold.</summary>
    [JsonInclude]
    private string baseCosts;

    /// <summary>Five numbers from Uncommon on: what raising a bonus costs.</summary>
    [JsonInclude]
    private string costs;
    private List<int> intCosts = [];
    private List<int> intBaseCosts = [];

    public EquipmentType EquipmentType => equipmentType.ToEquipmentType();

    public int GetUpgradeCost(Rarity rarity) =>
        rarity is >= Rarity.Uncommon and <= Rarity.Ultimate ? intCosts[rarity - Rarity.Uncommon] : 0;

    public int GetBaseCost(Rarity rarity) => intBaseCosts[rarity - Rarity.Common];

    internal void Prepare()
    {
        intCosts = SubStatsConfig.ReadNumbers(costs, 5, equipmentType, "cost");
        intBaseCosts = SubStatsConfig.ReadNumbers(baseCosts, 6, equipmentType, "base cost");
    }
}
