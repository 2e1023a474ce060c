/*
 * Identifies the skill by a category, stored as an enum name and parsed on demand, plus a sub id.
 */
namespace Vitrail.Battle;

/// <summary>Makes an enemy cast a skill.</summary>
public class CastEnemySkillAction() : BaseAction(ActionType.CastEnemySkill)
{
    public string skillCategory = nameof(SkillCategory.FinishMove);
    public int skillSubId;

    public SkillCategory ShowSkillCategory() => skillCategory.Parse<SkillCategory>();
}
