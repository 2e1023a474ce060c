/*
 * Runs a guard made of projectiles and the caster's ShieldBlock stat. The constructor stocks the
 * stat, and LaunchProjectiles gives shield projectiles their block settings and remembers what it
 * launched. Each successful block then raises an event from the skill file, and the guard breaks
 * when the stat is found below 1. Activate and Deactivate switch the collisions of the remembered
 * projectiles.
 */
using BlockDirection = Vitrail.Battle.ProjectileComponent.BlockDirection;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A shield: its projectiles block while the caster's shield-block stat is above 0. The file's events lower the stat.</summary>
public class Character1102Skill2 : DefaultSkill, IBeHitEventSource
{
    private readonly Info info;
    private readonly Stats shieldBlockStats;
    private readonly List<ProjectileComponent> projectileComponents = [];

    public Character1102Skill2(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        // The caster must have a ShieldBlock stat; without one the constructor fails at the next
        // use.
        shieldBlockStats = StatsComponent.CharacterStats.FindStats(StatsType.ShieldBlock)!;
        // A later cast must not repair a worn shield.
        if (shieldBlockStats.ShowModifierCount() < 1)
            shieldBlockStats.AddModifier(StatsModifierOperator.Addition, info.blockCount);
    }

    public event EventHandler? OnBeHitEventHandler;

    public override void OnSuccessulShieldBlock(ProjectileComponent shield)
    {
        base.OnSuccessulShieldBlock(shield);
        TriggerEventWithId(info.eventId);
        // Read after the event above, which may lower the stat. If each event takes 1 from a stat
        // of 3, the third block leaves 0 and breaks the guard.
        if (shieldBlockStats.BakedIntValue < 1)
            BreakGuard();
        Character.Raise(OnBeHitEventHandler, listener => listener(this, EventArgs.Empty));
    }

    /// <summary>
    /// Reaches only projectiles launched so far; one launched later keeps its own collision state
    /// until the next switch.
    /// </summary>
    public override void Activate()
    {
        base.Activate();
        EnableCollisions(true);
    }

    public override void Deactivate()
    {
        base.Deactivate();
        EnableCollisions(false);
    }

    /// <summary>
    /// A subclass can narrow which projectiles block. LaunchProjectiles still remembers the others
    /// it casts, so their collisions are switched too.
    /// </summary>
    protected virtual bool IsShieldProjectile(BaseEvent skillEvent) => skillEvent.action.ShowActionType() == ActionType.CastProjectile;

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        // Fresh arguments replace those of an earlier launch of the same event. They are filled
        // before the base launches, so that the new projectiles can be made with them.
        var args = ArgsByBaseEvent[skillEvent] = new();
        if (IsShieldProjectile(skillEvent))
        {
            args.SetEntry(TemplateArgsName.Projectile_BlockDirection, info.ShowBlockDirection());
            args.SetEntry(TemplateArgsName.Projectile_BlockSource, ProjectileComponent.Source.Stats);
        }
        var launched = base.LaunchProjectiles(skillEvent);
        if (skillEvent.action.ShowActionType() == ActionType.CastProjectile)
            projectileComponents.AddRange(launched);
        return launched;
    }

    private void BreakGuard()
    {
        (Entity.GetComponent<EntitySceneObjectComponent>() as SceneObjectComponent)?.DisableRendererComponent(info.shieldName ?? "");
        // Comes after the ordinary block event, so the breaking block raises both, in that order.
        TriggerEventWithId(info.eventIdGuardBreak);
    }

    private void EnableCollisions(bool isEnabled)
    {
        foreach (var projectile in projectileComponents)
            projectile.Collision.Enable = isEnabled;
    }

    public class Info
    {
        public int blockCount;

        /// <summary>The default names no direction and blocks nothing.</summary>
        public string blockDirection = "-1";

        /// <summary>Raised by every block.</summary>
        public int eventId = -1;

        /// <summary>Raised as well if the block leaves the stat below 1.</summary>
        public int eventIdGuardBreak = -1;

        /// <summary>The surface that disappears when the guard breaks.</summary>
        public string? shieldName;

        /// <summary>
        /// Enum.Parse takes numbers as well as names, so "-1" parses although it names no member.
        /// An unknown word throws, and does so at launch, not when the skill is created.
        /// </summary>
        public BlockDirection ShowBlockDirection() => Enum.Parse<BlockDirection>(blockDirection);
    }
}
