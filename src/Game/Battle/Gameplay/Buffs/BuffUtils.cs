/*
 * Turns a buff's skill id into what views, metrics and combat need. Names and descriptions start
 * from the hero's BuffCharacterDetail, which FindDetail picks out of the config, and pass through
 * Format for localization. Numeric bonuses take another path, through the equipment generation
 * config. Nothing is kept between calls.
 */
using System.Globalization;

namespace Vitrail.Battle;

/// <summary>Names, texts and values of the buffs that a hero takes into a battle.</summary>
public static class BuffUtils
{
    public static BuffCharacterDetail[] DetailsOf(MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<BuffConfig>().GetArrayBuffByCharacter(hero.CharacterId());

    /// <summary>Null if the hero has no such buff.</summary>
    public static BuffCharacterDetail? FindDetail(SkillId skillId, ConfigManager configManager, MainCharacterData hero) =>
        Array.FindLast(DetailsOf(hero, configManager), detail => detail.SkillId.Equals(skillId));

    /// <summary>
    /// The icon is looked up under a character id made from the skill's own group, so no hero is
    /// needed.
    /// </summary>
    public static void LoadIconBuff(Sprite sprite, SkillId skillId, ConfigManager configManager) =>
        sprite.Show(AtlasNames.ICON_SKILL, configManager.GetConfig<BuffConfig>().GetBuffBy(new(skillId.GroupId, 1), skillId).Icon);

    /// <summary>
    /// A null detail gives an empty text and an error in the log, so a view can pass on the result
    /// of FindDetail unchecked.
    /// </summary>
    public static string FinalName(BuffCharacterDetail? detail) => detail == null ? Missing() : Format(detail.Name, detail.LevelString);

    public static string FinalDescription(BuffCharacterDetail? detail) =>
        detail == null ? Missing() : Format(detail.Description, AmountText(detail));

    /// <summary>
    /// The format keeps at most two decimals: 12.5 with the unit "%" reads "12.5%".
    /// </summary>
    public static string AmountText(BuffCharacterDetail detail) => $"{detail.Amount.ToReadable("0.##")}{detail.UnitString}";

    /// <summary>
    /// Joins type, category and minor id: a Lifesteal buff with minor id 2 becomes
    /// "Lifesteal_Buff2".
    /// </summary>
    public static string GetTrackingName(SkillId skillId, ConfigManager configManager, MainCharacterData hero) =>
        FindDetail(skillId, configManager, hero) is { } detail ? $"{detail.BuffType}_{skillId.Category}{skillId.MinorId}" : "null";

    public static bool FindBuffSkillValue(
        CharacterId characterId,
        ConfigManager configManager,
        SkillId skillId,
        out EquipmentSkillBonusValue? bonus
    ) => EquipmentUtils.GetEquipmentGenerationConfig(characterId, configManager).FindFullBuffSkillInfo(skillId, out bonus);

    /// <summary>
    /// Only ScaleDamage has a value here; every other type yields 0.
    /// </summary>
    public static float GetValueOfBuffSkill(EquipmentSkillBonusValue bonus, BuffType buffType) =>
        buffType == BuffType.ScaleDamage ? (float)bonus.DamageScaleBonus : 0;

    /// <summary>
    /// A result of 0 may also mean that the skill was not found. The bonus is read only after a
    /// successful look-up.
    /// </summary>
    public static float GetValueOfBuffSkill(CharacterId characterId, ConfigManager configManager, SkillId skillId, BuffType buffType) =>
        FindBuffSkillValue(characterId, configManager, skillId, out var bonus) ? GetValueOfBuffSkill(bonus!, buffType) : 0;

    /// <summary>
    /// The localized text is itself the format string: it shows the argument where it has {0}, and
    /// a stray brace in it would throw.
    /// </summary>
    private static string Format(string term, string argument) =>
        string.Format(CultureInfo.InvariantCulture, LocalizationText.GetString(term.ToUpperInvariant()), argument);

    private static string Missing()
    {
        DLog.LogError("BuffCharacterDetail is null");
        return "";
    }
}
