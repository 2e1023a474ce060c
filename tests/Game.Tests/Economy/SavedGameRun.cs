/*
 * Starts a game from its settings, continues the saved one, skips the story and waits until the
 * lobby stands, so that derived tests begin from one state. Enter must run first, since the
 * accessors resolve from the running game; a second Enter acts as a restart and shows what was
 * saved. Step lets the game react, PassHours only moves its clock, and Toasts gathers messages
 * from the lobby onwards.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>A real, saved game in the lobby, over the local backend. Breaks take no time.</summary>
public abstract class SavedGameRun : WholeGame
{
    protected static MainCharacterData Hero => Shared<MainCharacterData>();
    protected static UserData Player => Shared<UserData>();
    protected static ConfigManager Tables => Shared<ConfigManager>();
    protected static LocalAds Ads => (LocalAds)Service.Get<PlatformServices>()!.Ads;

    protected List<string> Toasts { get; } = [];

    protected static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    protected static bool IsShown<T>()
        where T : AbsPopup => Shared<PopupManager>().IsShowPopup<T>();

    /// <summary>Begins a game, or ends the running one and continues it.</summary>
    /// <param name="settings">Further members of the remote settings' JSON object.</param>
    protected void Enter(string settings = "")
    {
        WriteServiceFile("settings.json", $$"""{ "tutorial_all_enable": 0{{(settings == "" ? "" : ",")}} {{settings}} }""");
        StartAtTitle();
        Ads.BreakSeconds = 0;
        Game.Step();
        Get<ContinueGameSignal>().Dispatch();
        Game.Step();
        SkipStory();
        StepUntil(() => Scenes.FindFirst<TitleSceneView>() == null && !Shared<SceneLoader>().IsLoading);
        Get<LoadMainSceneSignal>().Dispatch();
        StepUntil(() => IsShown<MainScenePopup>() && !Shared<SceneLoader>().IsLoading);
        // The listener is added after the lobby is up, so messages during loading are not
        // collected. Toasts is not emptied by a further Enter.
        Get<ShowTooltipPopupSignal>().AddListener(toast => Toasts.Add(toast.text));
        Step(0.1);
    }

    protected void WriteServiceFile(string name, string text) => AtomicFile.Write(Path.Combine(Folder, "data", "services", name), text);

    protected void Step(double seconds)
    {
        // Rounds up to whole frames of 0.05 seconds: 0.1 gives two frames, 0.12 gives three.
        for (var passed = 0.0; passed < seconds; passed += 0.05)
            Game.Step(0.05);
    }

    /// <summary>
    /// Runs no frame, so the game notices the new time only at the caller's next Step.
    /// </summary>
    protected void PassHours(double hours) => ((TourClock)EngineRun.Settings.TimeProvider).Advance(TimeSpan.FromHours(hours));

    protected void CloseRewards()
    {
        while (Shared<PopupManager>().GetPopupShow<RewardPopup>() is { } reward)
            reward.Hide();
    }
}
