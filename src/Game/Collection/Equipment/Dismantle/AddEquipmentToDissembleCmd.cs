/*
 * Keeps pieces in use off the dismantle list: a worn or locked piece is dropped silently, and
 * another one goes to the manager.
 */
namespace Vitrail.Collection;

/// <summary>Puts a piece on the dismantle list, unless it is worn or locked.</summary>
public sealed class AddEquipmentToDissembleSignal : Signal<EquipmentCollectData>;

public sealed class AddEquipmentToDissembleCmd : AbsPieceCmd
{
    [Inject]
    private DissembleEquipmentManager DissembleEquipmentManager { get; set; }

    [Inject]
    private OnUpdateListEquipmentDissembleSignal OnUpdateListEquipmentDissembleSignal { get; set; }

    protected override void Process()
    {
        if (EquipmentUtils.IsEquipEquipment(Piece, Hero) || EquipmentUtils.IsLocked(Piece, Hero))
            return;
        DissembleEquipmentManager.Add(Piece);
        // Sent even if the manager turned the piece down, so it does not prove that the list grew.
        OnUpdateListEquipmentDissembleSignal.Dispatch();
    }
}
