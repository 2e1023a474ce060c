/*
 * Collects the projectile events as they are added, triggers them all at the cast and then moves
 * the resulting projectiles with the two chains. The place of a projectile in "balls" decides its
 * side, so the launch order matters: index 0 follows the left chain, index 1 the right.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Keeps its first projectile on the left ball and its second on the right one. They hurt only while it is switched on.</summary>
public sealed class Character60021PassiveSkill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly PhysicsSpikedChainAttachment attachment = PhysicsSpikedChainAttachment.Of(dependencies.Caster);
    private readonly List<BaseEvent> damageEvents = [];
    private readonly List<ProjectileComponent> balls = [];

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.action.ShowActionType() == ActionType.CastProjectile)
            damageEvents.Add(skillEvent);
    }

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        foreach (var damageEvent in damageEvents)
            Trigger(damageEvent);
    }

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        // While switched off, the hit is dropped before the base class sees it, but the
        // projectiles still follow their balls.
        if (IsActive)
            base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        // An event that launches several projectiles adds just its first, so the extra ones do not
        // take the other side's index.
        balls.AddRange(launched.Take(1));
        return launched;
    }

    protected override void OnLateUpdate(float dt)
    {
        base.OnLateUpdate(dt);
        Follow(0, attachment.Left);
        Follow(1, attachment.Right);
    }

    private void Follow(int index, SpikedChain chain)
    {
        // Destroyed projectiles stay in the list, so that the other one keeps its index and its
        // side.
        if (index < balls.Count && !balls[index].IsDestroyed)
            balls[index].Movement.Position = chain.BallPosition;
    }
}
