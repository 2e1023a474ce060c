/*
 * Adapts the spawn configuration to the interfaces that DungeonFactory reads, from the map down to
 * stages, waves and challenges. The lists taken from the configuration are built on first read and
 * then cached, so later changes to the source lists do not show. Ids are 0-based positions in
 * those lists.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Presents the spawn configuration of a map to <see cref="DungeonFactory"/>.</summary>
public sealed class DefaultDungeonConfig(int mapId, int nodeId, DungeonSpawnConfig spawnConfig) : DungeonConfig
{
    public int Id => nodeId;
    public int Map => mapId;

    public IReadOnlyList<StageConfig> StageList =>
        field ??= [.. spawnConfig.configObject.stages.Select((stage, id) => new DefaultStageConfig(id, stage))];

    /// <summary>
    /// Nothing but the position of a configured gate is used; the controller gets its id and no
    /// cookies.
    /// </summary>
    public IReadOnlyList<GateConfig> ShowGateList =>
        field ??= [.. spawnConfig.configObject.gates.Select((_, id) => new DefaultGateConfig(id, DungeonKinds.DefaultGate, []))];

    /// <summary>
    /// Only the X of the location is passed on as a cookie.
    /// </summary>
    public IReadOnlyList<StageActivatorConfig> StageActivatorList =>
        field ??= [
            .. spawnConfig.configObject.stageActivators.Select(
                (activator, id) => new DefaultStageActivatorConfigConfig(id, DungeonKinds.HeroPosition, Cookies.Of(activator.location.X))
            ),
        ];
}

/// <summary>Every stage of a map is won by defeating all its monsters and lost by the hero's death.</summary>
public sealed class DefaultStageConfig(int id, DungeonSpawnConfig.Stage stage) : StageConfig
{
    public int Id => id;
    public IReadOnlyList<GoalConfig> GoalList { get; } = [new DefaultGoalConfig(DungeonKinds.KillAllEnemies, [])];
    public IReadOnlyList<LosingConditionConfig> LosingConditionList { get; } =
    [new DefaultLosingConditionConfig(DungeonKinds.HeroDead, [])];
    /// <summary>
    /// The index is 0-based, while DungeonFactory numbers the waves from 1 by itself and does not
    /// read this id.
    /// </summary>
    public IReadOnlyList<WaveConfig> WaveList => field ??= [.. stage.waves.Select((wave, index) => new DefaultWaveConfig(index, wave))];
}

public sealed class DefaultWaveConfig(int id, DungeonSpawnConfig.Wave wave) : WaveConfig
{
    public int Id => id;
    public IReadOnlyList<ChallengeConfig> ChallengeList =>
        field ??= wave.challenges.ConvertAll(challenge => new DefaultChallengeConfig(challenge));
}
