namespace Vitrail.Lobby;

/// <summary>An inventory of any length, shown by the few rows that its view has room for.</summary>
public sealed class InventoryWrapContent : RecycledList
{
    private readonly List<InventoryRowView> rowViews = [];
    private IReadOnlyList<ICollectData> data = [];

    public IReadOnlyList<InventoryRowView> RowViews => rowViews;

    public void Setup(AbsRowLogic logic, IReadOnlyList<ICollectData> data)
    {
        MakeRows(logic);
        this.data = data;
        var usedRows = (data.Count + logic.GetNumChildOfRow - 1) / logic.GetNumChildOfRow;
        // Rows of sockets fill the view below a short list; an empty one leaves it to the hint.
        Fill(usedRows == 0 ? 0 : Math.Max(usedRows, Numbers.Round((float)Scroll!.View.Height / ItemSize)));
    }

    /// <summary>The cell at a place of the inventory; null while it is out of view.</summary>
    public SceneObject? GetItemInRow(int rowIndex, int itemIndex) =>
        rowViews.Find(row => row.Owner.Active && row.rowIndex == rowIndex)?.ItemViews.ElementAtOrDefault(itemIndex)
            is { collectData: not null } cell
            ? cell.Owner
            : null;

    protected override void ShowItem(SceneObject row, int index) => row.Get<InventoryRowView>()!.Show(data, index);

    /// <summary>Adds the rows that are missing: all at first, and more when the window has grown taller.</summary>
    private void MakeRows(AbsRowLogic logic)
    {
        ItemSize = logic.GetItemHeight;
        while (rowViews.Count < NeededRows)
        {
            var row = SceneObject.Create($"Row{rowViews.Count}", Owner).Add<InventoryRowView>();
            row.Init(logic);
            rowViews.Add(row);
        }
    }
}
