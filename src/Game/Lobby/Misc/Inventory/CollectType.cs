namespace Vitrail.Lobby;

/// <summary>The kinds of things that a hero owns.</summary>
public enum CollectType
{
    Equipment = 0,
    EquipmentFragment = 1,
    NewEquipmentFragment = 2,
    EquipmentEssence = 3,
    Pet = 4,
    ExpPotion = 5,
    Costume = 6,
    Mastery = 7,
    BaseResource = 8,
    EquipmentCatalyst = 9,
    Potion = 10,
}

/// <summary>The named parts of a cell in an inventory.</summary>
public enum PropertyKey
{
    LbName = 0,
    LbEnhance = 1,
    LbQuantity = 2,
    SpIcon = 3,
    SpBgRarity = 4,
    SpBgNameRarity = 5,
    SpBorderRarity = 6,
    SpFragment = 7,
    WgSelect = 8,
    SpNotify = 9,
    SpEquipped = 10,
    WgLock = 11,
    SpWatchAd = 12,
    WgStar = 13,
    WgEnhance = 14,
    WgSkills = 15,
}
