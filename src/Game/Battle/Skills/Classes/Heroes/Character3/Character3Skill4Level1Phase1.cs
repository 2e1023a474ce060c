/*
 * Offers a teleport point that the second phase polls through the public properties while this
 * skill runs. A hit or the end of a projectile opens the offer. OnUpdate closes it once its time
 * is used up and, until then, keeps the point and the mark's effect on a living target.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Marks the target that its projectile hits, or the place where it ends, for <see cref="Character3Skill4Level1Phase2"/>.
/// </summary>
public class Character3Skill4Level1Phase1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private Vfx? mark;
    private HealthComponent? targetHealth;
    private float availableElapsed;

    public bool IsTeleportAvailable { get; private set; }
    public Vector2 TeleportPosition { get; private set; }
    public Character? HitTarget { get; private set; }

    public override void OnProjectileDestroy(ProjectileComponent projectile)
    {
        base.OnProjectileDestroy(projectile);
        MarkAt(projectile);
    }

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
        MarkAt(projectile);
        // Needs at least one target and follows the first. Its health is fetched along with it,
        // because OnUpdate reads the health whenever HitTarget is set.
        HitTarget = hitTargets[0];
        targetHealth = HitTarget.Entity.GetComponent<HealthComponent>();
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (skillEvent.trigger is EventBasedTrigger && element is Vfx vfx)
            mark = vfx;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        // This can close the offer but not open it. The elapsed time runs on across marks, since
        // MarkAt does not reset it.
        IsTeleportAvailable &= availableElapsed < Seconds(info.teleportDuration);
        if (!IsTeleportAvailable)
            return;
        availableElapsed += dt;

        // The body of a dead target may soon belong to another creature.
        if (HitTarget == null || targetHealth!.IsDead)
            return;
        TeleportPosition = HitTarget.BodyCenter();
        mark?.SetVfxPosition(TeleportPosition, Quaternion.Identity);
    }

    /// <summary>
    /// When the projectile ends after a hit, this puts the point back at the projectile until the
    /// next update moves it to the living target.
    /// </summary>
    private void MarkAt(ProjectileComponent projectile) => (IsTeleportAvailable, TeleportPosition) = (true, projectile.Movement.Position);

    public class Info
    {
        /// <summary>The frames for which the mark lasts.</summary>
        public int teleportDuration = 30;
    }
}
