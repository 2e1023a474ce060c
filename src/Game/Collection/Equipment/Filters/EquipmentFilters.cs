/*
 * Names the tabs, sub-tabs and rarity choices by which inventory lists are narrowed down.
 */
namespace Vitrail.Collection;

public enum EquipmentCategory
{
    All = 0,
    Weapon = 1,
    Armor = 2,
    Accessory = 3,
    Wing = 4,
    SetItem = 5,
}

/// <summary>
/// GetAllEquipmentCanSellRule casts an EquipmentCategory to this type by number, so Weapon to Wing
/// must keep the values 1 to 4 in both.
/// </summary>
public enum EquipmentCombinedType
{
    Undefined = 0,
    Weapon = 1,
    Armor = 2,
    Accessory = 3,
    Wing = 4,
}

public enum EquipmentRarityFilter
{
    All = 0,
    Common = 1,
    Uncommon = 2,
    Magic = 3,
    Rare = 4,
    Legendary = 5,
    Ultimate = 6,
}

public enum CharacterEquipmentSubTabType
{
    All = 0,
    AllWeapon = 1,
    WeaponStyle1 = 2,
    WeaponStyle2 = 3,
    WeaponStyle3 = 4,
    AllArmor = 5,
    Helmet = 6,
    ChestArmor = 7,
    Pant = 8,
    AllAccessory = 9,
    Amulet = 10,
    Ring = 11,
    AllWing = 12,
}

public enum InventoryTab
{
    Equipment = 0,
    Costume = 1,
}
