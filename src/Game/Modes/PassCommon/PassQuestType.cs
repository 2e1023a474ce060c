/*
 * Lists the kinds of tower quest, whose names key the quests in PassData.
 */
namespace Vitrail.Modes;

public enum PassQuestType
{
    ClearBloodTowerFloor = 0,
    ClearBloodTowerRoom = 1,
    FightingBloodTower = 2,
    RaidBloodTower = 3,
}
