/*
 * Translates one configured challenge into the class names and cookies from which DungeonFactory
 * builds a trigger and a spawner. Names and cookies are computed when read, so a bad trigger name
 * throws at that point and not on construction.
 */
using static Vitrail.Battle.DungeonSpawnConfig;

namespace Vitrail.Battle.Dungeons;

/// <summary>
/// The trigger also receives the spawn, because a distance trigger measures from the spawn
/// position.
/// </summary>
public sealed class DefaultChallengeConfig(DungeonSpawnConfig.Challenge challenge) : ChallengeConfig
{
    public TriggerConfig StartTrigger { get; } = new DefaultTriggerConfig(challenge.trigger, challenge.spawn);
    public SpawnConfig SpawnConfig { get; } = new DefaultSpawnConfig(challenge.spawn);
}

public sealed class DefaultTriggerConfig(DungeonSpawnConfig.Trigger trigger, Spawn spawn) : TriggerConfig
{
    public string ClassName =>
        trigger.triggerName switch
        {
            nameof(TriggerName.WaitForSeconds) => DungeonKinds.WaitForSeconds,
            nameof(TriggerName.WaitForDistance) => DungeonKinds.WaitForDistance,
            _ => throw new FormatException($"Not recognized trigger name of '{trigger.triggerName}'"),
        };

    /// <summary>
    /// Matches the name together with the runtime type, so a name that disagrees with its trigger
    /// object throws instead of giving wrong cookies. WaitForDistanceTrigger reads the first two
    /// values, distance and X.
    /// </summary>
    public IReadOnlyList<string> CookiesList =>
        (trigger.ShowTriggerName(), trigger) switch
        {
            (TriggerName.WaitForSeconds, TimeTrigger time) => Cookies.Of(time.waitTime),
            (TriggerName.WaitForDistance, DistanceTrigger approach) => Cookies.Of(
                approach.distance,
                spawn.ShowWorldPosition().X,
                spawn.ShowWorldPosition().Y
            ),
            _ => throw new FormatException($"Cannot construct cookies for trigger name of '{trigger.triggerName}'"),
        };
}

public sealed class DefaultSpawnConfig(Spawn spawn) : SpawnConfig
{
    /// <summary>
    /// One monster per batch, so the configured spawnCount is also the total that SpawnOverTime
    /// reports: 1 * 5 = 5.
    /// </summary>
    private const int MonstersPerSpawn = 1;

    /// <summary>In the order that <see cref="SpawnOverTime.SetCookies"/> reads.</summary>
    public IReadOnlyList<string> CookiesList =>
        Cookies.Of(
            spawn.monsterId,
            MonstersPerSpawn,
            spawn.spawnInterval,
            spawn.spawnCount,
            spawn.ShowWorldPosition().X,
            spawn.ShowWorldPosition().Y,
            spawn.xAxisAmplitude,
            spawn.xAxisDensity,
            spawn.facingDirection,
            spawn.skillPool,
            spawn.monsterLevel
        );
}
