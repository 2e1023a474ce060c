/*
 * Sends technical measurements, login and quest claims, and marketing events through Metrics.
 * General events use SendMetric, with a lambda when there is something to report and an empty list
 * when there is not. The marketing events go to AppsFlyer or Firebase alone and have no
 * parameters: where a number matters, it becomes part of the event name, so each number makes an
 * event of its own.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Technical events, claims of logins and quests, and the marketing events that go to one service only.</summary>
public sealed class SystemAnalytics(Metrics metrics)
{
    public void SendTapToPlay() => metrics.SendMetric("system_tap_to_play", []);

    public void SendLoadingStart(string previousScene, string currentScene) =>
        metrics.SendMetric("system_loading_start", () => [("previous_scene", previousScene), ("current_scene", currentScene)]);

    /// <summary>
    /// The duration is measured by the caller; nothing ties this event to the matching start except
    /// the two scene names.
    /// </summary>
    public void SendLoadingFinish(string previousScene, string currentScene, double loadingSeconds) =>
        metrics.SendMetric(
            "system_loading_complete",
            () => [("previous_scene", previousScene), ("current_scene", currentScene), ("loading_time", loadingSeconds)]
        );

    public void SendEndGameStatistics(string gameMode, int minFps, int maxFps, int avgFps) =>
        metrics.SendMetric(
            "system_gameplay_performance",
            () => [("game_mod", gameMode), ("min_fps", minFps), ("max_fps", maxFps), ("avg_fps", avgFps)]
        );

    public void SendTimeSinceStart(string trackingName, double startupSeconds) =>
        metrics.SendMetric("system_time_since_start", () => [("tracking_name", trackingName), ("startup_time", startupSeconds)]);

    /// <summary>
    /// The day is sent as text, so 3 becomes "Day 3".
    /// </summary>
    public void SendDailyLogin(MainCharacterData hero, ConfigManager configManager, int day) =>
        metrics.SendMetric("system_daily_login", () => [.. Type2(hero, configManager), ("day_reward", $"Day {day}")]);

    /// <summary>
    /// Has the same parameters as the plain login claim, so the doubled reward is visible only in
    /// the event name.
    /// </summary>
    public void SendDoubleDailyLogin(MainCharacterData hero, ConfigManager configManager, int day) =>
        metrics.SendMetric("system_double_daily_login", () => [.. Type2(hero, configManager), ("day_reward", $"Day {day}")]);

    public void SendViewQuest(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("system_view_quest", () => Type1(hero, configManager));

    /// <param name="questId">0 when all quests of the tab are claimed at once.</param>
    public void SendClaimQuest(MainCharacterData hero, ConfigManager configManager, AchievementTabType tab, int questId) =>
        metrics.SendMetric(
            "system_claim_quest",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("quests_type", tab),
                    ("quest_id", questId),
                    ("total_quests", hero.achievementData.GetTotalAchievement()),
                ]
        );

    /// <summary>
    /// The rewarded and interstitial ad events are separate signals that the caller must send at
    /// the right stage; no order is kept here.
    /// </summary>
    public void SendAppsflyerRewardedAdEligible() => metrics.SendMetricOnlyAppsFlyer("af_rewarded_ad_eligible", []);

    public void SendAppsflyerRewardedApiCalled() => metrics.SendMetricOnlyAppsFlyer("af_rewarded_api_called", []);

    public void SendAppsflyerRewardedAdDisplayed() => metrics.SendMetricOnlyAppsFlyer("af_rewarded_ad_displayed", []);

    public void SendAppsflyerIntersAdEligible() => metrics.SendMetricOnlyAppsFlyer("af_inters_ad_eligible", []);

    public void SendAppsflyerIntersApiCalled() => metrics.SendMetricOnlyAppsFlyer("af_inters_api_called", []);

    public void SendAppsflyerIntersDisplayed() => metrics.SendMetricOnlyAppsFlyer("af_inters_displayed", []);

    /// <summary>
    /// The count goes into the name: 5 gives af_inters_displayed_5_times.
    /// </summary>
    public void SendAppsflyerIntersDisplayedXTimes(int times) => metrics.SendMetricOnlyAppsFlyer($"af_inters_displayed_{times}_times", []);

    /// <param name="level">From <see cref="MetricsUtils.ConvertNodeValueToLevel"/>, as in the next two.</param>
    public void SendAppsflyerCompleteLevel(int level) => metrics.SendMetricOnlyAppsFlyer($"completed_level_{level}", []);

    /// <summary>
    /// Pads the level to three digits, so 7 gives start_level_007, while 1234 stays whole. The
    /// AppsFlyer event above does not pad and gives completed_level_7.
    /// </summary>
    public void SendFirebaseStartLevel(int level) => metrics.SendMetricOnlyFirebase($"start_level_{level:D3}", []);

    /// <summary>
    /// Must use the same padding as the start event, so that start and win names for a level match.
    /// </summary>
    public void SendFirebaseWinLevel(int level) => metrics.SendMetricOnlyFirebase($"win_level_{level:D3}", []);
}
