/*
 * Tells the shared inventory base which cell to build, and turns each one into a pet cell by
 * adding PetInventoryItemView to it.
 */
namespace Vitrail.Collection;

/// <summary>The scrolling grid of owned pets.</summary>
public sealed class PetInventoryView : AbsInventoryView
{
    protected override AbsRowLogic GetRowLogic { get; } = new PetInventoryRowLogic();

    protected override int LeftAnchorAbsolute => 5;

    private sealed class PetInventoryRowLogic : AbsRowLogic
    {
        public override string BaseInventoryItemPath => AssetPaths.NEW_BASE_INVENTORY_ITEM;

        public override AbsInventoryItemView AttachComponent(SceneObject cell) => cell.Add<PetInventoryItemView>();
    }
}
