/*
 * Describes a battle as a tree: stages hold goals, losing conditions and waves, a wave holds
 * challenges, and a challenge pairs a trigger with a spawn.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>What <see cref="DungeonFactory"/> builds the rules of a battle from.</summary>
public interface DungeonConfig
{
    int Id { get; }
    int Map { get; }
    /// <summary>
    /// DungeonLogic plays the stages in list order.
    /// </summary>
    IReadOnlyList<StageConfig> StageList { get; }
    /// <summary>
    /// Must hold one entry fewer than StageList, as must StageActivatorList; DungeonLogic.StartUp
    /// throws otherwise.
    /// </summary>
    IReadOnlyList<GateConfig> ShowGateList { get; }
    IReadOnlyList<StageActivatorConfig> StageActivatorList { get; }
}

public interface StageConfig
{
    int Id { get; }
    IReadOnlyList<GoalConfig> GoalList { get; }
    IReadOnlyList<LosingConditionConfig> LosingConditionList { get; }
    IReadOnlyList<WaveConfig> WaveList { get; }
}

public interface WaveConfig
{
    int Id { get; }
    IReadOnlyList<ChallengeConfig> ChallengeList { get; }
}

public interface ChallengeConfig
{
    TriggerConfig StartTrigger { get; }
    SpawnConfig SpawnConfig { get; }
}

public interface SpawnConfig
{
    IReadOnlyList<string> CookiesList { get; }
}
