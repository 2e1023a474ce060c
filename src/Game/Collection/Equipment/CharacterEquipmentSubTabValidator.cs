/*
 * Decides which sub-tabs belong to the equipment group given at construction. The groups do not
 * overlap, and each has its own value for showing everything: All, AllArmor or AllAccessory.
 */
namespace Vitrail.Collection;

/// <summary>The tabs within weapons (1), armour (2) and jewellery (3).</summary>
public sealed class CharacterEquipmentSubTabValidator(int group) : ITabValidator<CharacterEquipmentSubTabType>
{
    /// <summary>
    /// Group 2 accepts Helmet and refuses Ring, and a group outside 1 to 3 refuses every tab. A new
    /// sub-tab stays invalid until it is listed under its group here.
    /// </summary>
    public bool IsValid(CharacterEquipmentSubTabType type) =>
        group switch
        {
            1 => type
                is CharacterEquipmentSubTabType.All
                    or CharacterEquipmentSubTabType.WeaponStyle1
                    or CharacterEquipmentSubTabType.WeaponStyle2
                    or CharacterEquipmentSubTabType.WeaponStyle3,
            2 => type
                is CharacterEquipmentSubTabType.AllArmor
                    or CharacterEquipmentSubTabType.Helmet
                    or CharacterEquipmentSubTabType.ChestArmor
                    or CharacterEquipmentSubTabType.Pant,
            3 => type
                is CharacterEquipmentSubTabType.AllAccessory
                    or CharacterEquipmentSubTabType.Amulet
                    or CharacterEquipmentSubTabType.Ring,
            _ => false,
        };
}
