/*
 * Answers how many slots a hero starts with and what each further purchase costs, separately for
 * equipment and pets. OnMapValue indexes the purchase tables by number, and FindBuySlot depends on
 * that having run; the default sizes are read straight from the info table.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>How much a hero can carry, and what more room costs.</summary>
public sealed class InventoryConfig : Config
{
    [JsonInclude]
    private Dictionary<string, BuySlot> equipmentBuySlots = [];

    [JsonInclude]
    private Dictionary<string, BuySlot> petBuySlots = [];

    [JsonInclude]
    private Dictionary<string, SlotInfo> info = [];
    private readonly Dictionary<int, BuySlot> cacheEquipmentBuySlot = [];
    private readonly Dictionary<int, BuySlot> cachePetBuySlot = [];

    /// <summary>
    /// Throws KeyNotFoundException when the row "e" is missing, as PetDefaultSlot does for "p".
    /// </summary>
    public int EquipmentDefaultSlot => info["e"].defaultSlot;
    public int PetDefaultSlot => info["p"].defaultSlot;

    public void OnMapValue(string text)
    {
        // The row's index field is the key, so the name of the row does not matter, and a later
        // row replaces an earlier one with the same index.
        foreach (var slot in equipmentBuySlots.Values)
            cacheEquipmentBuySlot[slot.index] = slot;
        foreach (var slot in petBuySlots.Values)
            cachePetBuySlot[slot.index] = slot;
    }

    /// <summary>What the n-th purchase, counted from 1, costs and gives.</summary>
    public bool FindBuySlot(SlotInventoryType type, int index, [NotNullWhen(true)] out BuySlot? slot)
    {
        // Needed for the last case of the switch, which returns false without setting the out
        // parameter.
        slot = null;
        return type switch
        {
            SlotInventoryType.Pet => cachePetBuySlot.TryGetValue(index, out slot),
            SlotInventoryType.Equipment => cacheEquipmentBuySlot.TryGetValue(index, out slot),
            _ => false,
        };
    }

    public sealed class BuySlot
    {
        public int index;
        public string source;
        public int cost;
        public int slot;

        public ResourcesType ResourcesType => source.ToResourceType();
    }

    public sealed class SlotInfo
    {
        public int defaultSlot;
    }
}
