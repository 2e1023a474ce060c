/*
 * Redraws the buff offer once it has been paid for. Execute starts a video or a Soul payment, and
 * both lead to Success, which counts the refresh, lets the caller draw, saves, and then informs
 * listeners and metrics. If the payment never calls back, the offer and the counters stay as they
 * are.
 */
namespace Vitrail.Modes;

/// <summary>Pays for one redraw of the buff offer.</summary>
public sealed class RefreshBuffBloodTowerSignal : Signal<RefreshBuffBloodTowerParameter>;

public sealed class OnRefreshBuffSuccessSignal : Signal;

/// <param name="ResourcesType">Soul or a video.</param>
/// <param name="CallbackRefresh">Draws the new offer.</param>
public sealed record RefreshBuffBloodTowerParameter(ResourcesType ResourcesType, Action CallbackRefresh);

public sealed class RefreshBuffBloodTowerCmd : AbsBloodTowerCmd
{
    [Inject]
    private RefreshBuffBloodTowerParameter Parameter { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private OnRefreshBuffSuccessSignal OnRefreshBuffSuccessSignal { get; set; }

    private bool IsForVideo => Parameter.ResourcesType == ResourcesType.Ads;

    /// <summary>
    /// The Soul price is read here, before Success raises the counter. Currencies other than Soul
    /// and video do nothing.
    /// </summary>
    public override void Execute()
    {
        if (IsForVideo)
            WatchVideo(AdRewardReason.BloodTowerRefreshBuff, Success);
        else if (Parameter.ResourcesType == ResourcesType.Soul)
            CheckAndConsumeResourcesSignal.Dispatch(
                new(
                    ResourcesType.Soul,
                    NewBloodTowerUtils.GetRefreshPrice(Hero, ConfigManager),
                    ConsumeReason.BloodTowerRefreshBuff,
                    Success
                )
            );
    }

    private void Success()
    {
        // Videos and Soul payments are counted apart, so one kind does not use up the other.
        if (IsForVideo)
            Tower.RefreshByAd.time++;
        else
            Tower.RefreshBySoul.time++;
        // The draw has to come before the save and the report. Saved earlier, the record would
        // hold a counted refresh together with the old offer.
        Parameter.CallbackRefresh();
        SaveAndLoadController.SaveFrame();
        OnRefreshBuffSuccessSignal.Dispatch();
        SendMetricsRefresh();
    }

    /// <summary>
    /// Reads the stored offer after the redraw, so the buffs reported are the new ones.
    /// </summary>
    private void SendMetricsRefresh() =>
        Metrics.BloodTower.SendBloodTowerRefreshBuff(
            Hero,
            ConfigManager,
            Tower.seasonId,
            NewBloodTowerUtils.GetFloorStartBloodTowerParameter(),
            NewBloodTowerUtils.GetRoomStartBloodTowerParameter(),
            SeasonStart,
            IsForVideo ? "watch_ad" : "soul",
            Tower.ChooseBuffCache.GetAllBuff().ConvertAll(buff => BuffUtils.GetTrackingName(buff, ConfigManager, Hero))
        );
}
