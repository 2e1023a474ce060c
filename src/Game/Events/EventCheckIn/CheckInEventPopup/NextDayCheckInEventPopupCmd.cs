namespace Vitrail.Events;

/// <summary>For developers of a server that can skip a day; the local backend can't. Carries the event's id.</summary>
public sealed class NextDayCheckInEventPopupSignal : Signal<string>;

public sealed class NextDayCheckInEventPopupCmd : AbsShowEventCmd
{
    [Inject]
    private string eventId { get; set; }

    public override void Execute() =>
        ServerRequest.Query.Send<CheckInEventServerData>(
            CheckInEventAPI.TestNextDay(Hero, UserData, eventId),
            data => GetInstance<CheckInEventPopup>()?.ShowPopup(new ShowCheckInEventPopupParameter(data))
        );

    protected override string GetAssetPath() => AssetPaths.CHECK_IN_EVENT_POPUP;
}
