/*
 * Reports opening the check-in event and claiming one of its rewards; both begin with the Type1
 * block and use the key special_event_name for the event.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the check-in event.</summary>
public sealed class SpecialEventAnalytics(Metrics metrics)
{
    public void EnterEventCheckIn(MainCharacterData hero, ConfigManager configManager, string eventName, int daysRemain) =>
        metrics.SendMetric(
            "special_event_view",
            () => [.. Type1(hero, configManager), ("days_remain", daysRemain), ("special_event_name", eventName)]
        );

    /// <summary>
    /// Day and quantity are neighbouring ints, so swapping them compiles; day is sent as
    /// day_claimed, while the view event sends days_remain instead.
    /// </summary>
    public void ClaimReward(MainCharacterData hero, ConfigManager configManager, string eventName, int day, int quantity, string item) =>
        metrics.SendMetric(
            "special_event_claim_reward",
            () =>
                [
                    .. Type1(hero, configManager),
                    ("day_claimed", day),
                    ("special_event_name", eventName),
                    ("item_claimed", item),
                    ("quantity", quantity),
                ]
        );
}
