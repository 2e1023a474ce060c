/*
 * Answers each skill hit on the carrier with an extra one, scaled by the equipment skill's power.
 * The extra hit names this modifier as its source, and nothing happens while the modifier is not
 * applied.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Adds a hit of the caster whenever a skill hurts the carrier.</summary>
public sealed class ShockModifier(ShockInfo info, ModifierContext context) : BaseModifier(info, context, info.Config.duration)
{
    private readonly float damageScale = info.Config.damageScale;

    public override bool IsBuff => false;

    public override void OnTargetBeHit(Skill sourceSkill, Character caster)
    {
        if (IsApplied)
            TargetHealth.ReceiveDamage(
                CreateDamage(new(DamageFromAttack.Source.FromModifier(this)), damageScale * ShowPowerScaleFromEquipmentSkill())
            );
    }
}
