/*
 * Strikes a spot that is fixed in advance. The constructor schedules four steps at frames from
 * Info: locking the target, firing the projectile, and showing the lightning and the ground
 * impact. OnUpdate runs those that are due. The steps share the position field, so the lock must
 * be scheduled before the others for them to hit the enemy's place.
 */
namespace Vitrail.Battle;

/// <summary>
/// Marks the ground under the enemy and strikes there from above. Before the mark, or without an enemy, it strikes at (0, 0).
/// </summary>
public sealed class Character5007Skill2 : DefaultSkill
{
    private readonly Schedule schedule = new();
    private readonly BaseEvent? lightningVfxEvent;
    private Vector2 position;

    public Character5007Skill2(Dependencies dependencies)
        : base(dependencies)
    {
        var info = dependencies.Extras<Info>();
        lightningVfxEvent = FindManualEvent<VfxAction>("lightning");
        schedule.Add(Seconds(info.lockTargetActiveFrame), LockTarget);
        schedule.Add(Seconds(info.offsetCastProjectile), () => TriggerIfAny(FindManualEvent<CastProjectileAction>()));
        // The lambda reads position when it runs, not when it is scheduled, so it sees the locked
        // place.
        schedule.Add(Seconds(info.lightningActiveFrame), () => TriggerAt(lightningVfxEvent, position));
        schedule.Add(Seconds(info.groundImpactActiveFrame), () => TriggerAt(FindManualEvent<VfxAction>("groundImpact"), position));
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        schedule.RunDue(Elapsed);
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        (ArgsByBaseEvent[skillEvent] = new()).SetEntry(TemplateArgsName.Position, position);
        // The position goes into the arguments first, so the base launches with the value of this
        // moment.
        return base.LaunchProjectiles(skillEvent);
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        // The bolt needs a separate trigger once its effect has been produced; an effect without
        // an object or bolt is skipped.
        if (skillEvent == lightningVfxEvent)
            ((Vfx)element).SpawnedObject?.GetInChildren<LightningBolt>()?.Trigger();
    }

    private void LockTarget()
    {
        // Read once, so an enemy that moves on can escape the strike. Clamping puts the mark on
        // the ground even under an enemy in the air.
        if (Environment.FindEnemy(Caster) is { } enemy)
            position = Environment.MapColliders.ClampPositionToGround(enemy.Position);
    }

    /// <summary>Frames after the cast.</summary>
    public class Info
    {
        public int lockTargetActiveFrame;
        public int offsetCastProjectile;
        public int lightningActiveFrame;
        public int groundImpactActiveFrame;
    }
}
