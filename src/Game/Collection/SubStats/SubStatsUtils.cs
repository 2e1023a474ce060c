namespace Vitrail.Collection;

/// <summary>The rules of the small bonuses that pieces draw and that grow one by one.</summary>
public static class SubStatsUtils
{
    /// <summary>A closed slot for each rarity but the lowest.</summary>
    public static SubStatsData[] DefaultSetSubStatForNewEquipment() =>
        [new(Rarity.Uncommon), new(Rarity.Magic), new(Rarity.Rare), new(Rarity.Legendary), new(Rarity.Ultimate)];

    /// <summary>Draws a stat for every slot that the piece's rarity has opened.</summary>
    public static void ValidSubStats(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager)
    {
        foreach (var slot in hero.inventoryData.GetAllSubStat(piece))
            if (!slot.IsValid && slot.rarity <= piece.equipmentConfigId.rarity)
                AddRandomSubStat(slot, piece.equipmentConfigId.visualId, configManager);
    }

    /// <summary>A look without stats of that rarity leaves the slot as it is.</summary>
    public static void AddRandomSubStat(SubStatsData slot, int visualId, ConfigManager configManager)
    {
        if (configManager.GetConfig<SubStatsConfig>().FindStatPool(visualId, slot.rarity)?.StatTypes is { Count: > 0 } stats)
            slot.UpdateStat(stats[SharedRandom.Range(0, stats.Count)]);
        else
            Log.Error($"Not found StatEquipmentInfo with VisualId: {visualId}, Enhance: {slot.enhance}");
    }

    public static bool IsRarityActiveSubStats(Rarity rarity) => rarity is >= Rarity.Uncommon and <= Rarity.Ultimate;

    /// <summary>0 until the sub-stat has been ascended for the first time.</summary>
    /// <param name="isPercent">The value counts in hundredths.</param>
    public static float GetSubStatValue(SubStatsData slot, ConfigManager configManager, out bool isPercent)
    {
        isPercent = false;
        if (slot.enhance <= 0 || configManager.GetConfig<SubStatsConfig>().FindUpgradeInfo(slot.statType) is not { } info)
            return 0;
        isPercent = info.IsPercent;
        return (float)(info.BaseValue + info.UpValue * (slot.enhance - 1));
    }

    public static float GetSubStatInEquipment(
        EquipmentCollectData? piece,
        StatType type,
        MainCharacterData hero,
        ConfigManager configManager
    ) =>
        piece == null
            ? 0
            : hero
                .inventoryData.GetAllSubStat(piece)
                .Where(slot => slot.IsValid && slot.statType == type)
                .Sum(slot => GetSubStatValue(slot, configManager, out _));

    /// <summary>The sum over all that the hero wears.</summary>
    public static float FindSubStatOfAllEquipmentEquipped(
        StatType type,
        MainCharacterData hero,
        ConfigManager configManager,
        IReadOnlyCollection<EquipmentCollectData>? except = null
    ) =>
        Enum.GetValues<EquipmentType>()
            .Select(slot => EquipmentUtils.GetEquippedEquipment(hero, slot))
            .Where(piece => piece != null && except?.Contains(piece) != true)
            .Sum(piece => GetSubStatInEquipment(piece, type, hero, configManager));

    /// <summary>How often a sub-stat can be ascended at the piece's rarity.</summary>
    public static int GetMaximumEnhanceLevel(EquipmentCollectData piece, SubStatsData slot, ConfigManager configManager) =>
        GetMaximumEnhanceLevel(slot.statType, piece.equipmentConfigId.rarity, configManager);

    public static int GetMaximumEnhanceLevel(StatType type, Rarity rarity, ConfigManager configManager) =>
        configManager.GetConfig<SubStatsConfig>().FindUpgradeInfo(type)?.GetMax(rarity) ?? 0;

    /// <summary>The cost of ascending: the catalyst of the slot's main stat.</summary>
    public static EquipmentCatalystId GetResourceUpgradeForSubStat(EquipmentConfigId id) =>
        new(
            id.equipmentType switch
            {
                EquipmentType.Weapon or EquipmentType.Wing => EquipmentCatalystType.Atk,
                EquipmentType.Amulet or EquipmentType.Ring => EquipmentCatalystType.Hp,
                _ => EquipmentCatalystType.Def,
            },
            Rarity.Common
        );

    /// <summary>-1 when the slot has no price.</summary>
    public static int GetUpgradeCost(EquipmentConfigId id, ConfigManager configManager)
    {
        var (sale, cost) = (0, -1);
        configManager.GetConfig<SubStatsConfig>().FindCost(id, ref sale, ref cost);
        return cost;
    }

    /// <summary>Whether the hero has the catalysts for another step.</summary>
    public static bool CanPayUpgrade(EquipmentConfigId id, MainCharacterData hero, ConfigManager configManager) =>
        hero.inventoryData.GetEquipmentCatalystCollectData(GetResourceUpgradeForSubStat(id)).Quantity >= GetUpgradeCost(id, configManager);

    /// <summary>The sub-stats that ascending may pick, those at their maximum included. Ones without effect, which older pieces have, never grow.</summary>
    public static List<SubStatsData> GetOpenSubStats(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager) =>
        hero
            .inventoryData.GetAllSubStat(piece)
            .FindAll(slot =>
                slot.IsValid && slot.rarity <= piece.equipmentConfigId.rarity && GetMaximumEnhanceLevel(piece, slot, configManager) > 0
            );

    public static bool CanGrow(EquipmentCollectData piece, SubStatsData slot, ConfigManager configManager) =>
        slot.enhance < GetMaximumEnhanceLevel(piece, slot, configManager);

    /// <summary>Bought with money; equipment does not add to it.</summary>
    public static bool IsIAPPurchase(AddReason reason) => reason == AddReason.BuyFirstPurchase;
}
