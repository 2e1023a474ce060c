using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>The whole game at its title, with a signed-in hero who is saved, over the local backend.</summary>
public abstract class OnlineGame : WholeGame
{
    protected static LocalFunctions Server => LocalFunctions.Current;
    protected static MainCharacterData Hero => Latest<MainCharacterData>();
    protected static string UserId => ServerAPI.UserId(Hero);

    /// <summary>The texts of all toasts, in order.</summary>
    protected List<string> Toasts { get; } = [];

    protected static bool IsWaiting => Scenes.FindFirst<WaitingResponsePopup>() is { Owner.ActiveInScene: true };

    protected static T Latest<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    protected static string Text(object key) => LocalizationText.GetString($"{key}");

    /// <summary>Not in a constructor: the test runner replaces the game's synchronization context before the test method.</summary>
    protected void StartOnline()
    {
        StartAtTitle();
        var player = new UserData();
        player.AddNewChar(UserDataUtils.CreateCharacter(1, 1, Shared<ConfigManager>()));
        player.SetSelectCharacter(player.mainCharacterDatas[0].createId);
        Play(player);
    }

    protected void Play(UserData player)
    {
        GameContext.Latest.InjectionBinder.BindPlayer(player);
        Shared<SaveAndLoadController>().SetTarget(player);
        StaticDataRunTime.SetUserID("account");
        foreach (var signal in new[] { Shared<ShowTooltipPopupSignal>(), Latest<ShowTooltipPopupSignal>() }.Distinct())
            signal.AddListener(toast => Toasts.Add(toast.text));
    }

    protected void Pass(double seconds)
    {
        for (var step = 0; step < seconds * 10; step++)
            Game.Step(0.1);
    }

    /// <summary>Moves the device's date.</summary>
    protected static void TurnClock(TimeSpan time) => ((TourClock)EngineRun.Settings.TimeProvider).Advance(time);
}
