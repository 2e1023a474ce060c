namespace Vitrail.Battle;

/// <summary>A companion's own skill and its trait must be unlocked; all others always pass.</summary>
public sealed class LevelBasedSkillFilter(List<SkillId> unlockedSkillIds) : EquippedSkillsComponent.Filter
{
    public bool Check(HeroConfig.SkillStats skill) => !IsToUnlock(skill) || unlockedSkillIds.Contains(skill.SkillId);

    private static bool IsToUnlock(HeroConfig.SkillStats skill) =>
        skill.ShowCategory() == SkillCategory.Skill || skill.ShowCategory() == SkillCategory.Passive && skill.MinorId == 1;
}
