/*
 * Holds what a hero owns in ordered dictionaries, keyed by strings made from the items' ids.
 * Pieces, pets and costumes are single objects with a fresh number each, whereas essences,
 * catalysts and fragments are stacks with a quantity, created on first request. Sub-stats live in
 * a dictionary of their own under the key of their piece, so adding and removing a piece must
 * touch both. Room is only reported and not enforced: callers ask for it before they add.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>All items that a hero owns, enumerated in the order of acquisition.</summary>
public sealed class InventoryData
{
    /// <summary>
    /// The key is derived from the collectId of the piece, so that number must not change while the
    /// piece is in here.
    /// </summary>
    public OrderedDictionary<string, EquipmentCollectData> equipmentCollectDatas = [];
    public OrderedDictionary<string, EquipmentCatalystCollectData> equipmentCatalystCollectDatas = [];
    public OrderedDictionary<string, EquipmentEssenceCollectData> equipmentEssenceCollectDatas = [];
    public OrderedDictionary<string, EquipmentFragmentCollectData> equipmentFragmentCollectDatas = [];
    public OrderedDictionary<string, PetCollectData> petCollectDatas = [];

    /// <summary>The sub-stats of each piece, under the key of the piece.</summary>
    public OrderedDictionary<string, SubStatsData[]> subStatsDatas = [];
    public OrderedDictionary<string, CostumeCollectData> costumes = [];

    /// <summary>How many pieces have room.</summary>
    public ResourceData size = new();
    public ResourceData petSize = new();

    /// <summary>UTC seconds since 1970, as the three below.</summary>
    public int lastTimeAddEquipment;
    public int lastTimeOpenInventory;
    public int lastTimeAddAeon;
    public int lastTimeOpenAeonPopup;

    /// <summary>
    /// Derived from size, which is itself a public field, so leaving it out of the JSON loses
    /// nothing.
    /// </summary>
    [JsonIgnore]
    public int EquipmentSlot => size.Count;

    [JsonIgnore]
    public int PetSlot => petSize.Count;

    /// <summary>How many more places the next piece needs; 0 or less if it has room.</summary>
    [JsonIgnore]
    public int MissingEquipmentSlots => equipmentCollectDatas.Count + 1 - EquipmentSlot;

    /// <summary>
    /// Types other than these two change nothing.
    /// </summary>
    public void AddSlot(SlotInventoryType type, int value, AddReason reason)
    {
        if (type == SlotInventoryType.Equipment)
            size.Add(value, reason);
        if (type == SlotInventoryType.Pet)
            petSize.Add(value, reason);
    }

    /// <summary>Takes the piece in whether there is room or not.</summary>
    public EquipmentCollectData AddEquipment(EquipmentConfigId equipmentConfigId)
    {
        var piece = new EquipmentCollectData(equipmentConfigId, NextId(equipmentCollectDatas.Values));
        // Add throws on a key that exists. NextId lies above each number in use, so the key is
        // new.
        equipmentCollectDatas.Add(KeyOf(piece), piece);
        AddSubStats(KeyOf(piece));
        return piece;
    }

    /// <summary>
    /// Works by id alone, so pass a piece that is still held; Contains tells whether it is.
    /// Removing one that is not there has no effect.
    /// </summary>
    public void RemoveEquipment(EquipmentCollectData piece)
    {
        equipmentCollectDatas.Remove(KeyOf(piece));
        RemoveSubStats(KeyOf(piece));
    }

    public EquipmentCollectData? GetEquipment(EquipmentCollectId id) => equipmentCollectDatas.GetValueOrDefault(id.CollectId);

    /// <summary>Compares objects, not ids: a new piece may have taken over the id of one that is gone.</summary>
    public bool Contains(EquipmentCollectData piece) => equipmentCollectDatas.GetValueOrDefault(KeyOf(piece)) == piece;

    /// <summary>
    /// The list is new, so callers may add or remove pieces while they walk through it; the pieces
    /// in it are the held objects themselves.
    /// </summary>
    public List<EquipmentCollectData> GetAllEquipmentCollectDatas() => [.. equipmentCollectDatas.Values];

    public List<ICollectData> GetListEquipment(ICollectDataComparer comparer, IGetCollectDataRule rule) =>
        GetCollectDatas(CollectType.Equipment, comparer, rule);

    /// <summary>Only pets may be listed without a rule; kinds that have no list give an empty one.</summary>
    public List<ICollectData> GetCollectDatas(CollectType collectType, ICollectDataComparer comparer, IGetCollectDataRule? rule)
    {
        // Costumes and catalysts are held too but have no arm here; costumes are listed through
        // FilterCostumes.
        IEnumerable<ICollectData> items = collectType switch
        {
            CollectType.Equipment => equipmentCollectDatas.Values,
            CollectType.EquipmentFragment => equipmentFragmentCollectDatas.Values,
            CollectType.EquipmentEssence => equipmentEssenceCollectDatas.Values,
            CollectType.Pet => petCollectDatas.Values,
            _ => [],
        };
        // A null rule lets each item through.
        return Sorted(items.Where(item => rule?.IsSuitableConditions(item) ?? true), comparer);
    }

    /// <summary>
    /// With 50 slots, 49 pieces give 49 + 1 - 50 = 0, which is not full; 50 pieces give 1, which
    /// is. An inventory filled beyond its size, say 53 pieces, gives 4 and stays full until enough
    /// slots are added or pieces go.
    /// </summary>
    public bool IsFullEquipment() => MissingEquipmentSlots > 0;

    /// <summary>
    /// A set that already exists under the key stays as it is; use ReplaceSubStats to overwrite.
    /// </summary>
    public void AddSubStats(string key) => subStatsDatas.TryAdd(key, SubStatsUtils.DefaultSetSubStatForNewEquipment());

    public void RemoveSubStats(string key) => subStatsDatas.Remove(key);

    /// <summary>
    /// Keeps the array that is passed in, not a copy, so the caller should not go on using it for
    /// something else.
    /// </summary>
    public void ReplaceSubStats(EquipmentCollectData piece, SubStatsData[] slots) => subStatsDatas[KeyOf(piece)] = slots;

    public List<SubStatsData> GetAllSubStat(EquipmentCollectData piece) => GetAllSubStat(new EquipmentCollectId(piece.collectId));

    /// <summary>
    /// A piece without an entry gets the default set. That set is not stored, so it is no sign that
    /// the dictionary has an entry.
    /// </summary>
    public List<SubStatsData> GetAllSubStat(EquipmentCollectId id) =>
        [.. subStatsDatas.GetValueOrDefault(id.CollectId) ?? SubStatsUtils.DefaultSetSubStatForNewEquipment()];

    /// <summary>
    /// Null has three causes: the rarity has no sub-stats, the piece has no entry, or its entry has
    /// no slot of that rarity. Unlike GetAllSubStat, this does not fall back to the default set.
    /// </summary>
    public SubStatsData? GetSubStat(EquipmentCollectData piece, Rarity rarity)
    {
        if (!SubStatsUtils.IsRarityActiveSubStats(rarity))
            return null;
        return subStatsDatas.GetValueOrDefault(KeyOf(piece))?.FirstOrDefault(slot => slot.rarity == rarity);
    }

    /// <summary>The stack of a material. One that was never owned is created, here and in the next two.</summary>
    public EquipmentEssenceCollectData GetEquipmentEssenceCollectData(EquipmentEssenceId id) =>
        Stack(equipmentEssenceCollectDatas, $"es_{id.CollectId}", () => new(id));

    public EquipmentCatalystCollectData GetEquipmentCatalystCollectData(EquipmentCatalystId id) =>
        Stack(equipmentCatalystCollectDatas, $"c_{id.CollectId}", () => new(id));

    public EquipmentFragmentCollectData GetEquipmentFragmentCollectData(EquipmentFragmentID id) =>
        Stack(equipmentFragmentCollectDatas, $"f_{id.CollectId}", () => new(id));

    /// <summary>
    /// Adds up the stacks of the type and creates none, so a type that was never owned gives 0.
    /// </summary>
    public int GetCountEquipmentEssenceCollectDataWithType(EquipmentEssenceType type) =>
        equipmentEssenceCollectDatas.Values.Where(stack => stack.essenceId.essenceType == type).Sum(stack => stack.Quantity);

    public int GetCountEquipmentCatalystCollectDataWithType(EquipmentCatalystType type) =>
        equipmentCatalystCollectDatas.Values.Where(stack => stack.catalystId.catalystType == type).Sum(stack => stack.Quantity);

    /// <summary>Fragments count and are spent by the group of their type, regardless of their rarity and look.</summary>
    public int GetCountEquipmentFragmentCollectDataWithType(EquipmentType type) => Fragments(type).Sum(stack => stack.Quantity);

    /// <summary>
    /// The common rarity only names the stack to spend first; the other stacks of the group follow
    /// if it is not enough.
    /// </summary>
    public void ConsumeEquipmentFragmentCollectDataWithType(EquipmentType type, int value, ConsumeReason reason) =>
        ConsumeEquipmentFragments(new(type, Rarity.Common), value, reason);

    /// <summary>
    /// The choice is a finished list before the first stack is consumed, so spending cannot disturb
    /// it. If the group holds less than value, what there is gets spent and nothing reports the
    /// rest; compare with the count beforehand.
    /// </summary>
    public void ConsumeEquipmentFragments(EquipmentFragmentID id, int value, ConsumeReason reason)
    {
        foreach (var (stack, quantity) in ChooseEquipmentFragments(id, value))
            stack.Consume(quantity, reason);
    }

    /// <summary>What spending so many takes from each stack: first from the named one, then from the others of its group.</summary>
    public List<(EquipmentFragmentCollectData Stack, int Quantity)> ChooseEquipmentFragments(EquipmentFragmentID id, int value)
    {
        List<(EquipmentFragmentCollectData, int)> parts = [];
        // True sorts after false, so the descending order puts the named stack first; the sort is
        // stable, and the others keep their order. Example for a value of 10: a named stack of 4,
        // then stacks of 0, 3 and 8, give parts of 4, 3 and 3, and the empty stack is skipped. A
        // value of 0 or less gives an empty list.
        foreach (var stack in Fragments(id.equipmentType).OrderByDescending(stack => stack.fragmentId.CollectId == id.CollectId))
        {
            var part = Math.Min(value, stack.Quantity);
            if (part <= 0)
                continue;
            parts.Add((stack, part));
            value -= part;
        }
        return parts;
    }

    /// <summary>
    /// One count for each listed type, in this order, such as 3_0_5_0_0_1. Readers can tell the
    /// numbers apart only by position, so the order matters.
    /// </summary>
    public string GetAllEquipmentFragmentCollectDataToString() =>
        string.Join(
            "_",
            new[]
            {
                EquipmentType.Weapon,
                EquipmentType.ChestArmor,
                EquipmentType.Pant,
                EquipmentType.Ring,
                EquipmentType.Helmet,
                EquipmentType.Amulet,
            }.Select(GetCountEquipmentFragmentCollectDataWithType)
        );

    /// <summary>
    /// The positions follow the numeric values of the enum, so a new member with a value in between
    /// shifts the counts behind it.
    /// </summary>
    public string GetAllEquipmentEssenceCollectDataToString() =>
        string.Join("_", Enum.GetValues<EquipmentEssenceType>().Select(GetCountEquipmentEssenceCollectDataWithType));

    public string GetAllEquipmentCatalystCollectDataToString() =>
        string.Join("_", Enum.GetValues<EquipmentCatalystType>().Select(GetCountEquipmentCatalystCollectDataWithType));

    /// <summary>
    /// Takes the pet in without a look at PetSlot, as AddEquipment does with pieces.
    /// </summary>
    public PetCollectData AddPet(PetConfigId petConfigId)
    {
        var pet = new PetCollectData(petConfigId, NextId(petCollectDatas.Values));
        petCollectDatas.Add(new PetCollectId(pet.collectId).CollectId, pet);
        return pet;
    }

    public void RemovePet(int petCollectId) => petCollectDatas.Remove(new PetCollectId(petCollectId).CollectId);

    public PetCollectData? GetPetCollectData(PetCollectId id) => GetPetCollectData(id.CollectId);

    public PetCollectData? GetPetCollectData(string key) => petCollectDatas.GetValueOrDefault(key);

    public List<PetCollectData> GetAllPetCollectData() => [.. petCollectDatas.Values];

    public CostumeCollectData AddCostume(CostumeConfigId costumeConfigId)
    {
        var costume = new CostumeCollectData(costumeConfigId, NextId(costumes.Values));
        costumes.Add(new CostumeCollectId(costume.collectId).CollectId, costume);
        return costume;
    }

    public CostumeCollectData? GetCostume(CostumeCollectId id) => costumes.GetValueOrDefault(id.CollectId);

    public CostumeCollectData? GetCostumeById(int collectId) => GetCostume(new CostumeCollectId(collectId));

    /// <summary>
    /// If several costumes share type and look, the one that comes first in the dictionary is
    /// returned; null if there is none.
    /// </summary>
    public CostumeCollectData? GetCostume(CostumeType type, int visualId) =>
        costumes.Values.FirstOrDefault(costume =>
            costume.costumeConfigId.costumeType == type && costume.costumeConfigId.visualId == visualId
        );

    public bool HasCostume(CostumeType type, int visualId) => GetCostume(type, visualId) != null;

    public List<CostumeCollectData> GetAllCostume() => [.. costumes.Values];

    /// <summary>
    /// The rule is required here, unlike in GetCollectDatas.
    /// </summary>
    public List<CostumeCollectData> FilterCostumes(ICollectDataComparer comparer, IGetCollectDataRule rule) =>
        Sorted(costumes.Values.Where(rule.IsSuitableConditions), comparer);

    /// <summary>
    /// Adding, removing and looking up by piece must form the same key, so they go through here.
    /// </summary>
    private static string KeyOf(EquipmentCollectData piece) => new EquipmentCollectId(piece.collectId).CollectId;

    /// <summary>
    /// One above the highest number in use: 3, 7 and 5 give 8, and gaps are not filled. An empty
    /// collection gives 1, and the Max with 0 keeps the result at 1 or more even if stored numbers
    /// are negative. Once the item with the highest number is gone, that number is handed out
    /// again, so an id identifies an item only while it is held.
    /// </summary>
    private static int NextId(IEnumerable<ICollectData> items) =>
        Math.Max(0, items.Select(item => item.CollectId).DefaultIfEmpty().Max()) + 1;

    /// <summary>
    /// Sorts into a new list and leaves the dictionary as it is. Items that the comparer calls
    /// equal stay in their former order, because the sort is stable.
    /// </summary>
    private static List<T> Sorted<T>(IEnumerable<T> items, ICollectDataComparer comparer)
        where T : ICollectData => [.. items.Order(Comparer<T>.Create((x, y) => comparer.Compare(x, y)))];

    /// <summary>
    /// A missing stack is stored as well as returned, so later calls get the same object and its
    /// changes are kept. Even a mere look-up can therefore add an entry, which must not happen
    /// while the same dictionary is being enumerated.
    /// </summary>
    private static T Stack<T>(OrderedDictionary<string, T> stacks, string key, Func<T> create)
    {
        if (!stacks.TryGetValue(key, out var stack))
            stacks[key] = stack = create();
        return stack;
    }

    /// <summary>
    /// Evaluated lazily at each enumeration. Both sides are reduced to their group, so types of one
    /// group share their fragments.
    /// </summary>
    private IEnumerable<EquipmentFragmentCollectData> Fragments(EquipmentType type) =>
        equipmentFragmentCollectDatas.Values.Where(stack => stack.fragmentId.equipmentType.Group() == type.Group());
}
