using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Deals a hit of the caster once per interval, also after the caster's death.</summary>
public sealed class DamageOverTimeModifier(DamageOverTimeInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration)
{
    private readonly DamageOverTimeModifierConfig config = info.Config;
    private readonly CleanupComponent casterCleanup = context.Caster.GetComponent<CleanupComponent>()!;
    private float timeUntilNextDamage = info.Config.interval;

    public override bool IsBuff => false;

    /// <summary>Keeps the rhythm of those that it renews, or quick hits would put the damage off for ever.</summary>
    public override void OnReplaceOtherModifiers(Character target, IReadOnlyList<Modifier> others)
    {
        base.OnReplaceOtherModifiers(target, others);
        foreach (var other in others.OfType<DamageOverTimeModifier>())
            timeUntilNextDamage = MathF.Min(timeUntilNextDamage, other.timeUntilNextDamage);
    }

    /// <summary>The ticket keeps the caster in the world, where the damage system looks it up.</summary>
    protected override void OnDelayedAttachAsMain()
    {
        var ticket = casterCleanup.Obtain();
        UndoOnExit(() => casterCleanup.Consume(ticket));
    }

    protected override void OnUpdate(float dt)
    {
        timeUntilNextDamage -= dt;
        if (IsFinish || timeUntilNextDamage >= 0)
            return;
        timeUntilNextDamage = config.interval;
        TargetHealth.ReceiveDamage(
            CreateDamage(
                CreateSources(),
                config.damageScale * ShowPowerScaleFromEquipmentSkill(),
                config.isHpPercent,
                config.isBasedOnMaxHP,
                config.ShowDeathBehavior(),
                requireCasterToBeAlive: false
            )
        );
    }

    private DamageFromAttack.SourceHistory CreateSources()
    {
        var self = DamageFromAttack.Source.FromModifier(this);
        return Context.SkillId is { } id
            ? new DamageFromAttack.SourceHistory(DamageFromAttack.Source.FromSkill(Context.Skill, id)).Add(self)
            : new(self);
    }
}
