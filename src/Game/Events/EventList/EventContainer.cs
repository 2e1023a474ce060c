/*
 * Holds two lobby buttons: one opens the list of events, the other follows the link that the
 * announcements' static data gives. OnCreated attaches the handlers. The check-in button is built
 * hidden and appears only when RefreshBtnCheckIn finds that the static data calls for it.
 */
namespace Vitrail.Events;

/// <summary>The lobby's buttons to the list of events and to the announcement that asks for one.</summary>
public sealed class EventContainer : View
{
    [Child]
    private readonly Button btnCheckInEvent;

    [Child]
    private readonly Button btnEvents;

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private AnnouncementQuickPathAccessSignal AnnouncementQuickPathAccessSignal { get; set; }

    [Inject]
    private ShowEventPopupSignal ShowEventPopupSignal { get; set; }

    public static SceneObject Build(string name) =>
        Kit.Row(
                name,
                Kit.FeatureButton("btnCheckInEvent", "CHECK_IN", "check", new CheckInIconNotify()).Hidden(),
                Kit.FeatureButton("btnEvents", "EVENTS", "crown")
            )
            .Gap(4)
            .With(new EventContainer());

    /// <summary>
    /// Without a connection the check-in button keeps its present state rather than being hidden.
    /// </summary>
    public void Show()
    {
        if (Utils.HasConnection())
            RefreshBtnCheckIn();
    }

    /// <summary>
    /// Makes no connection test of its own and reads only static data, so it can be called whenever
    /// that data has changed.
    /// </summary>
    public void RefreshBtnCheckIn() => btnCheckInEvent.Owner.Active = LobbyAnnouncementsStaticData.IsLoadLobbyButton();

    protected override void OnCreated()
    {
        base.OnCreated();
        btnCheckInEvent.Clicked += ShowCheckInEvent;
        btnEvents.Clicked += () => ShowEventPopupSignal.Dispatch();
    }

    private void ShowCheckInEvent()
    {
        // Two things are needed: link data, and a link text that parses as a QuickPathName, where
        // upper and lower case count. If either is missing the tooltip appears instead; a missing
        // key alone is no obstacle and is passed on as an empty string.
        if (LobbyAnnouncementsStaticData.GetLobbyButtonLinkData() is { } link && Enum.TryParse<QuickPathName>(link.link, out var target))
            AnnouncementQuickPathAccessSignal.Dispatch(new(link.key ?? "", target));
        else
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.NO_INTERNET));
    }

    private sealed class CheckInIconNotify : AbsIconNotify
    {
        protected override bool IsNotify() => LobbyAnnouncementsStaticData.HasNotifyClaimCheckInReward();
    }
}
