using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>One of the five sub-stats of a piece. It opens when the piece reaches the rarity.</summary>
public sealed class SubStatsData
{
    public Rarity rarity;
    public StatType statType = StatType.Invalid;

    /// <summary>-1: no stat drawn yet; 0: drawn; above: how often it was ascended.</summary>
    public int enhance = -1;

    public SubStatsData()
    {
    }

    public SubStatsData(Rarity rarity) => this.rarity = rarity;

    [JsonIgnore] public bool IsValid => enhance >= 0;

    public void UpdateStat(StatType type)
    {
        statType = type;
        enhance = 0;
    }

    public void IncreaseEnhance() => enhance++;
}

public static class SubStatsUtils
{
    /// <summary>A closed slot for each rarity but the lowest.</summary>
    public static SubStatsData[] DefaultSetSubStatForNewEquipment() =>
        [new(Rarity.Uncommon), new(Rarity.Magic), new(Rarity.Rare), new(Rarity.Legendary), new(Rarity.Ultimate)];

    /// <summary>Draws a stat for every slot that the piece's rarity has opened.</summary>
    public static void ValidSubStats(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager)
    {
        foreach (var slot in hero.inventoryData.GetAllSubStat(piece))
            if (!slot.IsValid && slot.rarity <= piece.equipmentConfigId.rarity) AddRandomSubStat(slot, piece.equipmentConfigId.visualId, configManager);
    }

    /// <summary>A look without stats of that rarity leaves the slot as it is.</summary>
    public static void AddRandomSubStat(SubStatsData slot, int visualId, ConfigManager configManager)
    {
        if (configManager.GetConfig<SubStatsConfig>().FindStatPool(visualId, slot.rarity)?.StatTypes is { Count: > 0 } stats) slot.UpdateStat(stats[SharedRandom.Range(0, stats.Count)]);
        else Log.Error($"Not found StatEquipmentInfo with VisualId: {visualId}, Enhance: {slot.enhance}");
    }

    public static bool IsRarityActiveSubStats(Rarity rarity) => rarity is >= Rarity.Uncommon and <= Rarity.Ultimate;

    /// <summary>0 until the sub-stat has been ascended for the first time.</summary>
    /// <param name="isPercent">The value counts in hundredths.</param>
    public static float GetSubStatValue(SubStatsData slot, ConfigManager configManager, out bool isPercent)
    {
        isPercent = false;
        if (slot.enhance <= 0 || configManager.GetConfig<SubStatsConfig>().FindUpgradeInfo(slot.statType) is not { } info) return 0;
        isPercent = info.IsPercent;
        return (float)(info.BaseValue + info.UpValue * (slot.enhance - 1));
    }

    public static float GetSubStatInEquipment(EquipmentCollectData? piece, StatType type, MainCharacterData hero, ConfigManager configManager) => piece == null
        ? 0
        : hero.inventoryData.GetAllSubStat(piece).Where(slot => slot.IsValid && slot.statType == type).Sum(slot => GetSubStatValue(slot, configManager, out _));

    /// <summary>The sum over all that the hero wears.</summary>
    public static float FindSubStatOfAllEquipmentEquipped(StatType type, MainCharacterData hero, ConfigManager configManager) =>
        Enum.GetValues<EquipmentType>().Sum(slot => GetSubStatInEquipment(
            hero.inventoryData.GetEquipment(new(hero.pvePresetData.GetEquippedEquipmentCollectId(slot))), type, hero, configManager));
}
