/*
 * Identifies a material by its rarity and type and folds these into one number, CollectId. The
 * fields are what gets stored, while MaterialType and CollectId are computed on each read and
 * ignored by JSON. As CollectId is part of the inventory's key, a changed factor or enum number
 * would no longer match the keys of existing stacks.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Collection;

/// <summary>What a stack of material is made of.</summary>
public interface IMaterialId
{
    MaterialType MaterialType { get; }

    /// <summary>The number in the inventory's key of the stack.</summary>
    int CollectId { get; }
}

public sealed class EquipmentEssenceId : IMaterialId
{
    public Rarity rarity;
    public EquipmentEssenceType essenceType;

    /// <summary>
    /// Leaves essenceType at 0, which is none of its named values, until the fields are filled.
    /// </summary>
    public EquipmentEssenceId() { }

    public EquipmentEssenceId(EquipmentEssenceType essenceType, Rarity rarity)
    {
        this.essenceType = essenceType;
        this.rarity = rarity;
    }

    [JsonIgnore]
    public MaterialType MaterialType => MaterialType.EquipmentEssence;

    /// <summary>
    /// Def with a rarity value of 2 gives 2 + 2000 = 2002. Numbers stay distinct as long as the
    /// type is below 1000.
    /// </summary>
    [JsonIgnore]
    public int CollectId => (int)essenceType + (int)rarity * 1000;
}

public sealed class EquipmentCatalystId : IMaterialId
{
    public Rarity rarity;
    public EquipmentCatalystType catalystType;

    public EquipmentCatalystId() { }

    public EquipmentCatalystId(EquipmentCatalystType catalystType, Rarity rarity)
    {
        this.catalystType = catalystType;
        this.rarity = rarity;
    }

    [JsonIgnore]
    public MaterialType MaterialType => MaterialType.EquipmentCatalyst;

    /// <summary>
    /// Uses another factor than the essences: Def with a rarity value of 2 gives 2 + 3994 = 3996.
    /// </summary>
    [JsonIgnore]
    public int CollectId => (int)catalystType + (int)rarity * 1997;
}

public sealed class EquipmentFragmentID : IMaterialId
{
    public Rarity rarity;
    public int visualId;
    public EquipmentType equipmentType;

    public EquipmentFragmentID() { }

    public EquipmentFragmentID(EquipmentType equipmentType, Rarity rarity, int visualId = 0)
    {
        this.equipmentType = equipmentType;
        this.rarity = rarity;
        this.visualId = visualId;
    }

    [JsonIgnore]
    public MaterialType MaterialType => MaterialType.EquipmentFragment;

    /// <summary>
    /// Equipment type 3, rarity 2 and visual id 5 give 2000 + 30000 + 5 + 10000 = 42005. Two ids
    /// cannot collide while rarity stays within 0 to 9 and visualId within 0 to 999.
    /// </summary>
    [JsonIgnore]
    public int CollectId => (int)rarity * 1000 + (int)equipmentType * 10000 + visualId + 10000;
}
