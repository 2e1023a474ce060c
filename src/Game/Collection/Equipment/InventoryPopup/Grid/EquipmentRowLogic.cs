/*
 * Gives the grid the path of its cell prefab and adds a TCell to each cell, so one prefab serves
 * different cell classes.
 */
namespace Vitrail.Collection;

/// <summary>Five equipment cells to a row.</summary>
public sealed class EquipmentRowLogic<TCell> : AbsRowLogic
    where TCell : EquipmentInventoryItemView, new()
{
    public override string BaseInventoryItemPath => AssetPaths.NEW_BASE_INVENTORY_ITEM;

    public override AbsInventoryItemView AttachComponent(SceneObject cell) => cell.Add<TCell>();
}
