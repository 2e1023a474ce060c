/*
 * Reports upgrades, evolutions, merges, ascensions, sales and forge views of equipment. Each
 * method gives Metrics a key and a lambda that puts a block of hero data before the event's own
 * fields. Most use Type3, the evolve event uses Type2, and the forge event lets its caller choose
 * the block. Nothing is counted here: the running totals and the type and rarity of a merge must
 * be worked out before the call.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the improvement of equipment.</summary>
public sealed class EquipmentAnalytics(Metrics metrics)
{
    /// <param name="upgradeTime">How often items of this type and rarity were enhanced, this time included.</param>
    public void SendEquipmentUpgrade(
        MainCharacterData hero,
        ConfigManager configManager,
        EquipmentType type,
        Rarity rarity,
        int level,
        int upgradeTime
    ) =>
        metrics.SendMetric(
            "equipment_upgrade",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("equipment_type", type),
                    ("rarity", rarity),
                    ("upgrade_level", level),
                    ("upgrade_time", upgradeTime),
                ]
        );

    /// <param name="evolveTime">How often items of this type and rarity were evolved, this time included.</param>
    public void SendEquipmentEvolve(
        MainCharacterData hero,
        ConfigManager configManager,
        EquipmentType type,
        Rarity rarity,
        int evolveTime
    ) =>
        metrics.SendMetric(
            "equipment_evolve",
            () => [.. Type2(hero, configManager), ("rarity", rarity), ("equipment_type", type), ("evolve_time", evolveTime)]
        );

    /// <param name="type">The most frequent among the merged items.</param>
    /// <param name="rarity">The highest among them.</param>
    public void SendEquipmentMerge(MainCharacterData hero, ConfigManager configManager, EquipmentType type, Rarity rarity, int number) =>
        metrics.SendMetric(
            "equipment_merge",
            () => [.. Type3(hero, configManager), ("equipment_type", type), ("merge_rarity", rarity), ("merge_number", number)]
        );

    /// <summary>
    /// Names the item by type and rarity only; no level or count is sent.
    /// </summary>
    public void SendEquipmentAscend(MainCharacterData hero, ConfigManager configManager, EquipmentType type, Rarity rarity) =>
        metrics.SendMetric("equipment_ascend", () => [.. Type3(hero, configManager), ("equipment_type", type), ("rarity", rarity)]);

    /// <summary>
    /// The item's type is called "type" here, while the other events of this class call it
    /// "equipment_type", so a query across them has to cover both names.
    /// </summary>
    public void SendEquipmentSell(MainCharacterData hero, ConfigManager configManager, EquipmentType type, Rarity rarity) =>
        metrics.SendMetric("equipment_sell", () => [.. Type3(hero, configManager), ("rarity", rarity), ("type", type)]);

    /// <summary>
    /// The caller's dataType selects the leading block through DefaultData, so the fields before
    /// "location" can vary from one call to another.
    /// </summary>
    public void SendEquipmentViewForge(DefaultDataType dataType, MainCharacterData hero, ConfigManager configManager, string location) =>
        metrics.SendMetric("equipment_view_forge", () => [.. new DefaultData(dataType, hero, configManager), ("location", location)]);
}
