/*
 * Joins a tower season on the server and opens the lobby with the tower popup for a prepared hero.
 * The hero's tower data is changed in the reply's callback, so the lobby opens only after the
 * server has answered.
 */
namespace Vitrail.Showroom;

/// <summary>Opens the tower for a hero who has reached a floor. For tours: "open Lobby/Climber".</summary>
public static class TowerLauncher
{
    public static void RegisterScenes() => Scenes.Register("Lobby/Climber", () => [new(nameof(TowerLauncher), new EnterOnStart())]);

    /// <summary>The rewards of the floors below count as taken.</summary>
    public static void Enter(MainCharacterData hero, int floor) =>
        ServerRequest.Background.Send<BloodTowerBackEndData>(
            NewBloodTowerAPI.Join(hero, new()),
            reply =>
            {
                var tower = hero.newBloodTowerData;
                tower.seasonId = reply.seasonInfo.seasonId;
                tower.AddNodeProgress(
                    NewBloodTowerUtils.GenerateDungeonId(floor, 1, GameContext.First.InjectionBinder.GetInstance<ConfigManager>())
                );
                // The floor must be at least 1: floor 3 marks 1 and 2, floor 1 marks nothing, and
                // floor 0 would make Range throw on a count of -1.
                tower.logsClaimedRewardClearFloor.AddRange(Enumerable.Range(1, floor - 1));
                Lobbies.Advance(hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
                // Comes last, so that the lobby opens on a hero whose season, progress and claims
                // are already set.
                Lobbies.Enter(hero, PopupKey.BloodTower);
            }
        );

    private sealed class EnterOnStart : Component
    {
        protected override void OnStarted()
        {
            var hero = BattleLauncher.CreateEquippedHero();
            hero.AddSoul(500, AddReason.Developer);
            Enter(hero, floor: 3);
        }
    }
}
