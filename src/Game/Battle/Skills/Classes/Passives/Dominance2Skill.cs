using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Every hit of a combo attack shortens all running cooldowns and recharges of the caster.</summary>
/// <param name="isPowerScaled">Multiplies the cut by the skill's power scale.</param>
public class Dominance2Skill(DefaultSkill.Dependencies dependencies, bool isPowerScaled = false) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();

    public override void OnOtherSkillHitTarget(Skill otherSkill, Character target)
    {
        if (!Caster.SkillId(otherSkill, out var id) || id!.Category.ShowParentSkillCategory() != ParentSkillCategory.Combo)
            return;
        var seconds = info.value * (isPowerScaled ? GetFinalValueOfPowerScale() : 1);
        foreach (var requirement in Caster.GetSkillCastingRequirements().Values)
        foreach (var resource in requirement.Resources)
        {
            (resource as TimeCooldownResource)?.ReduceRemainingTimeBy(seconds);
            (resource as RecoverableChargeResource)?.ReduceRemainingTimeBy(seconds);
        }
    }

    public class Info
    {
        /// <summary>Seconds per hit.</summary>
        public float value = 5;
    }
}
