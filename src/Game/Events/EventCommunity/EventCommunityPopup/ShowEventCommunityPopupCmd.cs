/*
 * Fetches a community event, then opens its popup or hands the data back to the caller. OnDetails
 * wraps the reply in a new parameter and chooses between the two by whether the request has timed
 * out.
 */
namespace Vitrail.Events;

/// <summary>Opens the event of the parameter's id. The action receives the filled parameter if the reply comes after the time-out.</summary>
public sealed class ShowEventCommunityPopupSignal : Signal<ShowEventCommunityPopupParameter, Action<ShowEventCommunityPopupParameter>>;

public sealed class ShowEventCommunityPopupParameter(EventCommunityServerData data) : AbsShowPopupParameter
{
    public EventCommunityServerData Data { get; } = data;
}

public sealed class ShowEventCommunityPopupCmd : AbsShowEventCmd
{
    /// <summary>
    /// Only Data.eventId is read, so the other fields may be left at their defaults.
    /// </summary>
    [Inject]
    private ShowEventCommunityPopupParameter CacheOfParameter { get; set; }

    [Inject]
    private Action<ShowEventCommunityPopupParameter> Callback { get; set; }

    public override void Execute() =>
        Request.Send<EventCommunityServerData>(RecurringEventAPI.GetCommunityCheckIn(Hero, CacheOfParameter.Data.eventId), OnDetails);

    protected override string GetAssetPath() => AssetPaths.EVENT_COMMUNITY_POPUP;

    private void OnDetails(EventCommunityServerData data)
    {
        var parameter = new ShowEventCommunityPopupParameter(data);
        // A late reply isn't dropped: the caller gets it and decides what to do, and no popup
        // opens from here.
        if (HasTimeout)
            Callback(parameter);
        else
            GetInstance<EventCommunityPopup>()?.ShowPopup(parameter);
    }
}
