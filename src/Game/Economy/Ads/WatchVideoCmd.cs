namespace Vitrail.Economy;

/// <summary>Plays a rewarded video and reports its request and, after the reward, its completion.</summary>
public sealed class WatchVideoSignal : Signal<WatchVideoParameter>;

/// <param name="OnMissed">Receives the reason if the video was not watched to its end.</param>
public sealed record WatchVideoParameter(AdRewardReason Reason, Action OnWatched, Action<string>? OnMissed = null);

public sealed class WatchVideoCmd : HeroCmd
{
    [Inject]
    private WatchVideoParameter Parameter { get; set; }

    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    public override void Execute()
    {
        Metrics.IAA.SendIAARequest(Hero, ConfigManager, Parameter.Reason);
        ShowAdsRewardSignal.Dispatch(new(OnEnded));
    }

    private void OnEnded(bool isWatched, string message)
    {
        if (!isWatched)
        {
            Parameter.OnMissed?.Invoke(message);
            return;
        }
        Parameter.OnWatched();
        Metrics.IAA.SendIAAResponse(Hero, ConfigManager, Parameter.Reason);
    }
}
