/*
 * Works out which skills a hero's equipment lends and which numbers belong to them. A piece's slot
 * rows become EquipmentSkillInfo entries with a level and a weapon style, and GetWornSkills
 * gathers the unlocked ones across the worn pieces. Such an entry is then the key for stats, bonus
 * values and resource costs, which come from separate tables and are joined in GetSkillTotalValue.
 * Nothing is cached here, so each call reads the hero and the configuration again.
 */
namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    /// <summary>
    /// Passed as the style when stats are sought for a category other than Skill, so that the
    /// weapon style stored in the entry plays no part in that search.
    /// </summary>
    private const int AnyStyle = -1;

    /// <summary>
    /// Stats, bonus values and resources are all looked up through this category, so an equipment
    /// type without a row makes each of those lookups throw instead of returning null.
    /// </summary>
    public static SkillCategory ToSkillCategory(this EquipmentType type, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetEquipmentSkillCategoryInfo(type)?.SkillCategory
        ?? throw new ArgumentException($"Undefined skill category for {type}");

    /// <summary>The skills that a piece lends, closed ones included. Of one that it names twice, the later level counts.</summary>
    public static List<EquipmentSkillInfo> GetEquipmentSkillInfo(
        EquipmentCollectData piece,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        var (id, characterId) = (piece.equipmentConfigId, hero.CharacterId());
        var slots = StatInfoOf(id, characterId, configManager).SlotInfos;
        var skills = new List<EquipmentSkillInfo>();
        // The index is also what GetSkillLevel uses to find the level, so the rows must be walked
        // in table order, without filtering them first.
        for (var i = 0; i < slots.Count; i++)
        {
            var skill = new EquipmentSkillInfo(
                slots[i].SkillId,
                EquipmentSkillUtils.GetSkillLevel(configManager, piece, i),
                GetWeaponStyle(id, characterId, configManager),
                id.equipmentType,
                slots[i].SkillTypeVisual
            );
            // A repeated skill replaces the whole entry but keeps its first position, even if the
            // later level is lower. With levels 3 and then 0 for the same skill, one entry of
            // level 0 remains.
            var known = IndexOfSkill(skills, skill);
            if (known < 0)
                skills.Add(skill);
            else
                skills[known] = skill;
        }
        return skills;
    }

    /// <summary>
    /// Level 0 marks a closed skill. The filter runs after repeated skills are merged, so a skill
    /// whose last row is closed is dropped even if an earlier row had it open.
    /// </summary>
    public static List<EquipmentSkillInfo> GetEquipmentSkillInfoUnlocked(
        EquipmentCollectData piece,
        MainCharacterData hero,
        ConfigManager configManager
    ) => GetEquipmentSkillInfo(piece, hero, configManager).FindAll(skill => skill.Level > 0);

    /// <summary>The worn piece of the slot that lends healing skills; null if there is none.</summary>
    public static EquipmentCollectData? GetEquipmentCanHasHealingSkill(MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().FindEquipmentTypeHasHealingSkill(out var type)
            ? GetEquippedEquipment(hero, type)
            : null;

    /// <summary>-1 if the list does not contain it at any level.</summary>
    public static int IndexOfSkill(List<EquipmentSkillInfo> skills, EquipmentSkillInfo? skill) =>
        skill == null ? -1 : skills.FindIndex(known => known.SkillId == skill.SkillId && known.WeaponPlayStyle == skill.WeaponPlayStyle);

    /// <summary>The unlocked skills of everything that the hero wears, the sub-weapon's last.</summary>
    public static IEnumerable<EquipmentSkillInfo> GetWornSkills(MainCharacterData hero, ConfigManager configManager) =>
        Enum.GetValues<EquipmentType>()
            .Select(type => GetEquippedEquipment(hero, type))
            .Append(GetSubWeapon(hero))
            .OfType<EquipmentCollectData>()
            .SelectMany(piece => GetEquipmentSkillInfoUnlocked(piece, hero, configManager));

    /// <summary>
    /// Skills are not merged across pieces: two weapons that lend the same skill yield two entries,
    /// in the order of GetWornSkills.
    /// </summary>
    public static List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)> GetSkillStats(MainCharacterData hero, ConfigManager configManager)
    {
        var found = new List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)>();
        foreach (var skill in GetWornSkills(hero, configManager))
        {
            // Missing stats drop the skill with a logged error, while a missing bonus only counts
            // as an empty one.
            if (GetSkillStats(skill, hero.CharacterId(), configManager) is { } stats)
                found.Add((stats, GetSkillBonusValue(skill, hero.CharacterId(), configManager) ?? new()));
            else
                DLog.LogError($"Not found skill stats {skill.EquipmentType} {skill.SkillId}");
        }
        return found;
    }

    /// <summary>
    /// The search hands its result back through the out value, and callers test that for null. The
    /// skill's level is not used here; it only matters for the bonus.
    /// </summary>
    public static HeroConfig.SkillStats? GetSkillStats(EquipmentSkillInfo skill, CharacterId characterId, ConfigManager configManager)
    {
        var category = skill.EquipmentType.ToSkillCategory(configManager);
        var style = category == SkillCategory.Skill ? skill.WeaponPlayStyle : AnyStyle;
        configManager.GetConfig<HeroConfig>().FindSkillStats(characterId, category, skill.SkillId, style, out var stats);
        return stats;
    }

    /// <summary>
    /// The level enters here, and the weapon style is passed for every category, unlike in the
    /// search for stats.
    /// </summary>
    public static EquipmentSkillBonusValue? GetSkillBonusValue(
        EquipmentSkillInfo skill,
        CharacterId characterId,
        ConfigManager configManager
    ) =>
        GetEquipmentGenerationConfig(characterId, configManager)
            .GetEquipmentSkillValue(skill.EquipmentType.ToSkillCategory(configManager), skill.SkillId, skill.Level, skill.WeaponPlayStyle);

    public static SkillStatsConfig.SkillResources? GetSkillResource(
        EquipmentSkillInfo skill,
        CharacterId characterId,
        ConfigManager configManager
    )
    {
        var category = skill.EquipmentType.ToSkillCategory(configManager);
        // This holds the weapon style for the Skill category and 1 for the others: a weapon skill
        // of style 2 passes 2, whatever its own level is.
        var level = category == SkillCategory.Skill ? skill.WeaponPlayStyle : 1;
        configManager.GetConfig<HeroConfig>().FindSkillResources(characterId, category, skill.SkillId, level, out var costs);
        return costs;
    }

    /// <summary>Null for a skill that the hero's tables don't know at that level.</summary>
    public static EquipmentSkillTotalValue? GetSkillTotalValue(
        EquipmentSkillInfo skill,
        CharacterId characterId,
        ConfigManager configManager
    ) =>
        GetSkillStats(skill, characterId, configManager) is { } stats && GetSkillBonusValue(skill, characterId, configManager) is { } bonus
            ? new(stats, GetSkillResource(skill, characterId, configManager), bonus)
            : null;
}
