/*
 * Plays the calendar of daily gifts and the event of the first week through their buttons, while
 * the clock is turned forwards and backwards. EnterLobby has to come first; then ClaimGift or
 * OpenWeek opens a screen, and Click presses a button and clears the rewards. Expected results are
 * compared with the hero's data, the server's own record in Booked and the collected toasts.
 * Faults planted in the server show that a failed call neither pays nor leaves the player waiting.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>The calendar of daily gifts and the first week, played through their screens.</summary>
public sealed class CalendarTests : OnlineGame
{
    /// <summary>
    /// Week is a prefix to which the tests add a function's name, whereas Time is a complete name.
    /// </summary>
    private const string Time = "getCurrentTimestamp",
        Week = "firstSevenDaysEvent-";

    private static DailyLoginData Gifts => Hero.dailyLoginData2;

    private static Event7DayConfig Table => Latest<ConfigManager>().GetConfig<Event7DayConfig>();

    private static Event7DayProgressServer Booked => Server.State.Of(FirstWeek.Section, UserId);

    [Fact]
    public void Each_day_pays_one_gift_until_the_calendar_ends_and_a_turned_clock_pays_none_twice()
    {
        EnterLobby();
        ((LocalAds)Service.Get<PlatformServices>()!.Ads).BreakSeconds = 0;
        var dust = Hero.GetBlood();
        Assert.True(ClaimGift("btn_Claimx2"));
        Assert.Equal(dust + 10_000, Hero.GetBlood());
        Assert.False(ClaimGift());
        // The moves add up to -1, 0, -30 and 0 days from the day of the claim, so the clock never
        // passes that day and no gift may be due.
        foreach (var days in new[] { -1, 1, -30, 30 })
        {
            PassDays(days);
            Assert.False(ClaimGift());
        }

        PassDays(1);
        // Day 2 is due, so asking for day 3 must be refused and leave the record at day 1.
        Latest<ClaimRewardSignal>().Dispatch(3, false);
        Assert.Equal([1], Gifts.dayClaimReward);
        for (var day = 2; day <= 28; day++)
        {
            Assert.NotEmpty(DueNotices());
            Assert.True(ClaimGift(), $"day {day}");
            Assert.Empty(DueNotices());
            // After day 9 three days pass at once, yet the next claim is still day 10: missed days
            // delay the gifts and skip none.
            PassDays(day == 9 ? 3 : 1);
        }

        Assert.Empty(DueNotices());
        Assert.False(ClaimGift());
        Assert.Equal(Enumerable.Range(1, 28), Gifts.dayClaimReward);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Fact]
    public void An_owned_companion_is_replaced_and_a_calendar_without_the_time_closes_with_a_toast()
    {
        EnterLobby();
        var (pets, soul) = (Hero.inventoryData.GetAllPetCollectData().Count, Hero.GetSoul());
        // Index 6 is the gift of day 7, the day that follows the claimed day 6 set below.
        var gift = DailyLoginUtils.Gifts(Latest<ConfigManager>())[6];
        for (var round = 0; round < 2; round++)
        {
            // Puts the calendar back before day 7 in both rounds. The first pays the companion; in
            // the second the hero owns it, so 50 sapphires take its place.
            Hero.dailyLoginData2 = new() { dayClaimReward = [6] };
            Assert.True(ClaimGift());
            // The calendar shows what was paid.
            var shown = DailyLoginUtils.RewardOf(gift, Hero, Latest<UserData>(), Latest<ConfigManager>());
            Assert.Equal(round == 0, shown is PetRewardLogic);
        }
        Assert.Equal((pets + 1, soul + 50), (Hero.inventoryData.GetAllPetCollectData().Count, Hero.GetSoul()));

        Action[] faults =
        [
            () => Server.Faults.Refuse(Time, ErrorCode.BANNED_USER),
            () => Server.Faults.Delay(Time, 11),
            () => Server.Faults.Silence(Time),
        ];
        // A refusal, a late reply and no reply must look alike to the player. The 12 seconds
        // outlast the reply delayed by 11.
        foreach (var fault in faults)
        {
            var closed = 0;
            Toasts.Clear();
            PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_DAILY_LOGIN, false);
            fault();
            Latest<ShowDailyLoginPopupSignal>().Dispatch(new(() => closed++));
            Pass(12);
            // The callback must run exactly once: without it the caller would wait on, and twice
            // would continue it twice.
            Assert.Equal((1, true, false), (closed, Toasts.Count > 0, IsWaiting || Scenes.FindFirst<DailyLoginPopup>() != null));
            // The calendar was not shown, so the preference that says it was must stay false.
            Assert.False(PlayerPrefsX.GetBool(PlayerPrefsX.HAS_SHOW_DAILY_LOGIN));
        }
    }

    [Fact]
    public void Reported_play_finishes_the_first_week_which_pays_once_and_ends()
    {
        EnterLobby();
        OpenWeek();
        Assert.Null(Shown("btnClaim"));
        Click("day_5");
        Assert.EndsWith("day 5", Toasts[^1]);
        // Finishes the quests of all seven days on the first one, so that below only the number of
        // open days limits what can be claimed.
        foreach (var quest in Booked.All())
            Finish(quest.questId);

        // Pairs the days that pass with the days that are then open. Two days away open only one
        // more, going back opens none, and returning to a date already reached opens none either.
        // Each open day gives 4 points, 28 in the end.
        foreach (var (days, open) in new[] { (0, 1), (2, 2), (-2, 2), (2, 2), (1, 3), (1, 4), (1, 5), (1, 6), (1, 7) })
        {
            PassDays(days);
            OpenWeek();
            while (Shown("btnClaim") != null)
                Click("btnClaim");
            Assert.Equal((open, 4 * open), (Booked.totalDaysLoggedIn, Booked.eventPoints));
        }

        Assert.False(StaticDataRunTime.Event7DayCanClaim);
        var soul = Hero.GetSoul();
        foreach (var button in new[] { "chest_4", "chest_9", "chest_14", "chest_20", "btnClaimBig" })
            Click(button);
        // The big chest was claimed in the loop. This second request must bring the toast and
        // leave the total at 330 sapphires.
        Latest<ClaimBigTreasureEvent7DaySignal>().Dispatch();
        Pass(0.3);
        Assert.Equal((soul + 330, Text(ErrorCode.ALREADY_CLAIM_REWARD)), (Hero.GetSoul(), Toasts[^1]));

        // Moves only the clock, without the signal for a new day, so the open popup must find out
        // by itself that the week has ended.
        TurnClock(TimeSpan.FromDays(3));
        Pass(0.3);
        Assert.Null(Scenes.FindFirst<Event7DayPopup>());
        Assert.Null(Server.Family<FirstWeek>().Describe(UserId));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Fact]
    public void The_events_call_a_new_hero_for_ten_days_until_the_first_week_has_found_no_quest_to_claim()
    {
        EnterLobby();
        Event7DayUtils.SetValidNotificationEvent(Hero);
        Assert.True(IsLit());
        Finish(Table.GetEventsInDay(1)[0].QuestId);
        OpenWeek();
        Assert.True(IsLit());
        // IsLit has hidden the popup, so it is opened again before its claim buttons can be
        // pressed.
        OpenWeek();
        while (Shown("btnClaim") != null)
            Click("btnClaim");
        Assert.False(IsLit());

        // Sets the flag again, so that the hero's age alone decides: the icon is lit after 9 days
        // and dark after 10.
        StaticDataRunTime.Event7DayCanClaim = true;
        PassDays(9);
        Event7DayUtils.SetValidNotificationEvent(Hero);
        Assert.True(IsLit());
        PassDays(1);
        Assert.False(IsLit());
    }

    [Fact]
    public void The_events_do_not_call_a_hero_of_an_earlier_save_whose_first_week_is_over()
    {
        EnterLobby();
        OpenWeek();
        PassDays(20);
        Event7DayUtils.SetValidNotificationEvent(Hero);
        // As at each start of the game.
        StaticDataRunTime.Event7DayCanClaim = true;
        Latest<ShowMainScenePopupSignal>().Dispatch();
        Assert.False(IsLit());

        // The date was wrong.
        PassDays(-20);
        // Turning the date back lights the icon again, so the end of the week may not be
        // remembered from the wrong date.
        Assert.True(IsLit());
    }

    [Fact]
    public void A_failed_call_of_the_first_week_ends_in_a_toast_and_can_be_repeated()
    {
        EnterLobby();
        Finish(Table.GetEventsInDay(1)[0].QuestId);
        Server.Faults.Refuse(Week + "initUserProgressData", ErrorCode.EVENT_MAINTAINING);
        OpenWeek();
        // One failed call gives two toasts in this order: the server's reason, then the failure to
        // get the data.
        Assert.Equal([Text(ErrorCode.EVENT_MAINTAINING), Text(ErrorCode.ERORR_GET_DATA)], Toasts);

        Server.Faults.Delay(Week + "getEventData", 11);
        OpenWeek();
        Pass(12);
        Assert.False(IsWaiting || Scenes.FindFirst<Event7DayPopup>() != null);
        Server.Faults.Silence(Week + "getEventData");
        Click("event_firstSevenDays");

        var soul = Hero.GetSoul();
        Action<string>[] faults =
        [
            name => Server.Faults.Refuse(name, ErrorCode.BANNED_USER),
            name => Server.Faults.Answer(name, """{"a":null}"""),
        ];
        // Whether the server refuses or answers without usable data, one toast appears, nothing is
        // paid and the button can be pressed again.
        foreach (var fault in faults)
        {
            Toasts.Clear();
            fault(Week + "claimQuest");
            Click("btnClaim");
            Assert.Equal((soul, 1, false), (Hero.GetSoul(), Toasts.Count, IsWaiting));
        }
        Click("btnClaim");
        Assert.Equal((soul + 6, 1), (Hero.GetSoul(), Booked.eventPoints));

        var deal = Table.GetEventDeals(1)[0];
        Click("tabDeal");
        Server.Faults.Refuse(Week + "claimBundle", ErrorCode.BANNED_USER);
        Click("btnBuy");
        // The first press is refused and the second succeeds. The price is taken once, and the
        // deal adds one point to the one from the quest.
        Click("btnBuy");
        Assert.Equal((soul + 6 - deal.SoulPrice, 2, null), (Hero.GetSoul(), Booked.eventPoints, Shown("btnBuy")));
        // Sends the signal directly, past the screen. Day 2 is not open yet, and day 7 costs more
        // than the hero has; neither may add a point.
        foreach (var (day, toast) in new[] { (2, Text(ErrorCode.INVALID_ITEM)), (7, Text("NOT_ENOUGH_SOUL")) })
        {
            Latest<BuyEvent7DayHotDealSignal>().Dispatch(Table.GetEventDeals(day)[0]);
            Pass(0.3);
            Assert.Equal((toast, 2), (Toasts[^1], Booked.eventPoints));
        }
    }

    private bool IsLit()
    {
        // This check changes the screen: it closes the week's popup, so a caller that needs it
        // must call OpenWeek again.
        Scenes.FindFirst<Event7DayPopup>()?.Hide();
        Latest<ShowDailyLoginPopupSignal>().Dispatch(new(() => { }));
        Pass(3.5);
        return Scenes.Find("tab_events")!.FindDeepChild("icon_notify")!.Active;
    }

    private static void Finish(int questId)
    {
        var quest = Latest<ConfigManager>().GetConfig<AchievementConfig>().GetAchievementItem(questId);
        // Reports the whole required count in one go, with the conditions the quest asks for, so a
        // single call completes it.
        Latest<AchievementLogic>().UpdateMetric((MetricName)quest.MetricId, quest.Count, quest.RequiredCookies());
    }

    /// <summary>
    /// Several areas can share a name, and the last one found is taken. Null means that no such
    /// button is there, which tests use to see that nothing can be claimed.
    /// </summary>
    private static SceneObject? Shown(string name) => Scenes.FindAll<PressArea>().LastOrDefault(area => area.Owner.Name == name)?.Owner;

    private static IEnumerable<AbsPopupNotify> DueNotices() =>
        Latest<PopupNotifyManager>().GetListNotify(UIContext.Main).OfType<DailyLoginNotify>();

    private static void PassDays(int days)
    {
        TurnClock(TimeSpan.FromDays(days));
        // The signal tells the game of the new day. It is also sent when the days are negative or
        // zero.
        Latest<OnThroughNewDaySignal>().Dispatch();
    }

    private void EnterLobby()
    {
        StartOnline();
        Lobbies.Advance(Hero, 7);
        Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
        Latest<ShowTooltipPopupSignal>().AddListener(toast => Toasts.Add(toast.text));
    }

    /// <summary>False if the calendar offers no gift.</summary>
    private bool ClaimGift(string button = "btn_Claim")
    {
        Latest<ShowDailyLoginPopupSignal>().Dispatch(new(() => { }));
        Pass(0.4);
        Click("tab_dailyReward");
        // Without a button for today there is nothing to claim, which is a normal result and not a
        // failure. The popup is closed either way, so the next call starts afresh.
        var isOffered = Shown("btn_today") != null;
        if (isOffered)
        {
            Click("btn_today");
            Click(button);
        }
        Scenes.FindFirst<DailyLoginPopup>()!.Hide();
        return isOffered;
    }

    private void OpenWeek()
    {
        Scenes.FindFirst<Event7DayPopup>()?.Hide();
        Latest<ShowEventPopupSignal>().Dispatch();
        Pass(0.8);
        Click("event_firstSevenDays");
    }

    /// <summary>Presses a button and closes the rewards that follow.</summary>
    private void Click(string button)
    {
        // Compares the object that took the press with the wanted one, so a button covered by
        // something else fails here and not in a later check.
        Assert.Equal(button, Interface.Press(Shown(button)!)?.Name);
        Pass(0.5);
        // Several rewards can follow one another, and each needs time to close before the next is
        // looked for.
        while (Scenes.FindFirst<RewardPopup>() is { } reward)
        {
            reward.ExecuteBack();
            Pass(0.3);
        }
    }
}
