/*
 * Checks achievement and quest logic without opening its screens: metrics go in through
 * UpdateMetric, claims go in through signals, and results are read from the hero's data and the
 * utility lookups. The constructor runs before each test, starts a day and then begins recording
 * notices and reports. Reports to listeners arrive a frame late, so tests that look at those call
 * Run.Step first, while achievement progress can be read at once. Moving the clock and renewing
 * the quests are separate steps, which lets a test look at the state in between.
 */
using static Vitrail.Progress.AchievementTabType;

namespace Vitrail.Game.Tests;

public sealed class AchievementTests : RewardRun
{
    private readonly List<ShowAchievementUnlockParameter> notices = [];
    private readonly ReportedMetrics reported;

    /// <summary>
    /// The day is started before the notice listener is added, so notices dispatched during that
    /// signal are not counted by the tests.
    /// </summary>
    public AchievementTests()
    {
        Binder.GetInstance<OnThroughNewDaySignal>().Dispatch();
        reported = new(Binder);
        Binder.GetInstance<ShowAchievementUnlockPopupSignal>().AddListener(notices.Add);
    }

    /// <summary>
    /// Resolved at each access, so a call uses whatever instance the binder holds at that moment.
    /// </summary>
    private AchievementLogic Logic => Binder.GetInstance<AchievementLogic>();

    private sealed class DailyQuestsOff : IRemoteSettings
    {
        public Promise Fetch() => Promise.Resolved();

        /// <summary>
        /// Only the daily quest switch has a value; null for other keys means that nothing is
        /// configured for them.
        /// </summary>
        public string? Find(string key) => key == "dailyquest_enable" ? "0" : null;
    }

    private List<AchievementItem> Items(AchievementTabType tab) => AchievementUtils.GetAllAchievement(Tables, tab);

    /// <summary>
    /// Requires both the metric and the group to match, which leaves out items that count the same
    /// metric under another group.
    /// </summary>
    private List<AchievementItem> Items(AchievementTabType tab, MetricName metric) =>
        Items(tab).FindAll(item => item.MetricId == (int)metric && item.Group == (int)metric);

    /// <summary>
    /// Reports the item's whole count at once with its own required cookies, so the report meets
    /// its conditions. Other items that count the same metric may move as well.
    /// </summary>
    private void Complete(AchievementItem item) => Logic.UpdateMetric((MetricName)item.MetricId, item.Count, item.RequiredCookies());

    private void Claim(AchievementItem item, AchievementTabType tab) =>
        Binder.GetInstance<ClaimAchievementSignal>().Dispatch(new(item, tab));

    /// <summary>
    /// Moves only the clock, by 86,400 seconds. The quests are renewed when OnThroughNewDaySignal
    /// is dispatched.
    /// </summary>
    private void SkipDay() => TimeUtils.SetTimeStamp(TimeUtils.CurrentTimeInSecond() + 24 * 60 * 60);

    [Fact]
    public void Every_configured_achievement_can_be_completed_named_and_paid()
    {
        foreach (var item in AchievementUtils.GetAllAchievement(Tables))
        {
            Complete(item);
            Assert.True(AchievementUtils.IsCanClaim(item, Hero, Logic), $"{item.Id}");
            Assert.NotNull(AchievementUtils.GetReward(item, Tables));
            // A brace left in the text would be an unfilled placeholder, and an underscore a text
            // key that found no translation.
            Assert.DoesNotMatch("[{_]", AchievementUtils.GetAchievementName(item) + AchievementUtils.GetAchievementDescription(item));
        }
        Assert.All([DailyQuest, WeeklyQuest, MonthlyQuest], tab => Assert.NotEmpty(AchievementUtils.GetBigRewards(tab, Tables)));
        Assert.Empty(Problems);
    }

    [Fact]
    public void Notices_follow_one_another_and_come_once()
    {
        var (achievement, quest) = (Items(Achievement, MetricName.CLEAR_A_DUNGEON)[0], Items(DailyQuest, MetricName.CLEAR_A_DUNGEON)[0]);
        // The larger of the two counts completes both items with one report. The further report of
        // 1 must not announce them again, which leaves two notices plus the blood reward.
        Logic.UpdateMetric(MetricName.CLEAR_A_DUNGEON, Math.Max(achievement.Count, quest.Count));
        Logic.UpdateMetric(MetricName.CLEAR_A_DUNGEON, 1);
        Binder.GetInstance<AchievementUnlockNotify>().AddToQueue(new BloodRewardLogic(1500));
        for (var shown = 1; shown <= 3; shown++)
        {
            Assert.Equal(shown, notices.Count);
            // Closing the latest notice is what brings the next one, so the count grows by one per
            // round and stays at three after the last.
            notices[^1].OnClose!();
        }
        Assert.Equal(["", "", "1,500"], notices.Select(notice => notice.lbQuantity));
        Assert.EndsWith(AchievementUtils.GetAchievementName(achievement), notices[0].desc);
        Assert.Equal(AchievementUtils.GetAchievementDescription(achievement), notices[0].goal);
    }

