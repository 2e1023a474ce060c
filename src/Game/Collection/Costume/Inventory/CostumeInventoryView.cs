/*
 * Supplies the costume parts of the shared inventory grid, whose behaviour comes from
 * AbsInventoryView.
 */
namespace Vitrail.Collection;

/// <summary>The scrolling grid of owned costumes.</summary>
public sealed class CostumeInventoryView : AbsInventoryView
{
    protected override AbsRowLogic GetRowLogic { get; } = new CostumeRowLogic();

    protected override int LeftAnchorAbsolute => 5;

    private sealed class CostumeRowLogic : AbsRowLogic
    {
        public override string BaseInventoryItemPath => AssetPaths.NEW_BASE_INVENTORY_ITEM;

        /// <summary>
        /// The cell asset is not specific to costumes; adding this component is what makes it show
        /// one.
        /// </summary>
        public override AbsInventoryItemView AttachComponent(SceneObject cell) => cell.Add<CostumeInventoryItemView>();
    }
}
