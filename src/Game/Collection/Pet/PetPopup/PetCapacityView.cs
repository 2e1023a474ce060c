/*
 * Sets the number of owned pets against the slots for them, and asks for the purchase of pet slots
 * when the player wants more.
 */
namespace Vitrail.Collection;

public sealed class PetCapacityView : AbsCapacityView
{
    protected override int CurrentValue => Hero.inventoryData.petCollectDatas.Count;
    protected override int MaxValue => Hero.inventoryData.PetSlot;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ShowBuySlotInventorySignal ShowBuySlotInventorySignal { get; set; }

    protected override void OnBuyMore() => ShowBuySlotInventorySignal.Dispatch(SlotInventoryType.Pet, _ => { });
}
