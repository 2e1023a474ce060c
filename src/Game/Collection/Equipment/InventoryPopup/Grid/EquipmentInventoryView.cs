namespace Vitrail.Collection;

/// <summary>The scrolling grid of owned pieces.</summary>
public sealed class EquipmentInventoryView : AbsInventoryView
{
    protected override AbsRowLogic GetRowLogic { get; } = new EquipmentRowLogic<OwnedPieceItemView>();

    /// <summary>Shows a changed list without scrolling back to its start.</summary>
    public void Refresh(IReadOnlyList<ICollectData> list)
    {
        var position = scrollView.Position;
        Show(list);
        scrollView.Position = position;
        scrollView.ClampToBounds();
    }
}
