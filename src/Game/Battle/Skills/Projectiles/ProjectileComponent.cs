using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// The identity and life of a projectile. It links to its entity's other components, which stay readable through it after
/// the world has reused the entity.
/// </summary>
public sealed class ProjectileComponent(
    Entity entity,
    CastProjectileAction.BaseProjectile baseProjectile,
    Character parentCharacter,
    Skill parentSkill,
    TimeScaleComponent parentEntityTimeScaleComponent,
    IReadOnlyList<CastProjectileAction.Lifetime> lifetimes,
    ShieldBlock shieldBlock
) : IComponent
{
    private readonly List<LifetimeLogic> lifetimeLogics = [];
    private readonly long parentUniqueId = parentCharacter.Entity.UniqueId;

    /// <summary>The side from which a shield blocks.</summary>
    public enum BlockDirection
    {
        Front = 0,
        Back = 1,
        Any = 2,
    }

    /// <summary>Where a shield's block count comes from.</summary>
    public enum Source
    {
        Stats = 0,
        PlainValue = 1,
    }

    public Entity Entity { get; } = entity;
    public long UniqueId { get; } = entity.UniqueId;
    public string Group { get; } = entity.Group!;
    public CastProjectileAction.BaseProjectile BaseProjectile { get; } = baseProjectile;
    public Character ParentCharacter { get; } = parentCharacter;
    public Skill ParentSkill { get; } = parentSkill;
    public SkillId IdOfParentSkill => ParentSkill.CastId;
    public TimeScaleComponent ParentEntityTimeScaleComponent { get; } = parentEntityTimeScaleComponent;
    public IReadOnlyList<CastProjectileAction.Lifetime> Lifetimes { get; } = lifetimes;
    public ShieldBlock ShieldBlock { get; } = shieldBlock;

    public ProjectileSceneObjectComponent Body { get; internal set; } = null!;
    public ProjectileColliderComponent Collider { get; internal set; } = null!;
    public ProjectileMovementComponent Movement { get; internal set; } = null!;
    public ProjectileTrajectoryComponent Trajectory { get; internal set; } = null!;
    public ProjectileCollisionComponent Collision { get; internal set; } = null!;
    public ProjectileDestroyVfxComponent DestroyVfx { get; internal set; } = null!;

    public float AgeInSeconds { get; private set; }

    /// <summary>Of the last duration lifetime; 0 without one.</summary>
    public float LifetimeInSeconds { get; } =
        lifetimes.OfType<CastProjectileAction.DurationLifetime>().LastOrDefault()?.ShowLifetimeSeconds() ?? 0;

    /// <summary>The damage it deals to enemy projectiles.</summary>
    public int AttackValue { get; } = lifetimes.OfType<CastProjectileAction.AtkAndHpLifetime>().LastOrDefault()?.atk ?? 0;

    /// <summary>Null while the projectile lives, and if its skill destroyed it.</summary>
    public CastProjectileAction.Lifetime? LifetimeConfigAtEndOfLifetime { get; private set; }
    public bool IsLifetimeEnd => LifetimeConfigAtEndOfLifetime != null;
    public bool IsDestroyed { get; private set; }
    public bool IsCasterInWorld => ParentCharacter.Entity.IsActive && ParentCharacter.Entity.UniqueId == parentUniqueId;

    /// <summary>Ages the projectile. The first lifetime that is met ends its life.</summary>
    public void Update(float dt)
    {
        AgeInSeconds += dt;
        if (IsLifetimeEnd)
            return;
        foreach (var logic in lifetimeLogics)
        {
            logic.Update(AgeInSeconds, dt);
            if (!logic.IsDead)
                continue;
            LifetimeConfigAtEndOfLifetime = logic.ShowConfig();
            return;
        }
    }

    public LifetimeLogic? FindLifeTimeLogic(CastProjectileAction.LifetimeType type) =>
        lifetimeLogics.Find(logic => logic.ShowConfig().ShowLifetimeType() == type);

    /// <summary>Ends the life at the next update, if the projectile has a forced-exit lifetime.</summary>
    public void ForceEndPhase()
    {
        foreach (var logic in lifetimeLogics)
            (logic as ForceLifetimeLogic)?.ForceExit();
    }

    /// <summary>Ends the life at once with the first lifetime that fires the given event id.</summary>
    public void ForceEndPhaseLogic(int eventId)
    {
        if (Lifetimes.FirstOrDefault(lifetime => lifetime.eventIdAtEndOfLifetime == eventId) is { } found)
            LifetimeConfigAtEndOfLifetime = found;
    }

    /// <summary>Releases the scene object and deletes the entity, without effect or notification. Safe to call again.</summary>
    public void Destroy()
    {
        IsDestroyed = true;
        Body.Destroy();
        if (Entity.UniqueId == UniqueId)
            Entity.Delete();
    }

    internal void CreateLifetimeLogics()
    {
        foreach (var lifetime in Lifetimes)
            lifetimeLogics.Add(LifetimeLogic.Create(lifetime, this));
    }
}
