/*
 * Keeps how much the hero has of one material, in a form that is saved as JSON. The base class
 * holds the amount and forwards gains and spending, with their reason, to ResourceData. Each
 * subclass adds the id of its material and derives CollectId from it, and these derived values
 * stay out of the JSON.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>A stack of one material.</summary>
public abstract class MaterialCollectData : ICollectData
{
    /// <summary>Always 0 in saves; the rarity of a stack is that of its id.</summary>
    public Rarity rarity;
    public ResourceData data = new();

    [JsonIgnore]
    public abstract int CollectId { get; }

    /// <summary>
    /// Needed beside CollectId because numbers of different kinds can coincide: with rarity 0 and
    /// type 1, an essence and a catalyst both give 1.
    /// </summary>
    [JsonIgnore]
    public abstract CollectType CollectType { get; }

    /// <summary>
    /// Read from data each time, so there is no second count to keep in step.
    /// </summary>
    [JsonIgnore]
    public int Quantity => data.Count;

    /// <summary>
    /// Returns the stack itself, so that a caller can create and fill one in a single expression.
    /// </summary>
    public MaterialCollectData Add(int count, AddReason reason)
    {
        data.Gain(count, reason);
        return this;
    }

    public void Consume(int count, ConsumeReason reason) => data.Spend(count, reason);
}

public sealed class EquipmentEssenceCollectData : MaterialCollectData
{
    public EquipmentEssenceId essenceId;

    /// <summary>
    /// Leaves essenceId null until the deserializer or the caller sets it; reading CollectId before
    /// that throws. The other two kinds behave alike.
    /// </summary>
    public EquipmentEssenceCollectData() { }

    public EquipmentEssenceCollectData(EquipmentEssenceId essenceId) => this.essenceId = essenceId;

    [JsonIgnore]
    public override int CollectId => essenceId.CollectId;

    [JsonIgnore]
    public override CollectType CollectType => CollectType.EquipmentEssence;
}

public sealed class EquipmentCatalystCollectData : MaterialCollectData
{
    public EquipmentCatalystId catalystId;

    public EquipmentCatalystCollectData() { }

    public EquipmentCatalystCollectData(EquipmentCatalystId catalystId) => this.catalystId = catalystId;

    [JsonIgnore]
    public override int CollectId => catalystId.CollectId;

    [JsonIgnore]
    public override CollectType CollectType => CollectType.EquipmentCatalyst;
}

public sealed class EquipmentFragmentCollectData : MaterialCollectData
{
    public EquipmentFragmentID fragmentId;

    public EquipmentFragmentCollectData() { }

    public EquipmentFragmentCollectData(EquipmentFragmentID fragmentId) => this.fragmentId = fragmentId;

    [JsonIgnore]
    public override int CollectId => fragmentId.CollectId;

    [JsonIgnore]
    public override CollectType CollectType => CollectType.EquipmentFragment;
}
