/*
 * Shows the pieces that can be dismantled and marks the selected ones. The marks belong to the
 * grid, and each cell asks its parent grid for its own mark, both when it receives a piece and
 * when the marks change. A click only dispatches a signal; the popup then decides and calls
 * SetMark.
 */
namespace Vitrail.Collection;

/// <summary>The grid of candidates. It keeps the marks, because its cells are recycled.</summary>
public sealed class RecycleSelectionInventoryView : AbsInventoryView, IDissembleListView
{
    private readonly DissembleEquipmentContainer marks = new();

    protected override AbsRowLogic GetRowLogic { get; } = new EquipmentRowLogic<RecycleSelectionInventoryItemView>();

    public bool IsMarked(EquipmentCollectData? piece) => marks.IsActiveSelect(piece);

    public void SetMark(EquipmentCollectData piece, bool isMarked)
    {
        marks.SetActiveSelect(piece, isMarked);
        ShowMarks();
    }

    public void Mark(EquipmentCollectData piece) => SetMark(piece, true);

    public void ClearMarks()
    {
        marks.Clear();
        ShowMarks();
    }

    void IDissembleListView.Show(IReadOnlyList<ICollectData> pieces) => Show(pieces, shortcutType: ShortcutFindItem.FindItemType.DISSEMBLE);

    /// <summary>
    /// Reaches just the cells that exist now; a cell that gets its piece later reads the mark in
    /// OnShow.
    /// </summary>
    private void ShowMarks()
    {
        foreach (var cell in Owner.GetAllInChildren<RecycleSelectionInventoryItemView>())
            cell.ShowMark();
    }
}

public sealed class RecycleSelectionInventoryItemView : EquipmentInventoryItemView
{
    [Child]
    private readonly SceneObject sp_equipped;

    [Inject]
    private OnRecycleSelectionSelectItemSignal OnRecycleSelectionSelectItemSignal { get; set; }

    /// <summary>No candidate is worn, so the tick is free to mean "selected".</summary>
    public void ShowMark() =>
        sp_equipped.Active = cell.IsSelected = Owner.GetInParents<RecycleSelectionInventoryView>()!.IsMarked(equipmentCollectData);

    protected override void OnShow(ICollectData data)
    {
        // Runs first so that ShowMark looks up the piece now in the cell and not the one it held
        // before.
        base.OnShow(data);
        ShowMark();
    }

    protected override void OnClickEquipment() => OnRecycleSelectionSelectItemSignal.Dispatch(equipmentCollectData!);
}
