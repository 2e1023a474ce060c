using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>While it runs, targets that the caster hits can never again be healed from other sources.</summary>
public sealed class Character9000Spawn2(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public override void OnCastSkill(SkillId skillId)
    {
        base.OnCastSkill(skillId);
        DLog.Log($"============== {skillId}");
    }

    public override void OnOtherSkillHitTarget(Skill otherSkill, Character target)
    {
        base.OnOtherSkillHitTarget(otherSkill, target);
        DLog.Log($"=========== Character9000Spawn2 | OnOtherSkillHitTarget {target.SceneObject.Name}");
        target.CanReceivedHealthFromOtherSource = false;
    }
}
