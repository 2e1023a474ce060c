namespace Vitrail.Lobby;

/// <summary>How one kind of inventory is laid out, and which view its cells get.</summary>
public abstract class AbsRowLogic
{
    /// <summary>The columns are closer, so that the last one keeps clear of the scroll bar and has room for its glow.</summary>
    private const int Gap = 11,
        GapX = 9;

    /// <summary>Units from one row to the next.</summary>
    public virtual int GetItemHeight => Look.CellSize + Gap;

    public virtual int GetNumChildOfRow => 5;

    /// <summary>Units between two cells.</summary>
    public virtual int GetPaddingX => GapX;

    /// <summary>The template of a cell; an <see cref="ItemCell"/> fills its common parts.</summary>
    public virtual string BaseInventoryItemPath => AssetPaths.BASE_INVENTORY_ITEM;

    /// <summary>Adds the kind's view to a new cell. Its fields marked [Child] are the parts of the template that it uses.</summary>
    public abstract AbsInventoryItemView AttachComponent(SceneObject cell);
}
