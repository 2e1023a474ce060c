namespace Vitrail.Shell;

/// <summary>The screen from which a battle was entered; the result returns there.</summary>
public enum EnterDungeonFrom
{
    WorldMap = 0,
    DungeonSelector = 1,
    PvpCharacterSelection = 2,
    BossModeSelection = 3,
    CharacterSelectionTry = 4,
    CostumeSelectionTry = 5,
    Arena = 6,
    BloodTower = 7,
    BloodTowerSelection = 8,
    BossMode = 9,
}
