namespace Vitrail.Online;

/// <summary>The announcements and the ticket counts that were fetched in this run.</summary>
public static class LobbyAnnouncementsStaticData
{
    public const int maxArenaTicket = 12,
        maxBloodTowerTicket = 3,
        maxBossModeTicket = 3;

    /// <summary>The node that must be won first, as the next.</summary>
    public const string ConditionToFetchAnnounce = "4_7_Normal";
    public const string ConditionShowAnnouncePopup = "4_7_Normal";

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>Empty until a fetch has succeeded for the hero in play. Announcements that end stay in it.</summary>
    public static AnnouncementData[] listAnnouncementData =>
        GameContext.Latest.InjectionBinder.Find<MainCharacterData>() == Current.Value.FetchedFor.Hero ? Current.Value.Announcements : [];

    /// <summary>The player has not asked to be spared the popup today.</summary>
    public static bool IsShowAnnouncementAgain => Current.Value.IsShowAnnouncementAgain;

    /// <summary>Null until it is fetched. Choosing a hero sets it to null again.</summary>
    public static ChallengeMetaData? challengeMetaData
    {
        get => Current.Value.ChallengeMetaData;
        set => Current.Value.ChallengeMetaData = value;
    }

    private static IEnumerable<AnnouncementData> WithLobbyButton =>
        listAnnouncementData.Where(each => each.lobbyButtonConfig is { isShow: true });

    /// <summary>What they say depends on the hero and on the server's day.</summary>
    public static bool IsFetchedToday(MainCharacterData hero) =>
        HasAnnouncement() && Current.Value.FetchedFor == (hero, DayClock.Server.Today());

    public static void OnSuccessFetchingAnnouncementData(AnnouncementData[] announcements, MainCharacterData hero)
    {
        (Current.Value.Announcements, Current.Value.FetchedFor) = (announcements, (hero, DayClock.Server.Today()));
        hero.UpdateLastTimeFetchingAnnouncement();
    }

    /// <summary>Takes the hero's "not again today" mark off if the last fetch was on an earlier day.</summary>
    public static void LoadFetchingStatus(MainCharacterData hero)
    {
        if (TimeUtils.IsThroughNewDay(hero.GetLastTimeFetching(), TimeUtils.CurrentUtcTimeInSecond()))
            hero.SetNotShowAnnouncementAgain(false);
        Current.Value.IsShowAnnouncementAgain = !hero.IsCheckNotShowAnnounceAgain();
    }

    /// <summary>Whether a fetch has succeeded in this run, for whichever hero.</summary>
    public static bool HasAnnouncement() => Current.Value.Announcements.Length > 0;

    public static int CountMaxAnnouncementPopupShow() => listAnnouncementData.Count(each => each.popupConfig is { isShow: true });

    public static int CountMaxAnnouncementBannerShow() => listAnnouncementData.Count(each => each.bannerConfig is { isShow: true });

    public static bool HasValidAnnouncmentPopupToShow() => CountMaxAnnouncementPopupShow() > 0;

    public static bool IsLoadLobbyButton() => WithLobbyButton.Any();

    /// <summary>Keeps the button's red dot true until the announcements are fetched again.</summary>
    public static void SetNotifyLobbyButton(bool isShown)
    {
        foreach (var announcement in WithLobbyButton)
            announcement.isNotifyLobbyButton = isShown;
    }

    public static LinkData? GetLobbyButtonLinkData() => WithLobbyButton.FirstOrDefault()?.lobbyButtonConfig!.path;

    public static bool HasNotifyClaimCheckInReward() => WithLobbyButton.FirstOrDefault() is { isNotifyLobbyButton: true };

    public static void DisableNotifyClaimCheckInReward() => SetNotifyLobbyButton(false);

    /// <summary>Does nothing before the first fetch, which brings the counts of all three modes.</summary>
    public static void UpdateChallengeMetaData(QuickPathName target, int tickets)
    {
        var mode = target switch
        {
            QuickPathName.Arena => challengeMetaData?.arena,
            QuickPathName.Boss => challengeMetaData?.bossMode,
            QuickPathName.BloodTower => challengeMetaData?.bloodTower,
            _ => null,
        };
        mode?.currentTicket = tickets;
    }

    private sealed class State
    {
        public AnnouncementData[] Announcements = [];
        public (MainCharacterData? Hero, int Day) FetchedFor;
        public ChallengeMetaData? ChallengeMetaData;
        public bool IsShowAnnouncementAgain;
    }
}
