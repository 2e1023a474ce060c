namespace Vitrail.Modes;

/// <summary>The two tracks of a pass.</summary>
public enum PassType
{
    Normal = 0,
    Premium = 1,
}

public enum PassQuestType
{
    ClearBloodTowerFloor = 0,
    ClearBloodTowerRoom = 1,
    FightingBloodTower = 2,
    RaidBloodTower = 3,
}
