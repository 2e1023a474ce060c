/*
 * Toggles the lock of one piece, which is kept under its collectId in the hero's lock data, and
 * then tells the listeners that a status changed, without saying which piece.
 */
namespace Vitrail.Collection;

/// <summary>Locks a piece, or unlocks a locked one.</summary>
public sealed class ChangeEquipmentLockStatusSignal : Signal<EquipmentCollectData>;

public sealed class ChangeEquipmentLockStatusCmd : AbsPieceCmd
{
    [Inject]
    private OnChangeEquipmentStatusSignal OnChangeEquipmentStatusSignal { get; set; }

    protected override void Process()
    {
        if (EquipmentUtils.IsLocked(Piece, Hero))
            Hero.equipmentLockData.Remove(Piece.collectId);
        else
            Hero.equipmentLockData.Lock(Piece.collectId);
        OnChangeEquipmentStatusSignal.Dispatch();
    }
}
