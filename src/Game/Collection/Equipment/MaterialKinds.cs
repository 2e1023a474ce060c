/*
 * Numbers the kinds and types of material; the essence and catalyst values enter CollectId, so
 * renumbering them would change inventory keys.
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

public enum EquipmentEssenceType
{
    Atk = 1,
    Def = 2,
    Hp = 3,
}

public enum EquipmentCatalystType
{
    Atk = 1,
    Def = 2,
    Hp = 3,
}
