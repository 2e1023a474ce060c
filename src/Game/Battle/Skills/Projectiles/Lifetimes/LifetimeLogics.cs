/*
 * The end conditions for projectiles: age, hit count, contact, distance to the caster, obstacles,
 * hit points and a forced exit. Most work out IsDead in Update, while the hit count and forced
 * exit logics have it set by a call from outside.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Battle;

public sealed class DurationLifetimeLogic(DurationLifetime config) : LifetimeLogic(config)
{
    private readonly float lifetime = config.ShowLifetimeSeconds();

    public override void Update(float age, float dt) => IsDead = age >= lifetime;
}

public sealed class HitCountLifetimeLogic : LifetimeLogic
{
    public HitCountLifetimeLogic(HitCountLifetime config, ProjectileCollisionComponent collision)
        : base(config) => collision.ListenToMaxHitCountReach(() => IsDead = true);
}

public sealed class ContactLifetimeLogic(ContactLifetime config, ProjectileCollisionComponent collision)
    : LifetimeLogic<ContactLifetime>(config)
{
    /// <summary>
    /// The comparison is strict: with a delay of 0.5, a contact at age 0.5 doesn't end the life
    /// yet.
    /// </summary>
    public override void Update(float age, float dt) => IsDead = age > Config.delay && collision.ContactedEnemyCharacters.Count > 0;
}

public sealed class ContactCasterLifetimeLogic(ContactCasterLifetime config, ProjectileComponent projectile)
    : LifetimeLogic<ContactCasterLifetime>(config)
{
    /// <summary>
    /// Only the horizontal distance counts, on either side: caster at 5, projectile at 4.2 and a
    /// saveDistance of 1 end the life, whatever their heights.
    /// </summary>
    public override void Update(float age, float dt) =>
        IsDead = MathF.Abs(projectile.ParentCharacter.Position.X - projectile.Movement.Position.X) <= Config.saveDistance;
}

public sealed class ObstacleContactLifetimeLogic(ObstacleContactLifetime config, ProjectileCollisionComponent collision)
    : LifetimeLogic<ObstacleContactLifetime>(config)
{
    public override void Update(float age, float dt)
    {
        // The name is looked up inside the filter text, not the other way round. Or-ing keeps an
        // earlier match when a later obstacle doesn't match.
        foreach (var obstacle in collision.CollidedObstacles)
            IsDead |= Config.filter.Contains(obstacle.Name, StringComparison.Ordinal);
    }
}

public sealed class AtkAndHpLifetimeLogic(AtkAndHpLifetime config, ProjectileCollisionComponent collision) : LifetimeLogic(config)
{
    private int hp = config.hp;

    public override void Update(float age, float dt)
    {
        // Damage adds up over updates: 3 hp against one enemy of attack 2 leaves 1 and lives on,
        // and a second such hit gives -1 and ends it.
        foreach (var enemy in collision.CollidedEnemyProjectiles)
            hp -= enemy.AttackValue;
        IsDead = hp < 1;
    }
}

public sealed class ForceLifetimeLogic(ForceLifetime config) : LifetimeLogic(config)
{
    public void ForceExit() => IsDead = true;
}
