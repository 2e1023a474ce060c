/*
 * Reports opening the recycle screen and dismantling items, both with the Type3 block; for a sale,
 * FormatCounts condenses the rarities into one string.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about dismantling.</summary>
public sealed class RecycleAnalytics(Metrics metrics)
{
    public void SendEnter(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("recycle_enter", () => Type3(hero, configManager));

    /// <param name="rarities">One for each dismantled item.</param>
    public void SendSell(MainCharacterData hero, ConfigManager configManager, IEnumerable<Rarity> rarities) =>
        metrics.SendMetric(
            "recycle_sell",
            () => [.. Type3(hero, configManager), ("rarity_number", FormatCounts(rarities)), ("is_recycle_noti", "no")]
        );

    /// <summary>
    /// Groups equal rarities and joins each with its count: two of A and one of B give A_2_B_1. The
    /// same separator divides pairs and their halves.
    /// </summary>
    private static string FormatCounts(IEnumerable<Rarity> rarities) =>
        string.Join('_', rarities.CountBy(rarity => rarity).Select(count => $"{count.Key}_{count.Value}"));
}
