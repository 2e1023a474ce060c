/*
 * Turns each lifetime config into an object that reports through IsDead when its condition is met.
 * ProjectileComponent creates one per config, updates them in list order and stops at the first
 * dead one, whose ShowConfig it keeps as the reason for the end.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Battle;

/// <summary>Watches one end condition of a projectile. It is updated once per step, after the collisions, until the life ends.</summary>
public abstract class LifetimeLogic(CastProjectileAction.Lifetime config)
{
    public bool IsDead { get; protected set; }

    /// <summary>
    /// Some cases read projectile.Collision right here, so that component must be set before the
    /// logics are created.
    /// </summary>
    public static LifetimeLogic Create(CastProjectileAction.Lifetime config, ProjectileComponent projectile) =>
        config switch
        {
            DurationLifetime duration => new DurationLifetimeLogic(duration),
            HitCountLifetime hitCount => new HitCountLifetimeLogic(hitCount, projectile.Collision),
            ContactLifetime contact => new ContactLifetimeLogic(contact, projectile.Collision),
            ContactCasterLifetime contactCaster => new ContactCasterLifetimeLogic(contactCaster, projectile),
            ObstacleContactLifetime obstacle => new ObstacleContactLifetimeLogic(obstacle, projectile.Collision),
            AtkAndHpLifetime atkAndHp => new AtkAndHpLifetimeLogic(atkAndHp, projectile.Collision),
            ForceLifetime force => new ForceLifetimeLogic(force),
            _ => throw new EntityCreationException($"Cannot create lifetime logic of type {config.lifetimeType}"),
        };

    public CastProjectileAction.Lifetime ShowConfig() => config;

    /// <summary>
    /// Stays empty for logics whose IsDead is set from outside, by a callback or by ForceExit.
    /// </summary>
    public virtual void Update(float age, float dt) { }
}

public abstract class LifetimeLogic<TConfig>(TConfig config) : LifetimeLogic(config)
    where TConfig : CastProjectileAction.Lifetime
{
    protected TConfig Config { get; } = config;
}
