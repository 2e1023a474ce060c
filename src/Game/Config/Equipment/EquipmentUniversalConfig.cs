/*
 * Answers questions about slots and rarities from several small sheets. OnMapValue indexes most of
 * them by the integer value of their enum, and the getters read those indexes, so it has to run
 * first. The constant, dismantling and slot count sheets are read directly, as are the searches by
 * skill category. A missing main stat or sell price throws, while the other indexed getters return
 * null. The Check methods go through the same getters or properties to bring bad rows to light
 * early.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Equipment rules that apply to every piece and hero.</summary>
public sealed class EquipmentUniversalConfig : Config
{
    /// <summary>
    /// Key of the row that GetConstantInfo and GetDissembleInfo read; without it both throw
    /// KeyNotFoundException.
    /// </summary>
    private const string OnlyRow = "0";

    [JsonInclude]
    private Dictionary<string, EquipmentMaxEnhanceInfo> maxEnhances = [];

    [JsonInclude]
    private Dictionary<string, MainStatType> mainStatTypes = [];

    [JsonInclude]
    private Dictionary<string, EquipmentSellInfo> sellInfos = [];

    [JsonInclude]
    private Dictionary<string, EquipmentConstantInfo> constant = [];

    [JsonInclude]
    private Dictionary<string, EquipmentSlotUnlockInfo> slotInfos = [];

    [JsonInclude]
    private Dictionary<string, EquipmentSkillCategoryInfo> skillCategories = [];

    [JsonInclude]
    private Dictionary<string, FragmentSellInfo> fragmentSellInfos = [];

    [JsonInclude]
    private Dictionary<string, EssenceSellInfo> essenceSellInfos = [];

    [JsonInclude]
    private Dictionary<string, DissembleInfo> dissembleInfos = [];

    /// <summary>
    /// Enhance limits by rarity number, unlike the indexes below, which go by equipment or essence
    /// type.
    /// </summary>
    private readonly Dictionary<int, EquipmentMaxEnhanceInfo> cache = [];
    private readonly Dictionary<int, MainStatType> equipmentTypeToMainStatType = [];
    private readonly Dictionary<int, EquipmentSellInfo> equipmentTypeToSellInfo = [];
    private readonly Dictionary<int, EquipmentSkillCategoryInfo> equipmentSkillCategoryInfos = [];
    private readonly Dictionary<int, FragmentSellInfo> equipmentTypeToFragmentSellInfo = [];
    private readonly Dictionary<int, EssenceSellInfo> essenceTypeToSellInfos = [];

    /// <summary>
    /// The first row of a key wins. A repeated rarity is dropped silently, repeats that go through
    /// AddFirst are logged, and a repeated skill category stops the load. The indexes are not
    /// cleared, so a second call would throw as soon as there is a skill category row.
    /// </summary>
    public void OnMapValue(string text)
    {
        foreach (var info in maxEnhances.Values)
            cache.TryAdd((int)info.Rarity, info);
        foreach (var info in mainStatTypes.Values)
            AddFirst(equipmentTypeToMainStatType, (int)info.EquipmentType, info, info.EquipmentType);
        foreach (var info in sellInfos.Values)
            AddFirst(equipmentTypeToSellInfo, (int)info.EquipmentType, info, info.EquipmentType);
        // Stricter than the other sheets: two rows for one slot would leave its kind of skill
        // ambiguous, and the searches below, which read the sheet itself, would see both.
        foreach (var info in skillCategories.Values)
            if (!equipmentSkillCategoryInfos.TryAdd((int)info.EquipmentType, info))
                throw new FormatException($"Duplicate config for {info.EquipmentType}");
        foreach (var info in fragmentSellInfos.Values)
            AddFirst(equipmentTypeToFragmentSellInfo, (int)info.EquipmentType, info, info.EquipmentType);
        foreach (var info in essenceSellInfos.Values)
            AddFirst(essenceTypeToSellInfos, (int)info.EssenceType, info, info.EssenceType);
    }

    /// <summary>
    /// Null when the rarity has no row, so callers have to check.
    /// </summary>
    public EquipmentMaxEnhanceInfo? GetEquipmentMaxEnhanceInfo(Rarity rarity) => cache.GetValueOrDefault((int)rarity);

    public StatType GetMainStatType(EquipmentType type) =>
        equipmentTypeToMainStatType.TryGetValue((int)type, out var info)
            ? info.StatType
            : throw new KeyNotFoundException($"Not found main stat for equipment type {type}");

    public EquipmentSellInfo GetEquipmentSellInfo(EquipmentType type) =>
        equipmentTypeToSellInfo.TryGetValue((int)type, out var info)
            ? info
            : throw new KeyNotFoundException($"Not found sell price for equipment type {type}");

    public EquipmentConstantInfo GetConstantInfo() => constant[OnlyRow];

    public DissembleInfo GetDissembleInfo() => dissembleInfos[OnlyRow];

    public EquipmentSkillCategoryInfo? GetEquipmentSkillCategoryInfo(EquipmentType type) =>
        equipmentSkillCategoryInfos.GetValueOrDefault((int)type);

    public FragmentSellInfo? GetFragmentSellInfo(EquipmentType type) => equipmentTypeToFragmentSellInfo.GetValueOrDefault((int)type);

    public EssenceSellInfo? GetEssenceSellInfo(EquipmentEssenceType type) => essenceTypeToSellInfos.GetValueOrDefault((int)type);

    /// <summary>Skills that a hero has only while wearing something that carries them.</summary>
    public HashSet<SkillCategory> ListAllCategoriesUsedByEquipment() =>
        [.. skillCategories.Values.Select(info => info.SkillCategory), SkillCategory.Resurrect];

    /// <summary>
    /// Gives the first matching slot in table order. When it returns false, type is still set, to
    /// Ring.
    /// </summary>
    public bool FindEquipmentTypeHasHealingSkill(out EquipmentType type) =>
        FindTypeWith(SkillCategory.Healing, EquipmentType.Ring, out type);

    public bool FindEquipmentTypeHasResurrectSkill(out EquipmentType type) =>
        FindTypeWith(SkillCategory.Resurrect, EquipmentType.Amulet, out type);

    /// <summary>The slots whose skills raise a stat for the whole battle.</summary>
    public List<EquipmentType> FindEquipmentTypesHasPassiveStats() =>
        [.. TypesWith(SkillCategory.PassiveStat), .. TypesWith(SkillCategory.Passive)];

    /// <summary>For the highest rarity up to the given one.</summary>
    public List<int> GetSlotCount(Rarity rarity)
    {
        // With rows for Common, Magic and Legendary, asking for Rare takes Common, then Magic, and
        // skips Legendary as too high. Row order does not matter, except that of two rows with
        // equal rarity the later one wins.
        var best = Rarity.Common;
        // Returned as it is when no row lies at or below the given rarity.
        List<int> slots = [0, 0];
        foreach (var info in slotInfos.Values)
        {
            if (info.Rarity < best || info.Rarity > rarity)
                continue;
            (best, slots) = (info.Rarity, info.Slot);
        }
        // Once a row has matched, this is the config's own list, so changing it would change later
        // answers.
        return slots;
    }

    // Self-checks: each throws if its rows are incomplete or name something unknown.

    public void CheckRarity() => _ = maxEnhances.Values.Select(info => info.Rarity).ToList();

    /// <summary>
    /// Walks the declared enum members, so a newly added equipment type needs its row here and in
    /// the sell sheet before these checks pass.
    /// </summary>
    public void CheckMainStatType() => Array.ForEach(Enum.GetValues<EquipmentType>(), type => GetMainStatType(type));

    public void CheckSellInfo() => Array.ForEach(Enum.GetValues<EquipmentType>(), type => GetEquipmentSellInfo(type));

    /// <summary>
    /// Reading the property makes the text be converted to a rarity; fetching the row alone would
    /// not.
    /// </summary>
    public void CheckConstant() => _ = GetConstantInfo().MaxRarity;

    public void CheckSkillCategory()
    {
        // The null-conditional read yields null just when the slot has no row; reading the
        // category also parses its text.
        foreach (var type in Enum.GetValues<EquipmentType>())
            _ = GetEquipmentSkillCategoryInfo(type)?.SkillCategory ?? throw new KeyNotFoundException($"Not found skill category {type}");
    }

    /// <summary>
    /// Keeps the existing entry and logs the newcomer; type serves the message alone.
    /// </summary>
    private static void AddFirst<T>(Dictionary<int, T> infos, int number, T info, Enum type)
    {
        if (!infos.TryAdd(number, info))
            DLog.LogError($"Duplicate equipment type {type}");
    }

    /// <summary>
    /// Lazy and in table order; it reads the sheet and not the index, so it works before OnMapValue
    /// too.
    /// </summary>
    private IEnumerable<EquipmentType> TypesWith(SkillCategory category) =>
        skillCategories.Values.Where(info => info.SkillCategory == category).Select(info => info.EquipmentType);

    /// <summary>
    /// The loop body runs at most once: it leaves with the first match, and the fallback is reached
    /// when there is none.
    /// </summary>
    private bool FindTypeWith(SkillCategory category, EquipmentType otherwise, out EquipmentType type)
    {
        foreach (var found in TypesWith(category))
        {
            type = found;
            return true;
        }
        type = otherwise;
        return false;
    }
}
