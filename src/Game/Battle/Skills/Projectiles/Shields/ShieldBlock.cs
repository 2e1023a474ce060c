namespace Vitrail.Battle;

/// <summary>How a projectile blocks enemy projectiles for its caster.</summary>
public interface ShieldBlock
{
    ProjectileComponent.BlockDirection ShowBlockDirection();

    /// <summary>0 to 1. The projectile system ignores a shield that reports 0.</summary>
    float ShowPercentDamageBlocked();
    int ShowBlockCount();
}
