namespace Vitrail.Collection;

/// <summary>Takes a piece out of the inventory, the lock list and the hero's slots. The caller asks for a save.</summary>
public sealed class RemoveEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class RemoveEquipmentCmd : AbsPieceCmd
{
    protected override void Process()
    {
        Hero.inventoryData.RemoveEquipment(Piece);
        Hero.equipmentLockData.Remove(Piece.collectId);
        Hero.pvePresetData.UnequipEquipment(Piece);
    }
}
