/*
 * Answers the projectile system's shield queries from two of the caster's stats.
 */
namespace Vitrail.Battle;

/// <summary>A shield that follows the current stats of its caster.</summary>
public sealed class StatsBasedShieldBlock(ProjectileComponent.BlockDirection blockDirection, BakedStatsContainer casterStats) : ShieldBlock
{
    /// <summary>
    /// Both stats must exist when the shield is built. Only the lookup happens once; their baked
    /// values are read at each call.
    /// </summary>
    private readonly Stats shieldBlockStats = casterStats.FindStats(StatsType.ShieldBlock)!;
    private readonly Stats shieldBlockDamage = casterStats.FindStats(StatsType.ShieldBlockPercent)!;

    public ProjectileComponent.BlockDirection ShowBlockDirection() => blockDirection;

    public float ShowPercentDamageBlocked() => shieldBlockDamage.BakedFloatValue;

    public int ShowBlockCount() => shieldBlockStats.BakedIntValue;
}
