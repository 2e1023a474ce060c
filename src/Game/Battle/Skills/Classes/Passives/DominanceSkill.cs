using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Adds its power scale to the attack scale against targets that are near.</summary>
public class DominanceSkill(DefaultSkill.Dependencies dependencies) : StatsBonusSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();

    public override void OnPreDamageCalculation(Character caster, Character target, DamageFromAttack.SourceHistory sourceHistory) =>
        SetBonus(Vector3.Distance(caster.Position, target.Position) <= info.distance ? GetFinalValueOfPowerScale() : 0);

    public override void OnOtherSkillHitTarget(Skill otherSkill, Character target) => SetBonus(0);

    public class Info
    {
        public float distance = 5;
    }
}
