using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>The whole game with the account panel at hand, over real files.</summary>
public abstract class AccountGame : WholeGame
{
    protected static Faults Faults => LocalFunctions.Current.Faults;
    protected string Data => Path.Combine(Folder, "data");
    protected static bool IsWaiting => Shared<WaitResponseManager>().AnyActive;

    protected static T Latest<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    protected static bool IsShown(string name) => Scenes.Find(name) is { ActiveInScene: true };

    protected static bool Shows(string text) =>
        Scenes.FindAll<Label>().Any(label => label.Owner.ActiveInScene && label.Text.Contains(text));

    protected void OpenPanel()
    {
        Latest<ShowTitleSceneLoginSignal>().Dispatch();
        Settle();
    }

    /// <summary>Presses buttons in turn, each after the screen has come to rest.</summary>
    protected void Use(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            var shown = Scenes.FindAll<Button>().First(each => each.Owner.Name == button && each.Owner.ActiveInScene).Owner;
            Assert.Equal(button, Interface.Press(shown)?.Name);
            Settle();
        }
    }

    protected void Settle()
    {
        for (var frame = 0; frame < 8 || IsWaiting || IsShown("WaitingResponsePopup"); frame++)
        {
            Assert.True(frame < 300, "The screen stays covered");
            Game.Step(0.1);
        }
    }

    /// <summary>Opens the game from the title, but goes on to an empty scene instead of the story.</summary>
    protected void EnterGame(string button)
    {
        Use(button);
        Scenes.Register("Empty", () => []);
        Scenes.Load("Empty");
        Settle();
    }
}
