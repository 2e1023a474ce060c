/*
 * Finds what each projectile overlaps after its move, decides which of those contacts count, and
 * reports them to the skills through their hooks. Process takes one entity through movement,
 * overlap query, hit filter, shields and hits, in that order, because each stage reads or shortens
 * the lists left by the one before. End first gives projectile contacts to both sides and only
 * then ages the projectiles. Both passes go through Run, which applies the caster's time scale and
 * confines a failing step to its own projectile.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Runs all projectiles. In each step every projectile moves and collides before any of them ages, so a life ends on the
/// contacts of that step. The lists handed to skills are reused and must not be kept.
/// </summary>
public sealed class ProjectileSystem() : EntityProcessingSystemWithTime(Aspect.All(typeof(ProjectileComponent)), subscribeSimTime: true)
{
    /// <summary>How far from the projectile toward the centre of the target's collider a hit lands.</summary>
    private const float ImpactDepth = 0.75f;

    private readonly OverlapResult overlapResult = new();
    private readonly List<Character> collidedEnemyCharacters = [];
    private readonly List<ProjectileComponent> collidedEnemyProjectiles = [];
    private readonly List<float> weights = [];
    private readonly List<Vector2> impactPositions = [];

    /// <summary>The entities hit in this step, once per hit.</summary>
    public List<Entity> CollidedEnemyEntities { get; } = [];

    public override void Process(Entity entity, float deltaTime) =>
        Run(entity, deltaTime, static (system, projectile, dt) => system.MoveAndCollide(projectile, dt));

    protected override void Begin() => CollidedEnemyEntities.Clear();

    protected override void End()
    {
        MakeProjectileContactsMutual();
        foreach (var entity in ActiveEntities)
            Run(entity, deltaTime, static (_, projectile, dt) => Age(projectile, dt));
    }

    /// <summary>Runs a step in the caster's time. A projectile that fails is removed, so that it cannot fail again in every step.</summary>
    private void Run(Entity entity, float worldDt, Action<ProjectileSystem, ProjectileComponent, float> step)
    {
        var projectile = entity.GetComponent<ProjectileComponent>()!;
        // Entity ids are reused, so the hits of a removed caster would be credited to another entity.
        if (!projectile.IsCasterInWorld)
            projectile.Destroy();
        var time = projectile.ParentEntityTimeScaleComponent;
        // A paused caster freezes its projectiles completely: they neither move nor age, so no
        // lifetime is used up meanwhile.
        if (projectile.IsDestroyed || time.IsPaused)
            return;
        try
        {
            // With a world step of 0.02 and a time scale of 0.5, the projectile lives through
            // 0.01.
            step(this, projectile, worldDt * time.TimeScale);
        }
        catch (Exception error)
        {
            DLog.LogException(new InvalidOperationException($"Error in a projectile of skill {projectile.IdOfParentSkill}", error));
            projectile.Destroy();
        }
    }

    private void MoveAndCollide(ProjectileComponent projectile, float dt)
    {
        projectile.Trajectory.Update(dt);
        projectile.Collider.Update();
        var collision = projectile.Collision;
        if (!collision.Enable)
            return;

        FindContacts(projectile);
        // Set before the filter, because touching a character is a separate matter from being
        // allowed to hit it again; Age passes these contacts, not the hits, to
        // OnProjectileContactTargets.
        collision.SetContactedEnemyCharacters(collidedEnemyCharacters);
        collision.Update(dt);
        collision.FilterForThisHit(collidedEnemyCharacters, collidedEnemyProjectiles);
        collision.OnPostTick();
        // Has to come before HitCharacters, which would otherwise also hit an owner whose shield
        // has just blocked the attack.
        HandleShieldBlocking(projectile);
        HitCharacters(projectile);
        foreach (var enemy in collidedEnemyProjectiles)
            enemy.ParentSkill.OnMyProjectileBeHitByEnemyProjectile(enemy, projectile);
        collision.SetCollidedObstacles(overlapResult.Obstacles);
        collision.SetCollidedEnemyProjectiles(collidedEnemyProjectiles);
    }

    private void FindContacts(ProjectileComponent projectile)
    {
        overlapResult.Query(projectile);
        collidedEnemyCharacters.Clear();
        foreach (var character in overlapResult.Characters)
            if (Affects(projectile, character))
                collidedEnemyCharacters.Add(character);
        collidedEnemyProjectiles.Clear();
        foreach (var other in overlapResult.Projectiles)
            if (other.Group != projectile.Group)
                collidedEnemyProjectiles.Add(other);
    }

    /// <summary>
    /// Compares groups, so Self covers other characters of the projectile's group as well as the
    /// caster; a trigger type not listed here accepts both sides.
    /// </summary>
    private static bool Affects(ProjectileComponent projectile, Character character) =>
        projectile.BaseProjectile.triggerType switch
        {
            CastProjectileAction.TriggerType.Self => character.Group == projectile.Group,
            CastProjectileAction.TriggerType.Target => character.Group != projectile.Group,
            CastProjectileAction.TriggerType.None => false,
            _ => true,
        };

    private void HandleShieldBlocking(ProjectileComponent attack)
    {
        foreach (var shield in collidedEnemyProjectiles)
        {
            if (!Blocks(shield, attack))
                continue;
            var owner = shield.ParentCharacter;
            // With 0.6 the skill's OnDamageThroughShield is called and given the blocked share
            // 0.6, not the remaining 0.4; with 1 nothing gets through and the call is skipped.
            var percentBlocked = shield.ShieldBlock.ShowPercentDamageBlocked();
            if (percentBlocked < 1)
                attack.ParentSkill.OnDamageThroughShield(attack, [owner], percentBlocked);
            // The block uses up the attack's hit on the owner, even if the attack has not reached the owner yet.
            attack.Collision.FilterForThisHit([owner], []);
            collidedEnemyCharacters.Remove(owner);
            shield.ParentSkill.OnSuccessulShieldBlock(shield);
        }
    }

    private static bool Blocks(ProjectileComponent shield, ProjectileComponent attack)
    {
        var block = shield.ShieldBlock;
        if (!shield.Collision.Enable || block.ShowBlockCount() <= 0 || block.ShowPercentDamageBlocked() == 0)
            return false;
        // Negative when the attack flies against the way the owner faces. An attack flying left
        // (-1, 0) at an owner facing right (1, 0) gives -1 and counts as Front; one falling
        // straight down gives 0, which only Any blocks.
        var alignment = Vector2.Dot(
            attack.Trajectory.ShowTrajectoryDirection(),
            shield.ParentCharacter.FacingDirection.ToNormalizedVector2()
        );
        return block.ShowBlockDirection() switch
        {
            ProjectileComponent.BlockDirection.Front => alignment < 0,
            ProjectileComponent.BlockDirection.Back => alignment > 0,
            var direction => direction == ProjectileComponent.BlockDirection.Any,
        };
    }

    private void HitCharacters(ProjectileComponent projectile)
    {
        // An empty hit must not reach the skill, since the default OnProjectileHitTargets may
        // switch it to its next phase.
        if (collidedEnemyCharacters.Count == 0)
            return;
        weights.Clear();
        impactPositions.Clear();
        foreach (var character in collidedEnemyCharacters)
        {
            var part = overlapResult.PartOf(character);
            weights.Add(part.Weight);
            // With the projectile at x = 0 and the collider's centre at x = 4, the impact lies at
            // x = 3.
            impactPositions.Add(Vector2.Lerp(projectile.Movement.Position, part.Collider.Bounds.Center, ImpactDepth));
            CollidedEnemyEntities.Add(character.Entity);
            character.OnBeHit(projectile.ParentCharacter);
        }
        projectile.ParentSkill.OnProjectileHitTargets(projectile, collidedEnemyCharacters, weights, impactPositions);
    }

    /// <summary>
    /// A query sees only the positions of its moment. If A moves first and misses B, and B then
    /// moves into A, only B has recorded the contact; this adds B to A's contacts before A ages.
    /// </summary>
    private void MakeProjectileContactsMutual()
    {
        foreach (var entity in ActiveEntities)
        {
            var projectile = entity.GetComponent<ProjectileComponent>()!;
            foreach (var other in projectile.Collision.CollidedEnemyProjectiles)
                other.Collision.CollidedEnemyProjectiles.Add(projectile);
        }
    }

    private static void Age(ProjectileComponent projectile, float dt)
    {
        projectile.Update(dt);
        // Null means that no lifetime has ended yet. Otherwise the cause selects a last contact
        // hook, which runs before OnProjectileDestroy, because that one by default drops the
        // projectile from its skill's list.
        if (projectile.LifetimeConfigAtEndOfLifetime is not { } cause)
            return;
        if (cause is CastProjectileAction.ContactLifetime)
            projectile.ParentSkill.OnProjectileContactTargets(projectile, projectile.Collision.ContactedEnemyCharacters);
        else if (cause is CastProjectileAction.ObstacleContactLifetime)
            HitObstacles(projectile);
        projectile.ParentSkill.OnProjectileDestroy(projectile);
        projectile.Destroy();
        projectile.DestroyVfx.Play(cause);
    }

    private static void HitObstacles(ProjectileComponent projectile)
    {
        var obstacles = projectile.Collision.CollidedObstacles;
        projectile.ParentSkill.OnProjectileHitObstacles(projectile, obstacles);
        // The hook above may have destroyed the projectile, so that is checked first. Only the
        // first obstacle can push it back, and only if it has a box collider.
        if (!projectile.IsDestroyed && obstacles is [var first, ..] && first.Get<BoxCollider>() is { } ground)
            projectile.Movement.RecursivePushback(ground);
    }
}
