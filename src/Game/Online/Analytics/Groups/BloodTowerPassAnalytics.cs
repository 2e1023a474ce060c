/*
 * Reports views, quest completions, purchases and experience gains of the tower pass by handing
 * Metrics a fixed key and a lambda that builds the parameters. The list is built only when Metrics
 * invokes the lambda, so the hero is read at that moment and not at the call. The Type3 block
 * opens each list, and Season adds the season id.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the tower's pass.</summary>
public sealed class BloodTowerPassAnalytics(Metrics metrics)
{
    public void SendPassView(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("blood_tower_pass_view", () => [.. Type3(hero, configManager), Season(hero)]);

    public void SendQuestComplete(MainCharacterData hero, ConfigManager configManager, string questName, int questId) =>
        metrics.SendMetric(
            "blood_tower_pass_quest_complete",
            () => [.. Type3(hero, configManager), ("quest_id", questId), Season(hero), ("quest_name", questName)]
        );

    public void SendPassPurchase(MainCharacterData hero, ConfigManager configManager, string purchaseType) =>
        metrics.SendMetric(
            "blood_tower_pass_purchase",
            () => [.. Type3(hero, configManager), Season(hero), ("pass_purchase_type", purchaseType)]
        );

    /// <param name="source">"Quest" or "Buy".</param>
    public void SendPassExpIn(
        MainCharacterData hero,
        ConfigManager configManager,
        int level,
        int quantity,
        string source,
        string questName = "Null",
        int questId = -1
    ) =>
        metrics.SendMetric(
            "blood_tower_pass_exp_in",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("quest_id", questId),
                    ("level", level),
                    ("quantity", quantity),
                    ("source", source),
                    Season(hero),
                    ("quest_name", questName),
                ]
        );

    /// <summary>
    /// Takes the season from the hero's tower data and not from the caller, so the four events
    /// share one name and one source for it.
    /// </summary>
    private static Parameter Season(MainCharacterData hero) => ("season_id", hero.newBloodTowerData.seasonId);
}
