/*
 * Turns a skill into display text: its name, its description with numbers filled in, and the gains
 * of its coming levels. SkillTerm builds the localization key from category, id and hero group,
 * and names and descriptions both go through it. GetSkillDesc then replaces the placeholders,
 * while GetSkillLevelUpDesc asks DescribeGain about each later level and formats the answers with
 * LevelUpLine. The colour helpers at the end keep locked and unlocked text alike in all of these.
 */
namespace Vitrail.Collection;

/// <summary>The names and descriptions of equipment skills.</summary>
public static partial class EquipmentUtils
{
    /// <summary>
    /// The braces are part of each placeholder, so "{damage}" does not match inside "{damageRaw}"
    /// and the order of replacing does not matter. The localized texts must spell them exactly like
    /// this.
    /// </summary>
    private const string SKILL_DAMAGE_FORMAT = "{damage}";
    private const string SKILL_HALF_DAMAGE_FORMAT = "{damage/2}";
    private const string SKILL_DAMAGE_RAW_FORMAT = "{damageRaw}";
    private const string SKILL_CHARGE_COUNT_FORMAT = "{chargeCount}";
    private const string SKILL_COOLDOWN_FORMAT = "{cooldown}";
    private const string SKILL_AETHER_FORMAT = "{aetherRequire}";
    private const string SKILL_CHARGE_RELOAD_FORMAT = "{chargeReloadTime}";
    /// <summary>
    /// Replaced by a colour in brackets, not by a value.
    /// </summary>
    private const string ColorPlaceholder = "{color}";

    public static string GetSkillName(EquipmentSkillInfo skill, CharacterId characterId, ConfigManager configManager) =>
        SkillTerm(skill, characterId.GroupId, "NAME", configManager) is { } key ? LocalizationText.GetString(key) : "";

    public static string GetSkillDescKey(EquipmentSkillInfo skill, int groupId, ConfigManager configManager) =>
        SkillTerm(skill, groupId, "DESC", configManager) ?? "";

    /// <summary>
    /// Goes by the skill's visual type, read as an EquipmentSkillType.
    /// </summary>
    public static string GetSkillType(EquipmentSkillInfo skill) => Text($"SKILL_TYPE_{(EquipmentSkillType)skill.SkillTypeVisual}");

    /// <summary>With the values of the skill's level; a skill of level 0 shows those of its first level.</summary>
    public static string GetSkillDesc(EquipmentSkillInfo skill, bool isUnlock, CharacterId characterId, ConfigManager configManager)
    {
        // Missing stats throw here, whereas a missing name or key just gives an empty string.
        var total =
            GetSkillTotalValue(AtLevel(skill, Math.Max(1, skill.Level)), characterId, configManager)
            ?? throw new KeyNotFoundException($"Not found skill stats {skill.EquipmentType} {skill.SkillId}");
        (string Placeholder, string Value)[] values =
        [
            (SKILL_COOLDOWN_FORMAT, PlainNumber(total.Cooldown)),
            (SKILL_CHARGE_RELOAD_FORMAT, PlainNumber(total.ChargeReload)),
            (SKILL_CHARGE_COUNT_FORMAT, PlainNumber(total.ChargeCount)),
            (SKILL_DAMAGE_RAW_FORMAT, PlainNumber(total.DamageScale)),
            (SKILL_DAMAGE_FORMAT, PercentNumber(total.DamageScale)),
            (SKILL_HALF_DAMAGE_FORMAT, PercentNumber(total.DamageScale / 2)),
            (SKILL_AETHER_FORMAT, PlainNumber(total.AetherRequire)),
        ];
        // The note joins the text before the outer colour is applied, so it takes the same base
        // colour.
        var text = RawSkillDesc(skill, characterId, configManager) + (isUnlock ? "" : UnlockNote(Rarity.Common));
        foreach (var (placeholder, value) in values)
            text = text.Replace(placeholder, Markup.Colored(value, ValueColor(isUnlock)));
        return Markup.Colored(text.Replace(ColorPlaceholder, $"[{ValueColor(isUnlock)}]"), TextColor(isUnlock));
    }

