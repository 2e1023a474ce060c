namespace Vitrail.Battle;

/// <summary>Skills of the kinds that equipment brings are taken only if a piece that is worn brings them.</summary>
public sealed class EquipmentControlledFilter(
    EquipmentUniversalConfig euc,
    List<(HeroConfig.SkillStats Skill, EquipmentSkillBonusValue Bonus)> skillsStatsFromEquipments
) : EquippedSkillsComponent.Filter
{
    private readonly HashSet<SkillCategory> categoriesToCheck = euc.ListAllCategoriesUsedByEquipment();

    public bool Check(HeroConfig.SkillStats skill) =>
        !categoriesToCheck.Contains(skill.ShowCategory())
        || skillsStatsFromEquipments.Exists(pair => pair.Skill.SkillId.Equals(skill.SkillId));
}
