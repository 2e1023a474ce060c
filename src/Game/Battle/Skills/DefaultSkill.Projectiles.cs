/*
 * Follows each projectile of the cast from launch to destruction and turns its hits into damage.
 * LaunchProjectiles records which event launched a projectile, and the hit callbacks use that
 * record to count hits and build damage with the event's settings. Destruction deletes the record
 * and may fire follow-up events, which can launch further projectiles through the same path.
 * ArgsByBaseEvent carries positions from the triggering code to the spawner.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

public partial class DefaultSkill
{
    /// <summary>
    /// Holds the living projectiles that this cast launched; hits of others find no entry and deal
    /// no damage here.
    /// </summary>
    private readonly Dictionary<ProjectileComponent, Launch> launches = [];

    /// <summary>The end of a projectile's life is about to fire an event.</summary>
    protected event Action<EventBasedTrigger>? TriggerEventId;

    /// <summary>What an event's projectiles are spawned with, such as a position.</summary>
    protected Dictionary<BaseEvent, TemplateArgs> ArgsByBaseEvent { get; } = [];
    protected virtual bool IsCasterMustBeAliveForDamageCalculation => true;

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
        // Counted once per call, not per target, and before the damage is built, so the first hit
        // sees a HitCount of 1.
        if (CountHit(projectile) is not { } launch)
            return;
        // The three lists run in parallel: weights and impactPositions need an entry for each
        // target.
        for (var i = 0; i < hitTargets.Count; i++)
        {
            // Each target gets its own damage object, because modifiers are added to it
            // afterwards.
            var damage = CreateDamage(projectile, launch.Action, weights[i], impactPositions[i], isThroughShield: false);
            // If the first hit strikes A and B, only A counts as the first hit; on the second hit
            // neither does.
            AddModifierInfo(launch.Action, damage, projectile.AgeInSeconds, isFirstHit: launch.HitCount == 1 && i == 0);
            hitTargets[i].ReceiveDamage(damage);
        }
    }

    public override void OnDamageThroughShield(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        float shieldDamageReduction
    )
    {
        // Shares the counter with direct hits: after a shield was struck first, a later direct hit
        // has a HitCount of 2 and brings no first-hit-only modifiers.
        if (CountHit(projectile) is not { } launch)
            return;
        for (var i = 0; i < hitTargets.Count; i++)
        {
            // Shielded targets get the full weight and no modifiers, and the projectile's own
            // position stands in for an impact point.
            var damage = CreateDamage(projectile, launch.Action, weight: 1, projectile.Movement.Position, isThroughShield: true);
            // The factor is the share that remains: a damage scale of 2 with 0.25 becomes 0.5.
            // Values outside the open range from 0 to 1 leave the scale alone.
            if (shieldDamageReduction is > 0 and < 1)
                damage.DamageScale *= shieldDamageReduction;
            hitTargets[i].ReceiveDamage(damage);
        }
    }

    public override void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles) { }

    /// <summary>Fires the events that wait for the id of the lifetime that ended, at the projectile's position.</summary>
    public override void OnProjectileDestroy(ProjectileComponent projectile)
    {
        base.OnProjectileDestroy(projectile);
        // Removed before any event fires, so EventOf already gives null to listeners of
        // TriggerEventId.
        launches.Remove(projectile);
        if (projectile.LifetimeConfigAtEndOfLifetime is not { } lifetime)
            return;
        // A fired event may switch the phase and shorten the list.
        for (var i = PendingEventFrames.Count - 1; i >= 0; i = Math.Min(i, PendingEventFrames.Count) - 1)
        {
            // If an event fires at i = 4 and only 2 remain pending, the next index is min(4, 2) -
            // 1 = 1, the last valid one.
            var skillEvent = PendingEventFrames[i];
            if (skillEvent.trigger is not EventBasedTrigger trigger || trigger.id != lifetime.eventIdAtEndOfLifetime)
                continue;
            // Listeners run before the event fires. Arguments they store for it in ArgsByBaseEvent
            // are lost, because TriggerAt replaces the entry.
            TriggerEventId?.Invoke(trigger);
            TriggerAt(skillEvent, projectile.Movement.Position);
        }
    }

    /// <summary>Null for a projectile that has ended or that no event of this cast launched.</summary>
    protected BaseEvent? EventOf(ProjectileComponent projectile) => launches.GetValueOrDefault(projectile)?.Event;

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        // Without an entry the spawner gets null arguments. An entry is not removed here, so it
        // serves later launches of the same event too.
        var (entity, _) = Context.ProjectileSpawner.Spawn(skillEvent, Caster, this, ArgsByBaseEvent.GetValueOrDefault(skillEvent));
        if (entity?.GetComponent<ProjectileComponent>() is not { } projectile)
            return [];
        launches[projectile] = new(skillEvent);
        return [projectile];
    }

    /// <summary>
    /// Override to scale projectile damage alone; modifiers scaled by ApplyPowerScale do not go
    /// through here.
    /// </summary>
    protected virtual float GetSkillPowerScaleForDamage() => GetFinalValueOfPowerScale();

    /// <summary>
    /// Called once per added modifier, after the damage already holds it.
    /// </summary>
    protected virtual void OnModifierInfoAddedToDamage(CastProjectileAction.OnHitPhase phase, ModifierInfo modifierInfo) { }

    /// <param name="isFirstHit">The first target of the projectile's first hit.</param>
    protected void AddModifierInfo(CastProjectileAction action, DamageFromAttack damage, float projectileAge, bool isFirstHit)
    {
        foreach (var (phase, configs) in action.EnabledModifiers)
        foreach (var config in configs)
        {
            // Only the advanced config kind can be limited to the first hit; other kinds are added
            // on every direct hit.
            if (!isFirstHit && config is AdvancedFrameModifierConfig { applyForFirstHitOnly: true })
                continue;
            var info = ModifierInfoFactory.CreateFrom(this, config, projectileAge);
            damage.AddModifierInfo(phase, info);
            OnModifierInfoAddedToDamage(phase, info);
        }
    }

    /// <summary>
    /// Gives null for an unknown projectile, which both hit callbacks take as a reason to stop.
    /// </summary>
    private Launch? CountHit(ProjectileComponent projectile)
    {
        if (launches.TryGetValue(projectile, out var launch))
            launch.HitCount++;
        return launch;
    }

    /// <summary>
    /// Passing through a shield switches off both the forced modifiers of an ImpactAction and
    /// damage based on maximum HP.
    /// </summary>
    private DamageFromAttack CreateDamage(
        ProjectileComponent projectile,
        CastProjectileAction action,
        float weight,
        Vector2 impactPosition,
        bool isThroughShield
    ) =>
        new(
            new(DamageFromAttack.Source.FromSkill(this, CastId)),
            action.projectile.damageScale,
            action.projectile.isHpPercent,
            weight,
            GetSkillPowerScaleForDamage(),
            Caster.Id,
            projectile.Movement.Position,
            impactPosition,
            StatsComponent.CharacterStats,
            StatsComponent.BuffStats,
            forceAddModifier: !isThroughShield && action is ImpactAction,
            action.projectile.ShowDeathBehavior(),
            IsCasterMustBeAliveForDamageCalculation,
            isHpPercentBaseOnMaxHp: !isThroughShield && action.projectile.isBasedOnHpMaxHp
        );

    /// <summary>
    /// One per projectile, so two projectiles of the same event count their hits separately.
    /// </summary>
    private sealed class Launch(BaseEvent skillEvent)
    {
        public BaseEvent Event => skillEvent;
        /// <summary>
        /// The cast happens on reading, not at launch: an event with another kind of action would
        /// throw at the first hit.
        /// </summary>
        public CastProjectileAction Action => (CastProjectileAction)skillEvent.action;
        public int HitCount { get; set; }
    }
}
