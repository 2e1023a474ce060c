/*
 * Reports the initial status, lobby views, sign-ins and level-ups. The first three go straight to
 * SendMetric with a Type2 or Type3 block, while a level-up goes to QueueMetric and waits. Its list
 * is put together field by field because level and stats come from the caller and not from the
 * hero.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the start of play, signing in and the hero's status.</summary>
public sealed class GeneralAnalytics(Metrics metrics)
{
    public void SendGeneralInitialStatus(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("general_initial_status", () => Type3(hero, configManager));

    /// <summary>
    /// Sends the same Type3 list as the initial status; the key alone tells them apart.
    /// </summary>
    public void SendViewLobby(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("general_view_lobby", () => Type3(hero, configManager));

    /// <summary>
    /// Uses the Type2 block, unlike the two events above.
    /// </summary>
    public void SendLogIn(MainCharacterData hero, ConfigManager configManager, string logInType) =>
        metrics.SendMetric("general_log_in", () => [.. Type2(hero, configManager), ("log_in_type", logInType)]);

    /// <summary>Leaves with the events of the next adventure win.</summary>
    public void QueueLevelUp(MainCharacterData hero, int level, CharacterStats stats) =>
        metrics.QueueMetric(
            "general_level_up",
            () =>
                [
                    UserId(),
                    HeroId(hero),
                    ("heroLevel", level),
                    .. Highest(hero),
                    PlayMinutes(hero),
                    .. Wallet(hero),
                    ("attack", Numbers.ToInt(stats.Attack.GetFinalValue())),
                    ("hp", Numbers.ToInt(stats.Hp.GetFinalValue())),
                    ("defense", Numbers.ToInt(stats.Def.GetFinalValue())),
                ]
        );
}
