/*
 * Holds one hero's equipment tables and answers lookups in them. OnMapValue builds two private
 * indexes from the public tables, one by equipment type and visual id, one by signature style. It
 * must run once, after the tables are filled and before IsKnown, GetEquipmentStatInfo or
 * GetEquipmentSignatureStatInfo are used. Skill and weapon lookups go to the tables directly and
 * don't depend on it. The derived classes add only a type of their own.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>
/// The pieces of equipment as one hero wears them: their strength, their skills and what the skills gain with their level.
/// </summary>
public class EquipmentGenerationConfig : Config
{
    public Dictionary<string, EquipmentStatInfo> equipments = [];
    public Dictionary<string, EquipmentSkillBonusValue> activeSkills = [];

    /// <summary>Of the categories Passive and PassiveStat, which share their numbers.</summary>
    public Dictionary<string, EquipmentSkillBonusValue> passiveStatSkills = [];
    public Dictionary<string, EquipmentSkillBonusValue> passiveEventSkills = [];
    public Dictionary<string, EquipmentSkillBonusValue> passiveRecoverySkills = [];
    public Dictionary<string, EquipmentSkillBonusValue> healingSkills = [];
    public Dictionary<string, EquipmentSkillBonusValue> resurrectSkills = [];
    public Dictionary<string, EquipmentSignatureStatInfo> signatureStats = [];

    /// <summary>By category, number and level, as in "Buff3_2".</summary>
    public Dictionary<string, EquipmentSkillBonusValue> buffSkills = [];

    /// <summary>
    /// Equipment type, then visual id.
    /// </summary>
    private readonly Dictionary<int, Dictionary<int, EquipmentStatInfo>> cache = [];
    private readonly Dictionary<int, List<EquipmentSignatureStatInfo>> dictSignatureStatInfo = [];

    /// <summary>
    /// Of several pieces with the same type and visual id the first is kept, while signature rows
    /// of one style are all collected. A second run would therefore double the signature lists.
    /// </summary>
    public void OnMapValue(string text)
    {
        foreach (var info in equipments.Values)
            cache.GetOrAdd((int)info.EquipmentType).TryAdd(info.VisualId, info);
        foreach (var info in signatureStats.Values)
            dictSignatureStatInfo.GetOrAdd((int)info.SignatureStyle).Add(info);
    }

    /// <summary>
    /// False for an unknown type as well as an unknown visual id; ask this first where
    /// GetEquipmentStatInfo would throw.
    /// </summary>
    public bool IsKnown(EquipmentConfigId id) => cache.GetValueOrDefault((int)id.equipmentType)?.ContainsKey(id.visualId) ?? false;

    public EquipmentStatInfo GetEquipmentStatInfo(EquipmentType type, int visualId) =>
        cache.GetValueOrDefault((int)type)?.GetValueOrDefault(visualId)
        ?? throw new KeyNotFoundException($"Not found config for {type} {visualId}");

    /// <summary>
    /// An unknown style gives a new empty list, but a known one gives the indexed list itself, so
    /// changes to it reach later callers.
    /// </summary>
    public List<EquipmentSignatureStatInfo> GetEquipmentSignatureStatInfo(SignatureStyle style) =>
        dictSignatureStatInfo.GetValueOrDefault((int)style) ?? [];

    /// <summary>
    /// A category without a table gives an empty dictionary, so searches simply find nothing. The
    /// rows of buffSkills aren't reached this way but through FindFullBuffSkillInfo.
    /// </summary>
    public Dictionary<string, EquipmentSkillBonusValue> GetDict(SkillCategory category) =>
        category switch
        {
            SkillCategory.Skill => activeSkills,
            SkillCategory.Resurrect => resurrectSkills,
            SkillCategory.Healing => healingSkills,
            SkillCategory.Passive or SkillCategory.PassiveStat => passiveStatSkills,
            SkillCategory.PassiveEvent => passiveEventSkills,
            SkillCategory.PassiveRecovery => passiveRecoverySkills,
            _ => [],
        };

    /// <summary>A copy, to which the caller may add.</summary>
    public EquipmentSkillBonusValue? GetEquipmentSkillValue(SkillCategory category, int skillId, int level, int weaponStyle)
    {
        // Rows are matched by their fields, not by their keys, and the first match is taken.
        // Cloning keeps the caller's additions out of the table.
        foreach (var bonus in GetDict(category).Values)
            if (bonus.SkillId == skillId && bonus.Level == level && bonus.PlayStyle == weaponStyle)
                return bonus.Clone();
        return null;
    }

    /// <summary>
    /// Category Buff, minor id 3 and level 2 make the key "Buff3_2". Unlike GetEquipmentSkillValue
    /// this hands out the table's own row, so a caller that wants to add to it should clone it
    /// first.
    /// </summary>
    public bool FindFullBuffSkillInfo(SkillId id, [NotNullWhen(true)] out EquipmentSkillBonusValue? bonus) =>
        buffSkills.TryGetValue($"{id.Category}{id.MinorId}_{id.Level}", out bonus);

    /// <summary>The weapon that a hero begins with in each style; 0 for other groups.</summary>
    public static int FindBasicWeaponVisualIdOfStyle(Character character, PlayStyle playStyle) =>
        (character, playStyle) switch
        {
            (< Character.Davoziv or > Character.Dazave, _) => 0,
            (Character.Zoriv or Character.Durud, PlayStyle.WeaponStyle1) => 102,
            (Character.Zoriv or Character.Durud, PlayStyle.WeaponStyle2) => 101,
            (_, PlayStyle.WeaponStyle1) => 101,
            (_, PlayStyle.WeaponStyle2) => 102,
            (_, PlayStyle.WeaponStyle3) => 103,
            _ => 0,
        };

    /// <summary>
    /// Null if the style has no weapon in the table.
    /// </summary>
    public EquipmentStatInfo? FindEquipmentStatInfo(PlayStyle playStyle) => WeaponsOf(playStyle).FirstOrDefault();

    public List<int> FindListVisualIdOfStyle(PlayStyle playStyle) => [.. WeaponsOf(playStyle).Select(info => info.VisualId)];

    /// <summary>Throws if a row lacks a main stat.</summary>
    public static void CheckDictionary(Dictionary<string, EquipmentStatInfo> rows)
    {
        // Tries each rarity from Common up to and including Ultimate, and stops at the first main
        // stat below 1.
        foreach (var row in rows.Values)
            for (var rarity = Rarity.Common; rarity <= Rarity.Ultimate; rarity++)
                if (row.GetMainStat(rarity) < 1)
                    throw new FormatException($"Main stat for {row.VisualId} {rarity} <=0");
    }

    /// <summary>Throws if a row names an unknown signature.</summary>
    public void CheckSignatureStat()
    {
        foreach (var row in equipments.Values)
            GetEquipmentSignatureStatInfo(row.SignatureStyle);
    }

    /// <summary>
    /// WeaponStyle in the rows is one higher than the enum's number: a play style with the value 0
    /// matches rows with WeaponStyle 1.
    /// </summary>
    private IEnumerable<EquipmentStatInfo> WeaponsOf(PlayStyle playStyle) =>
        equipments.Values.Where(info => info.EquipmentType == EquipmentType.Weapon && info.WeaponStyle == (int)playStyle + 1);
}

/// <summary>
/// Empty on purpose of its type alone: each derived class is a separate config with its own tables
/// and indexes, and shares all the lookups.
/// </summary>
public sealed class EquipmentGenerationConfigChar2 : EquipmentGenerationConfig;

public sealed class EquipmentGenerationConfigChar3 : EquipmentGenerationConfig;

public sealed class EquipmentGenerationConfigChar4 : EquipmentGenerationConfig;

public sealed class EquipmentGenerationConfigChar5 : EquipmentGenerationConfig;
