namespace Vitrail.Online;

/// <summary>Dispatched each time the lobby is shown.</summary>
public sealed class CheckLobbyAnnouncementSignal : Signal;

public sealed class CheckLobbyAnnouncementCmd : HeroCmd
{
    [Inject]
    private FetchAllAnnouncementSignal FetchAllAnnouncementSignal { get; set; }

    public override void Execute()
    {
        LobbyAnnouncementsStaticData.LoadFetchingStatus(Hero);
        if (
            LobbyAnnouncementsStaticData.FetchedInThisSession
            || !FeatureUtils.IsUnlockFeature(LobbyAnnouncementsStaticData.ConditionToFetchAnnounce, Hero)
        )
            Log.Info(" NO FETCHING ANNOUNCEMENT");
        else
            FetchAllAnnouncementSignal.Dispatch();
    }
}
