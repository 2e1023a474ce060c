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
