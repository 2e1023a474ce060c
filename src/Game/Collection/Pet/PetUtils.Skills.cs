/*
 * Finds the skills of a pet, joins their numbers from two tables and turns them into names, icons
 * and coloured descriptions. HeroAndMonsterConfig holds the base stats of a skill, PetConfig its
 * bonus by level, and the level is the pet's rarity cast to int. GetSkillStats and
 * GetSkillBonusValue provide values for battle, while the text methods go through
 * ShowSkillTotalValue and GetShownPower, which read the values meant for display. The passive of
 * the family is not in the pet's own list, so FamilyPassive builds it and callers add it last.
 */
namespace Vitrail.Collection;

/// <summary>The skills of companions and their texts.</summary>
public static partial class PetUtils
{
    /// <summary>
    /// The family passive uses this fixed name; the pet's own skills get theirs from
    /// GetSkillIconName.
    /// </summary>
    public const string VisitIconName = "icon_petSkill_visit";

    /// <summary>
    /// Levels are rarities cast to int, so this is where the list of level-ups ends.
    /// </summary>
    private const int MaxSkillLevel = (int)Rarity.Ultimate;

    /// <summary>In the order active, trait, buff; empty for an unknown pet.</summary>
    public static List<PetSkillBaseInfo> GetSkillIds(PetConfigId? id, ConfigManager configManager) =>
        id == null ? [] : GetPetStatInfo(id, configManager)?.GetSkillIds() ?? [];

    /// <summary>
    /// Locked skills are not filtered out and get the pet's rarity as level too; callers compare
    /// that with BaseInfo.Rarity.
    /// </summary>
    public static List<PetSkillInfo> GetSkillIds(PetCollectData pet, ConfigManager configManager) =>
        GetSkillIds(pet.petConfigId, configManager).ConvertAll(skill => new PetSkillInfo(skill, (int)pet.petConfigId.rarity));

    /// <summary>
    /// Null for an unknown pet and for one without an active skill; with several, the first one
    /// wins.
    /// </summary>
    public static PetSkillInfo? GetActiveSkill(PetCollectData pet, ConfigManager configManager) =>
        GetSkillIds(pet, configManager).Find(skill => skill.BaseInfo.PetSkillCategory == PetSkillCategory.Active);

    /// <summary>
    /// Null if the creature table lacks the skill. ValidatePetConfigLogic relies on that null to
    /// reject the data, and other callers log it or count the power as 0.
    /// </summary>
    public static HeroConfig.SkillStats? GetSkillStats(PetSkillBaseInfo skill, ConfigManager configManager) =>
        configManager.GetConfig<HeroAndMonsterConfig>().FindSkillStats(skill.SkillId, out var stats) ? stats : null;

