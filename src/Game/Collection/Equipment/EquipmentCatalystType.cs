/*
 * Tells catalysts apart by main stat; zero, the default, has no name.
 */
namespace Vitrail.Collection;

public enum EquipmentCatalystType
{
    Atk = 1,
    Def = 2,
    Hp = 3,
}
