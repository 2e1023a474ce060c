/*
 * Redraws the inventory after a costume is put on or taken off, and hands the tab type from a
 * clicked slot to SelectTab, so the slot needs no reference to the view.
 */
namespace Vitrail.Collection;

public sealed class InventoryCostumeMediator : Mediator<InventoryCostumeView>
{
    [Inject]
    private OnEquipCostumeSignal OnEquipCostumeSignal { get; set; }

    [Inject]
    private OnUnEquipCostumeSignal OnUnEquipCostumeSignal { get; set; }

    [Inject]
    private OnClickCostumeSlotSignal OnClickCostumeSlotSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnEquipCostumeSignal, _ => view.RefreshInventory());
        Listen(OnUnEquipCostumeSignal, _ => view.RefreshInventory());
        Listen(OnClickCostumeSlotSignal, view.SelectTab);
    }
}
