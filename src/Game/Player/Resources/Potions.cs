/*
 * Keeps a hero's potions in a form that is saved as JSON. PotionData stores one stock for each
 * PotionConfigId, under a key made from its CollectId, and one equipped id for each kind, at the
 * index that is the kind's number. The two are kept in step: adding a potion fills an empty slot
 * of its kind, and using up a stock clears the slot that held it.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>A kind of potion and its variant.</summary>
public sealed class PotionConfigId
{
    public PotionType potionType;
    public int id;

    /// <summary>
    /// The serializer uses this constructor and then fills in the members.
    /// </summary>
    public PotionConfigId() { }

    public PotionConfigId(PotionType potionType, int id)
    {
        this.potionType = potionType;
        this.id = id;
    }

    /// <summary>
    /// Also the key of the saved stock: kind 1 with id 2 gives 5 + 246 = 251, stored as "po_251". A
    /// different formula would no longer find the stocks in existing saves. For kinds 0 and 1 the
    /// numbers do not clash, since 5 is no multiple of 123.
    /// </summary>
    [JsonIgnore]
    public int CollectId => (int)potionType * 5 + id * 123;

    /// <summary>
    /// Compares by value, because an id read from a save is a different object from the one a
    /// caller holds.
    /// </summary>
    public override bool Equals(object? other) => other is PotionConfigId potion && potion.potionType == potionType && potion.id == id;

    /// <summary>
    /// Follows from fields that can be written, so an id must not change while it is a key in a
    /// hash table.
    /// </summary>
    public override int GetHashCode() => CollectId;

    public override string ToString() => $"{potionType}_{id}";
}

/// <summary>A stock of one potion.</summary>
public sealed class PotionCollectData : ICollectData
{
    public int value;
    public PotionConfigId potionConfigId;

    public PotionCollectData() { }

    public PotionCollectData(PotionConfigId potionConfigId) => this.potionConfigId = potionConfigId;

    [JsonIgnore]
    public int CollectId => potionConfigId.CollectId;

    [JsonIgnore]
    public CollectType CollectType => CollectType.Potion;

    public void AddPotion(int count) => value += Math.Max(0, count);

    /// <summary>
    /// Stops at 0: taking 5 from 3 leaves 0. PotionData refuses such a request before it gets here.
    /// </summary>
    public void ConsumePotion(int count) => value = Math.Max(0, value - Math.Max(0, count));
}

/// <summary>A hero's potions, and the one of each kind that goes into battle.</summary>
public sealed class PotionData
{
    [JsonInclude]
    private Dictionary<string, PotionCollectData> potionCollectDatas = [];

    /// <summary>One slot for each kind.</summary>
    [JsonInclude]
    private PotionConfigId?[] potionEquipped = new PotionConfigId?[2];

    public void AddPotion(PotionConfigId id, int value)
    {
        if (!FindPotionCollectData(id.CollectId, out var stock))
            potionCollectDatas[KeyOf(id.CollectId)] = stock = new(id);
        stock.AddPotion(value);
        // Indexes the slots directly, so the number of the kind must be 0 or 1.
        if (potionEquipped[(int)id.potionType] == null)
            SetPotionEquip((int)id.potionType, id);
    }

    public void ConsumePotion(PotionConfigId id, int value)
    {
        // All or nothing: a request for 3 from a stock of 2 is logged and leaves 2.
        if (!FindPotionCollectData(id.CollectId, out var stock) || stock.value == 0 || stock.value < value)
        {
            Log.Error($"Potion current is zero or less {value}, so can't consume {id}");
            return;
        }
        stock.ConsumePotion(value);
        if (stock.value > 0)
            return;
        // The stock is used up, so the potion must not stay equipped. The entry itself remains
        // with a value of 0, and empty slots are passed over because Equals is false for null.
        for (var slot = 0; slot < potionEquipped.Length; slot++)
            if (id.Equals(potionEquipped[slot]))
                potionEquipped[slot] = null;
    }

    public int GetPotion(PotionConfigId id) => FindPotionCollectData(id.CollectId, out var stock) ? stock.value : 0;

    public bool FindPotionCollectData(int collectId, [NotNullWhen(true)] out PotionCollectData? stock) =>
        potionCollectDatas.TryGetValue(KeyOf(collectId), out stock);

    public (PotionConfigId? Id, int Count) GetPotionEquipped(PotionType type) =>
        FindEquipped(type, out var id) ? (id, GetPotion(id)) : (null, 0);

    public void SetPotionEquip(int slot, PotionConfigId? id)
    {
        if (slot is 0 or 1)
            potionEquipped[slot] = id;
        else
            Log.Error($"Out of range of potion equip: {slot}");
    }

    public bool FindEquipped(PotionType type) => FindEquipped(type, out _);

    public bool FindEquipped(PotionType type, [NotNullWhen(true)] out PotionConfigId? id)
    {
        // Searches by kind instead of by index; an empty slot matches no kind.
        id = Array.Find(potionEquipped, equipped => equipped?.potionType == type);
        return id != null;
    }

    /// <summary>
    /// Returns the array itself, not a copy, so writing to it changes the hero's slots.
    /// </summary>
    public PotionConfigId?[] GetAllPotionEquipped() => potionEquipped;

    private static string KeyOf(int collectId) => $"po_{collectId}";
}
