/*
 * Takes a piece off the dismantle list and tells the listeners; a piece that is not listed changes
 * nothing, but the signal is still sent.
 */
namespace Vitrail.Collection;

public sealed class RemoveEquipmentToDissembleSignal : Signal<EquipmentCollectData>;

public sealed class RemoveEquipmentToDissembleCmd : Command
{
    [Inject]
    private EquipmentCollectData Piece { get; set; }

    [Inject]
    private DissembleEquipmentManager DissembleEquipmentManager { get; set; }

    [Inject]
    private OnUpdateListEquipmentDissembleSignal OnUpdateListEquipmentDissembleSignal { get; set; }

    public override void Execute()
    {
        DissembleEquipmentManager.Remove(Piece);
        OnUpdateListEquipmentDissembleSignal.Dispatch();
    }
}