    /// <summary>The skills that a pet takes into battle, at the level of its rarity, and the passive skill of its family.</summary>
    public static List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)> GetSkillStats(PetCollectData pet, ConfigManager configManager)
    {
        var id = pet.petConfigId;
        var found = new List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)>();
        // For an unknown pet the list is empty, so that only the family passive is looked up.
        foreach (var skill in GetSkillIds(id, configManager).Append(FamilyPassive(id)))
        {
            // A skill without stats is logged and left out, so the result can be shorter than the
            // list of skills.
            if (GetSkillStats(skill, configManager) is { } stats)
                found.Add((stats, GetSkillBonusValue(skill, (int)id.rarity, configManager, isDisplayOnly: false)));
            else
                DLog.LogError($"Not found skill stats  {skill.SkillId}");
        }
        return found;
    }

    /// <summary>
    /// The table has separate powers for battle and for display; isDisplayOnly picks one, and the
    /// new bonus carries nothing but that scale.
    /// </summary>
    public static EquipmentSkillBonusValue GetSkillBonusValue(
        PetSkillBaseInfo skill,
        int level,
        ConfigManager configManager,
        bool isDisplayOnly
    )
    {
        var record = configManager.GetConfig<PetConfig>().GetPetSkillBonusValue(skill, level);
        var bonus = new EquipmentSkillBonusValue();
        bonus.AddDamageScaleBonus(isDisplayOnly ? record.PowerScaleView : record.PowerScale);
        return bonus;
    }

    /// <summary>
    /// The shown power is read whole from the pet table, not summed from the base scale, which is 0
    /// if the stats are missing.
    /// </summary>
    public static PetSkillStat ShowSkillTotalValue(PetSkillBaseInfo skill, int level, ConfigManager configManager) =>
        new(
            GetSkillStats(skill, configManager)?.powerScale ?? 0,
            configManager.GetConfig<PetConfig>().GetPetSkillBonusValue(skill, level).CooldownView,
            GetShownPower(skill, level, configManager)
        );

    public static string GetSkillName(PetSkillBaseInfo skill) => LocalizationText.GetString(SkillTerm(skill, "NAME"));

    public static string GetSkillType(PetSkillBaseInfo skill) => LocalizationText.GetString($"{skill.PetSkillCategory}".ToUpperInvariant());

    /// <summary>
    /// The level is part of the skill's id and not the pet's rarity, so the picture stays the same
    /// at each rarity. An active skill of group 12 and level 1 gives icon_petSkill_active_12_1.
    /// </summary>
    public static string GetSkillIconName(PetSkillBaseInfo skill) =>
        $"icon_petSkill_{skill.PetSkillCategory.ToString().ToLowerInvariant()}_{skill.SkillId.GroupId}_{skill.SkillId.Level}";

    public static string GetSkillDescKey(PetSkillBaseInfo skill) => SkillTerm(skill, "DESC");

    /// <summary>A locked skill is greyed and names the rarity that unlocks it.</summary>
    public static string GetSkillDesc(PetSkillBaseInfo skill, int level, bool isUnlock, ConfigManager configManager)
    {
        var (stat, color) = (ShowSkillTotalValue(skill, level, configManager), EquipmentUtils.ValueColor(isUnlock));
        // The closing brace keeps {damage} from matching inside {damageRaw}. The first shows the
        // power in percent, the second as a plain number, and {color} becomes a bare colour mark.
        var text = LocalizationText
            .GetString(GetSkillDescKey(skill))
            .Replace("{cooldown}", Markup.Colored(EquipmentUtils.PlainNumber(stat.Cooldown), color))
            .Replace("{damageRaw}", Markup.Colored(EquipmentUtils.PlainNumber(stat.DamageScaleForView), color))
            .Replace("{damage}", Markup.Colored(EquipmentUtils.PercentNumber(stat.DamageScaleForView), color))
            .Replace("{color}", $"[{color}]");
        // The unlock note is added before the outer colouring, so it takes the colour of the text.
        return Markup.Colored(text + (isUnlock ? "" : EquipmentUtils.UnlockNote(skill.Rarity)), EquipmentUtils.TextColor(isUnlock));
    }

    /// <summary>One line for each higher rarity, with what it adds to the rarity below it.</summary>
    public static string GetSkillLevelUpDesc(PetSkillInfo skill, bool isUnlock, ConfigManager configManager)
    {
        // {color} has to go before string.Format runs below, which would throw a FormatException
        // on a placeholder that is not a number.
        var format = LocalizationText
            .GetString(
                skill.BaseInfo.PetSkillCategory == PetSkillCategory.Active ? "SKILL_INCREASE_DAMAGE_FORMAT" : "SKILL_GAIN_PERCENT_FORMAT"
            )
            .Replace("{color}", $"[{EquipmentUtils.ValueColor(isUnlock: true)}]");
        var lines = new List<string>();
        // Starts above the current level: with level 2 and a maximum of 5 there are lines for 3, 4
        // and 5. At the maximum there are none, and the result is empty.
        for (var level = skill.Level + 1; level <= MaxSkillLevel; level++)
        {
            // Rounding removes the residue of binary fractions: 0.3 - 0.2 gives
            // 0.09999999999999998 and becomes 0.1.
            var gain = Math.Round(
                GetShownPower(skill.BaseInfo, level, configManager) - GetShownPower(skill.BaseInfo, level - 1, configManager),
                6
            );
            var value = Markup.Colored(EquipmentUtils.PercentNumber(gain), EquipmentUtils.ValueColor(isUnlock));
            // The last argument is true just for the next level of an unlocked skill.
            lines.Add(EquipmentUtils.LevelUpLine(level, string.Format(format, value), isUnlock && level == skill.Level + 1));
        }
        return string.Join('\n', lines);
    }

    /// <summary>The description, followed by the list of the higher levels.</summary>
    public static string GetFullSkillDesc(PetSkillInfo skill, bool isUnlock, ConfigManager configManager) =>
        $"{GetSkillDesc(skill.BaseInfo, skill.Level, isUnlock, configManager)}\n{GetSkillLevelUpDesc(skill, isUnlock, configManager)}".TrimEnd();

    /// <summary>The pet's own skills, locked ones included, and last the passive of its family.</summary>
    public static List<(string Icon, string Name, string Description)> GetSkillSummaries(PetCollectData pet, ConfigManager configManager)
    {
        var rarity = pet.petConfigId.rarity;
        // The power of the family passive is a time in seconds here, and 0 if its stats are
        // missing.
        var seconds = EquipmentUtils.PlainNumber(GetSkillStats(FamilyPassive(pet.petConfigId), configManager)?.powerScale ?? 0);
        var visit = string.Format(
            LocalizationText.GetString("PET_VISIT_DESC"),
            Markup.Colored(seconds, EquipmentUtils.ValueColor(isUnlock: true))
        );
        return
        [
            .. GetSkillIds(pet.petConfigId, configManager)
                .Select(skill =>
                    (GetSkillIconName(skill), GetSkillName(skill), GetSkillDesc(skill, (int)rarity, rarity >= skill.Rarity, configManager))
                ),
            (VisitIconName, LocalizationText.GetString("PET_VISIT_NAME"), Markup.Colored(visit, EquipmentUtils.TextColor(isUnlock: true))),
        ];
    }

    /// <summary>Hides the view for a pet without an active skill.</summary>
    public static void ShowActiveSkill(this SkillView view, PetCollectData pet, ConfigManager configManager)
    {
        if (GetActiveSkill(pet, configManager) is { } skill)
            view.Show(new PetSkillVisualInfo(skill), isUnlock: true, pet.petConfigId.ToCharacterId(), configManager);
        else
            view.Hide();
    }

    /// <summary>It ends the pet's visit after as many seconds as its power.</summary>
    private static PetSkillBaseInfo FamilyPassive(PetConfigId id) =>
        new(new($"{id.groupId}_Passive4_1"), Rarity.Common, PetSkillCategory.Buff);

    private static double GetShownPower(PetSkillBaseInfo skill, int level, ConfigManager configManager) =>
        configManager.GetConfig<PetConfig>().GetPetSkillBonusValue(skill, level).PowerScaleView;

    /// <summary>
    /// The whole key is upper case, such as PET_12_1_ACTIVE_SKILL_DESC for an active skill of group
    /// 12 and level 1.
    /// </summary>
    private static string SkillTerm(PetSkillBaseInfo skill, string suffix) =>
        $"PET_{skill.SkillId.GroupId}_{skill.SkillId.Level}_{skill.PetSkillCategory}_SKILL_{suffix}".ToUpperInvariant();
}
