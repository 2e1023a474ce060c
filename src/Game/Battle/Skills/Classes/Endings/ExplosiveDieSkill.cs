/*
 * After the usual death, it offsets the caster's resurrection charges with a modifier of minus
 * their current value, such as -2 for 2 charges.
 */
namespace Vitrail.Battle;

/// <summary>A death from which there is no resurrection.</summary>
public class ExplosiveDieSkill(DefaultSkill.Dependencies dependencies) : BaseDieSkill(dependencies)
{
    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        if (StatsComponent.CharacterStats.FindStats(StatsType.ResurrectionCharge) is { } charges)
            charges.AddModifier(StatsModifierOperator.Addition, -charges.BakedIntValue);
    }
}
