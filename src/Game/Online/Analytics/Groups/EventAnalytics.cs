/*
 * Reports the event calendar, quests, daily rewards, shops and lucky spins. Each event starts with
 * the Type1 block and goes to Metrics as a key with a lambda, so the hero is read when the lambda
 * runs. Token balances, prices and spin totals are taken from the caller as they are, which means
 * the caller decides whether they show the state before or after the action.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the calendar and the recurring events.</summary>
public sealed class EventAnalytics(Metrics metrics)
{
    /// <summary>
    /// Has no fields besides Type1 and shares that list with ClickEventTab, so only the key
    /// separates them.
    /// </summary>
    public void SendClick(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("event_click", () => Type1(hero, configManager));

    public void ClickEventTab(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("event_click_tab", () => Type1(hero, configManager));

    /// <summary>
    /// The quest id stays a number here, while the day in the two methods below is turned into
    /// text.
    /// </summary>
    public void ClaimQuest(MainCharacterData hero, ConfigManager configManager, int questId) =>
        metrics.SendMetric("event_claim_quest", () => [.. Type1(hero, configManager), ("quest_id", questId)]);

    /// <summary>
    /// The day is formatted as text, so day 3 arrives as "3".
    /// </summary>
    public void ClaimDailyReward(MainCharacterData hero, ConfigManager configManager, int day) =>
        metrics.SendMetric("event_claim_daily_reward", () => [.. Type1(hero, configManager), ("day", $"{day}")]);

    /// <summary>
    /// The day takes the "quest_id" name and goes out as text: day 3 becomes "3". Readers of that
    /// field need the event key to know that it holds a day.
    /// </summary>
    public void BuyDeal(MainCharacterData hero, ConfigManager configManager, int day) =>
        metrics.SendMetric("event_purchase_deal", () => [.. Type1(hero, configManager), ("quest_id", $"{day}")]);

    /// <summary>
    /// The name may be null and is then sent as a null value beside the id, so the id is the field
    /// to group by.
    /// </summary>
    public void EventEnter(MainCharacterData hero, ConfigManager configManager, string eventId, string? eventName) =>
        metrics.SendMetric("event_enter", () => [.. Type1(hero, configManager), ("event_id", eventId), ("event_name", eventName)]);

    /// <summary>
    /// Also serves EventBundleView, so a change to the key or the fields affects both kinds of
    /// view.
    /// </summary>
    public void EventShopView(
        MainCharacterData hero,
        ConfigManager configManager,
        int token,
        string shopTab,
        string eventId,
        string? eventName
    ) =>
        metrics.SendMetric(
            "event_shop_view",
            () => [.. Type1(hero, configManager), ("token", token), ("shop_tab", shopTab), ("event_id", eventId), ("event_name", eventName)]
        );

    /// <summary>
    /// Forwards to EventShopView and so goes out as "event_shop_view"; the key does not mark it as
    /// a bundle, and only the values passed, such as shopTab, can do so.
    /// </summary>
    public void EventBundleView(
        MainCharacterData hero,
        ConfigManager configManager,
        int token,
        string shopTab,
        string eventId,
        string? eventName
    ) => EventShopView(hero, configManager, token, shopTab, eventId, eventName);

    /// <param name="token">The balance after the purchase.</param>
    public void EventShopPurchase(
        MainCharacterData hero,
        ConfigManager configManager,
        int token,
        int itemId,
        string itemCurrency,
        double itemPrice,
        string eventId,
        string? eventName,
        string? sku
    ) =>
        metrics.SendMetric(
            "event_shop_purchase",
            () =>
                [
                    .. Type1(hero, configManager),
                    ("token", token),
                    ("item_id", itemId),
                    ("item_currency", itemCurrency),
                    ("item_price", itemPrice),
                    ("event_id", eventId),
                    ("event_name", eventName),
                    ("sku", sku),
                ]
        );

    /// <param name="spin">All lucky spins so far.</param>
    /// <param name="spinCount">All pulls so far.</param>
    public void EventLuckySpin(
        MainCharacterData hero,
        ConfigManager configManager,
        int token,
        int spin,
        int spinCount,
        string spinType,
        string eventId,
        string? eventName
    ) =>
        metrics.SendMetric(
            "event_lucky_spin",
            () =>
                [
                    .. Type1(hero, configManager),
                    ("token", token),
                    ("spin", spin),
                    ("spin_count", spinCount),
                    ("spin_type", spinType),
                    ("event_id", eventId),
                    ("event_name", eventName),
                ]
        );
}
