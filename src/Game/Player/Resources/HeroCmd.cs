namespace Vitrail.Player;

/// <summary>A command that changes the hero in play and reports the change.</summary>
public abstract class HeroCmd : Command
{
    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    protected Metrics Metrics => InjectionBinder.GetInstance<Metrics>();

    /// <summary>Null until a game has been opened.</summary>
    protected AchievementLogic? AchievementLogic => InjectionBinder.Find<AchievementLogic>();

    /// <summary>Plays a video and reports it. Nothing follows one that was not watched to its end.</summary>
    protected void WatchVideo(AdRewardReason reason, Action onWatched) =>
        InjectionBinder.GetInstance<WatchVideoSignal>().Dispatch(new(reason, onWatched));
}
