namespace Vitrail.Collection;

/// <summary>The slots of a hero.</summary>
public enum EquipmentType
{
    Weapon = 0,
    Helmet = 1,
    ChestArmor = 2,
    Pant = 3,
    Amulet = 4,
    Ring = 5,
    Wing = 6,
}
