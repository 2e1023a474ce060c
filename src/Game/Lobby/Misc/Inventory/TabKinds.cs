/*
 * Defines three separate sets of tab numbers, which overlap and so mean nothing without their
 * type.
 */
namespace Vitrail.Lobby;

/// <summary>Chooses the template of a tab.</summary>
public enum TabType
{
    Default = 0,
    Shop = 1,
    PetTab = 2,
    CharacterEquipmentTab = 3,
    CharacterEquipmentSubTab = 4,
    Setting = 5,
    Leaderboard = 6,
    SeasonPromo = 7,
    StyleWeaponCharacterSelect = 8,
    News = 9,
    Arcana = 10,
    Costume = 11,
    SetItem = 12,
}

public enum StorageInventoryTabType { Material = 0, PetDust = 1, ExpPotion = 2 }

/// <summary>
/// All has the last number, so a default value means Fragment.
/// </summary>
public enum StorageInventorySubTabType { Fragment = 0, Essence = 1, All = 2 }
