using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A passive that follows every hit of another skill with a hit of its own.</summary>
public class BonusHitSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();

    /// <summary>Ignores every bonus hit, not only its own: two of these passives would answer each other until the target dies.</summary>
    public override void OnOtherSkillHitTarget(Skill otherSkill, Character target)
    {
        if (otherSkill is not BonusHitSkill)
            DealDirectDamage(target, info.damageScale);
    }

    public class Info
    {
        public float damageScale = 1;
    }
}
