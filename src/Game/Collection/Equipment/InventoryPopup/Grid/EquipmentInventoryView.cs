namespace Vitrail.Collection;

/// <summary>The scrolling grid of owned pieces.</summary>
public sealed class EquipmentInventoryView : AbsInventoryView
{
    protected override AbsRowLogic GetRowLogic { get; } = new EquipmentRowLogic<EquipmentInventoryItemView>();

    protected override int LeftAnchorAbsolute => 5;
}
