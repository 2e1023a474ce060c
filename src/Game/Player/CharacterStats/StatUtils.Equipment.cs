/*
 * Gathers the main stat, signature stats and sub-stats of one piece into a fresh CharacterStats,
 * each through AddStat and thus through the routes. GetTotalStatSpecificLevel calls
 * GetEquipmentStat for each slot and sums the results.
 */
namespace Vitrail.Player;

/// <summary>What single pieces bring.</summary>
public static partial class StatUtils
{
    /// <param name="hero">The owner, whose inventory keeps the sub-stats; without one they don't count.</param>
    public static CharacterStats GetEquipmentStat(
        EquipmentCollectData? piece,
        CharacterId characterId,
        ConfigManager configManager,
        MainCharacterData? hero
    )
    {
        var stats = new CharacterStats();
        // An empty slot yields an empty set rather than null, so callers can add the result
        // unchecked.
        if (piece == null)
            return stats;
        AddMainStat(stats, piece, characterId, configManager);
        AddSignatureStat(stats, piece, characterId, configManager);
        if (hero != null)
            AddStatFromSubStat(stats, piece, hero, configManager);
        return stats;
    }

    public static void AddMainStat(CharacterStats stats, EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager)
    {
        var type = EquipmentUtils.GetMainStatType(piece.equipmentConfigId, configManager);
        // Only these three can be main stats; another type throws before anything is added. Their
        // routes are flat, so the value becomes a flat bonus that shares raise further.
        if (type is not (StatType.Atk or StatType.Def or StatType.Hp))
            throw new InvalidOperationException($"Undifined combineStat for {type}");
        AddStat(stats, type, EquipmentUtils.GetMainStatFinal(piece, characterId, configManager));
    }

    public static void AddSignatureStat(
        CharacterStats stats,
        EquipmentCollectData piece,
        CharacterId characterId,
        ConfigManager configManager
    )
    {
        // Values go in undivided, so a share must already be a fraction here, unlike in sub-stats.
        foreach (var info in EquipmentUtils.GetSignatureStatInfos(piece, characterId, configManager))
            AddStat(stats, info.StatType, (float)info.StatValue);
    }

    public static void AddStatFromSubStat(
        CharacterStats stats,
        EquipmentCollectData piece,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        foreach (var slot in hero.inventoryData.GetAllSubStat(piece).Where(slot => slot.IsValid))
        {
            var value = SubStatsUtils.GetSubStatValue(slot, configManager, out var isPercent);
            // Percentages come as whole numbers but routes add fractions: 12 percent goes in as
            // 0.12, a flat 12 as 12.
            AddStat(stats, slot.statType, isPercent ? value / 100 : value);
        }
    }
}
