/*
 * Turns one boss entry and a level into a layout with a single stage, wave and challenge, built
 * when the object is created. Stage and wave keep their zero origins, so the boss's relative
 * position is also its world position.
 */
namespace Vitrail.Battle;

/// <summary>The layout of a boss trial: one boss that appears when the hero comes near.</summary>
public sealed class BossModeSpawnConfig(NewBossModeConfig.SpawnInfo boss, int level)
{
    private const float HeroX = 5;
    /// <summary>
    /// A boss at x = 40 appears once the hero reaches x = 20.
    /// </summary>
    private const float TriggerDistance = 20;

    public DungeonSpawnConfig DungeonSpawnConfig { get; } =
        DungeonSpawnConfig.Create(
            new() { heroPosition = new(HeroX, 0), stages = [new() { waves = [new() { challenges = [CreateChallenge(boss, level)] }] }] }
        );

    private static DungeonSpawnConfig.Challenge CreateChallenge(NewBossModeConfig.SpawnInfo boss, int level) =>
        new()
        {
            trigger = new DungeonSpawnConfig.DistanceTrigger { distance = TriggerDistance },
            spawn = new()
            {
                monsterId = boss.monsterId,
                monsterLevel = level,
                relativePosition = new(boss.xPosition, 0),
            },
        };
}
