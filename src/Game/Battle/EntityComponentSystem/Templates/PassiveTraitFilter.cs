/*
 * Decides which of a monster's skills may be equipped. The permitted traits are looked up once, at
 * construction, so each check only compares a category and an id, and a later change of the boss
 * trait goes unnoticed.
 */
namespace Vitrail.Battle;

/// <summary>Monsters have their traits only in the boss mode, and there only those of its season.</summary>
public sealed class PassiveTraitFilter(DungeonId dungeonId, CharacterId characterId, ConfigManager configManager)
    : EquippedSkillsComponent.Filter
{
    private readonly List<SkillId> passiveTraitSkills = FindPassiveTraitSkills(dungeonId, characterId, configManager);

    public bool Check(HeroConfig.SkillStats skill) =>
        skill.ShowCategory().ShowSubParentSkillCategory() != SubParentSkillCategory.PassiveTrait
        || passiveTraitSkills.Contains(skill.SkillId);

    private static List<SkillId> FindPassiveTraitSkills(DungeonId dungeonId, CharacterId characterId, ConfigManager configManager)
    {
        // An empty list makes Check refuse every passive trait. Otherwise an id qualifies if it
        // contains the trait's text, letter case included.
        if (!dungeonId.IsBossMode() || NewBossModeUtils.GetBossTraitForDungeon()?.ToString() is not { } trait)
            return [];
        return
        [
            .. configManager
                .GetConfig<HeroAndMonsterConfig>()
                .ListAllSkillOf(characterId)
                .Select(skill => skill.SkillId)
                .Where(id => id.StringValue.Contains(trait)),
        ];
    }
}
