/*
 * Removes the piece from the hero's slots, then announces it and plays a sound chosen by category.
 */
namespace Vitrail.Collection;

/// <summary>Takes a piece off. The sub-weapon moves up when the main weapon goes.</summary>
public sealed class UnequipEquipmentSignal : Signal<EquipmentCollectData>;

public sealed class UnequipEquipmentCmd : AbsPieceCmd
{
    [Inject]
    private OnUnEquipEquipmentSignal OnUnEquipEquipmentSignal { get; set; }

    protected override void Process()
    {
        Hero.pvePresetData.UnequipEquipment(Piece);
        OnUnEquipEquipmentSignal.Dispatch(Piece);
        // The last arm covers accessories and any other category, so, unlike when a piece is put
        // on, there is no silent case.
        SoundManager.instance.PlaySfx(
            Piece.equipmentConfigId.equipmentType.ToEquipmentCategory() switch
            {
                EquipmentCategory.Weapon => Sfx.UnEquipWeapon,
                EquipmentCategory.Armor => Sfx.UnEquipArmor,
                _ => Sfx.UnEquipAccessory,
            }
        );
    }
}
