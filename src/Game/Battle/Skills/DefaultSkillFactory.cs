namespace Vitrail.Battle;

/// <summary>Makes the running skill that a cast starts.</summary>
public sealed class DefaultSkillFactory : SkillFactory
{
    public Skill Create(Skills.Character caster, SkillId skillId, SkillCastingSource castingSource) => throw NotBuilt.Yet();
}
