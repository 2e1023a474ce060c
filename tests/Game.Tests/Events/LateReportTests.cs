/*
 * Plays quests of the weekly event and the festival, lets the clock run past the end and compares
 * the letters in the server's mailbox with what was earned. BeginEvents or OpenFestival must come
 * first, since they put the festival into the hero's local store, where the tests raise progress
 * and tokens. Finish completes quests of the week through the achievements. Restart saves and
 * enters the game again, and Mailed reads the result from the server itself.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>What was earned in an event counts, even if the server hears of it only after the end.</summary>
public sealed class LateReportTests : SavedGameRun
{
    /// <summary>
    /// One day more than the fortnight that a festival lasts, so that it is over whatever the hour
    /// at which it began.
    /// </summary>
    private const int DaysUntilAllIsOver = 15;

    /// <summary>For the first ranks and the quests of the first day.</summary>
    private const string LettersOfTheFestival = "Festival: 450 Soul, 41500 Blood, 3 GoldenCard";

    private static LocalFunctions Server => LocalFunctions.Current;
    private static RecurringEventProgressLocal Store => Hero.GetRecurringEventLocalData();

    /// <summary>
    /// Needs the names alone. The actions capture the null but are not run here, so no test object
    /// is required.
    /// </summary>
    public static TheoryData<string> Cases => [.. Endings(null!).Keys];

    [Theory]
    [MemberData(nameof(Cases))]
    public void Finished_quests_are_paid_once_by_mail_wherever_the_events_end(string ending)
    {
        Enter();
        Lobbies.Advance(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        Enter();
        BeginEvents();
        var week = Tables.GetConfig<Event7DayConfig>().GetEventsInDay(1);
        // The last quest is held back. It is finished after the end, where it must not change what
        // is due.
        week.SkipLast(1).ToList().ForEach(Finish);
        var festival = Store.listEventProgressData.Values.Single();
        // Reports the whole required amount in one call, so one pass completes each quest of the
        // first day.
        foreach (var quest in festival.listChallengDataConfig!.Where(quest => quest.day == 1))
            RecurringEventUtils.UpdateChallengeProgress(Hero, quest.metricId, quest.totalProgress, []);
        festival.localChangeTokenEventToken = 100_000;
        Step(0.1);

        Endings(this)[ending]();
        // Three quests of the first week; the first ranks of the festival, a quest and a chest.
        string[] due = ["Event: 18 Soul", LettersOfTheFestival];
        Assert.Equal(due, Mailed());
        // From here on nothing more may be paid: neither this late quest, nor two further days
        // with visits to the lobby, nor another start may add a letter or change one.
        Finish(week[^1]);
        for (var day = 0; day < 2; day++)
        {
            Get<ShowMainScenePopupSignal>().Dispatch();
            Step(0.3);
            PassHours(24);
            Step(1.2);
        }
        Restart();
        Assert.Equal(due, Mailed());
        Assert.Empty(Hero.openOrders);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Fact]
    public void Quests_of_a_festival_whose_report_a_kill_has_interrupted_are_reported_again()
    {
        Enter();
        BeginEvents();
        var quest = Quests()[0];
        RecurringEventUtils.UpdateChallengeProgress(Hero, quest.metricId, quest.totalProgress, []);
        // The report is held up, and the restart follows after a tenth of a second, so the
        // progress has to survive in the save and be sent again.
        Server.Faults.Silence("recurringEvent-addOfflineToken");
        Get<ShowMainScenePopupSignal>().Dispatch();
        Step(0.1);
        Restart();
        OpenFestival();
        Assert.Equal(quest.totalProgress, Quests()[0].currentProgress);

        // Reads the store anew at each call. After the restart the assertion must see what the
        // store holds then, not the object kept in the variable above.
        static RecurringEventChallengeServerData[] Quests() =>
            Array.FindAll(Store.listEventProgressData.Values.Single().listChallengDataConfig!, each => each.day == 1);
    }

    /// <summary>The tables have changed since these quests were handed out.</summary>
    [Fact]
    public void Former_quests_are_counted_and_paid_wherever_a_hero_still_has_them()
    {
        Enter();
        Lobbies.Advance(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        Enter();
        var week = Tables.GetConfig<Event7DayConfig>();
        // Quests that are still known but no longer handed out: the known ones of day 1 without
        // the present ones.
        var ofWeek = week.GetKnownEventsInDay(1).Except(week.GetEventsInDay(1)).ToList();
        ServerRequest.Background.Send(
            Event7DayAPI.InitProgress(
                Hero,
                [
                    .. Event7DayUtils
                        .KnownQuests(Tables)
                        .Where(quest => ofWeek.Exists(each => each.Day == quest.day && each.QuestId == quest.questId)),
                ],
                Event7DayUtils.InitTreasureFromConfig(Tables)
            )
        );
        OpenFestival();
        var heroes = Server.State.CaptureHeroes([ServerAPI.UserId(Hero)]);
        // The festival was opened before so that the server has an entry to change, and is opened
        // again so that the game fetches the older quests. Replace does nothing if the text is not
        // found; the check for a PLAY_ADVENTURE quest below shows that the older list has come.
        Server.State.PutBack(heroes.Replace("\"QuestVersion\":1", "\"QuestVersion\":0"));
        OpenFestival();
        var festival = Store.listEventProgressData.Values.Single();
        var ofFestival = festival.listChallengDataConfig!.Where(quest => quest.day == 1).ToList();
        Assert.Contains(ofFestival, quest => quest.metricId == (int)MetricName.PLAY_ADVENTURE);
        var (now, pass) = (TimeUtils.CurrentUtcTimeInSecond(), Tables.GetConfig<BattlePassConfig>());
        // The season gets a single daily quest, so that the first of GetDailyQuests, claimed below
        // for 25, is known to be this one.
        Hero.battlePass.NewSeason(now, now + Calendar.SecondsPerDay, 1, [new(2, 0, pass.FindItemWithId(2)!.Count)], []);

        ofWeek.ForEach(Finish);
        ofFestival.ForEach(quest => RecurringEventUtils.UpdateChallengeProgress(Hero, quest.metricId, quest.totalProgress, []));
        festival.localChangeTokenEventToken = 100_000;
        Step(0.1);
        Assert.Equal(25, BattlePassUtils.ClaimQuest(Hero.battlePass, Hero.battlePass.GetDailyQuests()[0], pass));
        PassHours(DaysUntilAllIsOver * 24);
        Restart();
        // Four quests and the chest that their points open.
        Assert.Equal(["Event: 54 Soul, 20000 Blood", LettersOfTheFestival], Mailed());
    }

    /// <summary>What the player does over the end.</summary>
    private static Dictionary<string, Action> Endings(LateReportTests test) =>
        new()
        {
            ["in a closed game"] = () =>
            {
                // No step follows the jump in time, so it is the restarted game that first meets
                // the end.
                test.PassHours(DaysUntilAllIsOver * 24);
                test.Restart();
            },
            ["in the open game"] = () =>
            {
                // The 1.2 seconds let the running game notice the end by itself, without a
                // restart.
                test.PassHours(DaysUntilAllIsOver * 24);
                test.Step(1.2);
            },
            ["a day without connection"] = () =>
            {
                // The connection goes before the end comes, so the game finds no server in the
                // steps right after it, nor in those a day later.
                Server.IsReachable = false;
                test.PassHours(DaysUntilAllIsOver * 24);
                test.Step(1.2);
                test.PassHours(24);
                test.Step(1.2);
                test.Restart();
            },
        };

    /// <summary>
    /// Looks up the achievement behind the quest and raises its metric by the full count at once,
    /// with the cookies the item asks for, so one call is enough to complete it.
    /// </summary>
    private static void Finish(Event7DayConfig.EventData quest)
    {
        var item = Tables.GetConfig<AchievementConfig>().GetAchievementItem(quest.QuestId);
        Get<AchievementLogic>().UpdateMetric((MetricName)item.MetricId, item.Count, item.RequiredCookies());
    }

    /// <summary>What the ended events have sent.</summary>
    private static string[] Mailed()
    {
        // Calls the server's function directly and not through the game, so the result does not
        // depend on what the game has fetched.
        var call = new FunctionCall(
            new()
            {
                ["userId"] = ServerAPI.UserId(Hero),
                ["page"] = 1,
                ["limit"] = 50,
            }
        );
        var mails = (MailBoxData)Server.Family<Mailbox>().Functions["mailbox-listMailbox"](call);
        // The kind of a letter is the part of its id before the first dash. Sorting by kind makes
        // the order of arrival irrelevant, while a letter sent twice stays visible as a second
        // line, which is how the tests notice a double payment.
        return
        [
            .. from mail in mails.mailbox!
            let letter = mail.id!.Split('-')[0]
            // The check-in leaves one without.
            where mail.rewards!.Any(reward => reward.type == nameof(ItemType.Soul)) && letter is Letter.Event or Letter.Festival
            orderby letter
            select $"{letter}: {string.Join(", ", mail.rewards!.Select(reward => $"{reward.amount} {reward.type}"))}",
        ];
    }

    private void BeginEvents()
    {
        ServerRequest.Background.Send(
            Event7DayAPI.InitProgress(Hero, Event7DayUtils.InitQuestFromConfig(Tables), Event7DayUtils.InitTreasureFromConfig(Tables))
        );
        OpenFestival();
    }

    /// <summary>
    /// The popup is opened because that loads the festival into the store, and is hidden again at
    /// once. If it has not appeared after half a second, FindFirst returns null and the test fails
    /// here.
    /// </summary>
    private void OpenFestival()
    {
        Get<ShowRecurringPopupSignal>().Dispatch(new() { eventId = Server.Family<Festival>().EventIdOf(ServerAPI.UserId(Hero)) }, _ => { });
        Step(0.5);
        Scenes.FindFirst<RecurringEventPopup>()!.Hide();
    }

    /// <summary>
    /// Saves first, so that progress not yet reported is still there after entering. The time
    /// afterwards is for what the game sends at its start.
    /// </summary>
    private void Restart()
    {
        Shared<SaveAndLoadController>().ForceSave();
        Enter();
        Step(1.2);
    }
}
