namespace Vitrail.Events;

/// <summary>Opens the event of the parameter's id. The action receives the filled parameter if the reply comes after the time-out.</summary>
public sealed class ShowRecurringPopupSignal : Signal<ShowRecurringEventPopupParameter, Action<ShowRecurringEventPopupParameter>>;

/// <summary>Reports what the hero has earned in the event, fetches its details and shows them.</summary>
public sealed class ShowRecurringEventPopupCmd : AbsShowEventCmd
{
    [Inject]
    private ShowRecurringEventPopupParameter CacheOfParameter { get; set; }

    [Inject]
    private Action<ShowRecurringEventPopupParameter> Callback { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    private RecurringEventProgressLocal Store => Hero.GetRecurringEventLocalData();

    public override void Execute() => Request.Send(Fetch(CacheOfParameter.eventId), RecurringEventServerData.Parse, OnDetails);

    protected override string GetAssetPath() => AssetPaths.RECURRING_EVENT_POPUP;

    private async Task<string> Fetch(string eventId)
    {
        if (Store.IsEventChangeLocal(eventId))
            await OfflineEarnings.Push(Hero, UserData, Store.listEventProgressData[eventId]);
        return await RecurringEventAPI.GetEventDetailsData(Hero, UserData, eventId);
    }

    private void OnDetails(RecurringEventServerData data)
    {
        var parameter = new ShowRecurringEventPopupParameter(data, isShowTab: true, isShowEventResources: true);
        // The hero may have played on since the time-out, so a late reply must not replace the stored progress.
        if (HasTimeout)
        {
            Callback(parameter);
            return;
        }
        Store.OverrideChallengeProgress(data.eventId, data.challenges);
        Store.RegisterEvent(data);
        Store.UpdateFromServer(data.eventId, data.userData);
        RecurringEventUtils.UpdateLastSelectedEventInfo(parameter);
        RecurringEventUtils.ResetNotifyBus();
        foreach (var notice in data.notifications)
            RecurringEventUtils.SetNotifyTab(RecurringEventUtils.ParseTab(notice.tabId), true);
        GetInstance<RecurringEventPopup>()?.ShowPopup(parameter);
        Metrics.Event.EventEnter(Hero, ConfigManager, data.eventId, RecurringEventUtils.SelectedEventMetricName);
    }
}
