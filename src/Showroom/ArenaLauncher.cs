/*
 * Plays an arena visit against the server before the lobby opens: it joins a season, keeps the
 * season's id in the hero, reports won duels against the first opponents on the list and then
 * enters the lobby with the arena popup.
 */
namespace Vitrail.Showroom;

/// <summary>For tours: "open Lobby/Duellist" opens the arena for a hero who has just won four duels.</summary>
public sealed class ArenaLauncher : Component
{
    private const int Wins = 4;

    public static void Register() => Scenes.Register("Lobby/Duellist", () => [new(nameof(ArenaLauncher), new ArenaLauncher())]);

    /// <summary>
    /// The task is discarded, so OnStarted returns at the first await that is still pending.
    /// </summary>
    protected override void OnStarted() => _ = Enter();

    private static async Task Enter()
    {
        var hero = Lobbies.CreateVeteran();
        hero.AddArenaCoin(150, AddReason.Developer);
        var power = StatUtils.GetPower(hero, GameContext.First.InjectionBinder.GetInstance<ConfigManager>());
        var season = ServerRequest.Parse<ShowArenaPopupCmd.JoinData>(
            await NewArenaAPI.JoinSeason(hero, power, Application.Version, "", new(), new())
        );
        hero.newArenaData.seasonId = season.seasonInfo.seasonId;
        // If the season lists fewer than four opponents, Take yields just those, and the hero has
        // fewer wins.
        foreach (var opponent in season.currentOpponents.Take(Wins))
        {
            await NewArenaAPI.StartDuel(hero, opponent.userId);
            await NewArenaAPI.EndDuel(opponent.userId, ArenaResultBattle.Win).Call(hero);
        }
        Lobbies.Enter(hero, PopupKey.PVP);
    }
}
