/*
 * Moves a saved game over midnight, over a season's end or back in time, and checks what is
 * refilled, reset, paid and shown. Wait is the usual way to do so: it passes hours and then a
 * little more than a second of frames in which the game can notice the new day. Rewards paid by
 * the change go through SettledRewards, which keeps them with the hero until a window has shown
 * them. Enter starts the game and can be called again to go on from the save.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>What a hero keeps when the day or the season changes in a saved game.</summary>
public sealed class DayChangeTests : SavedGameRun
{
    /// <summary>
    /// The surplus of 50 has to outlast the first midnight. Then a full set is used up 0.1 hours
    /// before the next one, and the 50 that are left are raised to the maximum.
    /// </summary>
    [Fact]
    public void Midnight_refills_the_lanterns_and_keeps_a_surplus()
    {
        Enter();
        var lanterns = Hero.StaminaKeyData;
        lanterns.SetCurrentKey(lanterns.MaxKey + 50);
        Wait(hours: 14);
        Assert.Equal(lanterns.MaxKey + 50, (int)lanterns.CurrentKeyNow());
        Wait(hours: 23.9);
        lanterns.ConsumeKey(lanterns.MaxKey);
        Wait(hours: 0.2);
        Assert.Equal(lanterns.MaxKey, (int)lanterns.CurrentKeyNow());
    }

    [Fact]
    public void The_open_window_of_Lanterns_shows_the_new_days_price()
    {
        Enter();
        Hero.AddSoul(1000, AddReason.Developer);
        Get<ShowBuyStaminaKeyPopupSignal>().Dispatch();
        Step(0.1);
        var first = Texts();
        Get<BuyStaminaKeySignal>().Dispatch(new(0, ResourcesType.Soul));
        // The bought lanterns open a reward window, which has to go before the texts of the window
        // behind it are compared.
        CloseRewards();
        Assert.NotEqual(first, Texts());
        Wait(hours: 24);
        // The window was never closed, so it has to renew its price by itself when the day turns.
        Assert.Equal(first, Texts());

        static string[] Texts() => [.. Scenes.FindFirst<BuyStaminaKeyPopup>()!.Owner.GetAllInChildren<Label>().Select(label => label.Text)];
    }

    [Fact]
    public void A_clock_that_goes_back_over_midnight_begins_no_day_twice()
    {
        Enter();
        Wait(hours: 14);
        Hero.staminaData.AddNumPurchased(forAds: false);
        // Goes back over the midnight just passed and then over it again. The purchase made in
        // between must still be counted, as a second reset would set it to 0.
        Wait(hours: -1);
        Wait(hours: 1);
        Assert.Equal(1, Hero.staminaData.numBuy);

        // A date that was far ahead must not block the days until then.
        Wait(hours: 24 * 365);
        Wait(hours: -24 * 365);
        Hero.staminaData.AddNumPurchased(forAds: false);
        // The hero has already seen a date a year later than this one. The next ordinary midnight
        // must reset his purchases all the same.
        Wait(hours: 24);
        Assert.Equal(0, Hero.staminaData.numBuy);
    }

    [Fact]
    public void Each_hero_who_is_played_on_a_day_counts_one_login()
    {
        Enter();
        var first = Hero;
        Lobbies.Win(first, 1);
        var second = UserDataUtils.CreateCharacter(Character.Zoriv.ToInt(), 1, Tables);
        Lobbies.Win(second, 1);
        Player.AddNewChar(second);
        Wait(hours: 24);

        // Zoriv is chosen twice on the same day and still gets one login. The first hero has two,
        // from the day of the start and the day after.
        foreach (var character in new[] { Character.Zoriv, Character.Davoziv, Character.Zoriv })
        {
            Get<PlayGameWithCharacterSignal>().Dispatch(character);
            StepUntil(() => !Shared<SceneLoader>().IsLoading);
        }
        Assert.Equal((2, 1), (Logins(first), Logins(second)));
    }

    [Fact]
    public void Midnight_offers_the_days_videos_again()
    {
        string[] counters =
        [
            "adCountShopSupply",
            "adCountShopAeon",
            "adCountShopFeaturedEQM",
            "adCountShopFeaturedWeapon",
            "adCountFreeWeapon",
            "adCountFreeArmor",
            "adCountFreeAccessory",
            "adCountBossKey",
            "adCountResurrect",
            "adCountVantleTicket",
            "adCountBloodBonus",
            "adCountDailyReward",
            "adCountInstantClearMap",
            "adCountRaidBloodTower",
        ];
        Enter();
        // Each counter is set to a used state first, as an untouched one would read 0 without any
        // reset.
        Array.ForEach(counters, counter => Preferences.Set(counter, 2));
        Wait(hours: 24);
        // Filters instead of comparing one by one, so a failure names the counters that were
        // forgotten.
        Assert.Empty(counters.Where(counter => Preferences.GetInt(counter) != 0));
    }

    /// <summary>
    /// Plays once on each of two days, and on the second before the passes are opened. A sum of 2
    /// would mean that yesterday's progress was kept, and 0 that opening the pass wiped today's.
    /// </summary>
    [Fact]
    public void Play_before_the_days_first_opening_counts_for_both_passes()
    {
        Enter();
        OpenPasses();
        Play();
        Wait(hours: 24);
        Play();
        OpenPasses();
        var sweeps = Hero.bloodTowerPass.GetAllQuests(PassQuestType.RaidBloodTower)[0].progress;
        Assert.Equal((1, 1), (Hero.battlePass.GetDailyQuests().Sum(quest => quest.GetProgressValue()), sweeps));

        // Moves one quest in each pass: the first daily quest of the battle pass by its metric,
        // and the raid quest of the tower's pass by its trigger.
        static void Play()
        {
            var pass = Tables.GetConfig<BattlePassConfig>();
            var quest = pass.FindItemWithId(pass.GetAllDailyQuest()[0])!;
            Get<AchievementLogic>().UpdateMetric((MetricName)quest.MetricId, 1, quest.RequiredCookies());
            BloodTowerPassQuestFactory.Trigger(Hero, PassQuestType.RaidBloodTower, new BloodTowerPassRaidParameter());
        }
    }

    [Fact]
    public void What_midnight_pays_behind_the_loading_screen_is_shown_after_it()
    {
        Enter();
        FinishDailyQuests();
        Get<LoadMainSceneSignal>().Dispatch();
        // The lobby is already built here but still covered, which is when a window could open
        // unseen.
        StepUntil(() => Shared<SceneLoader>().IsLoading && IsShown<MainScenePopup>());
        PassHours(24);
        // The signal is sent by hand, because Wait would step on for more than a second and might
        // end the loading.
        Get<OnThroughNewDaySignal>().Dispatch();
        Assert.Equal((true, false), (Shared<SceneLoader>().IsLoading, IsShown<AllRewardPopup>()));

        StepUntil(IsShown<AllRewardPopup>);
        Assert.False(Shared<SceneLoader>().IsLoading);
        // Nothing may be left waiting, or the same rewards would be shown again on the next visit.
        Assert.False(SettledRewards.AreWaiting(Hero));
    }

    [Fact]
    public void What_midnight_pays_waits_until_an_open_reward_was_seen()
    {
        Enter();
        Get<AddRewardFromItemInfoSignal>().Dispatch(new(new SoulRewardLogic(1), () => { }, showPopup: true, AddReason.Developer));
        Step(0.5);
        SettledRewards.Pay([new SoulRewardLogic(2)], AddReason.ClaimBattlePass, Hero, GameContext.Latest.InjectionBinder);
        // Asks for the settled rewards while the first window is still open. They have to wait for
        // it and then come without being asked for again.
        Get<ShowSettledRewardsSignal>().Dispatch(new());
        Step(1);
        Assert.False(IsShown<AllRewardPopup>());
        CloseRewards();
        StepUntil(IsShown<AllRewardPopup>);
    }

    [Fact]
    public void What_midnight_pays_outside_the_lobby_is_shown_even_after_a_restart()
    {
        Enter();
        // Completes a daily quest and leaves its reward unclaimed, so that midnight has something
        // to pay.
        Get<AchievementLogic>().UpdateMetric(MetricName.OPEN_A_SHOPCARD, 1);
        Get<ShowInventoryPopupSignal>().Dispatch(new(InventoryTab.Equipment));
        Wait(hours: 24);
        Assert.False(IsShown<AllRewardPopup>());
        // The reward is paid but not yet seen, and this has to be in the save, as the game is
        // entered anew below.
        Assert.True(SettledRewards.AreWaiting(Hero));

        Enter();
        StepUntil(IsShown<AllRewardPopup>);
        Assert.False(SettledRewards.AreWaiting(Hero));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    /// <summary>What a class is missing for is paid all the same, but its window would leave it out.</summary>
    [Fact]
    public void The_save_can_keep_whatever_a_turn_of_day_pays()
    {
        Enter();
        var (battlePass, hero) = (Tables.GetConfig<BattlePassConfig>(), Hero);
        hero.battlePass.SetUnlockPremium();
        // Enough to reach the highest level, while half of the largest int leaves room for adding
        // it to what the hero has.
        hero.battlePass.AddExp(int.MaxValue / 2);
        var tower = new BloodTowerPass(hero, Tables);
        List<AbsRewardLogic> rewards =
        [
            .. from track in Enum.GetValues<PassType>()
            from level in Enumerable.Range(1, tower.MaxLevel)
            from reward in tower.RewardsOf(tower.Table.GetRewards(level, track))
            select reward,
            .. BattlePassUtils.TakeRewards(hero, Tables),
            .. Enum.GetValues<AchievementTabType>().SelectMany(tab => AchievementUtils.GetBigRewards(tab, Tables)),
            .. Enum.GetValues<AchievementTabType>()
                .SelectMany(tab => AchievementUtils.GetAllAchievement(Tables, tab))
                .Select(item => AchievementUtils.GetReward(item, Tables))
                .OfType<AbsRewardLogic>(),
            .. Tables.GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts().SelectMany(each => each.RewardReceiveEachDay()),
        ];
        // Guards against a list that is empty or nearly so, with which the equal counts below
        // would prove little.
        Assert.True(rewards.Count > 50);
        SettledRewards.Pay(rewards, AddReason.ClaimBattlePass, hero, GameContext.Latest.InjectionBinder);
        // A reward that the save cannot hold would be missing from this list.
        Assert.Equal(rewards.Count, hero.unseenRewards.Count);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    /// <summary>
    /// The floor is won in one season, and the passes are opened only after 40 days. The first
    /// opening has to pay for it and the second must add nothing to the sum.
    /// </summary>
    [Fact]
    public void A_floor_that_was_cleared_in_the_last_season_is_still_paid()
    {
        Enter();
        OpenPasses();
        NewBloodTowerUtils.WinRoom(Hero, new(1, NewBloodTowerUtils.LAST_ROOM_OF_FLOOR), healthLeft: 1, Tables);
        Wait(hours: 24 * 40);
        OpenPasses();
        OpenPasses();
        Assert.Equal(35, Hero.soulData.GetValueFrom(AddReason.BloodTowerClearFloor));
    }

    [Fact]
    public void A_quests_festival_tokens_are_earned_at_once_and_shown_with_its_reward()
    {
        Enter();
        var festival = LocalFunctions.Current.Family<Festival>().EventIdOf(ServerAPI.UserId(Hero));
        Get<ShowRecurringPopupSignal>().Dispatch(new() { eventId = festival }, _ => { });
        Step(0.3);
        Get<AchievementLogic>().UpdateMetric(MetricName.OPEN_A_SHOPCARD, 1);
        Get<ClaimAllAchievementSignal>().Dispatch(AchievementTabType.DailyQuest);

        // No frame has passed since the claim, so the tokens were added locally and not by a
        // server's reply.
        Assert.True(Hero.GetRecurringEventLocalData().listEventProgressData[festival].localChangeTokenEventToken > 0);
        var window = Scenes.FindFirst<RewardPopup>()!;
        // One view is for the quest's own reward and one for the tokens. Hiding the window must
        // not bring up a second one for them.
        Assert.Equal(2, window.Owner.GetAllInChildren<ItemView>().Count);
        window.Hide();
        Assert.False(IsShown<RewardPopup>());
    }

    private static void FinishDailyQuests()
    {
        foreach (var quest in AchievementUtils.GetAllAchievement(Tables, AchievementTabType.DailyQuest))
            Get<AchievementLogic>().UpdateMetric((MetricName)quest.MetricId, quest.Count, quest.RequiredCookies());
    }

    /// <summary>
    /// Reads the weekly login quest, so that the count can span both days of the test.
    /// </summary>
    private static int Logins(MainCharacterData hero)
    {
        var quest = AchievementUtils
            .GetAllAchievement(Tables, AchievementTabType.WeeklyQuest)
            .Find(item => item.MetricId == (int)MetricName.LOGIN)!;
        return hero.achievementData.weeklyProgress.Find(progress => progress.PropertyId == quest.Id)!.GetProgressValue();
    }

    /// <summary>
    /// The step before the leap lets the game handle what the test has just done while it is still
    /// the old day.
    /// </summary>
    private void Wait(double hours)
    {
        Game.Step();
        PassHours(hours);
        Step(1.2);
    }

    private void OpenPasses()
    {
        Game.Step();
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY);
        Step(0.3);
    }
}
