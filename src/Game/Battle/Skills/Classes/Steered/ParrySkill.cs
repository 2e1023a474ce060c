/*
 * Runs a guard and its counter as two phases. AddEventFrame remembers the block event, OnCast
 * enters phase 0, and OnUpdate triggers the event once its frame is reached. LaunchProjectiles
 * then gives the projectile its block settings and keeps the first one as the guard. When an enemy
 * projectile strikes that guard from an accepted direction, the block count drops, and the first
 * such strike also punishes the attacker, fires the events and enters phase 1.
 */
using BlockDirection = Vitrail.Battle.ProjectileComponent.BlockDirection;

namespace Vitrail.Battle;

/// <summary>Raises a guard, the manual event "block". The first enemy projectile that strikes it starts the counter, phase 1.</summary>
public class ParrySkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public const string BlockCookie = "block";

    private readonly Info info = dependencies.Extras<Info>();
    private BaseEvent? blockEvent;
    private ProjectileComponent? parryProjectile;
    private bool isBlockCasted;
    private bool isCounterActionPerformed;

    public override bool ShouldAutomaticallySwitchToNextPhase => false;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.trigger is ManualTrigger { cookie: BlockCookie })
            blockEvent = skillEvent;
    }

    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        SwitchToNextPhase();
    }

    public override void OnMyProjectileBeHitByEnemyProjectile(ProjectileComponent mine, ProjectileComponent enemy)
    {
        base.OnMyProjectileBeHitByEnemyProjectile(mine, enemy);
        if (mine != parryProjectile || !Accepts(mine, enemy))
            return;
        var shield = (PlainValueShieldBlock)mine.ShieldBlock;
        // Later strikes still use up the count, although only the first one gets past the check
        // below.
        shield.ReduceBlockCount(1);
        if (isCounterActionPerformed)
            return;
        isCounterActionPerformed = true;
        // If the attacker has left the world, only the modifiers are skipped; the events and the
        // counter phase still follow.
        if (enemy.IsCasterInWorld)
            Punish(enemy.ParentCharacter, mine.Movement.Position);
        TriggerEventWithId(info.eventId);
        // With a blockCount of 1, the first strike leaves 0 and both events fire. With 2, one
        // block remains, so only eventId fires, and later strikes return before this point.
        if (shield.ShowBlockCount() < 1)
            TriggerEventWithId(info.eventIdGuardBreak);
        SwitchToNextPhase();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (isBlockCasted || blockEvent == null || Elapsed < Seconds(info.frame))
            return;
        isBlockCasted = true;
        Trigger(blockEvent);
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        // Each launch gets fresh arguments, for other events too. The block entries must be set
        // before the base method launches the projectile.
        var args = ArgsByBaseEvent[skillEvent] = new();
        if (skillEvent != blockEvent)
            return base.LaunchProjectiles(skillEvent);
        args.SetEntry(TemplateArgsName.Projectile_BlockDirection, info.ShowBlockDirection());
        args.SetEntry(TemplateArgsName.Projectile_BlockSource, ProjectileComponent.Source.PlainValue);
        args.SetEntry(TemplateArgsName.Projectile_BlockCount, info.blockCount);
        var launched = base.LaunchProjectiles(skillEvent);
        parryProjectile = launched.FirstOrDefault();
        return launched;
    }

    /// <summary>
    /// Front needs opposing directions: a guard facing (1, 0) accepts a strike flying (-1, 0), as
    /// the dot product is -1, but not a perpendicular one, which gives 0. Other directions throw
    /// only when a strike arrives.
    /// </summary>
    private static bool Accepts(ProjectileComponent guard, ProjectileComponent strike) =>
        guard.ShieldBlock.ShowBlockDirection() switch
        {
            BlockDirection.Any => true,
            BlockDirection.Front => Vector2.Dot(guard.Trajectory.ShowTrajectoryDirection(), strike.Trajectory.ShowTrajectoryDirection())
                < 0,
            var direction => throw new NotSupportedException($"Unsupported block direction of {direction}"),
        };

    /// <summary>Puts the block event's modifiers of the phase Nullified on the attacker.</summary>
    private void Punish(Skills.Character attacker, Vector2 position)
    {
        // The block event is known here, because the guard is set only when that event launches.
        // Its action must be a CastProjectileAction.
        var action = (CastProjectileAction)blockEvent!.action;
        foreach (var config in action.EnabledModifiers.GetValueOrDefault(CastProjectileAction.OnHitPhase.Nullified, []))
        {
            var modifierInfo = ModifierInfoFactory.CreateFrom(this, config);
            if (Environment.CreateModifier(modifierInfo, new(Entity, attacker.Entity, position, this, CastId)) is { } modifier)
                attacker.AddModifier(modifier);
        }
    }

    public class Info
    {
        /// <summary>When the guard is raised.</summary>
        public int frame;
        public int blockCount;
        public string blockDirection = nameof(BlockDirection.Front);

        /// <summary>Raised by the first block.</summary>
        public int eventId = -1;

        /// <summary>Raised as well if that block uses up the count.</summary>
        public int eventIdGuardBreak = -1;

        public BlockDirection ShowBlockDirection() => blockDirection.Parse<BlockDirection>();
    }
}
