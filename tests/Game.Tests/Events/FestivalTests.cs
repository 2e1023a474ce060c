/*
 * Follows the festival from the lobby: quests, play, prizes, the save and the marks on the tabs.
 * Earn changes only the local record, and Open then reports it to the server and brings back the
 * balances. The tests therefore compare the pending amounts in Local before an Open with the
 * totals in Store after it. Where the clock turns and no Open follows, ServerClock.Refresh and a
 * short Pass let the game notice the new time.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class FestivalTests : FestivalGame
{
    private const string Details = "recurringEvent-getEventDetails",
        Push = "recurringEvent-addOfflineToken";

    [Fact]
    public void Reported_play_finishes_the_quests_whose_points_open_a_chest_and_whose_tokens_win_a_prize()
    {
        EnterLobby();
        Open();
        // The quests are known from this first opening; their progress is then made with the popup
        // closed, and the next opening reports it.
        Popup!.BackPopup();
        foreach (var quest in Local.listChallengDataConfig!.Where(quest => quest.day == 1))
            Latest<AchievementLogic>().UpdateMetric((MetricName)quest.metricId, quest.totalProgress);
        Pass(0.2);

        Open();
        var tab = Popup.GetTab(RecurringEventTabType.PROGRESS_CHALLENGE)!;
        Press("tab_PROGRESS_CHALLENGE");
        // The refused claim leaves its quest claimable, so the three claims after it still collect
        // everything: 25 tokens and 1 ticket.
        Server.Faults.Refuse("recurringEvent-claimChallenge", ErrorCode.EVENT_MAINTAINING);
        Claim(tab, "btnClaim");
        Assert.Equal([Text(ErrorCode.EVENT_MAINTAINING)], Toasts);
        for (var quest = 0; quest < 3; quest++)
            Claim(tab, "btnClaim");
        Assert.Equal((25, 1), (Store.GetLocalEventToken(Id), Store.GetLocalSpinTicket(Id)));

        var dust = Hero.GetBlood();
        Assert.False(tab.HasNotice);
        Claim(tab, "btnChest");
        Assert.Equal(dust + 5000, Hero.GetBlood());

        Popup.BackPopup();
        TurnClock(TimeSpan.FromDays(1));
        Open();
        // The popup opens again on the tab that was shown when it was closed.
        Assert.True(tab.IsActive);
        Press("tab_OVERVIEW");
        Press("btnLeaderboard");
        var board = StepUntilShown<RecurringEventLeaderboardPopup>();
        Claim(board, "btnClaim");
        Claim(board, "btnClaim");
        // Counted from before the chest: 5000 dust came from it and 1000 from the board. The
        // second claim finds nothing more and only shows the toast.
        Assert.Equal((dust + 6000, Text("NOT_READY_REWARD")), (Hero.GetBlood(), Toasts[^1]));
        Assert.False(Popup.Owner.FindDeepChild("notifyLeaderboard")!.Active);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Fact]
    public void Earnings_reach_the_server_exactly_once_whatever_happens_to_the_calls()
    {
        EnterLobby();
        Open();
        Popup!.BackPopup();
        Earn(5);
        var earned = Local.localChangeTokenEventToken;
        // Five floors bring 30 to 40 tokens each. The exact sum is kept, because it must arrive at
        // the end unchanged.
        Assert.InRange(earned, 5 * 30, 5 * 40);

        (Action Fault, ErrorCode Toast)[] failures =
        [
            (() => Server.Faults.Refuse(Push, ErrorCode.BANNED_USER), ErrorCode.BANNED_USER),
            (() => Server.IsReachable = false, ErrorCode.NO_INTERNET),
        ];
        // A failed report must not lose the pending tokens, and it neither opens the popup nor
        // leaves the game waiting.
        foreach (var (fault, toast) in failures)
        {
            fault();
            Open();
            Assert.Equal((earned, Text(toast), false), (Local.localChangeTokenEventToken, Toasts[^1], IsWaiting || Popup != null));
        }

        Server.IsReachable = true;
        // The reply takes 12 seconds, but about 11 after the call the wait is already over. A
        // second opening reports the same tokens and succeeds; when the first reply then arrives,
        // it goes to onLate and must not bring the closed popup back.
        Server.Faults.Delay(Push, 12);
        ShowRecurringEventPopupParameter? late = null;
        Open(parameter => late = parameter);
        Pass(10.5);
        Assert.False(IsWaiting || Popup != null);
        Open();
        Popup!.BackPopup();
        Pass(2);
        Assert.Equal((Id, null), (late?.eventId, Popup));

        // The first reply lacks its parts and the second names a tab that does not exist. Both
        // count as unreadable, and no popup opens.
        foreach (var reply in new[] { "{}", """{"userData":{},"gachaGuaranteedCount":{},"tabConfig":[{"tabId":"attic"}]}""" })
        {
            Server.Faults.Answer(Details, reply);
            Open();
            Assert.Equal((Text(ErrorCode.ERROR_PARSE_DATA), null), (Toasts[^1], Popup));
        }
        Open();
        // The tokens were sent several times but appear once, with nothing left pending.
        Assert.Equal((earned, 3, 0), (Store.GetLocalEventToken(Id), Store.GetLocalSpinTicket(Id), Local.localChangeTokenEventToken));
    }

    [Fact]
    public void Play_earns_spins_up_to_the_days_limit_and_nothing_after_the_end()
    {
        EnterLobby();
        Earn(1);
        // Before the festival has been opened for the first time, play earns nothing.
        Assert.Empty(Store.GetListReward());
        Open();
        // Each row turns the clock by some days and gives the total of spins expected. A day
        // yields at most 3: the second row adds none, and neither does going back a day and
        // returning, since both days are used up. Only the last row reaches a new day.
        foreach (var (days, spins) in new[] { (0, 3), (0, 3), (1, 6), (-1, 6), (1, 6), (1, 9) })
        {
            TurnClock(TimeSpan.FromDays(days));
            Earn(4);
            Open();
            Assert.Equal(spins, Store.GetLocalSpinTicket(Id));
        }
        Assert.Equal(2, RecurringEventUtils.TakeEarnings(Latest<ConfigManager>(), Hero).Count);

        // Spins wait for the festival to be opened, however long that takes.
        var won = Store.GetLocalSpinTicket(Id);
        for (var day = 0; day < 2; day++)
        {
            TurnClock(TimeSpan.FromDays(1));
            Earn(4);
        }
        Open();
        Assert.Equal(won + 2 * 3, Store.GetLocalSpinTicket(Id));
        // Empties the list of earnings, so that below it can be filled only by the floors played
        // next.
        RecurringEventUtils.TakeEarnings(Latest<ConfigManager>(), Hero);

        // Four days have passed so far, so this leads to day 9, after the end of play, and then
        // back to day 6. Once the end was seen, the earlier date earns nothing either.
        foreach (var days in new[] { 5, -3 })
        {
            TurnClock(TimeSpan.FromDays(days));
            ServerClock.Refresh();
            Pass(0.1);
            Earn(1);
            Assert.Empty(Store.GetListReward());
        }
    }

    [Fact]
    public void Of_the_ended_festivals_only_the_last_stays_in_the_save_unless_the_server_has_to_hear_of_them()
    {
        EnterLobby();
        Open();
        // The progress object is kept because Local will point to the next festival once the clock
        // has turned.
        var (first, progress) = (Id, Local);
        TurnClock(TimeSpan.FromDays(Calendar.DaysPerFortnight));
        Open();
        Assert.Contains(first, Store.listEventProgressData);
        // One unreported token holds the first festival in the save although a later one has ended
        // since. With the token gone, the next opening drops it, and the running festival and the
        // last ended one remain.
        progress.localChangeTokenEventToken = 1;
        TurnClock(TimeSpan.FromDays(Calendar.DaysPerFortnight));
        Open();
        Assert.Contains(first, Store.listEventProgressData);
        progress.localChangeTokenEventToken = 0;
        Open();
        Assert.Equal(2, Store.listEventProgressData.Count);
        Assert.DoesNotContain(first, Store.listEventProgressData);
    }

    [Fact]
    public void A_look_at_the_festival_of_a_wrong_date_does_not_end_the_running_one()
    {
        EnterLobby();
        Open();
        var running = Id;
        TurnClock(TimeSpan.FromDays(60));
        Open();
        Assert.NotEqual(running, Id);
        Popup!.BackPopup();
        TurnClock(-TimeSpan.FromDays(60));
        ServerClock.Refresh();
        Pass(0.1);
        Earn(1);
        // Local is read only after the clock is back, so it is the record of the running festival,
        // and play still adds tokens to it.
        Assert.True(Local.localChangeTokenEventToken > 0);
    }

    [Fact]
    public void The_lock_screen_gives_up_and_a_hero_among_the_rewards_is_celebrated()
    {
        EnterLobby();
        Latest<ShowLockScreenSignal>().Dispatch();
        Pass(29);
        Assert.NotNull(Scenes.FindFirst<LockScreenPopup>());
        Pass(2);
        Assert.Null(Scenes.FindFirst<LockScreenPopup>());

        // The hero is celebrated only after the list of all rewards has been closed.
        Latest<RecurringEventShowAllRewardSignal>().Dispatch(new([new CharacterRewardLogic(Character.Dazave)], CameraGroup.UI_3));
        Pass(0.5);
        Press("btnCancel");
        Assert.NotNull(Scenes.FindFirst<HighlightUniqueItemPopup>());
    }

    [Fact]
    public void The_free_spin_lights_its_tab_until_the_tab_is_visited()
    {
        StartOnline();
        Open();
        Assert.True(IsLit());
        Press("tab_SPIN");
        Assert.False(IsLit());
        Press("tab_OVERVIEW");
        Assert.False(IsLit());
        Popup!.BackPopup();
        Open();
        // A visit puts the mark out only while the popup is open; the free spin is still unused,
        // so the next opening lights it again.
        Assert.True(IsLit());
        Press("tab_SPIN");
        Popup!.BackPopup();
        // This time the popup was closed on the spin tab and opens there again, which counts as a
        // visit.
        Open();
        Assert.False(IsLit());

        static bool IsLit() => Scenes.Find("tab_SPIN")!.FindDeepChild("icon_notify")!.Active;
    }

    /// <summary>
    /// Reports cleared floors by signal alone; no server call is made until the festival is opened.
    /// </summary>
    private static void Earn(int floors) =>
        Latest<AddRecurringEventResourcesSignal>().Dispatch(new(QuickPathName.BloodTower, CHALLENGE_TYPE.normal, false, floors));
}
