namespace Vitrail.Online;

/// <summary>Dispatched each time the lobby is shown, and when a day begins there.</summary>
public sealed class CheckLobbyAnnouncementSignal : Signal;

public sealed class CheckLobbyAnnouncementCmd : HeroCmd
{
    [Inject]
    private FetchAllAnnouncementSignal FetchAllAnnouncementSignal { get; set; }

    public override void Execute()
    {
        // The device's clock may have been set right by weeks, which moves the server's day too.
        ServerClock.Refresh();
        LobbyAnnouncementsStaticData.LoadFetchingStatus(Hero);
        if (
            LobbyAnnouncementsStaticData.IsFetchedToday(Hero)
            || !FeatureUtils.IsUnlockFeature(LobbyAnnouncementsStaticData.ConditionToFetchAnnounce, Hero)
        )
            Log.Info(" NO FETCHING ANNOUNCEMENT");
        else
            FetchAllAnnouncementSignal.Dispatch();
    }
}
