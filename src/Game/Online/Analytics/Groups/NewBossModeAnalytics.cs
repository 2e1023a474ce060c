/*
 * Follows the boss trial from entering through the start of a fight to a win or loss, handing
 * Metrics a key and a lambda for each step. All events open with the Type3 block, and the three
 * about a fight end with the fields from Attempt. The class keeps no state between these steps, so
 * the caller has to supply the counts, battle time and season each time.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the boss trial.</summary>
public sealed class NewBossModeAnalytics(Metrics metrics)
{
    /// <summary>
    /// Comes before a fight is chosen, so it has pet levels and a trigger but no attempt fields.
    /// </summary>
    public void SendEnterBossMode(MainCharacterData hero, ConfigManager configManager, string trigger) =>
        metrics.SendMetric("boss_mode_enter", () => [.. Type3(hero, configManager), .. PetLevel(hero), ("trigger", trigger)]);

    /// <summary>
    /// Like the enter event it includes the pet levels, which the win and lose events leave out.
    /// </summary>
    public void SendStartBossMode(
        MainCharacterData hero,
        ConfigManager configManager,
        int seasonId,
        int groupBossMode,
        string difficulty,
        int tryCount,
        int loseCount
    ) =>
        metrics.SendMetric(
            "boss_mode_start",
            () =>
                [
                    .. Type3(hero, configManager),
                    .. PetLevel(hero),
                    ("season_id", seasonId),
                    .. Attempt(groupBossMode, difficulty, tryCount, loseCount),
                ]
        );

    /// <summary>
    /// Takes no season, unlike the start and win events.
    /// </summary>
    public void SendBossModeLose(
        MainCharacterData hero,
        ConfigManager configManager,
        int groupBossMode,
        string difficulty,
        int tryCount,
        int loseCount,
        int battleTime,
        int resurrect
    ) =>
        metrics.SendMetric(
            "boss_mode_lose",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("battle_time", battleTime),
                    ("resurrect", resurrect),
                    .. Attempt(groupBossMode, difficulty, tryCount, loseCount),
                ]
        );

    public void SendBossModeWin(
        MainCharacterData hero,
        ConfigManager configManager,
        int seasonId,
        int groupBossMode,
        string difficulty,
        int tryCount,
        int loseCount,
        int battleTime,
        int resurrect
    ) =>
        metrics.SendMetric(
            "boss_mode_win",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("battle_time", battleTime),
                    ("resurrect", resurrect),
                    ("season_id", seasonId),
                    .. Attempt(groupBossMode, difficulty, tryCount, loseCount),
                ]
        );

    /// <summary>
    /// Keeps names and order equal for start, lose and win. The group is sent as text, so 2 becomes
    /// "2", while both counts stay numbers.
    /// </summary>
    private static Data Attempt(int groupBossMode, string difficulty, int tryCount, int loseCount) =>
        [("difficulty", difficulty), ("group_boss_mode", $"{groupBossMode}"), ("try_count", tryCount), ("lose_count", loseCount)];
}
