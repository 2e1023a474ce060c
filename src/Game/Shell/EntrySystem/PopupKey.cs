namespace Vitrail.Shell;

/// <summary>What the lobby opens once it has loaded.</summary>
public enum PopupKey
{
    MainScene = 0,
    Adventure = 1,
    Inventory = 2,
    Achievement = 3,
    ShopCard = 4,
    PVP = 5,
    BossMode = 6,
    Costume = 7,
    ShopPack = 8,
    PetInventory = 9,
    BloodTower = 10,
    ChallengeMode = 11,
    CombatUI = 12,
    ShopSoul = 13,
}
