namespace Vitrail.Lobby;

/// <summary>One row of cells.</summary>
public sealed class InventoryRowView : Component
{
    private readonly List<AbsInventoryItemView> itemViews = [];

    /// <summary>The row of the whole inventory that it shows.</summary>
    public int rowIndex { get; private set; }

    public IReadOnlyList<AbsInventoryItemView> ItemViews => itemViews;

    public void Init(AbsRowLogic logic)
    {
        var step = Look.CellSize + logic.GetPaddingX;
        for (var i = 0; i < logic.GetNumChildOfRow; i++)
        {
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
            itemViews[i].Show(place < inventory.Count ? inventory[place] : null);
        }
    }
}
