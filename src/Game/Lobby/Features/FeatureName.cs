namespace Vitrail.Lobby;

/// <summary>What a hero unlocks on the way; the table of conditions names them.</summary>
public enum FeatureName
{
    ShopResources = 0,
    ShopCard = 1,
    ShopVendor = 2,
    DailyLogin = 3,
    Achievement = 4,
    HardHellMode = 5,
    BossMode = 6,
    Pet = 7,
    Character3 = 8,
    Character4 = 9,
    Costume = 10,
    NewsPopup = 11,
    Character2 = 12,
    BloodTower = 13,
    BattlePass = 14,
    Arena = 15,
    Character5 = 16,
    Wing = 17,
}
