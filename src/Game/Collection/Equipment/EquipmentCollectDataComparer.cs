namespace Vitrail.Collection;

/// <summary>The best pieces first; among equals by slot, by look and by how far they were enhanced.</summary>
public sealed class EquipmentCollectDataComparer : ICollectDataComparer
{
    public int Compare(ICollectData x, ICollectData y) => KeyOf((EquipmentCollectData)x).CompareTo(KeyOf((EquipmentCollectData)y));

    private static (int, int, int, int) KeyOf(EquipmentCollectData piece)
    {
        var id = piece.equipmentConfigId;
        return (-(int)id.rarity, (int)id.equipmentType, id.visualId, -piece.enhanceLevel);
    }
}
