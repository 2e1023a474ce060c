/*
 * Decide whether a tip shows its red dot: when something was added after its screen was last
 * opened or, for Aeon, also while no pet is equipped.
 */
namespace Vitrail.Battle;

public sealed class AeonLoseTipIconNotify : AbsIconNotify
{
    private const int NoPet = -1;

    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override bool IsNotify() =>
        Hero.pvePresetData.PetEquippedCollectId == NoPet || Hero.inventoryData.lastTimeOpenAeonPopup < Hero.inventoryData.lastTimeAddAeon;
}

public sealed class InventoryLoseTipIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override bool IsNotify() => Hero.inventoryData.lastTimeOpenInventory < Hero.inventoryData.lastTimeAddEquipment;
}
