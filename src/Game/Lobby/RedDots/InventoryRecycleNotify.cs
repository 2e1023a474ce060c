/*
 * Lights the dot while the hero's equipment inventory reports itself full.
 */
namespace Vitrail.Lobby;

public sealed class InventoryRecycleNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() => Hero.inventoryData.IsFullEquipment();
}