    /// <summary>Saves hold what was traded under ids that count something else by now.</summary>
    [Fact]
    public void Trades_with_the_Caravan_still_pay_and_healing_goes_on_from_them()
    {
        const int firstOfTrades = 1096;
        var steps = Items(Achievement).FindAll(item => item.Id is >= firstOfTrades and < firstOfTrades + 5);
        // With 39 stored, the first two steps are reached and the third is not. One healing adds
        // to the stored 39 instead of starting from zero, and the resulting 40 reaches the third.
        steps.ForEach(step => Hero.achievementData.AddProgress(new(step.Id, 39)));
        Assert.Equal([true, true, false, false, false], steps.Select(CanClaim));
        Logic.UpdateMetric(MetricName.HEALING_IN_DUNGEON, 1);
        Assert.True(CanClaim(steps[2]));

        bool CanClaim(AchievementItem step) => AchievementUtils.IsCanClaim(step, Hero, Logic);
    }

    [Fact]
    public void Reach_metrics_keep_their_maximum_and_a_bad_report_reaches_no_listener()
    {
        var item = Items(Achievement, MetricName.REACH_SOUL)[0];
        // Reach metrics take their value from the Number cookie, not from the amount of 1. After
        // 40 and 63, the lower 50 is still delivered but leaves 63 standing; "many" is not a
        // number, so it ends as one problem and reaches no listener.
        foreach (var balance in new[] { "40", "63", "50", "many" })
            Logic.UpdateMetric(MetricName.REACH_SOUL, 1, new Cookie(CookieName.Number, balance));
        Run.Step();
        Assert.Equal((3, 1), (reported.Received.Count, Problems.Count));

        // Writing and reading the data back shows that the maximum of 63 survives a save.
        Hero.achievementData = Json.Read<AchievementData>(Json.Write(Hero.achievementData))!;
        _ = new ReportedMetrics(Binder);
        Assert.Equal((63, item.RequiredCookies()[0].value), (Logic.GetProgress(item), $"{Logic.GetRequirement(item)}"));
    }

    [Fact]
    public void Quests_that_are_switched_off_stand_still()
    {
        // The instance is discarded because constructing it with the binder is enough to put the
        // settings into effect. The daily quest then stays at 0 while the weekly quest and the
        // achievement both count 2.
        _ = new FirebaseRemoteConfigServices(Binder, null, new DailyQuestsOff());
        _ = new ReportedMetrics(Binder);
        Logic.UpdateMetric(MetricName.CLEAR_A_DUNGEON, 2);
        Assert.Equal(
            [0, 2, 2],
            new[] { DailyQuest, WeeklyQuest, Achievement }.Select(tab => Logic.GetProgress(Items(tab, MetricName.CLEAR_A_DUNGEON)[0]))
        );
    }

    [Fact]
    public void A_claim_pays_once_and_the_list_moves_on_to_the_next_step()
    {
        var steps = Items(Achievement, MetricName.CLEAR_A_DUNGEON);
        var soul = Hero.GetSoul();
        // Claimed before it is reached, so the balance must not move.
        Claim(steps[0], Achievement);
        Assert.Equal(soul, Hero.GetSoul());

        // Steps of one group share their metric, so completing the second also reaches the first.
        // The first is then claimed twice but paid and counted once.
        Complete(steps[1]);
        Claim(steps[0], Achievement);
        Claim(steps[0], Achievement);
        Assert.Equal((soul + steps[0].RewardQuantity, 1, true), (Hero.GetSoul(), Hero.achievementData.GetTotalAchievement(), IsSaved()));
        // The list opens with the step that can be claimed next and ends with the claimed one. The
        // third step stays hidden while the second is unclaimed.
        var rows = AchievementUtils.GetListAchievement(Achievement, Hero, Logic, Tables).ConvertAll(row => row.achievementItem);
        Assert.Equal((steps[1], steps[0]), (rows[0], rows[^1]));
        Assert.DoesNotContain(steps[2], rows);
        Assert.Empty(Problems);
    }

