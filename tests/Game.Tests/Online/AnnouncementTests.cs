/*
 * Checks when the lobby fetches announcements, which pages its popup shows and where they lead. A
 * test starts online, wins the required node, plants the server's reply with Answer and then
 * enters with VisitLobby. The reply must be planted before the visit, because the visit triggers
 * the fetch. The fetched list is held in static data, apart from whether the popup is shown.
 */
namespace Vitrail.Game.Tests;

public sealed class AnnouncementTests : OnlineGame
{
    private const string Function = "announcement-listAnnouncements";

    private static bool IsPopupShown => Scenes.Find("LobbyAnnouncementPopup") is { Active: true };

    [Fact]
    public void They_are_fetched_after_their_node_and_until_one_is_running()
    {
        // The node isn't won yet, so even a running announcement on offer isn't fetched.
        StartOnline();
        Answer(Announcement("Arena"));
        VisitLobby();
        Assert.False(LobbyAnnouncementsStaticData.HasAnnouncement());

        WinNode();
        // With no seconds left the page has ended, so the game still has no announcement and will
        // ask again.
        Answer(Announcement("Arena", secondsLeft: 0));
        VisitLobby();
        Assert.False(LobbyAnnouncementsStaticData.HasAnnouncement());

        // Nothing is planted now, so the pages are the server's own. The popup comes up without
        // another visit to the lobby.
        TurnClock(TimeSpan.FromDays(8));
        var popup = StepUntilShown<LobbyAnnouncementPopup>();
        Assert.False(Hero.IsCheckNotShowAnnounceAgain());
        Press("notShowAgain");
        Assert.True(Hero.IsCheckNotShowAnnounceAgain());
        popup.Hide();
        VisitLobby();
        Assert.Contains(LobbyAnnouncementsStaticData.listAnnouncementData, each => each.path!.link == "RecurringEvent");
        Assert.False(IsPopupShown);
    }

    [Fact]
    public void Bad_pages_are_skipped_and_the_others_lead_to_their_targets()
    {
        StartOnline();
        WinNode();
        // Two pages remain: the Arena page with the default template and the ended check-in page,
        // which is still shown beside a running one. An unknown link, a template from another
        // folder and the popup as its own template are each skipped.
        Answer(
            Announcement("Nowhere"),
            Announcement("Arena"),
            Announcement("Arena", template: "../MailBox/MailBoxPopup"),
            Announcement("Arena", template: "LobbyAnnouncementPopup"),
            Announcement("CheckInEvent", secondsLeft: -5)
        );
        VisitLobby();
        var opened = "";
        // The signal can be sent from either of two binders, so the listener is added to both.
        foreach (var signal in new[] { Shared<ShowCheckInEventPopupSignal>(), Latest<ShowCheckInEventPopupSignal>() })
            signal.AddListener(id => opened = id);
        var pages = Scenes.Find("pages")!.Children;
        Assert.Equal(2, pages.Count);

        // Going back from the first page leads round to the last.
        Press("btn_previous");
        Assert.True(pages[1].FindNearest("lb_expired")!.ActiveInScene);
        Interface.Press(pages[1].FindNearest("btn_join")!);
        Game.Step();
        Assert.Equal(("event-7", false), (opened, IsPopupShown));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(242, true)] // New Year's Day, whose month and day come before those of the mark.
    public void The_mark_spares_the_popup_for_the_rest_of_the_day(int daysLater, bool isShown)
    {
        StartOnline();
        WinNode();
        Hero.UpdateLastTimeFetchingAnnouncement();
        Hero.SetNotShowAnnouncementAgain(true);
        TurnClock(TimeSpan.FromDays(daysLater));
        // Planted after the clock is turned, because the end of the page is reckoned from the
        // current time.
        Answer(Announcement("Arena"));
        VisitLobby();

        // The mark holds back only the popup; the announcements are fetched all the same.
        Assert.True(LobbyAnnouncementsStaticData.HasAnnouncement());
        Assert.Equal(isShown, IsPopupShown);
    }

    private static AnnouncementData Announcement(
        string link,
        int secondsLeft = 90,
        string template = LobbyAnnouncementSubPopup.DefaultTemplate
    ) =>
        new()
        {
            endedAt = TimeUtils.CurrentUtcTimeInSecond() + secondsLeft,
            path = new() { key = "event-7", link = link },
            popupConfig = new() { isShow = true, prefabId = template },
        };

    private static void Answer(params AnnouncementData[] announcements) => Server.Faults.Answer(Function, Json.Write(announcements));

    private static void WinNode() =>
        Hero.worldMapData.GetNodeProgress(new(LobbyAnnouncementsStaticData.ConditionToFetchAnnounce)).SetNodeStatus(NodeStatus.OneStar);

    /// <summary>
    /// The extra time at the end lets the reply and the popup arrive, so that a test for a missing
    /// popup doesn't look too early.
    /// </summary>
    private void VisitLobby()
    {
        Hero.featureUnlockedData.featuresUnlocked = [.. Enum.GetValues<FeatureName>()];
        Showroom.Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
        Pass(0.6);
    }
}
