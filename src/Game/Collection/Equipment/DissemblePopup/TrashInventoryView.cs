/*
 * Shows the pieces chosen for dismantling and reports a click on one by signal, upon which the
 * popup takes it out again. The mark methods of IDissembleListView are empty because being in this
 * grid already means being selected.
 */
namespace Vitrail.Collection;

/// <summary>The grid of chosen pieces; it has no marks.</summary>
public sealed class TrashInventoryView : AbsInventoryView, IDissembleListView
{
    protected override AbsRowLogic GetRowLogic { get; } = new EquipmentRowLogic<TrashInventoryItemView>();
    protected override bool IsShowShortCut => false;

    void IDissembleListView.Show(IReadOnlyList<ICollectData> pieces) => Show(pieces);

    void IDissembleListView.Mark(EquipmentCollectData piece) { }

    void IDissembleListView.ClearMarks() { }
}

public sealed class TrashInventoryItemView : EquipmentInventoryItemView
{
    [Inject]
    private OnTrashSelectItemSignal OnTrashSelectItemSignal { get; set; }

    protected override void OnClickEquipment() => OnTrashSelectItemSignal.Dispatch(equipmentCollectData!);
}
