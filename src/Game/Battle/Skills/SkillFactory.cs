/*
 * Makes the Skill for a caster from its id and the reason for the cast.
 */
namespace Vitrail.Battle;

public interface SkillFactory
{
    Skill Create(Skills.Character caster, SkillId skillId, SkillCastingSource castingSource);
}
