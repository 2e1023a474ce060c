/*
 * Shows the skills of one piece, or all skills of a weapon style as a preview, in a row of
 * existing views. Both entry points build a list of skills and pass it to FillSkillViews with a
 * callback that says how a view shows a skill. Views are filled from the front and the rest are
 * hidden.
 */
namespace Vitrail.Collection;

/// <summary>Fills rows of skill views.</summary>
public static partial class EquipmentUtils
{
    /// <summary>
    /// Also the last skill id of a preview, whose ids run from 1 to 4.
    /// </summary>
    public const int MaxActiveSkillCount = 4;

    /// <summary>
    /// Rarity numbers double as skill levels, so raising the highest rarity also raises this cap.
    /// </summary>
    public static int GetSkillMaxLevel(ConfigManager configManager) => (int)MaxRarity(configManager);

    /// <summary>The weapon skills of a style at level 1, for previews.</summary>
    public static List<EquipmentSkillInfo> GetAllEquipmentSkillInfo(int playStyle) =>
        [.. Enumerable.Range(1, MaxActiveSkillCount).Select(id => new EquipmentSkillInfo(id, 1, playStyle, EquipmentType.Weapon))];

    public static void ShowSkillInfo(
        IReadOnlyList<SkillView> skillViews,
        EquipmentCollectData piece,
        MainCharacterData hero,
        ConfigManager configManager,
        bool enableSkill = true,
        bool showSkillLevel = false,
        bool showSkillLevelUp = false,
        bool highlightLevel = false
    ) =>
        FillSkillViews(
            skillViews,
            GetEquipmentSkillInfoUnlocked(piece, hero, configManager),
            (view, skill) =>
                view.Show(
                    skill,
                    isUnlock: true,
                    hero.CharacterId(),
                    configManager,
                    enableSkill,
                    showSkillLevel,
                    showSkillLevelUp,
                    highlightLevel
                )
        );

    public static void ShowAllSkillInfo(
        IReadOnlyList<SkillView> skillViews,
        CharacterId characterId,
        int playStyle,
        ConfigManager configManager
    ) =>
        FillSkillViews(
            skillViews,
            GetAllEquipmentSkillInfo(playStyle),
            (view, skill) => view.Show(skill, isUnlock: true, characterId, configManager)
        );

    public static void UpdateSkillIcon(Sprite sprite, ISkillVisualInfo skill, CharacterId characterId, ConfigManager configManager) =>
        sprite.Show(skill.AtlasName(), skill.IconName(characterId, configManager));

    private static void FillSkillViews(
        IReadOnlyList<SkillView> views,
        List<EquipmentSkillInfo> skills,
        Action<SkillView, ISkillVisualInfo> show
    )
    {
        // Zip stops at the shorter side: three skills on five views fill three, and skills beyond
        // the last view are not shown.
        foreach (var (view, skill) in views.Zip(skills))
            show(view, new EquipmentSkillVisualInfo(skill));
        // Needed when a row is reused, or skills of an earlier piece would stay visible.
        foreach (var view in views.Skip(skills.Count))
            view.Hide();
    }
}
