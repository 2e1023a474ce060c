using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Leaves its caster a share of the damage in duels: its power scale. The deduction grows with the caster's bonuses, because the damage
/// formula adds them up; a fixed one would let each bonus count several times.
/// </summary>
public class DuelDamageSkill(DefaultSkill.Dependencies dependencies) : StatsBonusSkill(dependencies)
{
    protected override Stats BonusStats => StatsComponent.CharacterStats.FindStats(StatsType.PvPDamageScale)!;

    public override void OnPreDamageCalculation(Character caster, Character target, DamageFromAttack.SourceHistory sourceHistory)
    {
        SetBonus(0);
        var bonuses = BonusStats.BakedFloatValue + StatsComponent.CharacterStats.FindStats(StatsType.DamageUpScale)!.BakedFloatValue;
        SetBonus((GetFinalValueOfPowerScale() - 1) * (1 + bonuses));
    }
}
