/*
 * Plays the arena against a simulated server: duels, opponents, tickets, rewards, quests, shop and
 * leaderboard. OpenArena starts an online session with an equipped hero and waits for the arena
 * popup; Join asks for the season again, and EnterDuel or Book produce results. Server.Faults
 * refuses, delays or drops replies, while Pass and TurnClock move time forward. Many tests compare
 * what the client shows with what the server has booked, since the two may differ until a reply
 * arrives.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class ArenaTests : OnlineGame
{
    /// <summary>
    /// The balance at the start of a season and the one at which recharging ends.
    /// </summary>
    private const int FreeTickets = 12;

    /// <summary>
    /// The count on the server, as opposed to NewArenaUtils.Ticket, which is what the client
    /// believes.
    /// </summary>
    private static int BookedTickets => Server.Tickets.Of(UserId, ItemType.ArenaTag).Count;

    private static ArenaCharacterInfo Player => NewArenaUtils.MainCharacterInfo;

    [Fact]
    public void A_duel_is_fought_finished_and_booked()
    {
        OpenArena();
        var power = StatUtils.GetPower(Hero, Latest<ConfigManager>());
        // Opponents come in three pairs, the strongest first, and a stronger one is worth more
        // points.
        Assert.Equal([40, 40, 20, 20, 10, 10], NewArenaUtils.Opponents.Select(opponent => opponent.bonusPoint));
        Assert.True(NewArenaUtils.Opponents[0].power > power && NewArenaUtils.Opponents[0].power > NewArenaUtils.Opponents[^1].power);

        var driver = EnterDuel();
        var duel = NewArenaUtils.CharacterBattleInfo!;
        // The enemy that is built for the fight must have the power that the list advertised.
        Assert.Equal(duel.EnemyInfo.power, StatUtils.GetPower(duel.EnemyData, Latest<ConfigManager>()));
        Assert.Equal(2, EquipmentUtils.GetWeaponStyle(duel.EnemyData, Latest<ConfigManager>()).Distinct().Count());
        var opponent = driver.World.GetEntitiesByGroup(EntityGroup.GROUP_B, EntityType.Creature).First();
        // Nearly kills the opponent so that the window for the finishing skill opens; the duel is
        // then won by that skill and not by plain damage.
        opponent.GetComponent<HealthComponent>()!.Health = 1;
        StepUntil(() => DieSystem.instance!.IsFinishWindowOpen);
        DieSystem.instance!.CastFinishSkill();

        StepUntilShown<FinishArenaBattlePopup>();
        Assert.Equal(("Victory", "40/100"), (TextOf("lbTitle"), TextOf("lbProgress")));
        Press("btnArena");
        StepUntilShown<ArenaPopup>();
        Assert.Equal((40, 1, FreeTickets - 1), (Player.point, Player.win, NewArenaUtils.Ticket));
        Assert.Equal(ArenaResultBattle.Win, NewArenaUtils.Opponents[0].result);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    /// <summary>Level 6 is what the battles before the arena bring, and the hero wears what he began with.</summary>
    [Fact]
    public void Opponents_are_worth_their_share_of_the_hero_from_the_first_day_on()
    {
        StartOnline();
        Lobbies.Enter(BattleLauncher.CreateHero(), PopupKey.PVP);
        StepUntilShown<ArenaPopup>();
        foreach (var level in new[] { 6, 9, 12, 20 })
        {
            // The level is set before Join, so that the player's power on the server follows it
            // before opponents are requested.
            Hero.level = level;
            Join();
            // Drawn several times, as a single draw could lie within the range by chance.
            for (var draw = 0; draw < 3; draw++)
            {
                // Filled by the reply. Should it not have arrived after the pause, the array is
                // still empty and the length check fails.
                ShowArenaPopupCmd.CharacterOpponentData[] opponents = [];
                ServerRequest.Query.Send<OpponentData>(NewArenaAPI.GetOpponents(Hero), reply => opponents = reply.opponents);
                Pass(0.2);
                Assert.Equal(6, opponents.Length);
                // Pairs each expected share with an opponent. For a player of power 1000, the
                // first two must lie between 1100 and 1200 and the last two between 700 and 800.
                foreach (var (share, opponent) in new[] { 1.15, 1.15, 0.95, 0.95, 0.75, 0.75 }.Zip(opponents))
                    Assert.InRange((double)opponent.characterPower / Player.power, share - 0.05, share + 0.05);
            }
        }
    }

    [Fact]
    public void The_arena_opens_on_its_duels_whatever_leads_there()
    {
        OpenArena();
        Lobbies.Win(Hero, 30);
        var arena = Scenes.FindFirst<ArenaPopup>()!;
        // Both ways in are tried after leaving the arena on its shop tab, so a tab remembered from
        // the last visit would be noticed.
        foreach (var open in (Action[])[Join, () => new ShopArenaLocationInfo().OnClick(GameContext.Latest.InjectionBinder)])
        {
            var shop = arena.Owner.FindDeepChild("tabShop")!;
            shop.Get<Button>()!.Clicked.Raise(shop);
            arena.Hide();
            open();
            Pass(0.5);
            Assert.Equal("tabBattle", arena.Owner.GetAllInChildren<Toggle>().First(toggle => toggle.Value).Owner.Name);
        }
    }

    [Fact]
    public void An_opponent_whose_guard_break_is_interrupted_at_once_can_be_finished()
    {
        OpenArena();
        var opponent = EnterDuel().World.GetEntitiesByGroup(EntityGroup.GROUP_B, EntityType.Creature).First();
        var system = DieSystem.instance!;
        system.UpdateBossEntity(opponent);
        system.TriggerVulnerableStateAndStartDistanceTracking();
        var host = opponent.GetComponent<SkillComponent>()!.Character!;
        // Attached before the skill starts, since the interruption has to come right with the
        // cast. The finish window must open although the guard break never runs its course.
        host.PostSkillCastEventHandler += (_, cast) =>
        {
            if (cast.SkillId.Category == SkillCategory.GuardBreak)
                host.InterruptSkill(cast.SkillId);
        };
        opponent.GetComponent<HealthComponent>()!.Health = 1;
        var input = (DefaultUserInput)opponent.GetComponent<HeroStateMachineComponent>()!.UserInput;
        input.StartSkill(new(host.CharacterId.GroupId, SkillCategory.GuardBreak, 1, 1));

        StepUntil(() => system.IsFinishWindowOpen);
    }

    [Fact]
    public void A_start_that_fails_costs_no_ticket_and_an_unanswered_report_is_repeated()
    {
        OpenArena();
        // The server refuses the start outright: one toast with its reason, and no ticket booked.
        Server.Faults.Refuse("newArena-startDuel", ErrorCode.ARENA_NOT_FOUND_OPPONENT);
        Press("obDuel");
        Pass(0.3);
        Assert.Equal((Text(ErrorCode.ARENA_NOT_FOUND_OPPONENT), FreeTickets), (Assert.Single(Toasts), BookedTickets));

        // This time the reply goes missing. After 11 seconds the client must have stopped waiting
        // and shown a second toast, leaving the button free for another try.
        Server.Faults.LoseReply("newArena-startDuel");
        Press("obDuel");
        Pass(11);
        Assert.Equal((2, false), (Toasts.Count, IsWaiting));
        EnterDuel();
        // The start was sent again after a lost reply, yet only one ticket may be booked for the
        // duel.
        Assert.Equal(FreeTickets - 1, BookedTickets);

        // The report of the win stays unanswered, but the player still sees the victory. Back in
        // the arena, the 40 points prove that the result has reached the server after all.
        Server.Faults.Silence("newArena-endDuel");
        Latest<OnWinSignal>().Dispatch();
        Pass(12);
        Assert.Equal("Victory", TextOf("lbTitle"));
        Press("btnArena");
        StepUntilShown<ArenaPopup>();
        Assert.Equal((40, 0, FreeTickets - 1), (Player.point, Player.lose, NewArenaUtils.Ticket));
    }

    [Fact]
    public void A_late_reply_leads_no_player_into_a_duel_who_has_left_the_arena()
    {
        OpenArena();
        // The reply comes after 12 seconds. The client has given up after 11, the arena is closed
        // then, and two more seconds let the reply arrive with nobody there to take it.
        Server.Faults.Delay("newArena-startDuel", 12);
        Press("obDuel");
        Pass(11);
        Shared<PopupManager>().GetPopupShow<ArenaPopup>()!.Hide();
        Pass(2);
        Assert.Null(NewArenaUtils.CharacterBattleInfo);
    }

    [Fact]
    public void A_lost_reply_costs_neither_a_ticket_nor_a_reward_nor_a_new_day()
    {
        OpenArena();
        Assert.False(Scenes.Find("tabQuest") is { ActiveInScene: true });
        Server.Faults.Delay("newArena-startDuel", 12);
        Press("obDuel");
        Pass(11);
        // Asks for the season again before the late reply arrives at 12 seconds. That reply must
        // then start no duel, and the ticket count must be back at its full value.
        Join();
        Pass(2);
        Assert.Equal((FreeTickets, null), (NewArenaUtils.Ticket, NewArenaUtils.CharacterBattleInfo));

        Latest<ArenaClaimDailyRewardSignal>().Dispatch();
        // The new day makes the open arena join again by itself, and this reply is lost. The
        // following Join must still clear yesterday's claim.
        TurnClock(TimeSpan.FromDays(1));
        Server.Faults.LoseReply("newArena-joinSeason");
        Pass(11);
        Join();
        Assert.False(Hero.newArenaData.HasClaimReward());

        var coins = Hero.GetArenaCoin();
        // Five wins bring 40 + 40 + 20 + 20 + 10 = 130 points and thereby a tier reward. Its claim
        // loses the reply, and the 15 coins must arrive exactly once.
        Book(ArenaResultBattle.Win, duels: 5);
        Server.Faults.LoseReply("newArena-claimReward");
        Join();
        Pass(11);
        Assert.Equal(coins + 15, Hero.GetArenaCoin());
    }

    [Fact]
    public void The_first_tier_pays_as_well_and_daily_rewards_are_claimed_where_they_stand()
    {
        OpenArena();
        Join();
        // Computed from the player's own rank and tier, so the expectation follows the
        // configuration. A second Join must neither pay nor show the reward again.
        var lowest = NewArenaUtils.GetRewards(ArenaRewardType.Tier, Player.rankName, Player.rankTier, Latest<ConfigManager>());
        Assert.Equal(lowest.OfType<ArenaCoinRewardLogic>().Single().Quantity(), Hero.GetArenaCoin());
        Join();
        Assert.Null(Scenes.FindFirst<ReceiveRewardArenaPopup>());

        Latest<ShowArenaRewardPopupSignal>().Dispatch();
        Pass(0.3);
        var popup = Scenes.FindFirst<ArenaRewardPopup>()!.Owner;
        var kinds = popup.FindDeepChild("kindTabs")!.Children;
        Assert.True(kinds[(int)ArenaRewardType.Season].Get<Toggle>()!.Value);
        kinds[(int)ArenaRewardType.Daily].Get<Button>()!.Clicked.Raise(popup);
        var claim = popup.FindDeepChild("btnClaim")!;
        var ranks = popup.FindDeepChild("tableTab")!.Children;
        // The ranks are listed from the highest down, so index 0 is GrandChampion. The claim
        // button may appear only on the player's own rank.
        foreach (var (index, rank) in ranks.Index())
        {
            rank.Get<Button>()!.Clicked.Raise(rank);
            Assert.Equal(ArenaRankName.GrandChampion - index == Player.rankName, claim.Active);
        }
    }

    [Fact]
    public void A_tier_pays_once_whatever_happens_to_the_claim_and_is_never_lost()
    {
        OpenArena();
        // Three wins give 40 + 40 + 20 = 100 points and the defeat takes 10, which leaves the 90
        // expected below.
        Book(ArenaResultBattle.Win, duels: 3);
        Book(ArenaResultBattle.Lose, duels: 1);
        // A refused claim must give no coins and show no reward popup, but the tier stays open for
        // a later attempt.
        Server.Faults.Refuse("newArena-claimReward", ErrorCode.ARENA_SERVER_CALCULATE_TIME);
        Join();
        Assert.Equal((90, 2), (Player.point, Player.rankTier));
        Press("btnClaim");
        Assert.Equal((0, null), (Hero.GetArenaCoin(), Scenes.Find("btn_anywhere")));

        // The reply takes 12 seconds, longer than the client waits. Whether the late reply or the
        // next Join settles the claim, the total must be 15.
        Server.Faults.Delay("newArena-claimReward", 12);
        Join();
        Pass(13);
        Join();
        Assert.Equal(15, Hero.GetArenaCoin());
        Assert.Null(Scenes.FindFirst<ReceiveRewardArenaPopup>());
    }

    [Fact]
    public void Quests_daily_reward_and_shop_keep_their_limits_until_the_day_or_season_turns()
    {
        OpenArena();
        Book(ArenaResultBattle.Win, duels: 1);
        Join();
        var offer = NewArenaUtils.shopItemsRemoteCache[^1];
        var bought = 0;
        Hero.AddArenaCoin(offer.cost, AddReason.Developer);
        // The second round repeats each claim and the purchase on the same day, and must change
        // nothing but the coins added by hand.
        for (var round = 0; round < 2; round++)
        {
            Latest<ConfigManager>().GetConfig<NewArenaConfig>().TotalQuest().ForEach(Latest<NewArenaClaimQuestSignal>().Dispatch);
            Latest<ArenaClaimDailyRewardSignal>().Dispatch();
            Hero.AddArenaCoin(offer.cost, AddReason.Developer);
            Latest<NewArenaPurchaseInShopSignal>().Dispatch(offer, () => bought++);
        }
        // Three times the price is added and one purchase is paid, which leaves twice the price.
        // The other 25 coins are rewards, each paid once in spite of two rounds.
        Assert.Equal((1, 2 * offer.cost + 10 + 10 + 5), (bought, Hero.GetArenaCoin()));

        // The first presses close the reward popups.
        StepUntil(() => Interface.Press(Scenes.Find("tabShop")!)?.Name == "tabShop");
        // Cleared so that only requests caused by the new day are counted; exactly one join may be
        // sent.
        Lines.Clear();
        TurnClock(TimeSpan.FromDays(1));
        Pass(3);
        Assert.Single(Lines, line => line.Contains("send newArena-joinSeason"));
        Assert.NotNull(Scenes.FindFirst<ArenaContentShop>());
        // A new day frees quests and the daily reward, whereas the purchase limit belongs to the
        // season and still counts 1.
        Assert.Equal(
            (0, false, 1),
            (Hero.newArenaData.questsClaimed.Count, Hero.newArenaData.HasClaimReward(), Hero.newArenaData.GetPurchaseTime(offer.itemId))
        );

        var coins = Hero.GetArenaCoin();
        // The end of the season closes the arena and leaves its parent popup. Joining twice
        // afterwards may pay the season's rewards only once, with points and purchases back at
        // zero.
        TurnClock(TimeSpan.FromDays(28));
        Pass(1);
        Assert.NotNull(Scenes.FindFirst<ChallengeModePopup>());
        Assert.Null(Scenes.FindFirst<ArenaPopup>());
        Join();
        Join();
        Assert.Equal((coins + 50 + 10, 0, 0), (Hero.GetArenaCoin(), Player.point, Hero.newArenaData.GetPurchaseTime(offer.itemId)));
    }

    [Fact]
    public void A_tier_that_was_not_claimed_in_its_season_comes_by_mail()
    {
        OpenArena();
        Book(ArenaResultBattle.Win, duels: 3);
        // Lets the season end without a Join after the wins, so the tier has been reached but not
        // claimed. Its 15 coins must then be found in the mail.
        TurnClock(TimeSpan.FromDays(28));
        Pass(1);
        Join();
        List<MailBoxRewardData> mailed = [];
        Latest<ClaimAllMailRewardSignal>().Dispatch(new(reply => mailed.AddRange(reply.rewards!)));
        Pass(0.3);
        Assert.Contains(mailed, reward => (reward.type, reward.amount) == (nameof(ItemType.ArenaCoin), 15));
    }

    [Fact]
    public void Tickets_recharge_by_the_clock_however_many_counters_show_them()
    {
        OpenArena();
        // Spent directly on the server, so the client learns of it only through the Join that
        // follows.
        Server.Tickets.Spend(UserId, ItemType.ArenaTag, 5);
        Join();
        // Opens a second counter beside the one in the arena. If each drove the recharge, tickets
        // would rise faster than the server books them.
        Latest<ShowBuyArenaTagPopupSignal>().Dispatch();
        // 24 rounds of 35 minutes make 14 hours, enough to fill up. The counts are compared in
        // each round and not only at the end.
        for (var hour = 0; hour < 24; hour++)
        {
            Pass(2);
            Assert.Equal(BookedTickets, NewArenaUtils.Ticket);
            TurnClock(TimeSpan.FromMinutes(35));
        }
        Assert.Equal((FreeTickets, 0), (NewArenaUtils.Ticket, NewArenaUtils.ChargeTicketRemainTimer));
        Assert.Equal($"{FreeTickets}", RewardUtils.GetCurrentOwned(new ArenaTagRewardLogic(1), Hero));
    }

    [Fact]
    public void Tickets_are_paid_only_when_booked_at_the_price_that_was_shown()
    {
        OpenArena();
        // Empties the purse first, so that the sums below are exact.
        Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyArenaTag);
        int[] prices = [.. new[] { 1, 2, 3 }.Select(Latest<ConfigManager>().GetConfig<NewArenaConfig>().GetPriceBuyTicketAtEntry)];
        // One less than the third ticket costs, so the purse covers two purchases and then falls
        // short by a single soul.
        var left = prices[2] - 1;
        Hero.AddSoul(prices[0] + prices[1] + left, AddReason.Developer);
        List<bool> results = [];
        // Only the first attempt is refused and must cost nothing. The next two succeed at the
        // first and second price, and the fourth fails for lack of souls.
        Server.Faults.Refuse("newArena-buyTicket", ErrorCode.ARENA_CLOSE_SEASON);
        for (var attempt = 0; attempt < 4; attempt++)
        {
            Latest<BuyArenaTagSignal>().Dispatch(new(1, results.Add), ResourcesType.Soul);
            Pass(0.3);
        }

        Assert.Equal([false, true, true, false], results);
        Assert.Equal((left, FreeTickets + 2, FreeTickets + 2), (Hero.GetSoul(), NewArenaUtils.Ticket, BookedTickets));
    }

    [Fact]
    public void A_break_that_the_player_closes_brings_neither_a_ticket_nor_a_toast()
    {
        OpenArena();
        Latest<BuyArenaTagSignal>().Dispatch(new(1, _ => { }), ResourcesType.Ads);
        // Leaves the break before it has ended. The server must book no ticket, and no message may
        // appear.
        Scenes.FindFirst<AdBreakPopup>()!.ExecuteBack();
        Pass(0.3);
        Assert.Equal((FreeTickets, 0), (BookedTickets, Toasts.Count));
    }

    [Fact]
    public void New_opponents_are_free_every_half_hour_and_the_leaderboard_is_paged_once()
    {
        OpenArena();
        var first = NewArenaUtils.Opponents[0].userId;
        // The first refresh is free, brings other opponents and starts the waiting time.
        Press("btnRefresh");
        Pass(0.3);
        Assert.True(Hero.newArenaData.waitRefresh && NewArenaUtils.Opponents[0].userId != first);

        (first, var soul) = (NewArenaUtils.Opponents[0].userId, Hero.GetSoul());
        // While waiting, the button offers to pay and the next press accepts. The 50 souls buy
        // back the free refresh and not new opponents, so the first opponent is still the same
        // until the button is pressed again.
        Press("btnRefresh");
        Press("btn_right");
        Pass(0.3);
        Assert.Equal(
            (first, soul - 50, Text("ARENA_FREE_REFRESH")),
            (NewArenaUtils.Opponents[0].userId, Hero.GetSoul(), TextOf("lbRefresh"))
        );
        Press("btnRefresh");
        Pass(0.3);
        Assert.True(Hero.newArenaData.waitRefresh && NewArenaUtils.Opponents[0].userId != first);
        Assert.Equal(soul - 50, Hero.GetSoul());
        // Just over half an hour, after which the free refresh must return without payment.
        TurnClock(TimeSpan.FromMinutes(31));
        Game.Step();
        Assert.Equal(Text("ARENA_FREE_REFRESH"), TextOf("lbRefresh"));

        Lines.Clear();
        // Each visit scrolls to the last row, which requests the next page if there is one. Four
        // visits may cause only three requests, and the 50 rows must belong to different players.
        for (var visit = 0; visit < 4; visit++)
        {
            Press("tabRanking");
            Pass(0.3);
            Scenes.Find("scRank")!.Get<ScrollView>()!.ScrollIntoView(Scenes.Find("tbRank")!.Children[^1]);
            Pass(0.3);
        }
        var rows = NewArenaUtils.Ranking.Rows;
        Assert.Equal(
            (50, 3),
            (rows.DistinctBy(row => row.userId).Count(), Lines.Count(line => line.Contains("send newArena-getLeaderboard")))
        );
        // Ranks start at 1 and rows at 0, hence the subtraction.
        Assert.Equal(UserId, rows[NewArenaUtils.Ranking.CurrentUserRank!.rankNum - 1].userId);
    }

    [Fact]
    public void Another_player_is_rebuilt_from_the_snapshot_and_the_generator_draws_a_set()
    {
        StartOnline();
        var tables = Shared<ConfigManager>();
        // The snapshot is written and read as JSON, as it would travel, so anything lost on the
        // way is missing from the rebuilt hero.
        var snapshot = Json.Read<InventoryData>(Json.Write(ArenaHeroes.Snapshot(BattleLauncher.CreateHeroWithRevival(), tables)))!;
        var amulet = EquipmentUtils.GetEquippedEquipment(ArenaHeroes.FromSnapshot(1, snapshot, tables), EquipmentType.Amulet);
        Assert.Equal(Rarity.Legendary, amulet!.equipmentConfigId.rarity);

        // Both go in by reference and may come back changed, so the range below uses the rate that
        // the generator ended with. The last check keeps that rate from growing until any set
        // would pass.
        var (count, rate) = (20, 0.1f);
        var set = Shared<GenerateEquipmentLogic>().Mix(0, 0, 0, 20, ref count, ref rate, Character.Zoriv, power: 400);
        // The root of total attack times total health and defence. An attack of 200 and 800 of the
        // others give the root of 160000, which is 400.
        var strength = MathF.Sqrt(set.Sum(piece => piece.Attack) * set.Sum(piece => piece.Hp + piece.Def));
        Assert.InRange(400, strength * (1 - rate), strength * (1 + rate));
        Assert.True(rate < 0.5f);
    }

    private static string TextOf(string name) => Scenes.FindAll<Label>().First(label => label.Owner.Name == name).Text;

    /// <summary>
    /// The toast listener is added only once the arena is open, and the list is then emptied, so
    /// the tests count just the toasts that they cause.
    /// </summary>
    private void OpenArena()
    {
        StartOnline();
        var hero = BattleLauncher.CreateEquippedHero();
        hero.level = 30;
        Lobbies.Enter(hero, PopupKey.PVP);
        StepUntilShown<ArenaPopup>();
        Latest<ShowTooltipPopupSignal>().AddListener(toast => Toasts.Add(toast.text));
        Toasts.Clear();
    }

    /// <summary>
    /// Shows the arena again through its signal and leaves half a second for the replies.
    /// </summary>
    private void Join()
    {
        Latest<ShowArenaPopupSignal>().Dispatch();
        Pass(0.5);
    }

    /// <summary>
    /// Starts a duel from the open arena and returns once the hero can be controlled. The pauses
    /// before and after let the request and the opening of the fight run, so callers can act on the
    /// opponent at once.
    /// </summary>
    private DungeonLogicBehaviour EnterDuel()
    {
        Press("obDuel");
        Pass(3.5);
        StepUntil(() => Logic.instance?.EntityToControl != null && !Shared<SceneLoader>().IsLoading);
        Pass(2.5);
        return (DungeonLogicBehaviour)Logic.instance!;
    }

    /// <summary>Books duels against the next opponents without fighting them. The first two are worth 40 points, the next two 20.</summary>
    private void Book(ArenaResultBattle result, int duels)
    {
        // Takes only opponents without a result, so a second call goes on where the first ended:
        // after three wins, a defeat falls on the fourth opponent.
        foreach (var opponent in NewArenaUtils.Opponents.Where(each => each.result == ArenaResultBattle.Pending).Take(duels))
        {
            _ = NewArenaAPI.StartDuel(Hero, opponent.userId);
            _ = NewArenaAPI.EndDuel(opponent.userId, result).Call(Hero);
            // Marked here by hand, because no battle does it; otherwise the next call would choose
            // the same opponents again.
            opponent.result = result;
            Pass(0.2);
        }
    }
}
