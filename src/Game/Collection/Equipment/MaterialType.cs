/*
 * Tells the kinds of material apart; an unset value is 0 and so reads as EquipmentFragment, not
 * None.
 */
namespace Vitrail.Collection;

public enum MaterialType
{
    EquipmentFragment = 0,
    EquipmentEssence = 1,
    EquipmentCatalyst = 2,
    None = 3,
    Equipment = 4,
}
