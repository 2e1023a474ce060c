/*
 * Runs the blood tower in a headless game, from the lobby through rooms, deaths and wins, and
 * checks keys, buffs, sweeps and pass progress. Open builds the game around a clock and a server
 * that the test holds, so it can move time and make calls fail. TowerClimb then presses the
 * buttons, while signals stand in for what has no button, such as a win. Most checks compare the
 * hero's data with the amounts worked out from the steps before.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>The tower played through its buttons, over the local backend.</summary>
public sealed class TowerTests : IDisposable
{
    /// <summary>
    /// Passed to the game in Open, so a test can jump hours or seasons ahead without stepping
    /// through them.
    /// </summary>
    private readonly TourClock clock = new();
    private readonly LocalFunctions server = new();
    /// <summary>
    /// Unset until Open, which each test calls first; Dispose relies on it too.
    /// </summary>
    private HeadlessBattle game;
    private TowerClimb climb;
    private MainCharacterData hero;

    private BloodTowerData Tower => hero.newBloodTowerData;
    private HealthComponent Health => game.Hero.GetComponent<HealthComponent>()!;
    private List<SkillId> Held => Tower.BuffData.GetAllBuff();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_run_carries_health_and_buffs_and_continues_where_it_was_left()
    {
        Open(floor: 1);
        // AssertSaved reads the save back, so a target has to be set before the first press.
        game.Get<SaveAndLoadController>().SetTarget(game.Get<UserData>());
        climb.Press("btnStart");
        AssertSaved();
        climb.EnterRoom();
        Assert.Equal((2, 1), (Tower.ticket, Held.Count));

        var blood = hero.GetBlood();
        // The next room must start near 45 percent: the 40 set here plus about 5. With a tolerance
        // of 2, both a refilled bar and a bare 40 would fail.
        Health.Health = Health.MaxHealth * 2 / 5;
        Win();
        AssertSaved();
        var paid = hero.GetBlood();
        // A second win signal for the same room must add nothing to the blood that the first one
        // paid.
        game.Get<OnBloodTowerWinSignal>().Dispatch();
        Assert.True(paid > blood && hero.GetBlood() == paid);

        // Leaving the win screen must lead neither to the same room again nor to a second key.
        climb.Press("btn_exit");
        climb.Press("btnStart");
        climb.Press("btn_right");
        // Copied for the comparison after the detour through the lobby, which must not work as a
        // free redraw.
        var offer = Tower.ChooseBuffCache.allBuff.ToList();
        climb.EnterRoom();
        Assert.Equal((102, 102, 2), (game.Get<DungeonId>().NodeId, Tower.lastdungeonIdEnter!.NodeId, Tower.ticket));
        Assert.Equal(0.45, Health.Percent, tolerance: 0.02);

        // Leaves room 2 unfinished, so the run has to be picked up there.
        game.Get<LoadMainSceneSignal>().Dispatch();
        climb.Press("btnChallenge");
        climb.Press("btnBloodTower");
        climb.Press("btn_right");
        Assert.Equal(offer, Tower.ChooseBuffCache.allBuff);
        climb.EnterRoom();
        // One buff level for each of the two rooms: choosing again for room 2 replaces the earlier
        // pick and doesn't add a third level.
        Assert.Equal((102, 2), (game.Get<DungeonId>().NodeId, Held.Sum(buff => buff.Level)));

        game.Kill(game.Hero);
        game.StepUntil(() => !Tower.archivedProgress);
        climb.Press("btn_retry");
        // The death ended the run, so the retry takes a key, 2 to 1, and begins at room 1 with
        // full health and no buffs.
        Assert.Equal((1, true, 101, 100f), (Tower.ticket, Tower.archivedProgress, Tower.lastdungeonIdEnter.NodeId, Tower.healthPercent));
        Assert.Empty(Held);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_room_pays_for_its_first_win_only_once_a_season()
    {
        Open(floor: 1);
        var promised = ShownForFirstWins();
        climb.Press("btnStart");
        // Uses up the three keys: one for the start and one for the retry that closes each
        // WinRoom.
        Assert.Equal([true, false], new[] { WinRoom(), WinRoom() });

        game.Get<LoadMainSceneSignal>().Dispatch();
        climb.Press("btnChallenge");
        climb.Press("btnBloodTower");
        climb.Press("btn_left");
        Assert.True(ShownForFirstWins() < promised);

        // Wins room 1, then dies in room 2 and retries, so that the next call meets room 1 again.
        // Each call has its own result, so the listener left over from the first cannot disturb
        // the second.
        bool WinRoom()
        {
            climb.EnterRoom();
            Assert.Equal(101, game.Get<DungeonId>().NodeId);
            DungeonWinParameter? result = null;
            game.Get<PlayDungeonWinEffectSignal>().AddListener(won => result = won);
            Win();
            climb.Press("btnContinue");
            climb.EnterRoom();
            game.Kill(game.Hero);
            game.StepUntil(() => !Tower.archivedProgress);
            climb.Press("btn_retry");
            return result!.rewards.Count > 0;
        }

        // Adds up the visible amounts in the first-win panel. Thousands separators are removed
        // before parsing, and text that is no number counts as 0.
        static int ShownForFirstWins() =>
            Scenes
                .Find("tbFirstReward")!
                .GetAllInChildren<Label>()
                .Where(label => label.IsActive && label.Owner.Name == "lb_quantity")
                .Sum(label => int.TryParse(label.Text.Replace(",", ""), out var amount) ? amount : 0);
    }

    [Fact]
    public void The_last_room_starts_without_an_offer_and_pays_its_floor_once_a_season()
    {
        Open(floor: 1);
        // Puts the run straight into room 10, which saves playing the nine before it.
        NewBloodTowerUtils.BeginRun(hero, 1, game.Get<ConfigManager>());
        NewBloodTowerUtils.MoveToRoom(hero, 1, 10, game.Get<ConfigManager>());
        var kinds = NewBloodTowerUtils.GetTotalBuffTypeOfFloor(1, game.Get<ConfigManager>());
        // All the kinds that the floor allows are held at level 3 and cannot grow, so nothing is
        // left to offer.
        Tower.BuffData.allBuff = [.. Enumerable.Range(1, kinds).Select(kind => $"1_Buff{kind}_3")];

        game.Get<ShowSelectBuffBloodTowerSignal>().Dispatch();
        Assert.False(TowerClimb.IsShown("btnRefreshByAd") || TowerClimb.IsShown("buff1"));
        climb.EnterRoom();
        Win();
        // The last win closes the run and drops its buffs; (2, 1) is the first room of the next
        // floor.
        Assert.Equal((false, 0, new BloodTowerId(2, 1)), (Tower.archivedProgress, Held.Count, Tower.GetHighestFloor()));
        Assert.All([PassQuestType.ClearBloodTowerFloor, PassQuestType.ClearBloodTowerRoom], type => Assert.Equal(1, Progress(type)));

        var soul = hero.GetSoul();
        climb.Press("btnClaim");
        climb.WaitFor("btnStart");
        Rejoin();
        // Both the claim and the join that follows could pay for the floor, so a rise of exactly
        // 35 shows that it was paid once.
        Assert.Equal(soul + 35, hero.GetSoul());

        clock.Advance(TimeSpan.FromDays(Calendar.DaysPerSeason));
        Rejoin();
        Assert.Equal((new BloodTowerId(1, 1), 0), (Tower.GetHighestFloor(), Progress(PassQuestType.ClearBloodTowerRoom)));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Keys_and_redraws_cost_what_is_shown_and_a_failed_call_costs_nothing()
    {
        Open(floor: 1);
        var prices = game.Get<ConfigManager>().GetConfig<NewBloodTowerConfig>();
        hero.AddSoul(1000, AddReason.Developer);
        var soul = hero.GetSoul();
        game.Get<ShowBuyBloodTowerKeyPopupSignal>().Dispatch();
        server.Faults.Refuse("newBloodTower-buyTicket", ErrorCode.INVALID_ITEM);
        // The first press meets the refusal, so three presses buy two keys, 3 + 2 = 5, and the
        // prices still start at entry 1.
        for (var press = 0; press < 3; press++)
            climb.Press("buy_button");
        soul -= prices.GetPriceBuyTicketAtEntry(1) + prices.GetPriceBuyTicketAtEntry(2);
        Assert.Equal((5, soul), (Tower.ticket, hero.GetSoul()));

        // An empty answer confirms no key, so no run may begin and no fight may count for the
        // pass.
        server.Faults.Answer("newBloodTower-consumeTicket", "{}");
        climb.Press("btnStart");
        Assert.Equal((false, 0), (Tower.archivedProgress, Progress(PassQuestType.FightingBloodTower)));

        climb.Press("btnStart");
        // Each redraw has its own price entry and must lead with a buff that wasn't on show
        // before. After the third the button is gone.
        for (var redraw = 1; redraw <= 3; redraw++)
        {
            var before = Tower.ChooseBuffCache.allBuff.ToList();
            climb.Press("btnRefreshBySoul");
            Assert.Equal(3, Tower.ChooseBuffCache.allBuff.Count);
            Assert.DoesNotContain(Tower.ChooseBuffCache.allBuff[0], before);
            soul -= prices.GetPriceRefreshBuffAtEntry(redraw);
        }
        Assert.Equal((4, soul, false), (Tower.ticket, hero.GetSoul(), TowerClimb.IsShown("btnRefreshBySoul")));
    }

    [Fact]
    public void A_sweep_takes_two_hours_less_one_for_a_video_and_pays_once()
    {
        Open(floor: 3);
        ((LocalAds)Service.Get<PlatformServices>()!.Ads!).BreakSeconds = 0;
        // Floor 3 is still to be won and offers no sweep, while floor 2 does.
        climb.Press("sweepView");
        Assert.False(TowerClimb.IsShown("btn_right"));

        climb.Press("floor2");
        climb.Press("sweepView");
        climb.Press("btn_right");
        Assert.Equal((true, 2, 1, false), (Tower.isSweeping, Tower.floorSweep, Tower.numRaid, TowerClimb.IsShown("btnStart")));

        var (end, nectar) = (Tower.lastTimeSweep, hero.GetNectar());
        climb.Press("sweepView");
        climb.Press("btn_right");
        // The video brings the end one hour nearer, and no second one is offered afterwards.
        game.StepUntil(() => Tower.lastTimeSweep == end - 3600);
        climb.Press("sweepView");
        Assert.False(TowerClimb.IsShown("btn_right"));

        game.Game.Step(31);
        // Of two hours the video leaves 60 minutes, so 61 are enough. The second press below
        // checks that the 70 nectar isn't paid again.
        clock.Advance(TimeSpan.FromMinutes(61));
        climb.Press("sweepView");
        climb.Press("sweepView");
        Assert.Equal((false, nectar + 70, 1), (Tower.isSweeping, hero.GetNectar(), Progress(PassQuestType.RaidBloodTower)));

        // The day's second sweep is its last, and the next day allows one again without a join.
        foreach (var (hours, isStarted) in new[] { (3, true), (3, false), (24, true) })
        {
            clock.Advance(TimeSpan.FromHours(hours));
            // Drops the running sweep without its reward, so whether the next one starts depends
            // on the day's count. The 61 minutes and the two steps of three hours must fit into
            // the starting day.
            ServerClock.Sync(_ => Tower.isSweeping = false);
            game.Step(frames: 6);
            climb.Press("sweepView");
            climb.Press("btn_right");
            Assert.Equal(isStarted, Tower.isSweeping);
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Two presses of the start button may cost just one key: the first waits in vain on floor 2,
    /// and its late reply pays for the run on floor 1. After a retry that times out, the key is
    /// likewise kept for the next start, so the count goes 3, 2, 1.
    /// </summary>
    [Fact]
    public void A_key_whose_reply_is_late_pays_for_the_next_run()
    {
        Open(floor: 2);
        Delay();
        climb.Press("btnStart");
        game.Step(frames: 60 * (int)WaitResponseManager.TIMEOUT);
        climb.Press("floor1");
        climb.Press("btnStart");
        climb.WaitFor("buff1");
        game.Step(frames: 60 * 3);
        Assert.Equal((101, 1, 2), (Tower.lastdungeonIdEnter!.NodeId, Progress(PassQuestType.FightingBloodTower), Tower.ticket));

        climb.EnterRoom();
        game.Kill(game.Hero);
        game.StepUntil(() => !Tower.archivedProgress);
        Delay();
        climb.Press("btn_retry");
        // Leaves one second after the timeout and one before the reply, which then arrives in the
        // lobby during the three seconds below. It must not start a run there.
        game.Step(frames: 60 * ((int)WaitResponseManager.TIMEOUT + 1));
        climb.Press("btn_exit");
        climb.WaitFor("btnStart");
        game.Step(frames: 60 * 3);
        Assert.False(Tower.archivedProgress);
        climb.Press("btnStart");
        Assert.Equal((true, 1), (Tower.archivedProgress, Tower.ticket));
        Assert.Empty(game.Errors);

        void Delay() => server.Faults.Delay(NewBloodTowerAPI.ConsumeFunction, WaitResponseManager.TIMEOUT + 2);
    }

    [Fact]
    public void What_midnight_paid_during_a_battle_is_shown_over_the_tower()
    {
        Open(floor: 1);
        climb.Press("btnStart");
        climb.EnterRoom();
        // The first signal sets up the day, and the daily quests are then completed but not
        // claimed. Only the second, a day later, settles what they owe while the battle is still
        // on.
        game.Get<OnThroughNewDaySignal>().Dispatch();
        foreach (var quest in AchievementUtils.GetAllAchievement(game.Get<ConfigManager>(), AchievementTabType.DailyQuest))
            game.Get<AchievementLogic>().UpdateMetric((MetricName)quest.MetricId, quest.Count, quest.RequiredCookies());
        clock.Advance(TimeSpan.FromDays(1));
        game.Get<OnThroughNewDaySignal>().Dispatch();
        Assert.True(SettledRewards.AreWaiting(hero));

        game.Kill(game.Hero);
        game.StepUntil(() => !Tower.archivedProgress);
        climb.Press("btn_exit");
        climb.WaitFor("btnStart");
        game.Step(frames: 30);
        Assert.NotNull(Scenes.FindFirst<AllRewardPopup>());
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Both cases have unclaimed pass levels and a floor whose payment is due again because its log
    /// was emptied. Within the season the popup is named after the floor; a new season also settles
    /// the old pass, and that changes the title.
    /// </summary>
    [Theory]
    [InlineData(false, "FLOOR_CLEARED")]
    [InlineData(true, "SETTLED_REWARDS")]
    public void The_rewards_of_floors_are_named_unless_the_pass_has_kept_others(bool isNewSeason, string title)
    {
        Open(floor: 2);
        game.Step(frames: 30);
        // A popup left from Open would otherwise be the one found at the end.
        Scenes.FindFirst<AllRewardPopup>()?.Hide();
        new BloodTowerPass(hero, game.Get<ConfigManager>()).AddLevels(3);
        Tower.logsClaimedRewardClearFloor.Clear();
        if (isNewSeason)
            clock.Advance(TimeSpan.FromDays(Calendar.DaysPerSeason));
        Rejoin();
        game.Step(frames: 30);
        Assert.Equal(
            LocalizationText.GetString(title),
            Scenes.FindFirst<AllRewardPopup>()!.Owner.FindDeepChild("lb_title")!.Get<Label>()!.Text
        );
    }

    [Fact]
    public void More_keys_are_refused_only_when_none_is_left_to_use_or_to_buy()
    {
        Open(floor: 1);
        // Changes the server's own record, so the client sees the new numbers only after the
        // signal below has asked for them.
        var balance = server.Tickets.Of(ServerAPI.UserId(hero), ItemType.BloodTowerTicket);
        (balance.PurchasesLeft, balance.VideosLeft) = (0, 0);
        // With nothing on sale, one remaining key still opens the popup, and none at all refuses
        // it. The popup is hidden after each round so that the next check can't find the old one.
        foreach (var keys in new[] { 1, 0 })
        {
            balance.Count = keys;
            game.Get<ShowBuyBloodTowerKeyPopupSignal>().Dispatch();
            game.Step(frames: 30);
            var offer = game.Get<PopupManager>().GetPopupShow<BuyBloodTowerTicketPopup>();
            Assert.Equal((keys, keys > 0), (Tower.ticket, offer != null));
            offer?.Hide();
        }
    }

    /// <summary>
    /// Soul must stay the same throughout: one video raises the keys from 3 to 4, another pays for
    /// the redraw and uses up its allowance.
    /// </summary>
    [Fact]
    public void Videos_pay_for_a_key_and_a_redraw()
    {
        Open(floor: 1);
        ((LocalAds)Service.Get<PlatformServices>()!.Ads!).BreakSeconds = 0;
        var soul = hero.GetSoul();
        game.Get<ShowBuyBloodTowerKeyPopupSignal>().Dispatch();

        climb.Press("adTicketView_button");
        game.StepUntil(() => Tower.ticket == 4);
        climb.Press("btnStart");
        climb.Press("btnRefreshByAd");
        game.StepUntil(() => !Tower.RefreshByAd.CanRefresh);

        Assert.Equal((2, soul), (Tower.limitedAdsFree, hero.GetSoul()));
    }

    /// <summary>
    /// The game has to exist before the climb and the hero, which are made on top of it.
    /// </summary>
    private void Open(int floor)
    {
        game = new(options => options with { TimeProvider = clock, Server = server, Services = LocalServices.Create() });
        (climb, hero) = (new(game), BattleLauncher.CreateHero());
        climb.Open(hero, floor);
    }

    /// <summary>A game that is killed now comes back with this run and these rewards.</summary>
    private void AssertSaved()
    {
        var saved = game.Get<SaveAndLoadController>().LoadUserData().GetCurrentCharacter()!;
        Assert.Equal((Json.Write(Tower), hero.GetBlood()), (Json.Write(saved.newBloodTowerData), saved.GetBlood()));
    }

    private void Rejoin()
    {
        game.Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY);
        game.Step(frames: 6);
    }

    /// <summary>
    /// Stops the battle's logic before the signal, so the room counts as won without a fight and
    /// nothing goes on in it meanwhile.
    /// </summary>
    private void Win()
    {
        game.Driver.dungeonLogic.Stop();
        game.Get<OnBloodTowerWinSignal>().Dispatch();
    }

    /// <summary>
    /// Several quests can count the same event, so the furthest one is taken and not the sum. At
    /// least one quest of the type must exist, as Max fails on an empty list.
    /// </summary>
    private int Progress(PassQuestType type) => hero.bloodTowerPass.GetAllQuests(type).Max(quest => quest.progress);
}
