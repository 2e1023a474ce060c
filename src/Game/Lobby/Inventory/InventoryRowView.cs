namespace Vitrail.Lobby;

/// <summary>One row of cells, with an empty socket in each place that holds nothing.</summary>
public sealed class InventoryRowView : Component
{
    private readonly List<AbsInventoryItemView> itemViews = [];
    private readonly List<SceneObject> sockets = [];

    /// <summary>The row of the whole inventory that it shows.</summary>
    public int rowIndex { get; private set; }

    public IReadOnlyList<AbsInventoryItemView> ItemViews => itemViews;

    public void Init(AbsRowLogic logic)
    {
        var step = Look.CellSize + logic.GetPaddingX;
        for (var i = 0; i < logic.GetNumChildOfRow; i++)
        {
            var socket = SceneObject.Create("socket", Owner).At(i * step, 0);
            socket.Add(new Shape(new PlainForm(Look.Row.WithAlpha(0.4f), 8), Look.CellSize, Look.CellSize));
            sockets.Add(socket);
            var cell = TemplateUtils.InstantiateTemplate(Owner, logic.BaseInventoryItemPath)!.At(i * step, 0);
            itemViews.Add(logic.AttachComponent(cell));
        }
    }

    public void Show(IReadOnlyList<ICollectData> inventory, int rowIndex)
    {
        this.rowIndex = rowIndex;
        for (var i = 0; i < itemViews.Count; i++)
        {
            var place = rowIndex * itemViews.Count + i;
            sockets[i].Active = place >= inventory.Count;
            itemViews[i].Show(place < inventory.Count ? inventory[place] : null);
        }
    }
}
