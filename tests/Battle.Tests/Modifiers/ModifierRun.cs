/*
 * Sets up the scene that the modifier tests share and gives them helpers to build, attach and time
 * modifiers. The constructor registers the damage system and spawns the Attacker at 4 and the
 * Victim at 6; Create then asks that system for a modifier, Add also attaches it, and the Run
 * methods step the world at 60 steps to the second. The config helpers use round durations, so
 * that tests can foretell each phase.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests;

/// <summary>Two footmen facing each other, and a damage system that builds and applies real modifiers.</summary>
public abstract class ModifierRun : SkillRun
{
    /// <summary>
    /// The configs take the level as text; nameof keeps that text tied to the enum member.
    /// </summary>
    protected const string Irresistible = nameof(WeightLevel.Ultimate);

    protected ModifierRun()
    {
        var collector = new CollectorSystem();
        Damage = new(World, new(), collector, Tables, 1, Environment, CombatContext.PlayMode.Dungeon);
        World.EntityWorld.SystemManager.SetSystem(collector, GameLoopType.Update, 9);
        World.EntityWorld.SystemManager.SetSystem(Damage, GameLoopType.Update, 10);
        // A lifetime of 60 s keeps the skill alive well beyond the 10 s that RunUntil allows.
        Attacker = SpawnWith(new() { lifetimeInSeconds = 60 });
        Victim = SpawnReady(x: 6, group: EntityGroup.GROUP_B, facing: Direction.Left);
        // Shares of health become round numbers: 0.1 is 100. Health looks up the Victim, so this
        // has to follow its spawning.
        Health.SetHealthTo(1000);
        Skill = Cast(Attacker);
    }

    protected DamageSystem Damage { get; }
    protected Character Attacker { get; }
    protected Character Victim { get; }
    protected Skill Skill { get; }
    protected HealthComponent Health => Of<HealthComponent>(Victim);
    protected MovementComponent Movement => Of<MovementComponent>(Victim);
    protected Animation Clips => Of<AnimationComponent>(Victim).Animation!;

    protected static T Of<T>(Character character)
        where T : class, IComponent => character.Entity.GetComponent<T>()!;

    protected static StaggerModifierConfig Stagger() =>
        new()
        {
            weightLevel = Irresistible,
            distance = 1,
            movementDuration = 0.2f,
            modifierDuration = 0.4f,
        };

    protected static StunModifierConfig Stun(float seconds) => new() { weightLevel = Irresistible, duration = seconds };

    /// <summary>Rises for 0.3 s, falls for 0.3 s, lies for 0.5 s and gets up in 0.3 s.</summary>
    protected static T Throw<T>(T config)
        where T : ThrowModifierConfig
    {
        (config.weightLevel, config.height, config.timeToLie) = (Irresistible, 2, 0.5f);
        // Fields that are not set here, such as flightDistance or rollDistance, keep what the
        // caller gave them.
        config.timeToPeak = config.timeToGround = config.lieToIdleDuration = 0.3f;
        return config;
    }

    /// <summary>
    /// Holds for 0.5 s, falls for 0.1 s, lies for 0.3 s and gets up in 0.2 s, so the victim is free
    /// after 1.1 s.
    /// </summary>
    protected static RagdollModifierConfig Grab() =>
        new()
        {
            weightLevel = Irresistible,
            parentJointName = "head",
            childJointName = "head",
            grabOffset = new(1, 1.5f),
            timeToGrab = 0.5f,
            timeToReachDragTargetIfBehind = 0.2f,
            timeToFall = 0.1f,
            initSpeedOfFall = 0,
            timeToLie = 0.3f,
            lieToIdleDuration = 0.2f,
        };

    /// <summary>
    /// The buff container goes first; the character's own stats serve only if it lacks the type.
    /// </summary>
    protected Stats StatOf(StatsType type) =>
        Of<StatsComponent>(Victim).BuffStats.FindStats(type) ?? Of<StatsComponent>(Victim).CharacterStats.FindStats(type)!;

    /// <summary>
    /// Null means that the target's weight refused the effect. Nothing is attached yet.
    /// </summary>
    protected Modifier? Create(BaseModifierConfig config, Character? target = null, Character? caster = null) =>
        Damage.CreateModifier(
            ModifierInfoFactory.CreateFrom(Skill, config),
            new((caster ?? Attacker).Entity, (target ?? Victim).Entity, Attacker.Position, new(5, 1), Skill, TestSkill, 1)
        );

    protected Modifier Add(BaseModifierConfig config, Character? target = null, Character? caster = null)
    {
        // Expects a config that the target's weight does not refuse. The returned modifier may
        // still be missing from the list if a running one kept it out.
        var modifier = Create(config, target, caster)!;
        (target ?? Victim).AddModifier(modifier);
        return modifier;
    }

    /// <summary>The attacker's skill takes a share of the victim's maximum health.</summary>
    protected void Hit(float share)
    {
        var stats = Of<StatsComponent>(Attacker);
        var source = DamageFromAttack.Source.FromSkill(Skill, TestSkill);
        // The share is of the maximum health, so equal hits cost the same however much health is
        // left.
        Victim.ReceiveDamage(
            new(
                new(source),
                share,
                true,
                1,
                1,
                Attacker.Id,
                default,
                default,
                stats.CharacterStats,
                stats.BuffStats,
                isHpPercentBaseOnMaxHp: true
            )
        );
        // One step lets the hit take effect before the caller reads the result.
        Steps(1);
    }

    /// <summary>
    /// Rounds to whole steps: 0.35 s are 21, and 0.12 s are 7.
    /// </summary>
    protected void Run(float seconds) => Steps(Numbers.Round(seconds * 60));

    /// <summary>Steps until the condition holds, and returns the seconds that took.</summary>
    protected float RunUntil(Func<bool> condition)
    {
        var frames = 0;
        // The condition is checked before the first step, so one that already holds returns 0.
        for (; !condition(); frames++)
        {
            // 600 steps are 10 s, after which the test fails instead of hanging.
            Assert.True(frames < 600, "The condition never became true");
            Steps(1);
        }
        return frames / 60f;
    }

    /// <summary>
    /// Returns 0 at once if the victim is already in its default state, so a test that expects a
    /// longer time also proves that control had set in.
    /// </summary>
    protected float RunUntilFree() => RunUntil(() => Victim.State == CharacterState.Default);
}
