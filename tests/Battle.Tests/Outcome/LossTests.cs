using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class LossTests : OutcomeRun
{
    private static bool AreControlsShown => CameraUtils.GetCamera(CameraGroup.UI_1).GetInChildren<Camera>(includeInactive: true)!.Enabled;

    [Fact]
    public void A_hero_is_revived_once_and_the_second_death_counts_as_the_loss()
    {
        var hero = BattleLauncher.CreateHeroWithRevival();
        Battle.Enter(FirstNode, hero);
        var log = hero.worldMapData.GetNodeProgress(FirstNode).nodeCombatLogInfo;
        var charges = Battle.Hero.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.ResurrectionCharge)!;
        charges.AddModifier(StatsModifierOperator.Addition, 1 - charges.BakedIntValue);

        var popup = Die();
        var seconds = Battle.Driver.BattleSeconds;
        Battle.Step(120);
        Assert.Equal((1, 0, seconds, false), (log.deathCount, log.loseCount, Battle.Driver.BattleSeconds, AreControlsShown));
        Assert.False(IsShown(popup, "btn_retry"));

        Press(popup, "btn_resurrect");
        Battle.Step(120);
        Assert.True(HeroHealth.IsAlive && AreControlsShown && BattleUIView.Instance!.btn_pause.Active);
        Assert.Equal((DungeonResult.Undefined, false), (Battle.Result, popup.IsActive));
        Assert.Equal(StateName.IDLE, Battle.Hero.GetComponent<HeroStateMachineComponent>()!.HeroStateMachine!.GetCurrentStateName());
        Assert.True(Battle.Driver.BattleSeconds > seconds);

        Battle.Step(120);
        popup = Die();
        Assert.False(IsShown(popup, "btn_resurrect"));
        Press(popup, "btn_exit");
        Assert.Equal((2, 1), (log.deathCount, log.loseCount));
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void Presses_at_the_heros_death_are_forgotten_by_his_revival()
    {
        Battle.Enter(FirstNode, BattleLauncher.CreateHeroWithRevival());
        Battle.Kill(Battle.Hero);
        Battle.Step();
        Array.ForEach([Key.L, Key.K, Key.H], Tap);
        var popup = AwaitPopup<DungeonLosePopup>();
        List<SkillCategory> casts = [];
        Battle.Hero.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, cast) => casts.Add(cast.SkillId.Category);

        Press(popup, "btn_resurrect");
        Battle.Step(200);

        Assert.Equal([SkillCategory.Resurrect], casts.Where(category => category != SkillCategory.Passive));
    }

    [Fact]
    public void The_back_key_does_not_throw_a_revival_away()
    {
        var hero = BattleLauncher.CreateHeroWithRevival();
        Battle.Enter(FirstNode, hero);
        var popup = Die();
        Tap(Key.Escape);
        Battle.Step(70);
        Assert.True(popup.IsActive && Scenes.FindFirst<ConfirmPopup>() == null);

        Tap(Key.Escape);
        AwaitPopup<ConfirmPopup>();
        Tap(Key.Enter);
        Battle.Step(5);
        Assert.True(popup.CanBack);
        Assert.Equal(0, hero.worldMapData.GetNodeProgress(FirstNode).nodeCombatLogInfo.loseCount);
    }

    [Theory]
    [InlineData("4_2_Normal", EnterDungeonFrom.WorldMap, true)]
    [InlineData("99_1_Normal", EnterDungeonFrom.Arena, false)]
    public void Turning_to_another_window_pauses_a_battle_but_never_a_duel(string dungeon, EnterDungeonFrom from, bool isPaused)
    {
        foreach (var turnAway in (Action[])[Application.LoseFocus, () => Application.SetPaused(true)])
        {
            Battle.Enter(new(dungeon), from: from);
            turnAway();
            Battle.Step(5);
            Application.SetPaused(false);
            Battle.Step(5);
            Assert.Equal((isPaused, isPaused ? 0 : 1), (Battle.Get<PopupManager>().HasPopupShow, Clock.Scale));
        }
    }

    [Fact]
    public void A_pause_in_the_frame_of_the_loss_does_not_stay_beneath_the_result()
    {
        Battle.Enter(FirstNode);
        Battle.Driver.ListenAfterUpdateWorld(() =>
        {
            // The rules are judged on every third frame, so pauses are opened and closed until one meets that frame.
            if (Battle.Result == DungeonResult.Undefined)
                BattleUIView.Instance!.ShowDungeonPausePopup();
        });
        Battle.Kill(Battle.Hero);

        Battle.StepUntil(() =>
        {
            if (Battle.Result == DungeonResult.Undefined)
                Scenes.FindFirst<PausePopup>()?.Hide();
            return Scenes.FindFirst<DungeonLosePopup>() != null;
        });

        Assert.Null(Scenes.FindFirst<PausePopup>());
    }

    [Theory]
    [InlineData(0, 49, false, 0, 49)]
    [InlineData(0, 60, true, 0, 10)]
    [InlineData(2, 60, true, 1, 60)]
    public void A_paid_revival_takes_a_potion_or_else_sapphires(int potions, int soul, bool isRevived, int potionsLeft, int soulLeft)
    {
        var hero = BattleLauncher.CreateHeroWithRevival();
        var potion = new PotionConfigId(PotionType.Resurrect, 1);
        hero.potionData = new();
        if (potions > 0)
            hero.potionData.AddPotion(potion, potions);
        hero.soulData = new();
        hero.AddSoul(soul, default);
        Battle.Enter(FirstNode, hero);

        Press(Die(), "btn_resurrectCost");
        Battle.Step(30);

        Assert.Equal((isRevived, potionsLeft, soulLeft), (HeroHealth.IsAlive, hero.potionData.GetPotion(potion), hero.GetSoul()));
    }

    [Fact]
    public void A_paid_revival_spares_the_free_one_once_and_without_a_charge_the_loss_counts_at_once()
    {
        var hero = BattleLauncher.CreateHeroWithRevival();
        hero.potionData.AddPotion(new(PotionType.Resurrect, 1), 3);
        Battle.Enter(FirstNode, hero);
        var log = hero.worldMapData.GetNodeProgress(FirstNode).nodeCombatLogInfo;

        Assert.Equal((true, true, true, 0), Revivals("btn_resurrectCost"));
        Assert.Equal((true, true, false, 0), Revivals("btn_resurrect"));
        Assert.Equal((false, false, false, 1), Revivals());

        (bool Free, bool Paid, bool CanPay, int Losses) Revivals(string? taken = null)
        {
            var popup = Die();
            var paid = popup.Owner.FindNearest("btn_resurrectCost")!;
            var shown = (
                IsShown(popup, "btn_resurrect"),
                paid.ActiveInScene,
                paid is { ActiveInScene: true } && paid.Get<Button>()!.CanBePressed,
                log.loseCount
            );
            if (taken == null)
                return shown;
            Press(popup, taken);
            Battle.Step(240);
            Assert.True(HeroHealth.IsAlive);
            var icon = Scenes.FindFirst<MainInfoView>()!.Owner.FindNearest("table_Passive")!.GetAllInChildren<Button>().Single();
            Assert.Equal(taken == "btn_resurrect", icon.IsGrey);
            return shown;
        }
    }

    [Fact]
    public void A_trial_sells_no_revival()
    {
        Battle.Enter(FirstNode, BattleLauncher.CreateHeroWithRevival(), EnterDungeonFrom.CharacterSelectionTry);
        var popup = Die();
        Assert.Equal((true, false), (IsShown(popup, "btn_resurrect"), IsShown(popup, "btn_resurrectCost")));
    }

    [Fact]
    public void A_revival_for_a_video_comes_when_the_break_is_over()
    {
        _ = new AdsController(GameContext.First.InjectionBinder, null, new LocalAds { BreakSeconds = 1 });
        Battle.Enter(FirstNode, BattleLauncher.CreateHeroWithRevival());
        var popup = Die();
        popup.Owner.FindNearest("btn_resurrectAds")!.Active = true;

        Press(popup, "btn_resurrectAds");
        Battle.Step(30);
        Assert.False(HeroHealth.IsAlive);
        Battle.Step(60);

        Assert.Equal((true, 1), (HeroHealth.IsAlive, Battle.Get<AdsCounter>().GetCurrentAdCount(AdRewardReason.Resurrect)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_retry_is_paid_and_counted_once_however_often_it_is_pressed(bool isFromPause)
    {
        var hero = CreateHeroWithoutAmulet();
        Battle.Enter(LaterNode, hero);
        Battle.Get<DungeonConfig.Node>().costStamina = 5;
        var stamina = hero.StaminaKeyData.CurrentKeyNow();
        AbsPopup popup = isFromPause ? Pause() : Die();
        var retry = popup.Owner.GetAllInChildren<Button>().Single(button => button.Owner.Name == "btn_retry");

        retry.Clicked.Raise(retry.Owner);
        retry.Clicked.Raise(retry.Owner);
        AwaitRestart();

        Assert.Equal(stamina - 5, hero.StaminaKeyData.CurrentKeyNow());
        Assert.Equal(2, hero.worldMapData.GetNodeProgress(LaterNode).nodeCombatLogInfo.tryCount);
        Assert.True(HeroHealth.IsAlive && Clock.Scale == 1 && AreControlsShown);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void The_hidden_retry_of_a_paused_trial_needs_a_key()
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(new("100_1_Normal"), hero, EnterDungeonFrom.BossMode);
        var popup = Pause();
        Assert.False(IsShown(popup, "btn_retry"));
        popup.Owner.FindNearest("btn_retry")!.Active = true;

        hero.newBossModeData.ticket = 0;
        Press(popup, "btn_retry");
        Assert.False(Battle.Get<SceneLoader>().IsLoading);

        hero.newBossModeData.ticket = 1;
        Press(popup, "btn_retry");
        AwaitRestart();
        Assert.Equal(1, Clock.Scale);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void Every_origin_has_its_way_back()
    {
        const string lobby = "Main",
            towerRoom = "1000_101_Normal",
            trial = "100_1_Normal",
            node = "4_2_Normal";
        (EnterDungeonFrom From, string Dungeon, string Button, string Scene, PopupKey Screen)[] exits =
        [
            (EnterDungeonFrom.WorldMap, node, "pause btn_exit", lobby, PopupKey.Adventure),
            (EnterDungeonFrom.WorldMap, node, "loss btn_exit", lobby, PopupKey.Adventure),
            (EnterDungeonFrom.WorldMap, node, "revival btnClose", lobby, PopupKey.Adventure),
            (EnterDungeonFrom.WorldMap, node, "loss btn_inventory", lobby, PopupKey.Inventory),
            (EnterDungeonFrom.WorldMap, trial, "pause btn_exit", lobby, PopupKey.BossMode),
            (EnterDungeonFrom.BossMode, trial, "loss btn_exit", lobby, PopupKey.BossMode),
            (EnterDungeonFrom.BloodTower, towerRoom, "pause btnSaveExit", lobby, PopupKey.ChallengeMode),
            (EnterDungeonFrom.BloodTower, towerRoom, "pause btnAbandon", lobby, PopupKey.BloodTower),
            (EnterDungeonFrom.BloodTower, towerRoom, "loss btn_exit", lobby, PopupKey.BloodTower),
            (EnterDungeonFrom.CostumeSelectionTry, node, "loss btn_exit", lobby, PopupKey.Costume),
            (EnterDungeonFrom.CharacterSelectionTry, node, "loss btn_exit", "CharacterSelection", PopupKey.MainScene),
            (EnterDungeonFrom.DungeonSelector, node, "pause btn_exit", "DungeonSelector", PopupKey.MainScene),
            (EnterDungeonFrom.BossModeSelection, trial, "loss btn_exit", "BossModeSelection", PopupKey.MainScene),
            (EnterDungeonFrom.BloodTowerSelection, towerRoom, "loss btn_exit", "BloodTowerSelection", PopupKey.MainScene),
        ];
        string? opened = null;
        foreach (var scene in exits.Select(exit => exit.Scene).Distinct())
            Scenes.Register(scene, () => [new(opened = scene, new FinishLoadingOnStart())]);
        var globalData = Battle.Get<GlobalData>();

        foreach (var exit in exits)
        {
            opened = null;
            globalData.ResetPopupShowAfterLoadMainScene();
            Battle.Enter(new(exit.Dungeon), from: exit.From);
            var words = exit.Button.Split(' ');
            Press(words[0] == "pause" ? Pause() : ShowLoss(words[0] == "revival"), words[1]);
            if (words[0] == "revival")
                Press(AwaitPopup<ConfirmPopup>(), "btn_left");
            Battle.StepUntil(() => opened != null && Logic.instance == null && !Battle.Get<SceneLoader>().IsLoading);

            Assert.Equal(exit, exit with { Scene = opened!, Screen = globalData.GetPopupShowAfterLoadMainScene() });
            Assert.Equal((1, false), (Clock.Scale, SoundManager.instance.AreLoopsHeld));
        }
        Assert.Empty(Battle.Errors);
    }

    [Theory]
    [InlineData("4_2_Normal", "btn_exit")]
    [InlineData("1000_101_Normal", "btnSaveExit")]
    public void The_lowest_button_of_a_pause_leaves_and_gives_nothing_up(string dungeon, string wayOut)
    {
        Battle.Enter(new(dungeon));
        var buttons = Pause().Owner.GetAllInChildren<Button>().Where(button => button.Owner.ActiveInScene);
        Assert.Equal(wayOut, buttons.MinBy(button => button.Transform.Position.Y)!.Owner.Name);
    }

    [Fact]
    public void Tips_show_only_what_is_unlocked()
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(LaterNode, hero);
        Assert.Equal(["btn_inventory"], Tips());

        for (var node = 1; node <= WorldMapUtils.NUM_OF_NODE_IN_MAP; node++)
        {
            hero.worldMapData.GetNodeProgress(new(4, node, Difficulty.Normal)).SetNodeStatus(NodeStatus.OneStar);
            WorldMapUtils.AddTryCount(new(4, node, Difficulty.Normal), hero);
        }
        Assert.Contains("btn_achievement", Tips());
        Assert.Contains("btn_Aeon", Tips());

        Battle.Get<GlobalData>().SetEnterDungeonFrom(EnterDungeonFrom.CharacterSelectionTry);
        Assert.Empty(Tips());

        string[] Tips() =>
            [
                .. ShowLoss()
                    .LoseTipContainer.Owner.GetAllInChildren<Button>()
                    .Select(tip => tip.Owner)
                    .Where(tip => tip.ActiveInScene)
                    .Select(tip => tip.Name),
            ];
    }

    [Fact]
    public void A_pause_stops_the_battle_and_sells_a_new_player_no_retry()
    {
        Battle.Enter(FirstNode);
        var timer = Battle.Driver.GetSystem<DungeonTimerSystem>();
        var popup = Pause();
        var time = timer.GetTimeElapsed();
        Battle.Step(30);
        Assert.Equal((time, false, true), (timer.GetTimeElapsed(), IsShown(popup, "btn_retry"), IsShown(popup, "btn_exit")));

        Press(popup, "btn_continue");
        Battle.Step(30);
        Assert.True(timer.GetTimeElapsed() > time);
    }

    [Fact]
    public void A_slow_motion_that_ends_in_the_frame_of_a_pause_leaves_the_battle_paused()
    {
        Battle.Enter(FirstNode);
        var effects = new ScreenEffects(Battle.Driver.camera.Get<Camera2D>()!, BattleUIView.Instance!.Owner, Battle.Get<UpdateGameLoop>());
        for (var frames = 28; frames <= 30; frames++)
        {
            effects.SlowDown(timeScale: 0.5f, duration: 0.5f);
            Battle.Step(frames);
            Tap(Key.Escape);
            Battle.Step(2);
            Assert.Equal((frames, 0f), (frames, Clock.Scale));

            Press(AwaitPopup<PausePopup>(), "btn_continue");
            Battle.Step(5);
        }
    }

    [Fact]
    public void The_tower_pauses_its_rules_and_a_retry_begins_the_floor_again()
    {
        var hero = BattleLauncher.CreateHero();
        hero.newBloodTowerData.ticket = 1;
        Battle.Enter(new("1000_203_Normal"), hero);
        var popup = Pause();
        Assert.Equal((false, 1f), (Battle.Driver.dungeonLogic.IsStarted, Clock.Scale));
        popup.ExecuteBack();
        Assert.True(Battle.Driver.dungeonLogic.IsStarted);

        var requests = new List<BloodTowerId>();
        Battle
            .Get<ConsumeTicketBloodTowerSignal>()
            .AddListener(
                (room, ticket) =>
                {
                    requests.Add(room);
                    ticket.Callback(true);
                }
            );
        Press(ShowLoss(), "btn_retry");

        Assert.Equal([new(2, 3)], requests);
        Assert.Equal(new(2, 1), Service.Get<StartBloodTowerParameter>());
    }

    [Fact]
    public void An_abandoned_climb_comes_back_with_its_buffs_but_not_its_health()
    {
        var hero = BattleLauncher.CreateHero();
        var buff = new SkillId("1_Buff1_1");
        BattleLauncher.BindPlayer(hero);
        NewBloodTowerUtils.SetStartBloodTowerParameter(1, 1);
        Battle.Get<AddBuffSignal>().Dispatch(new(EnterDungeonFrom.BloodTower, buff));
        var tower = hero.newBloodTowerData;
        (tower.healthPercent, tower.archivedProgress) = (40, true);

        NewBloodTowerUtils.Abandon(hero);
        Assert.False(tower.BuffData.HasBuff || tower.archivedProgress);
        NewBloodTowerUtils.Resurrect(hero);

        Assert.Equal([buff], tower.BuffData.GetAllBuff());
        Assert.Equal((true, 100f), (tower.archivedProgress, tower.healthPercent));
        Assert.Equal("ScaleDamage_Buff1", BuffUtils.GetTrackingName(buff, Battle.Get<ConfigManager>(), hero));
    }
}