    /// <summary>One line for each coming level that improves the skill. Level k is unlocked at rarity k.</summary>
    public static string GetSkillLevelUpDesc(EquipmentSkillInfo skill, bool isUnlock, CharacterId characterId, ConfigManager configManager)
    {
        var lines = new List<string>();
        // Starts after the present level: with level 2 and a maximum of 5 it tries 3, 4 and 5. At
        // the maximum the result is an empty string.
        for (var level = skill.Level + 1; level <= GetSkillMaxLevel(configManager); level++)
        {
            if (DescribeGain(AtLevel(skill, level), isUnlock, characterId, configManager) is not { } gain)
                continue;
            // Only the very next level of an unlocked skill is highlighted. If that level brings
            // no gain, no line is.
            lines.Add(LevelUpLine(level, gain, isUnlock && level == skill.Level + 1));
        }
        return string.Join('\n', lines);
    }

    /// <summary>The largest value of each stat in the bonus rows of the levels 1 to <paramref name="level"/>.</summary>
    public static Dictionary<SkillStatType, double> GetTotalBonusFromStartToLevel(
        EquipmentSkillInfo skill,
        int level,
        CharacterId characterId,
        ConfigManager configManager
    )
    {
        // Takes maxima, not sums, because a row holds the full bonus at its level: 0.1, 0.3 and
        // 0.2 give 0.3. Levels without a row are skipped, and level 0 gives an empty result.
        var best = new Dictionary<SkillStatType, double>();
        for (var each = 1; each <= level; each++)
            foreach (var (type, value) in GetSkillBonusValue(AtLevel(skill, each), characterId, configManager)?.Stats ?? [])
                best[type] = Math.Max(best.GetValueOrDefault(type), value);
        return best;
    }

    /// <summary>Describes the first stat that the skill's level improves; null if there is none.</summary>
    private static string? DescribeGain(EquipmentSkillInfo skill, bool isUnlock, CharacterId characterId, ConfigManager configManager)
    {
        if (GetSkillBonusValue(skill, characterId, configManager) is not { } row)
            return null;
        var earlier = GetTotalBonusFromStartToLevel(skill, skill.Level - 1, characterId, configManager);
        foreach (var (type, value) in row.Stats)
        {
            // A stat that no earlier level had always counts as a gain, with best left at 0.
            // Otherwise the value must exceed the best so far: 0.3 after 0.1 is shown as a gain of
            // 0.2, and another 0.1 is passed over.
            if (earlier.TryGetValue(type, out var best) && value <= best)
                continue;
            // The config may hold the word "null" as text, which counts as no key, just like an
            // empty one.
            var hasOwnText = skill.EquipmentSkillType == EquipmentSkillType.Passive && row.DescLocalizeKey is not ("" or "null");
            // A row's own text does not say its unit, so the skill's description decides: a raw
            // damage placeholder means a plain number, anything else a percentage. With the
            // general texts only the damage scale is a percentage.
            var isPercent = hasOwnText
                ? !RawSkillDesc(skill, characterId, configManager).Contains(SKILL_DAMAGE_RAW_FORMAT)
                : type == SkillStatType.DamageScaleBonus;
            // The colour must be filled in before string.Format runs, which would throw on
            // "{color}" because it is not a numbered item.
            var format = LocalizationText
                .GetString(hasOwnText ? row.DescLocalizeKey : GainTerm(type))
                .Replace(ColorPlaceholder, $"[{ValueColor(isUnlock: true)}]");
            return string.Format(
                format,
                Markup.Colored(isPercent ? PercentNumber(value - best) : PlainNumber(value - best), ValueColor(isUnlock))
            );
        }
        return null;
    }

