namespace Vitrail.Collection;

/// <summary>A cell of the inventory, which glows while the item panel shows its piece.</summary>
public sealed class OwnedPieceItemView : EquipmentInventoryItemView
{
    [Inject]
    private PopupManager PopupManager { get; set; }

    protected override void OnLateFrame() =>
        cell.IsSelected = PopupManager.GetPopupShow<EquipmentComparePopup>() is { } panel && panel.Piece == collectData;
}
