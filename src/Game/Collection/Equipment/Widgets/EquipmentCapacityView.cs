/*
 * Supplies the base capacity view with the number of owned equipment pieces and the slot limit,
 * both read afresh from the hero's inventory, and dispatches the buy-slot signal for equipment.
 */
namespace Vitrail.Collection;

public sealed class EquipmentCapacityView : AbsCapacityView
{
    protected override int CurrentValue => MainCharacterData.inventoryData.equipmentCollectDatas.Count;
    protected override int MaxValue => MainCharacterData.inventoryData.EquipmentSlot;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ShowBuySlotInventorySignal ShowBuySlotInventorySignal { get; set; }

    protected override void OnBuyMore() => ShowBuySlotInventorySignal.Dispatch(SlotInventoryType.Equipment, _ => { });
}