    /// <summary>
    /// Any stat not listed is worded as a cooldown reduction, so a new kind of stat needs its own
    /// case here.
    /// </summary>
    private static string GainTerm(SkillStatType type) =>
        type switch
        {
            SkillStatType.DamageScaleBonus => "SKILL_INCREASE_DAMAGE_FORMAT",
            SkillStatType.ChargeCountBonus => "SKILL_INCREASE_CHARGE_COUNT_FORMAT",
            SkillStatType.AetherRequireReduce => "SKILL_REDUCE_AETHER_REQUIRE_FORMAT",
            _ => "SKILL_REDUCE_COOLDOWN_FORMAT",
        };

    private static string? SkillTerm(EquipmentSkillInfo skill, int groupId, string suffix, ConfigManager configManager)
    {
        var stem = skill.EquipmentType.ToSkillCategory(configManager) switch
        {
            SkillCategory.Skill => $"ACTIVE_SKILL{skill.SkillId}_STYLE{skill.WeaponPlayStyle}",
            SkillCategory.Resurrect => $"RESURRECT_SKILL{skill.SkillId}",
            SkillCategory.Healing => $"HEALING_SKILL{skill.SkillId}",
            SkillCategory.Passive => $"PASSIVE_SKILL{skill.SkillId}",
            SkillCategory.PassiveEvent => $"PASSIVE_EVENT_SKILL{skill.SkillId}",
            SkillCategory.PassiveStat => $"PASSIVE_STAT_SKILL{skill.SkillId}",
            SkillCategory.PassiveRecovery => $"PASSIVE_RECOVERY_SKILL{skill.SkillId}",
            _ => null,
        };
        // Skill 2 of style 3 gives "ACTIVE_SKILL2_STYLE3_NAME" for group 1 and
        // "CHAR2_ACTIVE_SKILL2_STYLE3_NAME" for group 2.
        return stem == null ? null : $"{(groupId == 1 ? "" : $"CHAR{groupId}_")}{stem}_{suffix}";
    }

    private static string RawSkillDesc(EquipmentSkillInfo skill, CharacterId characterId, ConfigManager configManager) =>
        LocalizationText.GetString(GetSkillDescKey(skill, characterId.GroupId, configManager));

    /// <summary>
    /// Makes a new skill info, so looking at other levels leaves the caller's one unchanged.
    /// </summary>
    private static EquipmentSkillInfo AtLevel(EquipmentSkillInfo skill, int level) =>
        new(skill.SkillId, level, skill.WeaponPlayStyle, skill.EquipmentType, skill.SkillTypeVisual);

    /// <summary>
    /// isNext brightens only the note; the line itself keeps the disabled colour, and the gain
    /// arrives already coloured.
    /// </summary>
    internal static string LevelUpLine(int level, string gain, bool isNext)
    {
        var note = Markup.Colored(UnlockNote((Rarity)level), TextColor(isNext));
        return Markup.Colored($"{LocalizationText.LV.ToFirstLetterUpcase()}.{level}: {gain}{note}", TextColor(isUnlock: false));
    }

    /// <summary>
    /// Begins with a blank so that it can be appended directly to a text.
    /// </summary>
    internal static string UnlockNote(Rarity rarity) =>
        $" ({string.Format(Text("UNLOCK_AT_FORMAT"), Markup.Colored(ShowLbRarity(rarity), ColorOf(rarity.ToHudTextType())))})";

    /// <summary>Rounded, because sums and differences of table values carry binary noise.</summary>
    internal static string PlainNumber(double value) => $"{Math.Round(value, 6)}";

    /// <summary>
    /// Drops the percent sign and blanks, so the localized text has to supply the sign itself.
    /// </summary>
    internal static string PercentNumber(double share) => share.ToPercent().Replace("%", "").Replace(" ", "");

    internal static Color TextColor(bool isUnlock) => ColorOf(isUnlock ? HUDTextType.TextDefaultColor : HUDTextType.TextStatDisable);

    internal static Color ValueColor(bool isUnlock) => ColorOf(isUnlock ? HUDTextType.TextHighlight2 : HUDTextType.TextStatDisable);

    /// <summary>
    /// White stands in for a style without text info.
    /// </summary>
    public static Color ColorOf(HUDTextType style) => style.HudTextInfo()?.color ?? Color.White;
}
