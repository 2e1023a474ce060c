/*
 * Sends the equipment_ascend event: the Type3 hero parameters first, then the equipment type and
 * rarity as the text of their enum values.
 */
namespace Vitrail.Online.Analytics;

/// <summary>Events about the improvement of equipment.</summary>
public sealed class EquipmentAnalytics(Metrics metrics)
{
    public void SendEquipmentAscend(MainCharacterData hero, ConfigManager configManager, EquipmentType type, Rarity rarity) =>
        metrics.SendMetric(
            "equipment_ascend",
            () => new DefaultData(DefaultDataType.Type3, hero, configManager).Add("equipment_type", $"{type}").Add("rarity", $"{rarity}")
        );
}
