/*
 * Lets time run over the player's midnight, the server's midnight and the end of the seasons, and
 * checks that unclaimed earnings arrive all the same. Each Feature knows how to earn something,
 * how to count what the hero has of it, and what the turn must add. PlayOver joins the events,
 * earns everything in a group, passes the hours through Spend and compares the counts with what
 * was due. The test runs the three groups one after another on one game, for each time zone and
 * each way of spending the time, so later groups build on the state that earlier ones left.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Plays every feature over its turn of day, week or season, wherever the player lives and whatever he does meanwhile.</summary>
public sealed class TurnTests : SavedGameRun
{
    /// <summary>
    /// The array is built once for all cases, so its entries hold functions that look up the
    /// present hero and server when called. For the daily gift the count is 1 while it can be
    /// claimed: claiming brings it to 0, and a due amount of 1 + 0 means that the turn has to make
    /// it claimable again.
    /// </summary>
    private static readonly Feature[] OverThePlayersMidnight =
    [
        new(
            "daily quests",
            () => Hero.soulData.GetValueFrom(AddReason.ClaimAchievementDailyQuest),
            () => Finish(AchievementTabType.DailyQuest),
            () =>
                Quests(AchievementTabType.DailyQuest).Sum(quest => quest.RewardQuantity)
                + AchievementUtils.GetBigRewards(AchievementTabType.DailyQuest, Tables).Sum(chest => chest.Quantity())
        ),
        new(
            "weekly quests whose chest alone was taken",
            () => Hero.GetVantleToken(),
            () =>
            {
                // All quests are finished but only the chest is claimed. The quests' own rewards
                // remain open, and a claimed chest must not make the turn skip them.
                Finish(AchievementTabType.WeeklyQuest);
                Get<ClaimBigQuestSignal>().Dispatch(AchievementTabType.WeeklyQuest);
            },
            () => Quests(AchievementTabType.WeeklyQuest).Sum(quest => quest.RewardQuantity)
        ),
        new("the daily gift", () => CanClaimGift ? 1 : 0, ClaimGift, () => 0),
    ];

    /// <summary>
    /// The quests are brought to their goal without being claimed, so their points can come only
    /// from the turn. The day counter needs nothing but the turn itself, hence its empty action.
    /// </summary>
    private static readonly Feature[] OverTheServersMidnight =
    [
        new(
            "quests of the season's pass",
            () => Hero.battlePass.Exp,
            () => Hero.battlePass.GetDailyQuests().ForEach(quest => quest.SetProgressValue(quest.MaxValue)),
            () => Pass.GetAllDailyQuest().Sum(id => Pass.FindItemWithId(id)!.Exp)
        ),
        new(
            "quests of the tower's pass",
            () => Hero.bloodTowerPass.Point,
            () => Hero.bloodTowerPass.GetAllQuests().ForEach(quest => quest.progress = quest.count),
            () => TowerPass.Quests.Sum(quest => quest.Exp)
        ),
        new("days of the first week", () => Week.totalDaysLoggedIn, () => { }, () => 1),
        new(
            "keys of the boss trial",
            () => Hero.newBossModeData.ticket,
            () =>
            {
                // Two keys are spent both on the server and in the hero's copy, so that the two
                // agree. With nothing further due, the count must return to its value from before,
                // which means that the turn refilled the keys.
                Server.Tickets.Spend(ServerAPI.UserId(Hero), ItemType.BossEntryKey, 2);
                Hero.newBossModeData.ticket -= 2;
            },
            () => 0
        ),
    ];

    private static readonly Feature[] OverTheSeasonsEnd =
    [
        new(
            "levels of the season's pass",
            () => Hero.soulData.GetValueFrom(AddReason.ClaimBattlePass),
            () =>
            {
                // Premium is unlocked first, since the expected sum takes the free and the premium
                // reward of each level.
                Hero.battlePass.SetUnlockPremium();
                Hero.battlePass.GetAllQuests().ForEach(quest => quest.ResetByNextDay());
                // Adds just the difference, so the pass stands at the points for level 10 whatever
                // the previous groups earned. The rewards of levels 1 to 10 are left unclaimed.
                Hero.battlePass.AddExp(Pass.FindExp(10) - Hero.battlePass.Exp);
            },
            () =>
                Enumerable
                    .Range(1, 10)
                    .SelectMany(level => new[] { Pass.FindFreeReward(level), Pass.FindPremiumReward(level) })
                    .SelectMany(row => row!.GetAllDatas())
                    .Where(entry => entry.ItemType == ItemType.Soul)
                    .Sum(entry => entry.Quantity)
        ),
        new(
            "levels of the tower's pass",
            () => Hero.soulData.GetValueFrom(AddReason.ClaimBloodTowerPass),
            () => Hero.bloodTowerPass.Point = TowerPass.GetExpRequire(10),
            () =>
                Enumerable
                    .Range(1, 10)
                    .SelectMany(level => TowerPass.GetRewards(level, PassType.Normal))
                    .Where(reward => reward.ItemType == ItemType.Soul)
                    .Sum(reward => reward.quantity)
        ),
        new(
            "a finished sweep of the tower",
            () => NewBloodTowerUtils.CanClaimSweep(TimeUtils.CurrentUtcTimeInSecond(), Hero) ? 1 : 0,
            () => NewBloodTowerUtils.SetTimeSweep(1, TimeUtils.CurrentUtcTimeInSecond() + 60, Hero),
            () => 1
        ),
        // The points of the first day's quests open the first chest, which alone holds Ruby Dust.
        new("quests and chests of the first week", () => CountMailed(ItemType.Blood, 20_000), PlayTheFirstWeek, () => 1),
        // The boards pay 6,000 Ruby Dust, two quests 5,000, and a chest that the quests open 5,000.
        new("quests and chests of the festival", () => CountMailed(ItemType.Blood, 16_000), PlayTheFestival, () => 1),
        new("gifts of the check-in", () => CountMailed(ItemType.StaminaKey, 20), () => { }, () => 1),
    ];

    /// <summary>
    /// Chooses the path through Spend: the game goes on running, is saved and entered again later,
    /// or runs with a different hero.
    /// </summary>
    public enum Meanwhile
    {
        Plays,
        IsAway,
        PlaysAnotherHero,
    }

    /// <summary>
    /// Three offsets times three ways of spending the time make nine cases. West of, at and east of
    /// UTC, the player's midnight falls before, on or after that of UTC.
    /// </summary>
    public static IEnumerable<object[]> Cases =>
        from hoursFromUtc in new[] { -8, 0, 9 }
        from meanwhile in Enum.GetValues<Meanwhile>()
        select new object[] { hoursFromUtc, meanwhile };

    private static LocalFunctions Server => LocalFunctions.Current;
    private static BattlePassConfig Pass => Tables.GetConfig<BattlePassConfig>();
    private static BloodTowerPassConfig TowerPass => Tables.GetConfig<BloodTowerPassConfig>();

    /// <summary>
    /// This is the server's record of the hero's first week, not the copy in the save.
    /// </summary>
    private static Event7DayProgressServer Week => Server.State.Of(FirstWeek.Section, ServerAPI.UserId(Hero));

    private static bool CanClaimGift => DailyLoginUtils.CanClaim(Hero, Tables, TimeUtils.CurrentServerTimeInSeconds());

    [Theory]
    [MemberData(nameof(Cases))]
    public void Nothing_that_was_earned_is_lost_when_a_day_or_a_season_turns(int hoursFromUtc, Meanwhile meanwhile)
    {
        // The offset has to be set before the game is entered, as all later local times depend on
        // it.
        DeviceClock.Travel(hoursFromUtc);
        Enter();
        Lobbies.Advance(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        Enter();
        // Brings the local time to 23:00, so the two hours of the first group end at 01:00 and
        // cross the player's midnight.
        PassHours(23 - Clock.LocalNow.TimeOfDay.TotalHours);
        PlayOver(OverThePlayersMidnight, hours: 2, meanwhile);
        // The player's new day must offer the gift before the server's turn is played.
        Assert.True(CanClaimGift);
        // A full day contains exactly one midnight of any clock, so the server's is crossed once
        // whatever the player's offset.
        PlayOver(OverTheServersMidnight, hours: 24, meanwhile);
        PlayOver(OverTheSeasonsEnd, hours: 28 * 24, meanwhile);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    private static List<AchievementItem> Quests(AchievementTabType tab) => AchievementUtils.GetAllAchievement(Tables, tab);

    private static void Finish(AchievementTabType tab) => Quests(tab).ForEach(Finish);

    /// <summary>
    /// Reports the quest's whole count to AchievementLogic in one go, as if the hero had just done
    /// it. The reward stays unclaimed.
    /// </summary>
    private static void Finish(AchievementItem quest) =>
        Get<AchievementLogic>().UpdateMetric((MetricName)quest.MetricId, quest.Count, quest.RequiredCookies());

    /// <summary>
    /// Checks the state on both sides, so a gift that was already taken, or one that stays
    /// claimable, fails here and not as a wrong count later.
    /// </summary>
    private static void ClaimGift()
    {
        Assert.True(CanClaimGift);
        Hero.dailyLoginData2.SetLastTimeClaim(TimeUtils.CurrentServerTimeInSeconds());
        Get<ClaimRewardSignal>().Dispatch(DailyLoginUtils.Today(Hero), false);
        Assert.False(CanClaimGift);
    }

    private static void PlayTheFirstWeek()
    {
        foreach (var quest in Tables.GetConfig<Event7DayConfig>().GetEventsInDay(1))
            Finish(Tables.GetConfig<AchievementConfig>().GetAchievementItem(quest.QuestId));
    }

    private static void PlayTheFestival()
    {
        // Takes the festival's quests from the hero's local data under his own event id. Open has
        // to join the festival first.
        var quests = Hero.GetRecurringEventLocalData()
            .listEventProgressData[Server.Family<Festival>().EventIdOf(ServerAPI.UserId(Hero))]
            .listChallengDataConfig!;
        // Only the first day's quests are completed; the amount looked for in the mail is the sum
        // that these lead to.
        foreach (var quest in quests.Where(quest => quest.day == 1))
            RecurringEventUtils.UpdateChallengeProgress(Hero, quest.metricId, quest.totalProgress, []);
        Get<ShowMainScenePopupSignal>().Dispatch();
    }

    /// <summary>
    /// Asks the server's mailbox function for the first 50 mails and counts rewards with this very
    /// type and amount. The due count rises by 1, so a reward mailed twice, or with another amount,
    /// fails just like a missing one.
    /// </summary>
    private static int CountMailed(ItemType type, int amount)
    {
        var mails = Server
            .Family<Mailbox>()
            .Functions["mailbox-listMailbox"](
                new(
                    new()
                    {
                        ["userId"] = ServerAPI.UserId(Hero),
                        ["page"] = 1,
                        ["limit"] = 50,
                    }
                )
            );
        return ((MailBoxData)mails)
            .mailbox!.SelectMany(mail => mail.rewards!)
            .Count(reward => reward.type == $"{type}" && reward.amount == amount);
    }

    private void PlayOver(Feature[] features, double hours, Meanwhile meanwhile)
    {
        Open();
        List<(string, long)> due = [];
        foreach (var feature in features)
        {
            // Counted right before its own action, so that whatever an earlier feature added to
            // the same count is already included.
            var before = feature.Count();
            feature.Earn();
            CloseRewards();
            // Worth is evaluated after earning and before the time passes, while the quests and
            // levels of the old day or season are still in place.
            due.Add((feature.Name, before + feature.Worth()));
        }
        Spend(hours, meanwhile);
        // Names are compared along with the counts, so a failure tells which feature lost or
        // doubled something.
        Assert.Equal(due, features.Select(feature => (feature.Name, feature.Count())));
        AssertThatTheDotsAreRight();
    }

    private void AssertThatTheDotsAreRight()
    {
        Get<ShowMainScenePopupSignal>().Dispatch();
        // Gives the icons in the lobby time to refresh before they are read.
        Step(1.2);
        var tower = new BloodTowerPass(Hero, Tables);
        // The first tuple derives from the data whether there is something to claim, the second
        // reads the dots on screen. Both list gift, season's pass, tower and achievements in this
        // order, which must stay the same. A sweep under way lights the tower's dot even without a
        // reward.
        Assert.Equal(
            (
                CanClaimGift,
                Hero.battlePass.IsRunning
                    && (BattlePassUtils.HasQuestToClaim(Hero.battlePass) || BattlePassUtils.HasRewardToClaim(Hero.battlePass, Pass)),
                tower.HasQuestToClaim || tower.HasRewardToClaim || Hero.newBloodTowerData.isSweeping,
                AchievementUtils.HasAchievementCanClaimReward(Hero, Get<AchievementLogic>(), Tables)
            ),
            (
                IsLit<MainSceneDailyRewardIconNotify>(),
                IsLit<BattlePassIconNotify>(),
                IsLit<MainSceneChallengeIconNotify>(),
                IsLit<MainSceneAchievementIconNotify>()
            )
        );

        static bool IsLit<T>()
            where T : AbsIconNotify => Scenes.FindFirst<T>()!.Owner.FindDeepChild("icon_notify")!.Active;
    }

    private void Spend(double hours, Meanwhile meanwhile)
    {
        Step(0.1);
        // Remembered now, because Hero means the other hero once Play has switched.
        var character = Hero.groupId.ToCharacter();
        if (meanwhile == Meanwhile.IsAway)
        {
            // Writes at once, as an ordinary save request waits and the player leaves without
            // waiting.
            Shared<SaveAndLoadController>().ForceSave();
            PassHours(hours);
            Enter();
            return;
        }
        if (meanwhile == Meanwhile.PlaysAnotherHero)
            Play(Character.Zoriv);
        PassHours(hours);
        Step(1.2);
        // Returns to the first hero before the caller counts, since the features read whoever is
        // current. His rewards must have come although another one was played during the turn.
        if (meanwhile == Meanwhile.PlaysAnotherHero)
            Play(character);
    }

    private void Play(Character character)
    {
        // The other hero is made on the first visit and advanced as far as the first one, so the
        // same features are open to him. Later visits find him in the save.
        if (UserDataUtils.GetMainCharacterData(Player, character) == null)
        {
            var hero = UserDataUtils.CreateCharacter(character.ToInt(), 1, Tables);
            Lobbies.Advance(hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
            Player.AddNewChar(hero);
        }
        Get<PlayGameWithCharacterSignal>().Dispatch(character);
        // Both conditions are needed: the popup has to be visible and the scene loader has to have
        // finished.
        StepUntil(() => IsShown<MainScenePopup>() && !Shared<SceneLoader>().IsLoading);
        Step(0.1);
    }

    /// <summary>Joins the seasons, the festival and the first week.</summary>
    private void Open()
    {
        CloseRewards();
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY);
        // Joins the first week by sending the request itself, with quests and treasures from the
        // tables. PlayOver calls this method before every group, so each join also runs when the
        // hero has already joined.
        ServerRequest.Background.Send(
            Event7DayAPI.InitProgress(Hero, Event7DayUtils.InitQuestFromConfig(Tables), Event7DayUtils.InitTreasureFromConfig(Tables))
        );
        Get<ShowRecurringPopupSignal>().Dispatch(new() { eventId = Server.Family<Festival>().EventIdOf(ServerAPI.UserId(Hero)) }, _ => { });
        Step(0.3);
        // It leads back to the pass.
        Shared<PopupManager>().GetPopupShow<PanelBattlePassPopup>()?.Hide();
        Step(0.3);
    }

    /// <param name="Count">What the hero has from it.</param>
    /// <param name="Worth">What must have been added to it after the turn, apart from what was claimed before.</param>
    private sealed record Feature(string Name, Func<long> Count, Action Earn, Func<int> Worth);
}
