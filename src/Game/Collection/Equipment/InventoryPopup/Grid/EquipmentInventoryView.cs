namespace Vitrail.Collection;

/// <summary>The scrolling grid of owned pieces.</summary>
public sealed class EquipmentInventoryView : AbsInventoryView
{
    protected override AbsRowLogic GetRowLogic { get; } = new EquipmentRowLogic<EquipmentInventoryItemView>();

    protected override int LeftAnchorAbsolute => 5;

    public void MarkSelected(EquipmentCollectData? piece)
    {
        for (var row = 0; row < wraptContent.RowViews.Count; row++)
        {
            var cells = wraptContent.RowViews[row].ItemViews;
            for (var i = 0; i < cells.Count; i++)
                cells[i].Get<ItemCell>()!.IsSelected = piece != null && cells[i].collectData == piece;
        }
    }

    /// <summary>Shows a changed list without scrolling back to its start.</summary>
    public void Refresh(IReadOnlyList<ICollectData> list)
    {
        var position = scrollView.Position;
        Show(list);
        scrollView.Position = position;
        scrollView.ClampToBounds();
    }
}
