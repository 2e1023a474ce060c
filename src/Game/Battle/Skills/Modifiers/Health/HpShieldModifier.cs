/*
 * Raises maximum and current health together on attach and counts the damage the target takes from
 * then on. When accumulatedDamage reaches shieldHp the modifier removes itself; a normal end takes
 * the same way out. Both lead through OnDetach, where the registered undo unsubscribes, lowers
 * health and maximum again and detaches the carried modifier. Callbacks and updates are passed on
 * to the carried modifier by hand, and only while this one is applied.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Temporary health on top of the maximum. Hits lower the health as usual; the shield counts them and takes back what
/// is left of it when it goes. It drives a second modifier that the host does not know of.
/// </summary>
public sealed class HpShieldModifier : BaseModifier, PowerScalable
{
    private readonly HpShieldModifierConfig config;
    private readonly Modifier? modifierAttach;
    private int shieldHp;
    private int accumulatedDamage;
    private float powerScale = 1;

    public HpShieldModifier(HpShieldInfo info, ModifierContext context)
        : base(info, context, info.Config.duration)
    {
        config = info.Config;
        // The carried modifier is only created here; it attaches together with the shield.
        if (config.attachModifier == null)
            return;
        modifierAttach = context.Factory.CreateModifier(
            ModifierInfoFactory.CreateFrom(context.Skill, config.attachModifier),
            new(context.Caster, context.Target, Caster.Position, context.Skill, context.SkillId)
        );
    }

    public override bool IsBuff => true;

    private Modifier? Carried => IsApplied ? modifierAttach : null;

    public int ShowMaxHpOfShield() => shieldHp;

    /// <summary>
    /// The hit that breaks the shield may exceed it, so the difference is held at zero.
    /// </summary>
    public int ShowCurrentHpOfShield() => Math.Max(0, shieldHp - accumulatedDamage);

    /// <summary>What was absorbed so far stays absorbed.</summary>
    public void SetPowerScale(float value)
    {
        powerScale = value;
        // Before the attach it is enough to store the value, since TurnShieldOn reads it.
        if (!IsApplied)
            return;
        // Off comes first: it needs the old shieldHp, and TurnShieldOn must measure MaxHealth
        // without the old shield in it.
        TurnShieldOff();
        TurnShieldOn();
    }

    public override void OnDetach(Character target)
    {
        // Both are read before the undo runs, because taking the shield away can bring health to
        // zero. Only a carrier that was alive until then needs DieThroughDamage.
        var (wasOn, wasAlive) = (IsApplied, TargetHealth.IsAlive);
        base.OnDetach(target);
        // A shield that never came into force shows no break effect and cannot have caused a
        // death.
        if (!wasOn)
            return;
        InstantEffects.Show(config.vfxTemplatePath, target.Position + config.vfxOffSet, config.shieldBreakFxDuration);
        if (wasAlive && TargetHealth.IsDead)
            DieThroughDamage();
    }

    public override void OnTargetBeHit(Skill sourceSkill, Character caster) => Carried?.OnTargetBeHit(sourceSkill, caster);

    public override void OnSkillHitTarget(Skill skill, Character target, int damage) => Carried?.OnSkillHitTarget(skill, target, damage);

    public override void OnModifierHitTarget(Modifier modifier, Character target, int damage) =>
        Carried?.OnModifierHitTarget(modifier, target, damage);

    protected override void OnDelayedAttachAsMain()
    {
        // Kept in a local so that the undo unsubscribes from the same instance.
        var damageSystem = DamageSystem.Instance;
        damageSystem.EntityBeHitSingleEventHandler += OnEntityBeHit;
        TurnShieldOn();
        modifierAttach?.OnAttachAsMain(Carrier);
        UndoOnExit(() =>
        {
            damageSystem.EntityBeHitSingleEventHandler -= OnEntityBeHit;
            TurnShieldOff();
            modifierAttach?.OnDetach(Carrier);
        });
    }

    protected override void OnUpdate(float dt) => Carried?.Update(dt);

    protected override void OnLateUpdate(float dt) => Carried?.LateUpdate(dt);

    private void TurnShieldOn()
    {
        // A percent of 0.25, a maximum of 1000 and a power scale of 2 give a shield of 500.
        shieldHp = Numbers.ToInt(config.percent * TargetHealth.MaxHealth * powerScale);
        // The maximum rises first, so a carrier at full health has room for the recovery.
        TargetHealth.IncreaseMaxHealthBy(shieldHp);
        TargetHealth.RecoverHealthBy(shieldHp, saveInHistory: false);
    }

    private void TurnShieldOff()
    {
        // Takes only the unused part from health but the whole shield from the maximum. With a
        // shield of 500 and 120 counted, health loses 380 and the maximum 500.
        TargetHealth.Health -= ShowCurrentHpOfShield();
        TargetHealth.DecreaseMaxHealthBy(shieldHp);
    }

    private void OnEntityBeHit(object? sender, EntityBeHitEventArgs hit)
    {
        // The event also reports hits on other entities.
        if (hit.Target != Context.Target)
            return;
        accumulatedDamage += Numbers.ToInt(hit.HealthDrop);
        if (accumulatedDamage >= shieldHp)
            Carrier.RemoveModifier(this);
    }

    /// <summary>Only the damage system starts a death, so the carrier gets one point back and loses it to a hit.</summary>
    private void DieThroughDamage()
    {
        // The hit carries the carrier's own id and stats, not those of the shield's caster.
        var stats = OfTarget<StatsComponent>();
        TargetHealth.Health = 1;
        TargetHealth.ReceiveDamage(
            new(
                new(DamageFromAttack.Source.FromModifier(this)),
                damageScale: 1,
                isHpPercent: false,
                weight: 1,
                skillPowerScale: 1,
                Carrier.Id,
                Vector2.Zero,
                Vector2.Zero,
                stats.CharacterStats,
                stats.BuffStats
            )
        );
    }
}
