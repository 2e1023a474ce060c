/*
 * Enters the tower room chosen in the start parameter, then reports the start with the room's
 * numbers of losses and tries.
 */
namespace Vitrail.Modes;

/// <summary>Enters the room in <see cref="StartBloodTowerParameter"/>.</summary>
public sealed class StartNewBloodTowerSignal : Signal;

public sealed class StartNewBloodTowerCmd : AbsBloodTowerCmd
{
    public override void Execute()
    {
        var (floor, room) = (NewBloodTowerUtils.GetFloorStartBloodTowerParameter(), NewBloodTowerUtils.GetRoomStartBloodTowerParameter());
        var id = NewBloodTowerUtils.GenerateDungeonId(floor, room, ConfigManager);
        // Adds the room's progress record if needed, so it must run before the lookup below, which
        // takes the record for granted.
        new EnterBloodTowerLogic().Enter(id, Hero, EnterDungeonFrom.BloodTower);

        var log = Tower.GetNodeProgress(id)!.nodeCombatLogInfo;
        Metrics.BloodTower.SendBloodTowerStartRoom(
            Hero,
            ConfigManager,
            log.loseCount,
            log.tryCount,
            floor,
            room,
            SeasonStart,
            Tower.seasonId
        );
    }
}
