/*
 * Fetches the announcements, stores them and then has the lobby refreshed. Store runs when the
 * reply arrives and fills LobbyAnnouncementsStaticData before it dispatches anything, since
 * ShowsPopup reads from there. The popup opens by itself only after the first successful store of
 * the run, and then waits until the lobby is in front.
 */
namespace Vitrail.Online;

public sealed class FetchAllAnnouncementSignal : Signal;

/// <summary>The announcements have been stored.</summary>
public sealed class OnFetchingAnnouncementDone : Signal;

public sealed class FetchAllAnnouncementCmd : HeroCmd
{
    [Inject]
    private ShowLobbyAnnouncementPopupSignal ShowLobbyAnnouncementPopupSignal { get; set; }

    [Inject]
    private RefreshPackMainScenePopupSignal RefreshPackMainScenePopupSignal { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private OnFetchingAnnouncementDone OnFetchingAnnouncementDone { get; set; }

    private bool ShowsPopup =>
        LobbyAnnouncementsStaticData.IsShowAnnouncementAgain
        && FeatureUtils.IsUnlockFeature(LobbyAnnouncementsStaticData.ConditionShowAnnouncePopup, Hero)
        && LobbyAnnouncementsStaticData.HasValidAnnouncmentPopupToShow();

    /// <summary>The player waits only for the first ones, which may open their popup.</summary>
    public override void Execute() =>
        (
            LobbyAnnouncementsStaticData.HasAnnouncement() ? ServerRequest.Background : LobbyAnnouncementsAPI.Request
        ).Send<AnnouncementData[]>(LobbyAnnouncementsAPI.FetchAllAnnouncements(Hero, Application.Version), Store);

    private void Store(AnnouncementData[] announcements)
    {
        // One announcement that has yet to end is enough to store the whole array, ended ones
        // included. An empty array, or one in which all have ended, is dropped: the earlier
        // announcements stay and the day does not count as fetched.
        if (!announcements.Any(announcement => announcement.endedAt > TimeUtils.CurrentUtcTimeInSecond()))
            return;
        // Must be read before the next call, after which HasAnnouncement is true.
        var isFirst = !LobbyAnnouncementsStaticData.HasAnnouncement();
        LobbyAnnouncementsStaticData.OnSuccessFetchingAnnouncementData(announcements, Hero);
        if (isFirst && ShowsPopup)
            Tasks.Run(ShowOverLobby(announcements));
        RefreshPackMainScenePopupSignal.Dispatch();
        OnFetchingAnnouncementDone.Dispatch();
    }

    /// <summary>The reply may arrive behind the loading screen, or while the player is in another screen.</summary>
    private IEnumerator<Wait> ShowOverLobby(AnnouncementData[] announcements)
    {
        yield return Wait.Until(() => PopupManager.IsShowPopup<MainScenePopup>(out var lobby) && PopupNotifyManager.IsInFront(lobby));
        ShowLobbyAnnouncementPopupSignal.Dispatch(new(announcements));
    }
}
