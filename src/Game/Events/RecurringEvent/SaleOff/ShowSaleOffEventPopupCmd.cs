/*
 * Asks the server for the sale's details, then stores the sale locally and opens the event popup.
 * Execute sends what Fetch returns, which a subclass can override to use another request;
 * RecurringEventServerData.Parse reads the reply and OnDetails acts on it. When HasTimeout is set,
 * OnDetails only hands the parameter to Callback and leaves the local data, the popup, the notices
 * and the metric alone.
 */
namespace Vitrail.Events;

/// <inheritdoc cref="ShowRecurringPopupSignal"/>
public sealed class ShowSaleOffEventPopupSignal : Signal<ShowRecurringEventPopupParameter, Action<ShowRecurringEventPopupParameter>>;

/// <summary>Fetches the sale and shows it in the event popup, without the tab bar.</summary>
public class ShowSaleOffEventPopupCmd : AbsShowEventCmd
{
    [Inject]
    private ShowRecurringEventPopupParameter CacheOfParameter { get; set; }

    [Inject]
    private Action<ShowRecurringEventPopupParameter> Callback { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    public override void Execute() => Request.Send(Fetch(CacheOfParameter.eventId), RecurringEventServerData.Parse, OnDetails);

    protected override string GetAssetPath() => AssetPaths.RECURRING_EVENT_POPUP;

    protected virtual Task<string> Fetch(string eventId) => RecurringEventAPI.GetEventSaleOffDetailsData(Hero, UserData, eventId);

    private void OnDetails(RecurringEventServerData data)
    {
        var parameter = new ShowRecurringEventPopupParameter(data, isShowTab: false, isShowEventResources: false);
        if (HasTimeout)
        {
            Callback(parameter);
            return;
        }
        var store = Hero.GetRecurringEventLocalData();
        store.RegisterSaleOffEvent(data.eventId, data.saleOffItems, data.endedAt, data.startedAt);
        store.OnLoginSaleOffEvent(data.eventId, data.saleOffItems, data.isNewDay);
        // Comes before the popup and the metric, as both may read the selected event from
        // RecurringEventUtils.
        RecurringEventUtils.UpdateLastSelectedEventInfo(parameter);
        // Without a popup instance nothing is shown, but the notices and the metric still follow.
        GetInstance<RecurringEventPopup>()?.ShowPopup(parameter);
        // Clears the old notices first, so that this reply decides which tabs are marked. Each tab
        // it names is set to true, except the one that GetLastTabEventShowing returns, which is
        // set to false. ParseTab has already accepted these ids in RecurringEventServerData.Parse.
        RecurringEventUtils.ResetNotifyBus();
        foreach (var tab in data.notifications.Select(notice => RecurringEventUtils.ParseTab(notice.tabId)))
            RecurringEventUtils.SetNotifyTab(tab, tab != RecurringEventUtils.GetLastTabEventShowing(data.eventId, Hero));
        Metrics.Event.EventEnter(Hero, ConfigManager, data.eventId, RecurringEventUtils.SelectedEventMetricName);
    }
}
