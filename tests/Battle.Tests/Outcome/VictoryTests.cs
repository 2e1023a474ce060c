/*
 * Checks what follows a win: the ending storyboard, the save, reported metrics, drops, objective
 * counts and the finishing move. Some tests play the fight with FightUntil, while others dispatch
 * a win signal to go straight to its aftermath. The boss tests mostly start from EnterAndBeatBoss,
 * which leaves the boss at 1 health, and then wait until Finisher opens its window. Duels use
 * BreakGuard instead, as both fighters can be put into that state. Finisher reads
 * DieSystem.instance anew on each use, so it follows the battle now running.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class VictoryTests : OutcomeRun
{
    [Theory]
    [InlineData("btn_exit")]
    [InlineData("btnInventory")]
    public void No_way_out_of_the_last_win_skips_the_ending(string button)
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(new("7_20_Normal"), hero);
        // With the dungeon logic stopped, the win comes from the signal below and not from a
        // played fight.
        Battle.Driver.dungeonLogic.Stop();
        Battle.Get<OnAdventureWinSignal>().Dispatch();
        var popup = AwaitPopup<DungeonWinPopup>();
        // The popup can be active before its buttons are shown, so the button needs a wait of its
        // own.
        Battle.StepUntil(() => IsShown(popup, button));

        Press(popup, button);

        Battle.StepUntil(() => Scenes.FindFirst<StoryboardPopup>() != null);
    }

    [Fact]
    public void The_ending_waits_until_the_next_battle_is_paid()
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(new("7_20_Normal"), hero);
        Battle.Driver.dungeonLogic.Stop();
        Battle.Get<OnAdventureWinSignal>().Dispatch();
        Service.Reset<IServerFunctions>(new LocalFunctions());
        var popup = AwaitPopup<DungeonWinPopup>();
        Battle.StepUntil(() => IsShown(popup, "btn_next"));
        // Drains the whole stamina count, so the first press on btn_next cannot pay for the next
        // battle.
        hero.StaminaKeyData.ConsumeKey(Numbers.ToInt(hero.StaminaKeyData.CurrentKeyNow()));

        Press(popup, "btn_next");
        // The refused payment must lead to the stamina popup and leave the ending unopened.
        Assert.Null(Scenes.FindFirst<StoryboardPopup>());
        AwaitPopup<BuyStaminaKeyPopup>().Hide();

        // The win popup is still usable after the refusal, so the same button is pressed again,
        // now with enough stamina. The storyboard comes first, and the next scene starts loading
        // when it is hidden.
        hero.StaminaKeyData.AddKey(100);
        Press(popup, "btn_next");
        Battle.StepUntil(() => Scenes.FindFirst<StoryboardPopup>() != null);
        Scenes.FindFirst<StoryboardPopup>()!.Hide();
        Assert.True(Battle.Get<SceneLoader>().IsLoading);
    }

    /// <summary>
    /// The three ids take the win through different modes; the entry point set below depends on
    /// whether the id is a boss mode one.
    /// </summary>
    [Theory]
    [InlineData("4_1_Normal")]
    [InlineData("100_1_Normal")]
    [InlineData("1000_104_Normal")]
    public void A_crash_right_after_a_win_takes_nothing_back(string battle)
    {
        var hero = BattleLauncher.CreateHero();
        BattleLauncher.BindPlayer(hero);
        _ = new ReportedMetrics(GameContext.First.InjectionBinder);
        NewBossModeStaticDataManager.PickedTrial = 1;
        Battle.Enter(new(battle), hero);
        var saves = Battle.Get<SaveAndLoadController>();
        saves.SetTarget(Battle.Get<UserData>());
        Battle
            .Get<GlobalData>()
            .SetEnterDungeonFrom(new DungeonId(battle).IsBossMode() ? EnterDungeonFrom.BossMode : EnterDungeonFrom.WorldMap);

        Battle.Get<OnWinSignal>().Dispatch();

        // No step runs between the win and this load, so whatever the win changed must already
        // have been saved during the dispatch. Comparing the whole hero as JSON also catches a
        // field that was changed but not written.
        Assert.Equal(Json.Write(hero), Json.Write(saves.LoadUserData().GetCurrentCharacter()));
    }

    private static readonly DungeonId BossTrial = new("100_1_Normal");

    private static DieSystem Finisher => DieSystem.instance!;

    [Fact]
    public void An_adventure_win_counts_the_clears_that_it_has_earned()
    {
        var hero = BattleLauncher.CreateHero();
        BattleLauncher.BindPlayer(hero);
        var metrics = new ReportedMetrics(GameContext.First.InjectionBinder);
        WorldMapUtils.AddTryCount(FirstNode, hero);
        Battle.Enter(FirstNode, hero);
        Battle.Get<DungeonDataManager>().IncreaseSkillCastingCount();

        FightUntil(() => Battle.Result == DungeonResult.Completed);
        Battle.Step(2);

        var clears = metrics.Received.FindAll(report => report.StartsWith("CLEAR_A_DUNGEON", StringComparison.Ordinal));
        // Keeps the first word of each report and cuts the common prefix: "CLEAR_A_DUNGEON_COMBO
        // DungeonId:1" becomes "_COMBO", and the plain clear becomes an empty string. The order of
        // the reports is checked too.
        Assert.Equal(
            ["", "_WITHOUT_HIT", "_COMBO", "_HP_LOSS", "_TIMER", "_WITHOUT_HEALING_RESURRECT", "_WITH_1_WEAPON"],
            clears.Select(report => report.Split(' ')[0]["CLEAR_A_DUNGEON".Length..])
        );
        Assert.All(clears, report => Assert.Contains("DungeonId:1 MapId:4 Difficulty:Normal", report));
        Assert.False(BattleUIView.Instance!.btn_pause.Active);
    }

    [Fact]
    public void Nothing_hurts_the_hero_once_the_last_foe_has_fallen()
    {
        Battle.Enter(FirstNode);
        // Starts at the opposite of the expected value, so the test also fails if Beaten is never
        // raised.
        var resultAtLastFall = DungeonResult.Completed;
        // The hero is struck twice: here, at the moment the last foe falls and the result is still
        // undefined, and again below once the result is known. Full health at the end shows that
        // neither blow counted.
        Battle.Driver.dungeonLogic.Beaten += () =>
        {
            resultAtLastFall = Battle.Result;
            Battle.Kill(Battle.Hero);
        };

        FightUntil(() => Battle.Result != DungeonResult.Undefined);
        Battle.Kill(Battle.Hero);
        Battle.Step(2);

        Assert.Equal((DungeonResult.Undefined, DungeonResult.Completed), (resultAtLastFall, Battle.Result));
        Assert.True(HeroHealth.IsFullHealth);
    }

    [Fact]
    public void Only_foes_count_as_defeated()
    {
        BattleLauncher.BindPlayer(BattleLauncher.CreateHero());
        var metrics = new ReportedMetrics(GameContext.First.InjectionBinder);
        Battle.Enter(FirstNode);

        // Each of the three is spawned, left to settle and killed in the same way, yet only 1100_1
        // may be reported as a defeated monster.
        foreach (var id in new CharacterId[] { new(100, 2), new(7001, 1), new(1100, 1) })
        {
            var ready = Battle.Driver.EntitySpawner.SpawnEntity(
                id,
                1,
                XOf(Battle.Hero) + 6,
                0,
                SpawnSource.Dungeon_System,
                Direction.Left,
                [1],
                EntityGroup.GROUP_B
            );
            // The spawn finishes over later steps, so its value is read only after it has
            // resolved.
            Battle.StepUntil(() => ready.IsResolved);
            Battle.Step(60);
            Battle.Kill(ready.Value);
            Battle.Step(2);
        }

        // Assert.Single rejects a second report as well as a missing one.
        Assert.Contains("MonsterId:1100_1", Assert.Single(metrics.Received, report => report.StartsWith("KILL_A_MONSTER")));
    }

    [Fact]
    public void Certain_drops_all_fall_and_runes_stop_at_their_cap()
    {
        // The node and the rune rule are changed before the battle is entered, so the whole fight
        // runs under them.
        var configs = Battle.Get<ConfigManager>();
        var node = configs.GetConfig<DungeonConfig>().FindNode(FirstNode);
        // Any equipment id found in the configuration will do, since only the number of drops is
        // checked. Both rows use it: the first has chance 1 and a maximum of 3, the second chance
        // 0 and a maximum of 5, which gives 3 + 0 = 3 rewards.
        var item = configs.GetConfig<DungeonConfig>().GetAllNodes().SelectMany(other => other.equipmentId).First();
        (node.equipmentDropChance, node.equipmentId, node.maxEquipmentDrop) = ([1, 0], [item, item], [3, 5]);
        // One empty list serves both chances, so essences and fragments add nothing to the reward
        // count.
        node.essenseDropChance = node.fragmentDropChance = [];
        configs.GetConfig<RuneConfig>().dropRule = new()
        {
            ["1"] = new()
            {
                dropRate = 1,
                dropId = 2,
                dropMaxPerUnit = 2,
            },
        };
        Battle.Enter(FirstNode);
        var runes = new List<int>();
        // Runes enter the battle as spawned entities of group 100 whose sub id is the dropId of
        // the rule, so two drops of id 2 are recorded as [2, 2].
        Battle.Driver.EntitySpawner.EntitySpawnEventHandler += (_, spawn) =>
        {
            if (spawn.BasicStats.groupId == 100)
                runes.Add(spawn.BasicStats.subId);
        };

        FightUntil(() => Battle.Result == DungeonResult.Completed);

        Assert.Equal(3, Battle.Get<DungeonDataManager>().GetRewardObtained().Count);
        Assert.Equal([2, 2], runes);
    }

    [Fact]
    public void A_beaten_boss_waits_for_the_finishing_move_which_wins_the_battle()
    {
        var boss = EnterAndBeatBoss();
        // At 1 health the boss is not dead yet; the window opens during the steps that follow, and
        // the boss must still be alive 60 steps later.
        Battle.StepUntil(() => Finisher.IsFinishWindowOpen);
        Battle.Step(60);
        Assert.True(BattleUtils.IsAlive(boss));

        var movement = Battle.Hero.GetComponent<MovementComponent>()!;
        // MoveOnGround takes a distance, not a position. Subtracting the hero's own X places him
        // 12 short of the boss, too far for the offer, and the second move leaves a gap of 2,
        // which is close enough.
        movement.MoveOnGround(XOf(boss) - 12 - XOf(Battle.Hero));
        Assert.False(Finisher.IsFinishOffered);
        movement.MoveOnGround(XOf(boss) - 2 - XOf(Battle.Hero));
        Assert.True(Finisher.IsFinishOffered);

        Input.Feed(Key.J, true);
        Battle.Step(3);
        Input.Feed(Key.J, false);
        // The move has begun, as the hero no longer takes input, but its blow has not landed yet.
        Assert.True(BattleUtils.IsAlive(boss) && !Battle.HeroInput.EnableInput);
        Battle.StepUntil(() => Battle.Result == DungeonResult.Completed, maxSeconds: 10);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void Every_hero_finishes_from_a_clear_distance_without_the_interface_and_kills_only_after_the_hold()
    {
        // Each group starts from its own gap, between 0.5 and 6, and a new battle is entered for
        // each. Nineteen steps into the move, all of them must stand between 2.6 and 3.6 from the
        // boss, whether they had to back off or close in.
        foreach (var (group, startGap) in new[] { (1, 0.5f), (2, 0.5f), (3, 6), (4, 6), (5, 3) })
        {
            var boss = EnterAndBeatBoss(BattleLauncher.CreateHero(group));
            Battle.StepUntil(() => Finisher.IsFinishWindowOpen);
            Battle.Step(60);
            Battle.Hero.GetComponent<MovementComponent>()!.MoveOnGround(XOf(boss) - startGap - XOf(Battle.Hero));
            var screen = BattleUIView.Instance!.Owner;

            Finisher.CastFinishSkill();
            Battle.Step(19);
            Assert.Equal(3.1, XOf(boss) - XOf(Battle.Hero), tolerance: 0.5);
            // During the hold the boss is alive and the battle interface is hidden; both the
            // result and the interface must then arrive within the time limit.
            Battle.Step(90);
            Assert.True(BattleUtils.IsAlive(boss) && !screen.ActiveInScene);

            Battle.StepUntil(() => Battle.Result == DungeonResult.Completed && screen.ActiveInScene, maxSeconds: 4);
            Assert.Empty(Battle.Errors);
        }
    }

    [Fact]
    public void Davoziv_rides_the_Leviathan_and_is_back_on_the_ground_for_his_victory()
    {
        EnterAndBeatBoss(trial: new("100_6_Normal"));
        Battle.StepUntil(() => Finisher.IsFinishWindowOpen);
        var hero = Battle.Hero.GetComponent<MovementComponent>()!;

        Finisher.CastFinishSkill();

        // Rising above 4 shows that the ride took place; without this wait, a hero who never left
        // the ground would pass the height check at the end.
        Battle.StepUntil(() => hero.Position.Y > 4, maxSeconds: 3);
        Battle.StepUntil(() => Battle.Result == DungeonResult.Completed, maxSeconds: 10);
        Assert.Equal(0, hero.Position.Y, tolerance: 0.1);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void The_developers_finish_button_ends_a_boss_fight_at_full_health()
    {
        Battle.Enter(new("100_6_Normal"));
        SceneObject.Create("tool").Add<FinishMoveScript>();
        Battle.Step(2);

        // Compares the name of the object that took the press, so a button covered by something
        // else would fail here. The boss's health has not been lowered in this test.
        Assert.Equal("btn_finishMove", Interface.Press(Scenes.Find("btn_finishMove")!)?.Name);

        Battle.StepUntil(() => Battle.Result == DungeonResult.Completed, maxSeconds: 20);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_later_quarters_shell_lets_out_leeches_of_that_quarter()
    {
        Battle.Enter(new("6_4_Normal"));
        Battle.Hero.GetComponent<MovementComponent>()!.MoveOnGround(5);
        Battle.StepUntil(() => Battle.Monsters.Count == 2);

        // Two monsters are present and exactly one is of group 5003, which Single enforces. Its
        // death must bring two of group 5004, both with sub id 3.
        Battle.Kill(Battle.Monsters.Single(foe => StatsOf(foe).groupId == 5003));
        Battle.Step(120);

        Assert.Equal([3, 3], Battle.Monsters.Select(StatsOf).Where(stats => stats.groupId == 5004).Select(stats => stats.subId));
        Assert.Empty(Battle.Errors);

        static HeroConfig.BasicStats StatsOf(Entity foe) => foe.GetComponent<StatsComponent>()!.BasicStatsFromConfig;
    }

    [Fact]
    public void Brood_shells_let_out_leeches_that_do_not_count_for_the_objective()
    {
        Battle.Enter(new("5_15_Normal"));
        Battle.Hero.GetComponent<MovementComponent>()!.MoveOnGround(5);
        Battle.StepUntil(() => Battle.Monsters.Count == 2);

        Battle.Monsters.ForEach(shell => Battle.Kill(shell));
        Battle.Step(120);

        var leeches = Battle.Monsters.FindAll(foe => foe.GetComponent<StatsComponent>()!.BasicStatsFromConfig.groupId == 5004);
        Assert.Equal(4, leeches.Count);
        // Two shells and four leeches have died by the check below, but the objective must stand
        // at 2, the shells alone.
        leeches.ForEach(leech => Battle.Kill(leech));
        Battle.Step(2);
        Assert.Equal(2, Assert.Single(Battle.Driver.DungeonObjectiveManager.GetCurrentObjectiveInStages()!).Count);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_finishing_move_that_hits_nothing_still_ends_the_fight()
    {
        // Defined as an empty timeline before the battle is entered, so the finishing move has no
        // blow to deliver and the win must come without one.
        SkillLibrary.Define(new("1_FinishMove40010_1"), Timeline());
        EnterAndBeatBoss();
        Battle.StepUntil(() => Finisher.IsFinishWindowOpen);

        Finisher.CastFinishSkill();

        Battle.StepUntil(() => Battle.Result == DungeonResult.Completed, maxSeconds: 10);
    }

    [Fact]
    public void A_boss_without_a_guard_break_is_reported_once_and_dies()
    {
        // Cleared before the battle is stepped again, so the missing skill is found when the
        // beaten boss is next handled. No finishing move is cast afterwards; the fight has to
        // complete by itself.
        EnterAndBeatBoss().GetComponent<EquippedSkillsComponent>()!.EquippedSkills.GuardBreaks.Clear();

        Battle.StepUntil(() => Battle.Result == DungeonResult.Completed);

        Assert.Contains("does not equipped GuardBreak", Assert.Single(Battle.Errors));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_duel_ends_by_itself_when_the_countdown_runs_out(bool areBothBeaten)
    {
        Battle.Enter(new("99_0_Normal"), opponent: BattleLauncher.CreateHero(groupId: 5));
        // Neither fighter acts from here on, so the deaths below come from the countdown and not
        // from blows.
        Battle.Get<DisableInputAndAISignal>().Dispatch(true);
        Battle.Step(90);
        var opponent = Assert.Single(Battle.Monsters);
        var health = opponent.GetComponent<HealthComponent>()!;
        // Held from before the end, so the last check reads the component of the hero who fought.
        var heroHealth = HeroHealth;
        BreakGuard(opponent);
        if (areBothBeaten)
            BreakGuard(Battle.Hero);

        // After 420 steps the opponent must still be alive, then die within six more seconds. This
        // pins the countdown from both sides.
        Battle.Step(7 * 60);
        Assert.True(health.IsAlive);
        Battle.StepUntil(() => health.IsDead, maxSeconds: 6);

        Assert.Equal(areBothBeaten, heroHealth.IsDead);
    }

    /// <summary>
    /// Puts a fighter into the beaten state by hand. The trigger at the end takes no argument, so
    /// Finisher must be given the entity first.
    /// </summary>
    private static void BreakGuard(Entity duellist)
    {
        var host = duellist.GetComponent<SkillComponent>()!.Character!;
        host.CastSkill(new(host.CharacterId.GroupId, SkillCategory.GuardBreak, 1, 1), SkillCastingSource.FromDiePrepare());
        host.IsInDeathDoor = true;
        Finisher.UpdateBossEntity(duellist);
        Finisher.TriggerVulnerableStateAndStartDistanceTracking();
    }

    /// <summary>
    /// Without arguments it enters BossTrial with no hero given. The hero gets a huge health pool
    /// so that he outlasts the boss, and the boss is awaited because Finisher learns of it only
    /// some steps after entry. The returned boss is alive with 1 health left, not killed.
    /// </summary>
    private Entity EnterAndBeatBoss(MainCharacterData? hero = null, DungeonId? trial = null)
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);
        Battle.Enter(trial ?? BossTrial, hero);
        HeroHealth.SetHealthTo(1_000_000);
        Battle.StepUntil(() => Finisher.bossEntity != null);
        Finisher.bossEntity!.GetComponent<HealthComponent>()!.Health = 1;
        return Finisher.bossEntity;
    }
}
