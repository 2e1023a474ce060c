/*
 * Reports how players open, collect, buy and equip costumes, passing Metrics a key and a lambda
 * that starts from the Type2 block. The hero's figures are read when the lambda runs.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about costumes.</summary>
public sealed class CostumeAnalytics(Metrics metrics)
{
    /// <param name="trigger">"lobby" or "inventory".</param>
    public void SendEnterCostume(MainCharacterData hero, ConfigManager configManager, string trigger) =>
        metrics.SendMetric("costume_click", () => [.. Type2(hero, configManager), ("trigger", trigger)]);

    /// <summary>
    /// Sends the Type2 block alone, so the event does not say which costume was collected.
    /// </summary>
    public void SendCollectCostume(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("costume_collect", () => Type2(hero, configManager));

    /// <param name="itemId">Of the costume or of the set.</param>
    public void SendPurchaseCostume(MainCharacterData hero, ConfigManager configManager, int itemId) =>
        metrics.SendMetric("costume_purchase", () => [.. Type2(hero, configManager), ("item_id", itemId)]);

    /// <summary>
    /// The visual id travels as "item_id", the name that SendPurchaseCostume uses for its own id.
    /// </summary>
    public void SendEquipCostume(MainCharacterData hero, ConfigManager configManager, int visualId) =>
        metrics.SendMetric("costume_equip", () => [.. Type2(hero, configManager), ("item_id", visualId)]);
}
