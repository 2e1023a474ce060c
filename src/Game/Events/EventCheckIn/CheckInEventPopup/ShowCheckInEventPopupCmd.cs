/*
 * Fetches the calendar of one event and opens the check-in popup on it. Execute sends the query;
 * OnDetails shows the popup and then records the event as the last one selected.
 */
namespace Vitrail.Events;

/// <summary>Carries the event's id.</summary>
public sealed class ShowCheckInEventPopupSignal : Signal<string>;

public sealed class ShowCheckInEventPopupParameter(CheckInEventServerData data) : AbsShowPopupParameter
{
    public CheckInEventServerData Data { get; } = data;
}

public sealed class ShowCheckInEventPopupCmd : AbsShowEventCmd
{
    [Inject]
    private string eventId { get; set; }

    public override void Execute() =>
        Request.Send<CheckInEventServerData>(CheckInEventAPI.GetEventCheckInDetailsData(Hero, UserData, eventId), OnDetails);

    protected override string GetAssetPath() => AssetPaths.CHECK_IN_EVENT_POPUP;

    private void OnDetails(CheckInEventServerData data)
    {
        // A reply after the time-out is dropped whole: no popup opens late, and the last selected
        // event stays as it was.
        if (HasTimeout)
            return;
        // If there is no instance, nothing is shown, but the selection is still recorded.
        GetInstance<CheckInEventPopup>()?.ShowPopup(new ShowCheckInEventPopupParameter(data));
        RecurringEventUtils.UpdateLastSelectedEventInfo(
            data.eventId,
            data.name,
            "",
            "",
            "",
            data.eventAtlasName,
            data.startedAt,
            data.exchangeRewardDate
        );
    }
}
