/*
 * Swaps the weapons by taking the main one off and wearing it again: the sub-weapon moves up into
 * the free main slot, which leaves the sub slot for the old main weapon.
 */
namespace Vitrail.Collection;

/// <summary>Exchanges the main weapon and the sub-weapon if both are worn.</summary>
public sealed class SwapWeaponSignal : Signal;

public sealed class SwapWeaponCmd : Command
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UnequipEquipmentSignal UnequipEquipmentSignal { get; set; }

    [Inject]
    private EquipEquipmentSignal EquipEquipmentSignal { get; set; }

    public override void Execute()
    {
        if (EquipmentUtils.GetMainWeapon(Hero) is not { } main || EquipmentUtils.GetSubWeapon(Hero) == null)
            return;
        UnequipEquipmentSignal.Dispatch(main);
        EquipEquipmentSignal.Dispatch(main);
    }
}
