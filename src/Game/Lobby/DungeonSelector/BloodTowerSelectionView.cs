/*
 * Reads a floor and a room, turns them into a tower dungeon id and enters it with the first hero;
 * the dungeon id and second hero passed in are not used.
 */
namespace Vitrail.Lobby;

/// <summary>Starts any room of the tower, without a ticket or a run.</summary>
public sealed class BloodTowerSelectionView : DungeonSelectorView
{
    [Child]
    private readonly TextInput floorInput;

    [Child]
    private readonly TextInput roomInput;

    protected override void OnStarted()
    {
        base.OnStarted();
        floorInput.Text = roomInput.Text = "1";
    }

    protected override string GetPlayerPrefsKey() => "bloodTowerDeveloperData";

    protected override void PerformEnterLogic(DungeonId dungeonId, MainCharacterData player1, MainCharacterData player2)
    {
        // An empty or non-numeric field ends the attempt here, with no message.
        if (NumberIn(floorInput) is { } floor && NumberIn(roomInput) is { } room)
            new EnterBloodTowerLogic().Enter(
                NewBloodTowerUtils.GenerateDungeonId(floor, room, ConfigManager),
                player1,
                EnterDungeonFrom.BloodTowerSelection
            );
    }
}
