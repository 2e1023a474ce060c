/*
 * Tracks the worn equipment, second weapon, pet and costumes of a hero as collect ids, while the
 * items themselves stay in the inventory. Equipping and unequipping keep two rules for weapons:
 * one item is never both first and second, and a second weapon moves up when the first is taken
 * off. Slots are keyed by the names of enum members, so renaming a member would orphan the slots
 * in existing saves. Equipment, second weapon and pet use -1 for nothing, costumes use 0.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>What a hero wears, by the collect ids of its inventory.</summary>
public sealed class SkillAndEquipmentPresetData
{
    private const int Empty = -1;

    /// <summary>By the name of the slot; 0 means none.</summary>
    [JsonInclude]
    private Dictionary<string, int> costumeEquipped = [];

    /// <summary>By the name of the slot; -1 means empty.</summary>
    [JsonInclude]
    private Dictionary<string, int> equippedEquipmentData = [];

    [JsonInclude]
    private int subWeaponId = Empty;

    [JsonInclude]
    private int petCollectId = Empty;

    [JsonIgnore]
    public int PetEquippedCollectId => petCollectId;

    /// <summary>Whether the slot held something before.</summary>
    public bool EquipEquipment(EquipmentCollectData item)
    {
        // An item that was the second weapon leaves that place first, or it would be worn twice.
        // With first 5 and second 7, equipping 7 gives first 7 and second -1, and 5 is no longer
        // worn.
        if (subWeaponId == item.collectId)
            subWeaponId = Empty;
        var type = item.equipmentConfigId.equipmentType;
        // Must be read before the slot is overwritten, or the result would describe the new item.
        var wasWorn = GetEquippedEquipmentCollectId(type) != Empty;
        equippedEquipmentData[type.ToString()] = item.collectId;
        return wasWorn;
    }

    /// <summary>The second weapon becomes the first one when there is none.</summary>
    public void EquipSubWeapon(EquipmentCollectData item)
    {
        // The item already worn as first weapon matches neither branch, so nothing changes for it.
        var main = GetEquippedEquipmentCollectId(EquipmentType.Weapon);
        if (main == Empty)
            EquipEquipment(item);
        else if (main != item.collectId)
            subWeaponId = item.collectId;
    }

    public void UnequipEquipment(EquipmentType type)
    {
        // A slot that was never used has nothing to take off, and this check doesn't create it.
        if (!equippedEquipmentData.ContainsKey(type.ToString()))
            return;
        equippedEquipmentData[type.ToString()] = Empty;
        if (type != EquipmentType.Weapon || subWeaponId == Empty)
            return;
        // Taking off first weapon 5 while 7 is second leaves 7 as first and -1 as second.
        equippedEquipmentData[type.ToString()] = subWeaponId;
        subWeaponId = Empty;
    }

    public void UnequipEquipment(EquipmentCollectData item)
    {
        var type = item.equipmentConfigId.equipmentType;
        // The slot is emptied only if it holds this very item; another item of the same type stays
        // on.
        if (equippedEquipmentData.GetValueOrDefault(type.ToString(), Empty) == item.collectId)
            UnequipEquipment(type);
        if (subWeaponId == item.collectId)
            subWeaponId = Empty;
    }

    public void TakeOffMissing(HashSet<int> owned)
    {
        // Only values of existing keys are set, which doesn't disturb the enumeration in current
        // .NET; adding a key here would. Empty slots are simply set to -1 again.
        foreach (var (slot, id) in equippedEquipmentData)
            if (!owned.Contains(id))
                equippedEquipmentData[slot] = Empty;
        if (!owned.Contains(subWeaponId))
            subWeaponId = Empty;
    }

    public int GetEquippedEquipmentCollectId(EquipmentType type)
    {
        // Asking for an unused slot also creates it with -1, so a mere query can lengthen what
        // GetAllEquipEquipment returns.
        equippedEquipmentData.TryAdd(type.ToString(), Empty);
        return equippedEquipmentData[type.ToString()];
    }

    public int GetSubWeaponCollectId() => subWeaponId;

    /// <summary>Every slot that was ever used, empty ones included.</summary>
    public int[] GetAllEquipEquipment() => [.. equippedEquipmentData.Values];

    public Dictionary<string, int> GetEquippedEquipmentData() => equippedEquipmentData;

    public void EquipCostume(CostumeCollectData costume, MainCharacterData hero, ConfigManager configManager) =>
        costumeEquipped[SlotOf(costume, hero, configManager)] = costume.collectId;

    /// <summary>
    /// Clears the slot this costume would take, whichever costume is in it.
    /// </summary>
    public void UnEquipCostume(CostumeCollectData costume, MainCharacterData hero, ConfigManager configManager) =>
        costumeEquipped[SlotOf(costume, hero, configManager)] = 0;

    public bool HasEquipCostume(CostumeCollectData costume, MainCharacterData hero, ConfigManager configManager) =>
        costumeEquipped.TryGetValue(SlotOf(costume, hero, configManager), out var worn) && worn == costume.collectId;

    public int GetCostume(CostumeType type) => costumeEquipped.GetValueOrDefault(type.ToString());

    /// <summary>
    /// The dictionaries are copied too, so changes to the copy don't reach the hero's own preset.
    /// </summary>
    public SkillAndEquipmentPresetData Copy() =>
        new()
        {
            costumeEquipped = new(costumeEquipped),
            equippedEquipmentData = new(equippedEquipmentData),
            subWeaponId = subWeaponId,
            petCollectId = petCollectId,
        };

    /// <summary>
    /// Compares second weapons and equipment slots, not pets or costumes. Unused and emptied slots
    /// both read as -1 and count as equal.
    /// </summary>
    public bool HasSameEquipment(SkillAndEquipmentPresetData other) =>
        subWeaponId == other.subWeaponId
        && Enum.GetValues<EquipmentType>().All(type => GetEquippedEquipmentCollectId(type) == other.GetEquippedEquipmentCollectId(type));

    public void CopyCostume(SkillAndEquipmentPresetData other) => costumeEquipped = new(other.costumeEquipped);

    public void EquipPet(PetCollectData pet) => petCollectId = pet.collectId;

    public void UnEquipPet() => petCollectId = Empty;

    /// <summary>A costume's slot depends on the hero.</summary>
    private static string SlotOf(CostumeCollectData costume, MainCharacterData hero, ConfigManager configManager)
    {
        // The slot comes from the visual the table holds for this hero, not from the costume's own
        // type. Without such a visual, equipping, unequipping and checking all throw.
        var id = costume.costumeConfigId;
        var visual =
            configManager.GetConfig<CostumeConfig>().GetVisual(hero, id.costumeType, id.visualId)
            ?? throw new ArgumentException($"{hero.displayName} can't wear {id.costumeType} {id.visualId}");
        return visual.GetCostumeType(hero.CharacterId()).ToString();
    }
}
