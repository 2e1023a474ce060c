/*
 * Defines the slots that costumes occupy and the tabs that group them.
 */
namespace Vitrail.Collection;

/// <summary>The slots of costumes.</summary>
public enum CostumeType
{
    Weapon1 = 0,
    Weapon2 = 1,
    Weapon3 = 2,
    Body = 3,
    Head = 4,
}

/// <summary>
/// Numbered differently from CostumeType: Body is 3 but Armor is 2, so use ConvertToCostumeTabType
/// and not a cast. GetWeaponStyle needs the weapon tabs to stay consecutive.
/// </summary>
public enum CostumeTabType
{
    All = 0,
    Helmet = 1,
    Armor = 2,
    Weapon_I = 3,
    Weapon_II = 4,
    Weapon_III = 5,
    Set = 6,
}
