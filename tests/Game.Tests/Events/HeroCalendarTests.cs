/*
 * Checks when a hero's events begin and end. The theory lets days go by in a lobby entered with 5
 * nodes done, then enters with 7 and expects the festival and the check-in at their start; a
 * second hero of the player goes the same way nine days later. The other test starts from a saved
 * state and compares the periods of a hero found there with those of a new one. EnterLobby fills
 * the list of announcements that Find and ExpectFreshEvents read, so it has to come first.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Whatever a hero is told of for the first time has just begun.</summary>
public sealed class HeroCalendarTests : OnlineGame
{
    private const int Day = Calendar.SecondsPerDay;

    private static int Now => Server.Calendar.Now;

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 13)]
    [InlineData(12, -11)]
    [InlineData(14, 0)]
    [InlineData(27, 5)]
    public void The_first_events_can_still_be_won_whenever_a_hero_gets_to_them(int daysBefore, int timeZone)
    {
        StartOnline();
        DeviceClock.Travel(timeZone);
        for (var day = 0; day < daysBefore; day++)
        {
            EnterLobby(nodes: 5);
            // The answer is dropped on purpose. After 14 such days a festival that began with the
            // mere question would be at its end, and ExpectFreshEvents would fail.
            Server.Family<Festival>().Describe(UserId);
            TurnClock(TimeSpan.FromDays(1));
        }
        EnterLobby(nodes: 7);
        ExpectFreshEvents();

        // Another hero of the same player, in the first one's week of exchange.
        TurnClock(TimeSpan.FromDays(9));
        EnterLobby(nodes: 7);
        Assert.Equal("FESTIVAL_EXCHANGE", Find(QuickPathName.RecurringEvent).description);
        Assert.NotNull(Find(QuickPathName.SaleOffEvent));
        var second = UserDataUtils.CreateCharacter(2, 1, Shared<ConfigManager>());
        Latest<UserData>().AddNewChar(second);
        EnterLobby(second, nodes: 5);
        Assert.Empty(LobbyAnnouncementsStaticData.listAnnouncementData);
        EnterLobby(second, nodes: 7);
        ExpectFreshEvents();
    }

    [Fact]
    public void Heroes_of_the_common_calendar_go_on_with_it()
    {
        var state = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "LateGame", "state.json"));
        var services = Directory.CreateDirectory(Path.Combine(Folder, "data", "services"));
        // The state has to lie in the folder before StartOnline, or the old hero would be unknown
        // to the server.
        File.WriteAllText(Path.Combine(services.FullName, "state.json"), state);
        StartOnline();
        // Cuts the five characters of "mail/" off the first such key, which leaves the id of a
        // hero in the saved state.
        var old = Json.ParseSettings(state).Select(entry => entry.Key).First(key => key.StartsWith("mail/", StringComparison.Ordinal))[5..];
        var start = (int)new DateTimeOffset(2026, 4, 20, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
        TurnClock(TimeSpan.FromDays(9));
        Assert.Equal(new(31, start, start + 28 * Day), Server.Calendar.Begin(old, Cycle.Arena));
        Assert.Equal(new(62, start + 14 * Day, start + 28 * Day), Server.Calendar.Begin(old, Cycle.Events));
        // Whole division drops the time of day, so a new hero's arena starts at the last midnight
        // in UTC, not on 20 April.
        Assert.Equal(Now / Day * Day, Server.Calendar.Begin(UserId, Cycle.Arena).Start);
    }

    private static void ExpectFreshEvents()
    {
        var festival = Find(QuickPathName.RecurringEvent);
        // A fortnight counted from midnight has lost up to a day already: at 18:00 there are 13.25
        // days left.
        Assert.InRange(festival.endedAt - Now, 13 * Day, 14 * Day);
        Assert.EndsWith("_DESC", festival.description);
        Assert.InRange(Find(QuickPathName.CheckInEvent).endedAt - Now, 13 * Day, 14 * Day);
        // The others end: a sale, or a season in which he never played.
        Assert.DoesNotContain(
            LobbyAnnouncementsStaticData.listAnnouncementData,
            each => each.path!.link is nameof(QuickPathName.SaleOffEvent) or nameof(QuickPathName.Arena) or nameof(QuickPathName.BloodTower)
        );
    }

    private static AnnouncementData Find(QuickPathName target) =>
        LobbyAnnouncementsStaticData.listAnnouncementData.Single(each => each.path!.link == $"{target}");

    private void EnterLobby(int nodes) => EnterLobby(Hero, nodes);

    private void EnterLobby(MainCharacterData hero, int nodes)
    {
        Lobbies.Advance(hero, nodes);
        Lobbies.Enter(hero);
        StepUntilShown<MainScenePopup>();
        Pass(0.5);
    }
}