    [Fact]
    public void Claiming_all_takes_the_chest_and_a_new_day_brings_it_back()
    {
        var (quests, data) = (Items(DailyQuest), Hero.achievementData);
        // With one quest missing the chest must stay shut; the next completion opens it.
        quests.Skip(1).ToList().ForEach(Complete);
        Assert.False(AchievementUtils.CanClaimBigQuest(Hero, DailyQuest, Tables));
        Complete(quests[0]);
        var soul = Hero.GetSoul();
        var due = quests.Sum(quest => quest.RewardQuantity) + AchievementUtils.GetBigRewards(DailyQuest, Tables)[0].Quantity();

        Binder.GetInstance<ClaimAllAchievementSignal>().Dispatch(DailyQuest);
        // Claim-all has already taken the chest, so this second request must add nothing. The
        // chest counts as one claim, which makes the total the number of quests plus one.
        Binder.GetInstance<ClaimBigQuestSignal>().Dispatch(DailyQuest);
        Assert.Equal((soul + due, quests.Count + 1), (Hero.GetSoul(), data.GetTotalAchievement(DailyQuest)));

        // Until the renewal has run, yesterday's quests must not open today's chest.
        SkipDay();
        Assert.False(AchievementUtils.CanClaimBigQuest(Hero, DailyQuest, Tables));
        Binder.GetInstance<OnThroughNewDaySignal>().Dispatch();
        Assert.Equal((0, quests.Count), AchievementUtils.GetDateTimeQuestProgress(Hero, DailyQuest, Tables));
        Assert.Equal(1, Logic.GetProgress(Items(WeeklyQuest, MetricName.LOGIN)[0]));
        // The quests are completed again but not claimed. The chest pays on completion alone,
        // raises the total by one more, and leaves each quest claimable.
        quests.ForEach(Complete);
        soul = Hero.GetSoul();
        Binder.GetInstance<ClaimBigQuestSignal>().Dispatch(DailyQuest);
        Assert.Equal(soul + AchievementUtils.GetBigRewards(DailyQuest, Tables)[0].Quantity(), Hero.GetSoul());
        Assert.Equal(quests.Count + 2, data.GetTotalAchievement(DailyQuest));
        Assert.All(quests, quest => Assert.True(AchievementUtils.IsCanClaim(quest, Hero, Logic)));
        Assert.Empty(Problems);
    }

    [Fact]
    public void Reports_reach_the_pass_and_the_running_events_a_frame_later()
    {
        var pass = Tables.GetConfig<BattlePassConfig>();
        var row = pass.FindItemWithId(pass.GetAllDailyQuest()[0])!;
        var quest = new BattlePassQuestProgress(row.Id, 0, row.Count);
        var now = TimeUtils.CurrentUtcTimeInSecond();
        // The season is open for 100 seconds around a single quest that starts at 0, so the 3 read
        // later can only come from the report.
        Hero.battlePass.NewSeason(now, now + 100, 1, [quest], []);
        // Only the first challenge can count: the second wants map 6 while the report says 5, and
        // the third ends exactly now, which already counts as over.
        RecurringEventChallengeServerData[] challenges =
        [
            Join("running", now + 100, "5"),
            Join("other map", now + 100, "6"),
            Join("ended", now, "5"),
        ];
        Binder.Inject(new InitListenersQuestLogicCommand()).Execute();

        // The row's own cookies satisfy the pass quest, and the added map id satisfies the
        // challenge on map 5.
        Logic.UpdateMetric((MetricName)row.MetricId, 3, [.. row.RequiredCookies(), new(CookieName.MapId, "5")]);
        Assert.Equal(0, quest.GetProgressValue());
        Run.Step();
        Assert.Equal(3, quest.GetProgressValue());
        Assert.Equal([3, 0, 0], challenges.Select(challenge => challenge.currentProgress));

        // Returns the same object that is stored in the hero's event data, so its progress can be
        // read directly after the report.
        RecurringEventChallengeServerData Join(string id, int end, string map)
        {
            var challenge = new RecurringEventChallengeServerData { metricId = row.MetricId, finalCookies = [new(CookieName.MapId, map)] };
            Hero.GetRecurringEventLocalData().listEventProgressData[id] = new() { eventEndAt = end, listChallengDataConfig = [challenge] };
            return challenge;
        }
    }
}
