/*
 * Answers equipment questions by rarity, type or essence, from sheets whose rows arrive under
 * plain string keys. ConfigManager parses the table and then calls OnMapValue, which builds the
 * lookups that most getters use; before that they are empty. Slot counts, skill category searches
 * and the single-row sheets read the parsed rows directly. Getters differ on a missing entry: some
 * throw, others return null, so check which one you call.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Foundation;

/// <summary>What holds for equipment whatever the piece and the hero.</summary>
public sealed class EquipmentUniversalConfig : Config
{
    /// <summary>
    /// The row key of sheets that hold a single record.
    /// </summary>
    private const string OnlyRow = "0";

    [JsonInclude] private Dictionary<string, EquipmentMaxEnhanceInfo> maxEnhances = [];
    [JsonInclude] private Dictionary<string, MainStatType> mainStatTypes = [];
    [JsonInclude] private Dictionary<string, EquipmentSellInfo> sellInfos = [];
    [JsonInclude] private Dictionary<string, EquipmentConstantInfo> constant = [];
    [JsonInclude] private Dictionary<string, EquipmentSlotUnlockInfo> slotInfos = [];
    [JsonInclude] private Dictionary<string, EquipmentSkillCategoryInfo> skillCategories = [];
    [JsonInclude] private Dictionary<string, FragmentSellInfo> fragmentSellInfos = [];
    [JsonInclude] private Dictionary<string, EssenceSellInfo> essenceSellInfos = [];
    [JsonInclude] private Dictionary<string, DissembleInfo> dissembleInfos = [];

    /// <summary>
    /// The serializer skips private fields without JsonInclude, so these lookups are filled by
    /// OnMapValue alone.
    /// </summary>
    private readonly Dictionary<Rarity, EquipmentMaxEnhanceInfo> cache = [];
    private readonly Dictionary<EquipmentType, EquipmentSkillCategoryInfo> equipmentSkillCategoryInfos = [];
    private Dictionary<EquipmentType, StatType> equipmentTypeToMainStatType = [];
    private Dictionary<EquipmentType, EquipmentSellInfo> equipmentTypeToSellInfo = [];
    private Dictionary<EquipmentType, FragmentSellInfo> equipmentTypeToFragmentSellInfo = [];
    private Dictionary<EquipmentEssenceType, EssenceSellInfo> essenceTypeToSellInfos = [];

    public void OnMapValue(string text)
    {
        // A second row for the same rarity is dropped without a message.
        foreach (var info in maxEnhances.Values) cache.TryAdd(info.Rarity, info);
        equipmentTypeToMainStatType = ByType(mainStatTypes, info => info.EquipmentType, info => info.StatType);
        equipmentTypeToSellInfo = ByType(sellInfos, info => info.EquipmentType, info => info);
        // Two rows for one type throw here, unlike in the other sheets, and so keep the whole
        // table from being stored. This lookup is also never cleared, so OnMapValue may run only
        // once on an instance; ConfigManager parses a new one for each text.
        foreach (var info in skillCategories.Values)
            if (!equipmentSkillCategoryInfos.TryAdd(info.EquipmentType, info)) throw new FormatException($"Duplicate config for {info.EquipmentType}");
        equipmentTypeToFragmentSellInfo = ByType(fragmentSellInfos, info => info.EquipmentType, info => info);
        essenceTypeToSellInfos = ByType(essenceSellInfos, info => info.EssenceType, info => info);
    }

    public EquipmentMaxEnhanceInfo? GetEquipmentMaxEnhanceInfo(Rarity rarity) => cache.GetValueOrDefault(rarity);

    /// <summary>
    /// A type without a row throws instead of passing off a default stat as a real one.
    /// </summary>
    public StatType GetMainStatType(EquipmentType type) =>
        equipmentTypeToMainStatType.TryGetValue(type, out var stat) ? stat : throw new KeyNotFoundException($"Not found main stat for equipment type {type}");

    public EquipmentSellInfo GetEquipmentSellInfo(EquipmentType type) =>
        equipmentTypeToSellInfo.TryGetValue(type, out var info) ? info : throw new KeyNotFoundException($"Not found sell price for equipment type {type}");

    /// <summary>
    /// Throws KeyNotFoundException when the sheet has no row "0".
    /// </summary>
    public EquipmentConstantInfo GetConstantInfo() => constant[OnlyRow];
    public DissembleInfo GetDissembleInfo() => dissembleInfos[OnlyRow];
    public EquipmentSkillCategoryInfo? GetEquipmentSkillCategoryInfo(EquipmentType type) => equipmentSkillCategoryInfos.GetValueOrDefault(type);
    public FragmentSellInfo? GetFragmentSellInfo(EquipmentType type) => equipmentTypeToFragmentSellInfo.GetValueOrDefault(type);
    public EssenceSellInfo? GetEssenceSellInfo(EquipmentEssenceType type) => essenceTypeToSellInfos.GetValueOrDefault(type);

    /// <summary>Skills that a hero has only while wearing something that carries them.</summary>
    public HashSet<SkillCategory> ListAllCategoriesUsedByEquipment() => [.. skillCategories.Values.Select(info => info.SkillCategory), SkillCategory.Resurrect];

    /// <summary>
    /// Look at the result before using the type: when no row has the category, this returns false
    /// but still sets the type to Ring.
    /// </summary>
    public bool FindEquipmentTypeHasHealingSkill(out EquipmentType type) => FindTypeWith(SkillCategory.Healing, EquipmentType.Ring, out type);

    public bool FindEquipmentTypeHasResurrectSkill(out EquipmentType type) => FindTypeWith(SkillCategory.Resurrect, EquipmentType.Amulet, out type);

    public List<EquipmentType> FindEquipmentTypesHasPassiveStats() => [.. TypesWith(SkillCategory.PassiveStat)];

    /// <summary>Of the highest rarity up to the one asked for.</summary>
    public List<int> GetSlotCount(Rarity rarity)
    {
        // Works for rows in any order, because a row is taken only if it lies between the best so
        // far and the rarity asked for. With rows for the first, third and fourth rarity and the
        // third asked for, the third row wins whether it comes before or after the first, and the
        // fourth is skipped. Among equal rarities the later row wins; if nothing fits, both counts
        // stay 0.
        var best = Rarity.Common;
        List<int> slots = [0, 0];
        foreach (var info in slotInfos.Values)
        {
            if (info.Rarity < best || info.Rarity > rarity) continue;
            (best, slots) = (info.Rarity, info.Slot);
        }
        return slots;
    }

    /// <summary>The first row of a type counts.</summary>
    private static Dictionary<TType, TValue> ByType<TRow, TType, TValue>(Dictionary<string, TRow> rows, Func<TRow, TType> typeOf, Func<TRow, TValue> valueOf) where TType : notnull
    {
        var byType = new Dictionary<TType, TValue>();
        foreach (var row in rows.Values)
        {
            var type = typeOf(row);
            // A duplicate is only logged, so the table still loads with the earlier row's value.
            if (byType.ContainsKey(type)) DLog.LogError($"Duplicate equipment type {type}");
            else byType[type] = valueOf(row);
        }
        return byType;
    }

    /// <summary>
    /// Evaluated lazily over the rows, so FindTypeWith stops at the first match, while the passive
    /// stat search copies all matches into a list.
    /// </summary>
    private IEnumerable<EquipmentType> TypesWith(SkillCategory category) =>
        skillCategories.Values.Where(info => info.SkillCategory == category).Select(info => info.EquipmentType);

    private bool FindTypeWith(SkillCategory category, EquipmentType otherwise, out EquipmentType type)
    {
        foreach (var found in TypesWith(category))
        {
            type = found;
            return true;
        }
        // An out parameter needs a value on this path too, so the caller's fallback goes out
        // together with false.
        type = otherwise;
        return false;
    }
}
