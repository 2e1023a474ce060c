using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A passive that holds at most one bonus on a stat of its caster, and takes it back when it ends.</summary>
public abstract class StatsBonusSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private ValueModifier? valueModifier;

    protected virtual Stats BonusStats => StatsComponent.BuffStats.FindStats(StatsType.AtkScale)!;

    public override void OnFinish(Character caster)
    {
        SetBonus(0);
        base.OnFinish(caster);
    }

    /// <summary>Replaces the bonus that is held; 0 removes it.</summary>
    protected void SetBonus(float value)
    {
        if (value == (valueModifier?.Value ?? 0))
            return;
        if (valueModifier != null)
            BonusStats.RemoveModifier(valueModifier);
        valueModifier = value == 0 ? null : BonusStats.AddModifier(StatsModifierOperator.Addition, value);
    }
}
