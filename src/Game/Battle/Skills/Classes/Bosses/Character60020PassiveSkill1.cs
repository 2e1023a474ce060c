using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>While it is switched on, puts its manual modifier on whatever the caster hits.</summary>
public sealed class Character60020PassiveSkill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public override void OnOtherSkillHitTarget(Skill otherSkill, Character target)
    {
        base.OnOtherSkillHitTarget(otherSkill, target);
        if (!IsActive || FindManualEvent<AddModifierToTargetAction>()?.action is not AddModifierToTargetAction action)
            return;
        if (CreateModifier(action.modifierConfig, target, damageScale: 1) is { } modifier)
            target.AddModifier(modifier);
    }
}
