/*
 * Builds two events, a status snapshot that is sent and a level-up that is queued in the hub. The
 * level-up doesn't use the common hero block but lists its own parameters, where the user id is
 * null without a user and the highest node is null when none is playable. The hero id is marked as
 * Text, so FirebaseReceiver sends it as a string. Hero values are read when the lambda runs, while
 * level is fixed by the call.
 */
namespace Vitrail.Online.Analytics;

/// <summary>Events about a hero's way as a whole.</summary>
public sealed class GeneralAnalytics(Metrics metrics)
{
    /// <summary>
    /// Adds nothing to the common Type3 block.
    /// </summary>
    public void SendGeneralInitialStatus(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("general_initial_status", () => new DefaultData(DefaultDataType.Type3, hero, configManager));

    /// <summary>Travels with the report of the next battle that is won.</summary>
    /// <param name="stats">The hero's, by now.</param>
    public void QueueLevelUp(MainCharacterData hero, int level, CharacterStats stats) =>
        metrics.QueueMetric(
            "general_level_up",
            () =>
                new Data()
                    .Add("game_user_id", StaticDataRunTime.HasUserId() ? StaticDataRunTime.GetUserId() : null)
                    .Add("heroId", ParameterKind.Text, (long)hero.groupId)
                    .Add("heroLevel", level)
                    .Add("highestNode", hero.worldMapData.GetHighestNodePlayable()?.dungeonId?.GetMatchValue())
                    .Add("highest_node_value", MetricsUtils.HighestNodeValue(hero))
                    .Add("playTime", hero.playTime / 60)
                    .Add("blood", hero.GetBlood())
                    .Add("soul", hero.GetSoul())
                    .Add("attack", Numbers.ToInt(stats.Attack.GetFinalValue()))
                    .Add("hp", Numbers.ToInt(stats.Hp.GetFinalValue()))
                    .Add("defense", Numbers.ToInt(stats.Def.GetFinalValue()))
        );
}
