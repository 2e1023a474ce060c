using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The bonuses that pieces draw for each rarity from Uncommon on, how they grow, and what that costs.</summary>
public sealed class SubStatsConfig : Config
{
    [JsonInclude]
    private Dictionary<string, StatUpgradeInfo> upgradeInfos = [];

    [JsonInclude]
    private Dictionary<string, StatEquipmentInfo> statEquipments = [];

    [JsonInclude]
    private Dictionary<string, StatUpgradeCostInfo> costInfos = [];
    private readonly Dictionary<int, List<StatEquipmentInfo>> cacheEquip = [];
    private readonly Dictionary<int, StatUpgradeInfo> cacheUpgrade = [];
    private readonly Dictionary<int, StatUpgradeCostInfo> cacheCost = [];

    public void OnMapValue(string text)
    {
        foreach (var info in upgradeInfos.Values)
        {
            info.Prepare();
            cacheUpgrade[(int)info.StatType] = info;
        }
        foreach (var info in statEquipments.Values)
        {
            info.Prepare();
            cacheEquip.GetOrAdd(info.EquipmentId).Add(info);
        }
        foreach (var info in costInfos.Values)
        {
            info.Prepare();
            cacheCost[(int)info.EquipmentType] = info;
        }
    }

    public StatUpgradeInfo? FindUpgradeInfo(StatType stat)
    {
        if (cacheUpgrade.TryGetValue((int)stat, out var info))
            return info;
        DLog.LogWarning($"Not found stat {stat} [upgradeInfos/SubStatConfig]");
        return null;
    }

    /// <param name="rarity">That of the bonus, which may be lower than the piece's.</param>
    public StatEquipmentInfo? FindStatPool(int visualId, Rarity rarity) =>
        cacheEquip.GetValueOrDefault(visualId)?.Find(pool => pool.Rarity == rarity);

    /// <summary>
    /// What a piece is worth in catalysts and what raising one of its bonuses costs; both stay as they are when the slot has no prices.
    /// </summary>
    public void FindCost(EquipmentType type, Rarity rarity, ref int baseCost, ref int cost)
    {
        if (!cacheCost.TryGetValue((int)type, out var info))
            return;
        cost = info.GetUpgradeCost(rarity);
        baseCost = info.GetBaseCost(rarity);
    }

    public void FindCost(EquipmentConfigId piece, ref int baseCost, ref int cost) =>
        FindCost(piece.equipmentType, piece.rarity, ref baseCost, ref cost);

    internal static List<int> ReadNumbers(string text, int count, string key, string what)
    {
        var pieces = text.Split(';');
        if (pieces.Length != count)
            throw new FormatException($"Error config at stat: {key}\n {what} requirement is array with total entries of {count}");
        return [.. Array.ConvertAll(pieces, StringExtension.ToInt)];
    }
}
