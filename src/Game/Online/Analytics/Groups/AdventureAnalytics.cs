/*
 * Builds the start, win and lose events of an adventure node, each from the Type3 hero block, the
 * node value and the numbers of the battle. Start and lose go to SendMetric, while a win goes to
 * QueueMetric and waits in the hub. The payloads are written inside lambdas, so hero state is read
 * when the lambda runs, but the counts are those passed in. A name added here must not already be
 * in the shared blocks, because AppMetricaReceiver builds a dictionary and loses the event on a
 * duplicate.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about adventure battles. Battle times are whole seconds.</summary>
public sealed class AdventureAnalytics(Metrics metrics)
{
    /// <summary>
    /// Of the three events only this one carries the pet level and the equipment. slotType and
    /// slotRarity are lists joined by underscores and are read position by position, so the third
    /// rarity belongs to the third slot name.
    /// </summary>
    public void SendStartNode(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int loseCount,
        int tryCount,
        string slotType,
        string slotRarity,
        int stamina
    ) =>
        metrics.SendMetric(
            "adventure_start_node",
            () =>
                [
                    .. Type3(hero, configManager),
                    .. PetLevel(hero),
                    NodeValue(dungeonId),
                    ("lose_count", loseCount),
                    ("try_count", tryCount),
                    ("slot_type", slotType),
                    ("slot_rarity", slotRarity),
                    ("stamina", stamina),
                ]
        );

    /// <param name="resurrect">How often the hero was revived.</param>
    public void QueueWinNode(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int loseCount,
        int tryCount,
        int battleTime,
        int remainHp,
        int bloodDrop,
        int resurrect,
        int stars,
        int swapCount,
        int stamina
    ) =>
        metrics.QueueMetric(
            "adventure_win_node",
            () =>
                [
                    .. Type3(hero, configManager),
                    NodeValue(dungeonId),
                    ("lose_count", loseCount),
                    ("try_count", tryCount),
                    ("battle_time", battleTime),
                    ("remain_hp", remainHp),
                    ("blood_drop", bloodDrop),
                    ("resurrect", resurrect),
                    ("stars", stars),
                    ("swap_count", swapCount),
                    ("stamina", stamina),
                ]
        );

    /// <summary>
    /// Unlike the win, this has no remain_hp and no stars. The int arguments stand side by side and
    /// compile in any order, so a swapped pair would be sent under the wrong names without an
    /// error.
    /// </summary>
    public void SendLoseNode(
        MainCharacterData hero,
        ConfigManager configManager,
        DungeonId dungeonId,
        int loseCount,
        int tryCount,
        int battleTime,
        int bloodDrop,
        int resurrect,
        int swapCount,
        int stamina
    ) =>
        metrics.SendMetric(
            "adventure_lose_node",
            () =>
                [
                    .. Type3(hero, configManager),
                    NodeValue(dungeonId),
                    ("lose_count", loseCount),
                    ("try_count", tryCount),
                    ("battle_time", battleTime),
                    ("blood_drop", bloodDrop),
                    ("resurrect", resurrect),
                    ("swap_count", swapCount),
                    ("stamina", stamina),
                ]
        );
}
