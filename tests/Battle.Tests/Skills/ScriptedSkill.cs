/*
 * Lets a test watch and steer a skill's life by turning its callbacks into notes and optional
 * actions. ScriptedSkill takes its environment and its log from an IScript, and its timing from
 * the private Settings record in place of a stored asset. Most callbacks note first and then
 * invoke the test's action, so the log shows a cause before its consequences.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>Where scripted skills and modifiers write down what happens to them.</summary>
public interface IScript
{
    Vitrail.Battle.Skills.Environment Environment { get; }
    void Note(string text);
}

/// <summary>A one-second skill that records its callbacks. Its projectiles are log lines.</summary>
public class ScriptedSkill(IScript battle, Character caster, SkillId id, float duration = 1, float channeling = 0.5f, float attackSpeed = 1)
    : Skill(caster, null, new(battle.Environment, null!), battle.Environment, new Settings(id, duration, channeling, attackSpeed))
{
    public Action? Updating { get; init; }
    public Action? Launching { get; init; }
    public Action? DeathOfCaster { get; init; }
    public Action? Finishing { get; init; }
    public Action? Hit { get; init; }
    public bool SavesLife { get; init; }

    public override void OnFinish(Character caster)
    {
        // Category and MinorId are joined without a separator: 3_Skill1_1 gives "finish Skill1".
        battle.Note($"finish {id.Category}{id.MinorId}");
        Finishing?.Invoke();
    }

    public override void OnCasterDeath(Character character)
    {
        // The base class handles the death before the note and before DeathOfCaster, which may
        // cast another skill.
        base.OnCasterDeath(character);
        battle.Note($"death {id.MinorId}");
        DeathOfCaster?.Invoke();
    }

    public override bool OnReceiveFatalDamage(
        Character dealer,
        int damage,
        int healthBefore,
        int healthAfter,
        out int damageOut,
        out int healthAfterOut
    )
    {
        // The base method supplies both out values; only the answer, whether this skill prevents
        // the death, is scripted.
        base.OnReceiveFatalDamage(dealer, damage, healthBefore, healthAfter, out damageOut, out healthAfterOut);
        return SavesLife;
    }

    public override void OnBeHit(Character hittingCaster)
    {
        battle.Note($"hit {id.MinorId}");
        Hit?.Invoke();
    }

    public override void OnDamageToEntity(DamageTarget target) => battle.Note("crit");

    public override void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles) { }

    /// <summary>
    /// Writes no note of its own, so stepping a skill does not fill the log.
    /// </summary>
    protected override void OnUpdate(float dt) => Updating?.Invoke();

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        // An event shows up in the log as its tag. The empty list tells the base class that no
        // projectile was created.
        battle.Note(skillEvent.tag);
        Launching?.Invoke();
        return [];
    }

    /// <summary>
    /// Answers the base class's questions about the skill from four constructor values.
    /// </summary>
    private sealed record Settings(SkillId Id, float Duration, float ChannelingDuration, float AttackSpeed) : Config
    {
        /// <summary>
        /// State binding ends together with channeling, so one number sets both.
        /// </summary>
        public float StateBindingDuration => ChannelingDuration;
        public bool IsActiveSkill => false;
        public CollectionOfInteractions ModifierInteractionCollection { get; } = new();
        /// <summary>
        /// Both windows run from 0 to 0, which leaves them without any length.
        /// </summary>
        public AcceptWindow InputAcceptWindow { get; } = new(0, 0);
        public AttackStateWindow AttackStateWindow { get; } = new(0, 0);

        public SkillCastingSource ShowSkillCastingSource() => SkillCastingSource.FromUserInput();

        public SkillId ShowSkillId() => Id;
    }
}
