namespace Vitrail.Modes;

/// <summary>A command that changes the hero's tower record.</summary>
public abstract class AbsBloodTowerCmd : HeroCmd
{
    [Inject]
    protected SaveAndLoadController SaveAndLoadController { get; private set; }

    protected BloodTowerData Tower => Hero.newBloodTowerData;

    /// <summary>For reports.</summary>
    protected string SeasonStart => NewBloodTowerUtils.GetDateTimeFormatSendMetric(Hero);

    /// <summary>Plays a video and reports it. Nothing follows one that was not watched to its end.</summary>
    protected void WatchVideo(AdRewardReason reason, Action onWatched)
    {
        Metrics?.IAA.SendIAARequest(Hero, ConfigManager, reason);
        InjectionBinder
            .GetInstance<ShowAdsRewardSignal>()
            .Dispatch(
                new(
                    (isWatched, _) =>
                    {
                        if (!isWatched)
                            return;
                        onWatched();
                        Metrics?.IAA.SendIAAResponse(Hero, ConfigManager, reason);
                    }
                )
            );
    }
}
