/*
 * Prices a skill upgrade from a piece's look and the skill's level. OnMapValue groups the rows by
 * visual id, so it must run before GetUpgradeConfig; until then a lookup finds nothing, logs an
 * error and returns null.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What it costs to improve the skills of a piece.</summary>
public sealed class EquipmentSkillConfig : Config
{
    [JsonInclude]
    private Dictionary<string, EquipmentSkillUpgradeConfig> dataUpgrade = [];
    private readonly Dictionary<int, List<EquipmentSkillUpgradeConfig>> cache = [];

    public void OnMapValue(string text)
    {
        foreach (var row in dataUpgrade.Values)
            cache.GetOrAdd(row.VisualId).Add(row);
    }

    public EquipmentSkillUpgradeConfig? GetUpgradeConfig(EquipmentConfigId piece, int skillLevel)
    {
        if (!cache.TryGetValue(piece.visualId, out var rows))
        {
            DLog.LogError($"Not exist EquipmentSkillUpgradeConfig by Equipment {piece.rarity}_{piece.visualId}");
            return null;
        }
        // Rows are told apart by rarity, so the level is translated first. The first match in
        // table order wins, and a look without that rarity gives null with no log.
        var rarity = EquipmentSkillUtils.GetRarityBySkillLevel(skillLevel);
        return rows.Find(row => row.Rarity == rarity);
    }
}

/// <summary>The price of one step; the rarity represents the skill's level.</summary>
public sealed class EquipmentSkillUpgradeConfig
{
    [JsonInclude]
    private string rarity;

    [JsonInclude]
    private int visualId,
        soul,
        point;

    public Rarity Rarity => rarity.ToRarity();
    public int VisualId => visualId;
    public int Soul => soul;
    public int Point => point;
}
