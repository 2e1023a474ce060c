/*
 * Plays the boss trial from the lobby into battle over the local backend and checks what becomes
 * of keys, progress and rewards. A test begins with Open, which prepares the hero, enters the
 * lobby and joins the trial; it then presses buttons or dispatches signals and steps the game
 * until the result shows. Faults set on LocalFunctions make a server call fail or answer late.
 * Hero holds the client's counts and LocalFunctions the server's, so several tests let the two
 * drift apart and check how they meet again.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class BossTrialTests : LobbyRun
{
    /// <summary>
    /// Has to exceed WaitResponseManager.TIMEOUT + 1, because the tests let the wait run out first
    /// and expect the reply only later. Two calls of Pass, with TIMEOUT + 1 and 20 - TIMEOUT, add
    /// up to 21 seconds, one more than the delay.
    /// </summary>
    private const float LateSeconds = 20;

    private BossModeData Trial => Hero.newBossModeData;
    private static NewBossModeConfig Table => Binder.GetInstance<ConfigManager>().GetConfig<NewBossModeConfig>();

    [Fact]
    public void A_key_enters_the_chosen_difficulty_and_a_win_opens_the_next_level_and_pays_double()
    {
        Open(nodesWon: 110);
        // The test never picks a difficulty, yet its battles run on Hard: with Normal cleared on
        // each level, Hard of level 1 is the next one to play.
        foreach (var level in Enumerable.Range(1, NewBossModeUtils.MAX_LEVEL))
            NewBossModeUtils.ClearLevel(Trial, Trial.GetProgress(level, Difficulty.Normal) ?? Trial.NewProgress(level, Difficulty.Normal));
        // Taking the trial from the bonus list is what doubles the reward of the win below. The
        // same value later names the essence type to look up.
        var doubled = NewBossModeStaticDataManager.PickedTrial = NewBossModeStaticDataManager.TrialBonusList[0];
        Binder.GetInstance<ShowNewBossModeSelectLevelPopupSignal>().Dispatch();
        StepUntilShown<NewBossModeSelectLevelPopup>();

        // The refused call must leave three keys and record no try. The second Start goes through
        // and takes one key, 3 to 2.
        LocalFunctions.Current.Faults.Refuse("newBossMode-consumeTicket", ErrorCode.INSUFFICIENT_KEYS);
        Start();
        Assert.Equal((3, 0), (Trial.ticket, Trial.GetProgress(1, Difficulty.Hard)!.tryCount));
        Start();
        StepUntilShown<BattleUIView>();
        Step(120);
        Assert.Equal((2, Difficulty.Hard), (Trial.ticket, Binder.GetInstance<DungeonId>().Difficulty));

        var hero = Binder.GetInstance<DungeonLogicBehaviour>().LiveHero!;
        var body = hero.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;
        // The win switches the hero's collider off at once. Sixty steps later the hero must still
        // be grounded, so losing the collider may not make it fall.
        Binder.GetInstance<OnBossModeWinSignal>().Dispatch(Binder.GetInstance<DungeonId>());
        Assert.False(body.Get<Collider>()!.Enabled);
        Step(60);
        Assert.True(hero.GetComponent<MovementComponent>()!.IsGrounded);
        var essence = Hero.inventoryData.GetEquipmentEssenceCollectData(new((EquipmentEssenceType)doubled, Rarity.Common));
        Assert.Equal(2 * Table.GetLevelInfo(1, Difficulty.Hard).RewardQuantities[0], essence.Quantity);
        Assert.NotNull(Trial.GetProgress(2, Difficulty.Hard));

        Click("btn_exit");
        StepUntilShown<NewBossModeSelectLevelPopup>();
        // No level is picked here: the win itself has to move the choice on to level 2.
        Start();
        Assert.Equal((2, Difficulty.Hard), (Trial.lastLevelEnter, Trial.lastDifficultyEnter));
        AssertNoErrors();
    }

    [Fact]
    public void A_retry_costs_a_key_and_a_late_reply_leaves_it_for_the_next_battle()
    {
        Open();
        Click("btnGo");
        Start();
        Lose();
        Click("btn_retry");
        StepUntil(() => !IsShown("btn_retry"));
        Lose();
        // Three keys less the start and the first retry leave one, with two tries and two losses
        // on record.
        Assert.Equal(
            (1, 2, 2),
            (Trial.ticket, Trial.GetProgress(1, Difficulty.Normal)!.tryCount, Trial.GetProgress(1, Difficulty.Normal)!.loseCount)
        );

        // This retry times out, the player leaves, and the reply comes in while the level popup is
        // open.
        LocalFunctions.Current.Faults.Delay("newBossMode-consumeTicket", LateSeconds);
        Click("btn_retry");
        Pass(WaitResponseManager.TIMEOUT + 1);
        Click("btn_exit");
        StepUntilShown<NewBossModeSelectLevelPopup>();
        Pass(LateSeconds - WaitResponseManager.TIMEOUT);

        ((LocalAds)Service.Get<PlatformServices>()!.Ads!).BreakSeconds = 0;
        // The video adds a key to the one left before the late retry, which would make 2. Ending
        // with 1 means that the two late calls cost one key together, and the last reply must not
        // open a battle once the popup is closed.
        Binder.GetInstance<BuyBossModeEntryKeySignal>().Dispatch(new(1, ResourcesType.Ads));
        StepUntil(() => Trial.limitTicketCanViewAds == 2);
        LocalFunctions.Current.Faults.Delay("newBossMode-consumeTicket", LateSeconds);
        Start();
        Pass(WaitResponseManager.TIMEOUT + 1);
        Scenes.FindFirst<NewBossModeSelectLevelPopup>()!.BackPopup();
        Pass(LateSeconds - WaitResponseManager.TIMEOUT);
        Assert.Equal((1, false), (Trial.ticket, Shared<SceneLoader>().IsLoading || IsShown("btn_pause")));
        AssertNoErrors();
    }

    /// <summary>
    /// Three presses cost two keys. The first Start takes 3 to 2, the retry is booked by the server
    /// but times out on the client, and the next Start uses that booking. Client and server must
    /// then both count 1.
    /// </summary>
    [Fact]
    public void A_key_that_the_server_booked_without_a_reply_is_taken_off_once()
    {
        Open();
        Click("btnGo");
        Start();
        Lose();
        LocalFunctions.Current.Faults.Delay("newBossMode-consumeTicket", LateSeconds);
        Click("btn_retry");
        Pass(WaitResponseManager.TIMEOUT + 1);
        Click("btn_exit");
        StepUntilShown<NewBossModeSelectLevelPopup>();
        Start();
        Lose();
        Assert.Equal((1, 1), (Trial.ticket, LocalFunctions.Current.Tickets.Of(ServerAPI.UserId(Hero), ItemType.BossEntryKey).Count));
    }

    [Fact]
    public void Keys_cost_their_own_prices_and_end_with_the_days_allowance()
    {
        Hero.AddSoul(1000, AddReason.Developer);
        Open();
        var soul = Hero.GetSoul();
        LocalFunctions.Current.Faults.Refuse("newBossMode-buyTicket", ErrorCode.EXPIRED);
        // The first request is refused and costs nothing, the second buys one key, and the 5 asks
        // for more than the two still on sale. That makes 3 + 1 + 2 = 6 keys at three rising
        // positions in the price table, and the last request finds nothing to buy.
        foreach (var quantity in new[] { 1, 1, 5, 1 })
        {
            Binder.GetInstance<BuyBossModeEntryKeySignal>().Dispatch(new(quantity, ResourcesType.Soul));
            Step(5);
        }
        Assert.Equal((6, soul - Table.GetPrice(0) - Table.GetPrice(1) - Table.GetPrice(2)), (Trial.ticket, Hero.GetSoul()));
        // Joining again reads the server's numbers, so this shows that the server agrees.
        Join();
        Assert.Equal((6, 0), (Trial.ticket, Trial.limitTicketCanPurchase));
    }

    [Fact]
    public void Keys_are_sold_only_when_no_free_ones_wait_and_beside_the_time_until_the_next()
    {
        Open();
        // Joins the tower as well, since the second row counts and spends its keys.
        Binder.GetInstance<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY);
        Step(30);
        (Func<int> Count, Action Spend, Action Offer, Func<bool> IsOffered)[] kinds =
        [
            (
                () => Trial.ticket,
                SpendSeal,
                () => Binder.GetInstance<ShowBuyBossModeEntryKeyPopupSignal>().Dispatch(),
                IsOpen<BuyBossTicketPopup>
            ),
            (
                () => Hero.newBloodTowerData.ticket,
                () => Binder.GetInstance<ConsumeTicketBloodTowerSignal>().Dispatch(new(1, 1), new(1, _ => { })),
                () => Binder.GetInstance<ShowBuyBloodTowerKeyPopupSignal>().Dispatch(),
                IsOpen<BuyBloodTowerTicketPopup>
            ),
        ];
        foreach (var kind in kinds)
        {
            while (kind.Count() > 0)
            {
                kind.Spend();
                Step(10);
                // No battle follows the spent key, so the test closes the order itself. Doing it
                // for both modes spares the loop a case for each row.
                ServerOrder.CloseForBattle(Shared<MainCharacterData>(), DungeonMode.BossMode);
                ServerOrder.CloseForBattle(Shared<MainCharacterData>(), DungeonMode.BloodTowerMode);
            }
            ((TourClock)EngineRun.Settings.TimeProvider).Advance(TimeSpan.FromDays(1));
            // After the day has passed, the server has three free keys while the client still
            // counts 0. The first offer must fetch them and open nothing; only the second, with no
            // free ones waiting, opens the shop.
            foreach (var isOffered in new[] { false, true })
            {
                kind.Offer();
                Step(10);
                Assert.Equal((3, isOffered), (kind.Count(), kind.IsOffered()));
            }
            var untilFreeOnes = Shared<PopupManager>().GetLastShowPopup().Owner.GetInChildren<Countdown>()!.SecondsLeft;
            // One second either way leaves room for rounding and for the steps since the popup
            // opened.
            Assert.InRange(LocalFunctions.Current.Calendar.NextDayAt - LocalFunctions.Current.Calendar.Now - untilFreeOnes, -1, 1);
        }

        void SpendSeal() => Binder.GetInstance<ConsumeBossModeTicketSignal>().Dispatch(() => { }, ConsumeReason.InDungeon);

        static bool IsOpen<T>()
            where T : AbsPopup => Shared<PopupManager>().IsShowPopup<T>();
    }

    [Fact]
    public void Midnight_brings_free_keys_in_place_of_the_offer_of_more()
    {
        Open();
        // Spends on the server alone; the client learns of it from the Join, which therefore has
        // to come before the offer.
        LocalFunctions.Current.Tickets.Spend(ServerAPI.UserId(Hero), ItemType.BossEntryKey, 3);
        Join();
        Binder.GetInstance<ShowBuyBossModeEntryKeyPopupSignal>().Dispatch();
        StepUntilShown<BuyBossTicketPopup>();
        Assert.Equal(0, Trial.ticket);

        ((TourClock)EngineRun.Settings.TimeProvider).Advance(TimeSpan.FromDays(1));
        // Nothing is pressed after the clock moves: the new day has to bring the keys and close
        // the offer by itself, leaving the trial popup in place.
        StepUntil(() => Trial.ticket == 3);
        Step(10);
        Assert.Null(Scenes.FindFirst<BuyBossTicketPopup>());
        Assert.NotNull(Scenes.FindFirst<NewBossModeTrialPopup>());
    }

    [Fact]
    public void Only_a_new_season_clears_the_progress_and_its_start_reloads_the_lobby_once()
    {
        Open();
        Trial.NewProgress(1, Difficulty.Normal).SetClear();
        // The first join gets an empty answer and the second a real one from the same season.
        // Neither may be taken for a new season and wipe the progress.
        LocalFunctions.Current.Faults.Answer("newBossMode-joinSeason", "{}");
        Join();
        Join();
        Assert.NotNull(Trial.GetProgress(1, Difficulty.Normal));

        NewBossModeStaticDataManager.PickedTrial = 1;
        Binder.GetInstance<ShowNewBossModeSelectLevelPopupSignal>().Dispatch();
        StepUntilShown<NewBossModeSelectLevelPopup>();
        // Counting starts here, which leaves out the loads from entering the lobby. The season's
        // start causes one, and the Join after it must not add another.
        var loads = 0;
        Binder.GetInstance<LoadMainSceneSignal>().AddListener(() => loads++);
        ((TourClock)EngineRun.Settings.TimeProvider).Advance(TimeSpan.FromDays(Calendar.DaysPerSeason));
        Step(150);
        Join();
        Assert.Equal(1, loads);
        Assert.Null(Trial.GetProgress(1, Difficulty.Normal));
    }

    /// <summary>
    /// The hero is advanced before EnterLobby so that the lobby starts with the nodes already won.
    /// </summary>
    private void Open(int nodesWon = 20)
    {
        Lobbies.Advance(Hero, nodesWon);
        EnterLobby();
        Join();
    }

    /// <summary>
    /// Showing the trial popup is also what joins the season; the steps give the answer time to
    /// arrive.
    /// </summary>
    private void Join()
    {
        Binder.GetInstance<ShowNewBossModeTrialPopupSignal>().Dispatch(new());
        Step(30);
    }

    private void Start() => Click("btnStart");

    /// <summary>
    /// Waits until the button is visible and no scene is loading, then raises its click directly,
    /// without a pointer. The steps afterwards let the handlers take effect.
    /// </summary>
    private void Click(string name)
    {
        StepUntil(() => TowerClimb.IsShown(name) && !Shared<SceneLoader>().IsLoading);
        var button = Scenes.FindAll<Button>().First(each => each.IsActive && each.Owner.Name == name);
        button.Clicked.Raise(button.Owner);
        Step(5);
    }

    /// <summary>
    /// Advances by the longest frame allowed, which keeps the number of steps low. It can overshoot
    /// the requested time by up to one such frame.
    /// </summary>
    private void Pass(float seconds)
    {
        for (var end = Clock.ActiveTime + seconds; Clock.ActiveTime < end; )
            Game.Step(Clock.MaxFrameSeconds);
    }

    /// <summary>
    /// The hero is passed for both arguments of Kill, so no enemy has to land a hit. The battle
    /// screen must be up first, because EntityToControl is read right after.
    /// </summary>
    private void Lose()
    {
        StepUntilShown<BattleUIView>();
        var hero = Logic.instance!.EntityToControl!;
        DieSystem.Kill(hero, hero);
        StepUntilShown<DungeonLosePopup>();
    }
}
