/*
 * Drives the game's client against a simulated server and checks that whatever is bought, claimed
 * or paid for a battle comes once and is charged once, however the reply goes astray. The tests
 * share a pattern: a fault is set on the server for one function name, a signal starts the order,
 * game time is passed by hand, and often Restart stands for a killed game. Orders still without an
 * outcome are kept in Hero.openOrders, which a later run settles from its save. EnterLobby must
 * come first in each test, and ResetServer makes the cases of a loop independent of one another.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Everything that is bought or claimed on the server comes exactly once, and costs its price only then.</summary>
public sealed class ServerOrderTests : OnlineGame
{
    /// <summary>
    /// Two seconds beyond the client's own timeout, so that a reply delayed by this much finds the
    /// request already given up.
    /// </summary>
    private const float LateSeconds = WaitResponseManager.TIMEOUT + 2;

    /// <summary>With what buys it, how many the hero has, and its first price.</summary>
    private static readonly Dictionary<string, (Action Buy, Func<int> Count, Func<int> Price)> Purchases = new()
    {
        ["newArena-buyTicket"] = (
            () => Latest<BuyArenaTagSignal>().Dispatch(new(1, _ => { }), ResourcesType.Soul),
            () => Server.Tickets.Of(UserId, ItemType.ArenaTag).Count,
            () => NewArenaUtils.GetNextTicketPrice(Latest<ConfigManager>())
        ),
        ["newBossMode-buyTicket"] = (
            () => Latest<BuyBossModeEntryKeySignal>().Dispatch(new(1, ResourcesType.Soul)),
            () => Server.Tickets.Of(UserId, ItemType.BossEntryKey).Count,
            () => NewBossModeUtils.GetPricePurchaseOfTicket(1, Hero, Latest<ConfigManager>())
        ),
        ["newBloodTower-buyTicket"] = (
            () => Latest<BuyTicketBloodTowerSignal>().Dispatch(new(1, _ => { }), ResourcesType.Soul),
            () => Server.Tickets.Of(UserId, ItemType.BloodTowerTicket).Count,
            () => NewBloodTowerUtils.GetTicketPrice(Hero, Latest<ConfigManager>())
        ),
        ["firstSevenDaysEvent-claimBundle"] = (
            () => Latest<BuyEvent7DayHotDealSignal>().Dispatch(Deal),
            () => Hero.potionData.GetPotion(new(PotionType.Health, 1)) / 5,
            () => Deal.SoulPrice
        ),
        ["mailbox-claimAllReward"] = (ClaimMail, () => Hero.GetNectar(), () => 0),
    };

    /// <summary>
    /// The keys are the server's function names, so one string both picks the purchase and tells
    /// the server which call to spoil.
    /// </summary>
    public static TheoryData<string> Functions => [.. Purchases.Keys];

    /// <summary>
    /// Read anew at each use, because the tables can only be reached once a game has been started.
    /// </summary>
    private static Event7DayConfig.EventDailyDeal Deal => Latest<ConfigManager>().GetConfig<Event7DayConfig>().GetEventDeals(1)[0];

    private static Action Nothing => () => { };

    /// <summary>
    /// Each purchase runs through all cases in one game. Only a refusal or a missing connection may
    /// leave the hero without the goods and with his price. In the other cases the order has to be
    /// settled by waiting, by playing on or in the next run.
    /// </summary>
    [Theory]
    [MemberData(nameof(Functions))]
    public void An_order_is_paid_once_with_its_goods_whatever_becomes_of_the_reply(string function)
    {
        var (buy, count, priceOf) = Purchases[function];
        EnterLobby();
        // The flag at the end of each case tells whether the goods must arrive. A call that never
        // reached the server counts as bought too, since the order stays open and has to be sent
        // again.
        var faults = Server.Faults;
        (string Name, Action Before, Action Meanwhile, bool IsBought)[] cases =
        [
            ("refused", () => faults.Refuse(function, ErrorCode.INVALID_ITEM), Nothing, false),
            ("offline", () => Server.IsReachable = false, Nothing, false),
            ("late", () => faults.Delay(function, LateSeconds), SpendAll, true),
            ("never sent", () => faults.Silence(function), Nothing, true),
            ("never answered", () => faults.LoseReply(function), Nothing, true),
            ("garbled", () => faults.Answer(function, "\"<html>\""), Nothing, true),
            ("another hero", () => faults.Delay(function, 3), PlayAnotherHero, true),
            ("restarted", () => faults.Delay(function, 3), Restart, true),
            ("restarted unsent", () => faults.Silence(function), Restart, true),
        ];
        foreach (var (name, before, meanwhile, isBought) in cases)
        {
            // Puts the first price and a free purchase back before priceOf and count are read.
            // Otherwise a case would inherit the daily limit or the unclaimed letter of the one
            // before.
            ResetServer();
            var (price, owned) = (priceOf(), count());
            // The purse is emptied and filled with exactly one price, so that a second charge, a
            // missing charge or a wrong refund changes the final sum.
            Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyShop);
            Hero.AddSoul(price, AddReason.Developer);
            before();
            buy();
            // The price leaves the purse as the order is placed, before any reply. Without a
            // connection no order begins and the price stays. The name stands on both sides only
            // to show in a failure which case it was.
            Assert.Equal((name, Server.IsReachable ? 0 : price), (name, Hero.GetSoul()));
            Server.IsReachable = true;
            // Gives the request time to leave or fail, while a reply delayed by three seconds or
            // more is still on its way when the meanwhile step runs.
            Pass(0.3);
            meanwhile();
            // Together with the 0.3 seconds above this outlasts both the client's timeout and the
            // longest delay, so a late reply has arrived before the count.
            Pass(LateSeconds + 1);
            // With a price of 50 and 3 owned, a late reply must end at 0 and 4, and a refused
            // order at 50 and 3.
            Assert.Equal((name, isBought ? 0 : price, owned + (isBought ? 1 : 0)), (name, Hero.GetSoul(), count()));
            // An order left open would be sent again in a later run, so the right sums alone do
            // not prove that it is finished.
            Assert.Empty(Hero.openOrders);
            Assert.False(IsWaiting);
        }
    }

    /// <summary>The gift of a code, of a rank in the arena and of the wheel.</summary>
    [Fact]
    public void What_a_screen_hands_out_itself_comes_once_to_a_game_that_was_killed_before_the_reply()
    {
        EnterLobby();
        // The reward of the arena is claimed below, so the hero has to have joined a season first.
        Await(NewArenaAPI.JoinSeason(Hero, power: 100, Application.Version, "", new(), new()));
        var rank = new ShowArenaPopupCmd.PreviousRank { rankName = $"{ArenaRankName.Bronze}", rankTier = NewArenaUtils.MAX_TIER };
        (string Function, Action Claim)[] claims =
        [
            ("claimNewGiftcode", () => Latest<UseGiftCodeSignal>().Dispatch("FIRSTLIGHT")),
            ("newArena-claimReward", () => Latest<ShowReceiveRewardArenaSignal>().Dispatch(new(ArenaRewardType.Tier, rank, () => { }))),
            (
                "recurringEvent-spinGacha",
                () =>
                    Latest<RecurringEventSpinRequestSignal>()
                        .Dispatch(new(Server.Family<Festival>().EventIdOf(UserId), 1, "daily_free", ""))
            ),
        ];
        // Each claim goes through two restarts: the first has to show the gift that the killed run
        // never saw, the second must not show it again.
        foreach (var (function, claim) in claims)
        {
            Server.Faults.Delay(function, 3);
            claim();
            Pass(0.3);
            // Only 0.3 + 0.5 = 0.8 seconds have passed since the claim, well short of the delay of
            // 3, so nothing may be shown yet.
            Assert.Equal((function, false), (function, SeesRewards()));
            Restart();
            Assert.Equal((function, true), (function, SeesRewards()));
            Restart();
            Assert.Equal((function, false), (function, SeesRewards()));
        }
    }

    /// <summary>The second reply was booked by a version that sent the new value beside the amount.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData("""[{"type":"BloodTowerTicket","amount":2,"total":5}]""")]
    public void Keys_of_a_code_that_a_later_run_settles_are_shown_as_what_it_brings(string? reply)
    {
        EnterLobby();
        // Leaves the order open without a reply, so that the restart below has to settle it.
        Server.Faults.Silence("claimNewGiftcode");
        Latest<UseGiftCodeSignal>().Dispatch("REDSPIRE");
        Pass(0.3);
        // Without a reply of its own the case gets what the server itself gives for the code.
        if (reply != null)
            Server.Faults.Answer("claimNewGiftcode", reply);
        Restart();
        Assert.True(SeesRewards());
        // In the second case the reply holds both an amount of 2 and a total of 5. The window has
        // to show the 2 that are gained.
        Assert.Equal("2", Scenes.FindFirst<RewardPopup>()!.Owner.GetInChildren<ItemView>()!.lb_quantity.Text);
    }

    /// <summary>
    /// The amount in the reply is an end time and not a duration, so settling it late must keep the
    /// later of two ends. The order is left open, its reply is booked on the server by hand, and
    /// the next run picks it up.
    /// </summary>
    [Fact]
    public void Ad_free_time_of_a_code_comes_in_a_later_run_too_and_shortens_none_that_was_bought_since()
    {
        const int until = 2_000_000_000;
        EnterLobby();
        // The first value stands for no time bought, the second for an end one second later than
        // the gift's. The results are 2,000,000,000 and 2,000,000,001, which both fit an int.
        foreach (var bought in new[] { 0, until + 1 })
        {
            Server.Faults.Silence("claimNewGiftcode");
            Latest<UseGiftCodeSignal>().Dispatch("REDSPIRE");
            Pass(0.3);
            var reply = $$"""[{"type":"Subscription","amount":{{until}},"gain":3}]""";
            // Booked under the id of the open order, so that sending it again brings this reply
            // instead of a fresh one. Assert.Single also fails if an earlier pass left an order
            // behind.
            Server.State.Of(BookedOrders.Section, UserId).Book(Assert.Single(Hero.openOrders).id, "claimNewGiftcode", () => reply);
            Hero.SetEndTimeRemoveAds(bought);
            // Restart loads the save from disk, so the end time set above has to be written before
            // it.
            Shared<SaveAndLoadController>().SaveFrame();
            Game.Step();
            Restart();
            Pass(0.5);
            Assert.Empty(Hero.openOrders);
            Assert.Equal(Math.Max(bought, until), Hero.GetEndTimeRemoveAds());
        }
    }

    /// <summary>
    /// A ticket that was taken without a battle stays good for the next try, through a late reply,
    /// a lost connection and two restarts. It is used up only when CloseForBattle is called.
    /// </summary>
    [Fact]
    public void What_was_paid_for_a_battle_that_did_not_begin_pays_for_the_next_one()
    {
        EnterLobby();
        var begun = 0;
        (string Function, DungeonMode Mode, ItemType Ticket, Action Begin)[] battles =
        [
            (
                NewBossModeAPI.ConsumeFunction,
                DungeonMode.BossMode,
                ItemType.BossEntryKey,
                () => Latest<ConsumeBossModeTicketSignal>().Dispatch(() => begun++, ConsumeReason.InDungeon)
            ),
            (
                NewBloodTowerAPI.ConsumeFunction,
                DungeonMode.BloodTowerMode,
                ItemType.BloodTowerTicket,
                () => Latest<ConsumeTicketBloodTowerSignal>().Dispatch(new(1, 1), new(1, isPaid => begun += isPaid ? 1 : 0))
            ),
        ];
        foreach (var (function, mode, ticket, begin) in battles)
        {
            // Both counters start afresh for each battle, as begun is shared by the callbacks of
            // the two modes.
            ResetServer();
            (begun, var owned) = (0, Server.Tickets.Of(UserId, ticket).Count);
            Server.Faults.Delay(function, LateSeconds);
            begin();
            Pass(LateSeconds + 1);
            // The reply came after the timeout. The ticket is spent on the server, but a battle
            // must not start that late.
            Assert.Equal((function, 0), (function, begun));
            Restart();
            Server.IsReachable = false;
            // Without a connection no battle begins, and the ticket that was already paid stays
            // the only one spent.
            Begin(0, 1);
            Server.IsReachable = true;
            // Books sixty other orders after the paid one, which still has to be recognised when
            // it is no longer among the latest.
            for (var i = 0; i < 60; i++)
                Server.State.Of(BookedOrders.Section, UserId).Book($"{function}{i}", "other", () => "{}");
            Begin(1, 1);
            // The game was killed while the battle was loading.
            Restart();
            Begin(2, 1);
            // Marks the paid order as used, so the battle after it costs a second ticket: begun
            // goes to 3 and spent to 2.
            ServerOrder.CloseForBattle(Hero, mode);
            Begin(3, 2);

            // Both numbers are totals since the start of this mode and not steps: the battles
            // begun so far, and the tickets that the server has taken.
            void Begin(int expected, int spent)
            {
                begin();
                Pass(0.3);
                Assert.Equal((function, expected, owned - spent), (function, begun, Server.Tickets.Of(UserId, ticket).Count));
            }
        }
    }

    /// <summary>
    /// Each battle is entered twice. A game killed behind the loading screen still owes the player
    /// his battle, while one killed after the battle's interface was shown does not. Lanterns are
    /// owed by being back in the hero's count, tickets by an open order.
    /// </summary>
    [Fact]
    public void A_battle_is_paid_for_from_the_moment_in_which_it_is_seen()
    {
        EnterLobby();
        // Taken before anything is spent. It is compared only for the battle that costs a lantern.
        var lanterns = Hero.StaminaKeyData.CurrentKeyNow();
        (DungeonId Id, Action<Action> Pay, Func<bool> IsOwed)[] battles =
        [
            (
                new("4_1_Normal"),
                enter => Latest<ConsumeStaminaKeySignal>().Dispatch(new(1, enter, new("4_1_Normal"))),
                () => Hero.StaminaKeyData.CurrentKeyNow() == lanterns
            ),
            (new("100_1_Normal"), enter => Latest<ConsumeBossModeTicketSignal>().Dispatch(enter, ConsumeReason.InDungeon), HasOpenOrder),
            (
                new("1000_101_Normal"),
                enter => Latest<ConsumeTicketBloodTowerSignal>().Dispatch(new(1, 1), new(1, _ => enter())),
                HasOpenOrder
            ),
        ];
        foreach (var (id, pay, isOwed) in battles)
        {
            pay(() => BattleLauncher.Enter(id, Hero));
            // The hero's entity exists before the loading screen is gone, which gives a moment
            // with a built but unseen battle.
            StepUntil(() => Logic.instance?.EntityToControl != null);
            // Writes a save in just that moment, so the restart finds the state most likely to
            // count as begun by mistake.
            Shared<SaveAndLoadController>().SaveFrame();
            Game.Step();
            Assert.Equal((id, true), (id, Shared<SceneLoader>().IsLoading));
            Restart();
            Assert.Equal((id, true), (id, isOwed()));

            pay(() => BattleLauncher.Enter(id, Hero));
            // No save is forced this time. The game itself has to have recorded by now that the
            // battle was paid for.
            StepUntilShown<BattleUIView>();
            Restart();
            Assert.Equal((id, false), (id, isOwed()));
        }

        static bool HasOpenOrder() => Hero.openOrders.Count > 0;
    }

    [Fact]
    public void Lanterns_return_with_the_player_from_a_battle_whose_scene_cannot_be_entered()
    {
        EnterLobby();
        var owned = Hero.StaminaKeyData.CurrentKeyNow();
        Latest<ConsumeStaminaKeySignal>()
            .Dispatch(new(1, () => Shared<SceneLoader>().LoadScene(new() { SceneName = "Nowhere" }), new("4_1_Normal")));
        // The lantern is taken at once, before the scene fails, so the equality at the end proves
        // a return and not a missing charge.
        Assert.Equal(owned - 1, Hero.StaminaKeyData.CurrentKeyNow());
        StepUntil(() => Scenes.Find("btn_other") is { ActiveInScene: true });
        Interface.Press(Scenes.Find("btn_other")!);
        StepUntilShown<MainScenePopup>();
        Assert.Equal(owned, Hero.StaminaKeyData.CurrentKeyNow());
    }

    /// <summary>Earlier versions saved an order without the battle that it pays for.</summary>
    [Fact]
    public void What_an_earlier_version_paid_for_a_battle_pays_for_one_only()
    {
        EnterLobby();
        var begun = 0;
        // The order is put into the hero's list by hand and is unknown to the server, so its key
        // is spent only when the first battle asks for it.
        Hero.openOrders.Add(NewBossModeAPI.ConsumeTicket() with { battle = null });
        var owned = Server.Tickets.Of(UserId, ItemType.BossEntryKey).Count;
        for (var battle = 1; battle <= 2; battle++)
        {
            Latest<ConsumeBossModeTicketSignal>().Dispatch(() => begun++, ConsumeReason.InDungeon);
            Pass(0.3);
            // An order without a battle has to be closed here as well. If it stayed open, the
            // second battle would be free and only one key would be gone.
            ServerOrder.CloseForBattle(Hero, DungeonMode.BossMode);
            Assert.Equal((battle, owned - battle), (begun, Server.Tickets.Of(UserId, ItemType.BossEntryKey).Count));
        }
    }

    /// <summary>Otherwise each run given up would count for quests and show new blessings for nothing.</summary>
    [Fact]
    public void A_run_of_the_tower_that_is_given_up_before_its_first_battle_has_used_its_key()
    {
        EnterLobby();
        var owned = Server.Tickets.Of(UserId, ItemType.BloodTowerTicket).Count;
        for (var run = 1; run <= 2; run++)
        {
            Latest<ConsumeTicketBloodTowerSignal>()
                .Dispatch(new(1, 1), new(1, _ => NewBloodTowerUtils.BeginRun(Hero, floor: 1, Latest<ConfigManager>())));
            Pass(0.3);
            // Makes sure that there is a run to give up, as the next step would otherwise prove
            // nothing.
            Assert.True(NewBloodTowerUtils.HasArchivedRecordExist(Hero));
            NewBloodTowerUtils.AskToContinue(Hero, Latest<ConfigManager>(), new(), Nothing).OnClickLeft!();
            // Giving up closes the order. Were it left open, the second run would use the first
            // key again and the count would stay at owned - 1.
            Assert.Equal((run, owned - run), (run, Server.Tickets.Of(UserId, ItemType.BloodTowerTicket).Count));
        }
    }

    /// <summary>
    /// Steps the game until the call is done, since blocking on it would stop the frames it may
    /// depend on. A call that fails never meets the condition.
    /// </summary>
    private void Await(Task call) => StepUntil(() => call.IsCompletedSuccessfully);

    /// <summary>
    /// Passes half a second before it looks, which counts towards the delays set by the caller.
    /// </summary>
    private bool SeesRewards()
    {
        Pass(0.5);
        return Scenes.FindFirst<RewardPopup>() != null;
    }

    private static void ClaimMail() => Latest<ClaimAllMailRewardSignal>().Dispatch(new(_ => { }));

    private static void BeginWeek() =>
        ServerRequest.Background.Send(
            Event7DayAPI.InitProgress(
                Hero,
                Event7DayUtils.InitQuestFromConfig(Latest<ConfigManager>()),
                Event7DayUtils.InitTreasureFromConfig(Latest<ConfigManager>())
            )
        );

    /// <summary>Everything is on sale again, at its first price, and one gift is in the mail.</summary>
    private void ResetServer()
    {
        // Takes what an earlier case left in the mail before the new letter is sent. The count of
        // nectar can then rise by one only.
        ClaimMail();
        Pass(0.3);
        Server.Family<Mailbox>().Send(UserId, Letter.Season, [new() { type = nameof(ItemType.Nectar), amount = 1 }]);
        while (Scenes.FindFirst<RewardPopup>() is { } reward)
            reward.Hide();
        // A new day renews the daily purchases on the server, so the balances below have to be
        // read after it.
        TurnClock(TimeSpan.FromDays(1));
        // Takes the hot deal off the list of bought bundles, so that it can be sold again in the
        // next case.
        Server.State.Of(FirstWeek.Section, UserId).purchasedBundleIds = [];
        // The client works out its prices from its own copies of these numbers. They are set from
        // the server's here, because no reply brings them after the clock was turned.
        var (arena, trial, tower) = (Balance(ItemType.ArenaTag), Balance(ItemType.BossEntryKey), Balance(ItemType.BloodTowerTicket));
        NewArenaUtils.SeasonInfo = new() { buyTicketPerDay = arena.PurchasesLeft };
        NewArenaUtils.UpdateBuyTicketInfo(arena.PurchasesLeft, arena.VideosLeft);
        NewBossModeUtils.UpdateTicket(Hero, trial.Count, trial.PurchasesLeft, trial.VideosLeft);
        (Hero.newBloodTowerData.ticket, Hero.newBloodTowerData.limitedBuyTicket) = (tower.Count, tower.PurchasesLeft);

        static TicketBalance Balance(ItemType ticket) => Server.Tickets.Of(UserId, ticket);
    }

    private void EnterLobby()
    {
        // The order matters: the hero is advanced before the lobby opens, and the week's progress
        // is sent once the lobby is there, with a moment for the server to take it.
        StartOnline();
        Lobbies.Advance(Hero, 7);
        Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
        BeginWeek();
        Pass(0.3);
    }

    /// <summary>
    /// Asks for at least 1 soul, so the request is a real one even when the order has already
    /// emptied the purse.
    /// </summary>
    private static void SpendAll() =>
        Latest<CheckAndConsumeResourcesSignal>()
            .Dispatch(new(ResourcesType.Soul, Math.Max(1, Hero.GetSoul()), ConsumeReason.BuyShop, () => { }));

    /// <summary>
    /// Another player is bound while the reply is due, so it must not be credited to whoever is
    /// playing then. The first player is bound again afterwards, and the lobby is shown to him
    /// anew.
    /// </summary>
    private void PlayAnotherHero()
    {
        var player = Latest<UserData>();
        GameContext.First.InjectionBinder.BindPlaceholderPlayer(Latest<ConfigManager>());
        Pass(LateSeconds);
        GameContext.First.InjectionBinder.BindPlayer(player);
        Latest<ShowMainScenePopupSignal>().Dispatch();
    }

    /// <summary>Nothing is saved at the end, as if the game had been killed.</summary>
    private void Restart()
    {
        // Frames pass faster here than the disk writes.
        FileWriteQueue.Flush();
        // Only writes that were already queued reach the disk. A test that needs a later change to
        // survive has to call SaveFrame before it restarts.
        Game.Step();
        StartAtTitle();
        Play(Shared<SaveAndLoadController>().LoadUserData());
        Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
    }
}
