namespace Vitrail.Collection;

/// <summary>Identifies a kind of equipment, independent of its owner.</summary>
public sealed class EquipmentConfigId
{
    public EquipmentType equipmentType;
    public Rarity rarity;
    public int visualId = 1;

    public EquipmentConfigId() { }

    public EquipmentConfigId(EquipmentType equipmentType, Rarity rarity, int visualId)
    {
        this.equipmentType = equipmentType;
        this.rarity = rarity;
        this.visualId = visualId;
    }

    public void IncreaseRarity()
    {
        if (rarity < Rarity.Ultimate)
            rarity++;
    }
}

/// <summary>What a main stat depends on.</summary>
public sealed record EquipmentVisualId(EquipmentType EquipmentType, Rarity Rarity, int VisualId);
