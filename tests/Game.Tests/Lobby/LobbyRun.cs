/*
 * Holds the set-up and helpers that the lobby tests inherit. The constructor reaches the title
 * before it creates the hero, and EnterLobby then steps the game until the main screen is shown.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>The whole game with a first hero who enters the lobby from the title.</summary>
public abstract class LobbyRun : WholeGame
{
    protected LobbyRun()
    {
        StartAtTitle();
        Hero = BattleLauncher.CreateHero();
    }

    /// <summary>
    /// Looked up anew at each use, because loading a scene can replace the latest context.
    /// </summary>
    protected static InjectionBinder Binder => GameContext.Latest.InjectionBinder;

    protected MainCharacterData Hero { get; }

    /// <summary>
    /// False for a missing object as well as for an inactive one.
    /// </summary>
    protected static bool IsShown(string name) => Scenes.Find(name) is { ActiveInScene: true };

    protected static string TextOf(string name) => Scenes.FindAll<Label>().First(label => label.Owner.Name == name).Text;

    protected MainScenePopup EnterLobby()
    {
        Lobbies.Enter(Hero);
        return StepUntilShown<MainScenePopup>();
    }

    protected void Step(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            Game.Step();
    }

    protected void AssertNoErrors() => Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
}
