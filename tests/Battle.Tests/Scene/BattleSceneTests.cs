/*
 * Plays whole battles in a scene through the shared Battle object and checks what a player would
 * notice: stages and gates, camera bounds, results, restarts, loading and its failures, potions
 * and bonuses. A typical test enters a node, lets time pass with Step, StepUntil or FightUntil
 * until a condition holds, then reads state from Battle.Driver or the scene. Tests that care about
 * the loading itself start it with BattleLauncher.Enter and do the waiting themselves.
 * Replacements for templates and skills are registered before the battle that is to use them is
 * entered.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class BattleSceneTests : BattleSceneRun
{
    private static readonly DungeonId FirstNode = new("4_1_Normal");

    /// <summary>
    /// Goes through Battle.Driver on each read, so after a restart or a second Enter it shows the
    /// bounds of the current battle.
    /// </summary>
    private CameraBounds Bounds => Battle.Driver.camera.Get<CameraBounds>()!;
    private float Seconds => Battle.Driver.GetSystem<DungeonTimerSystem>().GetTimeElapsed();

    [Fact]
    public void The_first_node_is_played_through_its_gates_to_a_win()
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(FirstNode, hero);
        var events = new List<string>();
        // These listeners are attached after Enter has returned, which is why the expected events
        // begin with "clear 1/3" and hold no "start 1/3".
        Battle.Driver.ListenOnChangeStage((stage, count) => events.Add($"start {stage}/{count}"));
        Battle.Driver.ListenOnClearStage((stage, count) => events.Add($"clear {stage}/{count}"));
        // Inactive objects are included so that the search does not depend on the effect being
        // shown yet. The owner is kept to read its activity after each stage.
        var onward = Scenes.FindFirst<DungeonEffectGoNextStageView>(includeInactive: true)!.Owner;
        // At 60 steps a second, 0.04 allows for two steps, so the timer must have begun with this
        // battle.
        Assert.InRange(Seconds, 0, 0.04f);
        Assert.Equal(1, hero.worldMapData.GetNodeProgress(FirstNode).nodeCombatLogInfo.tryCount);
        Assert.Equal((0, 16), (Bounds.Left, Bounds.Right));

        // The first event is the clearing of stage one. The hero must still be left of 16, the
        // right bound of that stage, while the effect is showing.
        FightUntil(() => events.Count == 1);
        Assert.True(onward.Active);
        Assert.True(XOf(Battle.Hero) < 16);

        // Beyond 25 the hero is well inside the second stage, so the bounds must have moved on
        // from 0 to 16 to 16 to 32.
        FightUntil(() => XOf(Battle.Hero) > 25);
        Assert.False(onward.Active);
        Assert.Equal((16, 32), (Bounds.Left, Bounds.Right));

        FightUntil(() => Battle.Result == DungeonResult.Completed);
        Assert.Equal(["clear 1/3", "start 2/3", "clear 2/3", "start 3/3", "clear 3/3"], events);
        Assert.Equal((32, 64), (Bounds.Left, Bounds.Right));
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void The_first_stage_ends_shortly_behind_the_start_and_a_boss_place_shows_what_lies_beyond_its_edges()
    {
        Battle.Enter(new("4_6_Normal"));
        var start = XOf(Battle.Hero);

        // The key stays held for all 180 steps, three seconds, so a path of only 3 to 4 units
        // shows that an edge stopped the hero and not a lack of time.
        Input.Feed(Controls.KeysOf(GameControls.Left)[0], true);
        Battle.Step(180);

        Assert.InRange(start - XOf(Battle.Hero), 3, 4);
        var view = Battle.Driver.camera.Get<Camera>()!;
        // The centre of the camera less its half width is the left edge of the picture, which has
        // to lie 2.5 units outside the bounds.
        Assert.Equal(Bounds.Left - 2.5, view.Transform.Position.X - view.HalfExtent.X, tolerance: 0.05);
    }

    [Fact]
    public void The_hero_is_drawn_over_every_foe_and_under_all_effects()
    {
        Battle.Enter(FirstNode);
        FightUntil(() => Battle.Monsters.Any());

        // InRange includes both ends, hence the + 1 and - 1: with a foe at 10 the hero needs at
        // least 11, and he must stay below the first order of the effects.
        Assert.All(Battle.Monsters, foe => Assert.InRange(OrderOf(Battle.Hero), OrderOf(foe) + 1, WorldOrder.Effects - 1));

        static long OrderOf(Entity fighter) =>
            fighter.GetComponent<EntitySceneObjectComponent>()!.SceneObject!.GetInChildren<Figure>()!.SortOrder;
    }

    [Fact]
    public void A_battle_that_showed_a_boss_intro_is_released_once_the_next_one_runs()
    {
        // The first battle is played in a local function that hands out only a weak reference.
        // Written inline, a temporary in this method's frame could keep the world alive and fail
        // the test.
        var world = MeetBoss();

        Battle.Enter(FirstNode);
        Battle.Step(60);
        GC.Collect();

        Assert.False(world.IsAlive);

        WeakReference MeetBoss()
        {
            Battle.Enter(new("100_1_Normal"));
            Battle.StepUntil(() => Scenes.FindFirst<BossNamePopup>() != null);
            // Waiting for the popup to come and go makes sure that the whole intro has run before
            // its battle is left.
            Battle.StepUntil(() => Scenes.FindFirst<BossNamePopup>() == null);
            return new(Battle.Driver.World);
        }
    }

    [Fact]
    public void The_death_of_the_hero_loses_the_battle_until_a_resurrection()
    {
        // The long lifetime keeps the death skill from running out within the few steps played
        // here.
        SkillLibrary.Define(new("1_Die1_0"), new() { skillClassName = nameof(DieSkill), lifetimeInSeconds = 1000 });
        Battle.Enter(FirstNode);
        var losses = 0;
        Battle.Get<OnLoseSignal>().AddListener(() => losses++);
        FightUntil(() => Battle.Monsters.Count > 0);

        Battle.Kill(Battle.Hero, Battle.Monsters[0]);
        Battle.Step(10);
        // Ten steps pass after the kill, so a count of 1 also shows that the loss is not signalled
        // again on each step.
        Assert.Equal((DungeonResult.Failed, 1), (Battle.Result, losses));

        // Two things have to be undone: the state machine of the hero must leave death, and the
        // dungeon logic must forget its result. The result then has to stay Undefined for ten more
        // steps, without a second loss.
        Battle.Hero.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.NotifyResurrection();
        Battle.Driver.dungeonLogic.ResetResult();
        Battle.Step(10);
        Assert.Equal((DungeonResult.Undefined, 1), (Battle.Result, losses));
    }

    [Fact]
    public void Restarts_begin_the_battle_anew_even_while_paused_and_leave_nothing_behind()
    {
        Battle.Enter(FirstNode);
        var objectCounts = new List<int>();
        for (var round = 0; round < 3; round++)
        {
            // Beyond 22 the hero is in the second stage, so each restart has progress to undo.
            FightUntil(() => XOf(Battle.Hero) > 22);
            var (driver, steps) = (Battle.Driver, 0);
            // Gives 0, 1, 0 over the three rounds, so the first and last restart happen with the
            // clock stopped and the middle one with it running.
            Clock.Scale = round % 2;
            // Stays attached to the old driver, so any input it still polls during the restart
            // must find an active entity to control.
            driver.ListenInputPolling(_ => Assert.True(driver.EntityToControl!.IsActive));
            driver.DoRestart();
            // Waiting for IsRunning alone could end at once on the old battle, so a different
            // driver is required too.
            Battle.StepUntil(() => Battle.IsRunning && Battle.Driver != driver, maxSeconds: 0.5f);
            // Counts updates of the old driver from the moment the new one runs. It must still be
            // 0 after 300 steps, or both battles would be updated side by side.
            driver.ListenAfterUpdateWorld(() => steps++);
            Battle.Step(300);

            Assert.Equal((0, 4f, 2), (steps, XOf(Battle.Hero), GameContext.Active.Count));
            // 300 steps are 5 seconds, which also proves that the clock runs again after a restart
            // from a pause.
            Assert.Equal(5, Seconds, 0.1f);
            objectCounts.Add(Scenes.Roots.Sum(root => root.WithDescendants().Count));
        }

        // An object left behind by each restart would give rising counts, such as 200, 201, 202,
        // and so more than one distinct value.
        Assert.Single(objectCounts.Distinct());
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void The_battle_takes_no_press_until_the_loading_screen_is_gone()
    {
        BattleLauncher.Enter(FirstNode, BattleLauncher.CreateHero());
        // The view may not exist yet. Comparing with true makes a null instance count as not
        // ready.
        Battle.StepUntil(() => BattleUIView.Instance?.btn_pause.ActiveInScene == true);
        var pause = BattleUIView.Instance!.btn_pause;
        Assert.False(Battle.IsRunning);
        // The button is already active at this point, so being active is not enough: pressing must
        // not yield the button itself before the battle runs.
        Assert.NotSame(pause, Interface.Press(pause));

        Battle.StepUntil(() => Battle.IsRunning);
        Battle.Step(60);
        Assert.Same(pause, Interface.Press(pause));
    }

    [Fact]
    public void The_next_battle_keeps_the_origin()
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(FirstNode, hero, EnterDungeonFrom.DungeonSelector);

        // Only the hero is passed, so both the following node and the origin have to come from
        // what was kept of the battle before.
        new NextDungeonLogic().Enter(hero);
        Battle.StepUntil(() => Battle.IsRunning);

        Assert.Equal(
            ("4_2_Normal", EnterDungeonFrom.DungeonSelector),
            (Battle.Driver.dungeonId.StringValue, Battle.Driver.enterDungeonFrom)
        );
        Assert.Equal(Battle.Driver.dungeonSpawnConfig.configObject.heroPosition.X, XOf(Battle.Hero));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 5)]
    public void A_duel_ends_when_the_opponent_dies(int group, int opponentGroup)
    {
        // The second hero enters as the opponent and must turn up as the only monster, steered by
        // the AI.
        Battle.Enter(new("99_1_Normal"), BattleLauncher.CreateHero(group), opponent: BattleLauncher.CreateHero(opponentGroup));
        var opponent = Assert.Single(Battle.Monsters);
        Assert.Equal((5, 15), (XOf(Battle.Hero), XOf(opponent)));
        Assert.Equal(opponentGroup, opponent.GetComponent<SkillComponent>()!.CharacterId.GroupId);
        Assert.True(opponent.GetComponent<AIComponent>()!.Enable);
        Assert.Equal(15, Battle.Driver.dungeonEnvironment.Player2!.Position.X);
        Assert.Equal(2, Battle.Driver.camera.Get<Camera2D>()!.Targets.Count);

        Battle.Step(60);
        Assert.Equal(DungeonResult.Undefined, Battle.Result);
        // The duel is ended by swapping the second player for a bare scene object instead of
        // fighting it out. The battle has to notice within a second.
        Battle.Driver.dungeonEnvironment.SetPlayer2(new Vitrail.Battle.Dungeons.SceneObjectCharacter(new("Gone")));
        Battle.StepUntil(() => Battle.Result == DungeonResult.Completed, maxSeconds: 1);
    }

    [Fact]
    public void A_tower_room_brings_the_buffs_of_the_run()
    {
        var hero = BattleLauncher.CreateHero(2);
        var buff = Battle.Get<ConfigManager>().GetConfig<BuffConfig>().GetArrayBuffByCharacter(hero.CharacterId())[0].SkillId;
        hero.newBloodTowerData.BuffData.AddBuff(buff);
        // Has to come before Enter, since entering the room loads the figures of its enemies.
        StandInForMissingFigures(
            Battle.Get<ConfigManager>().GetConfig<NewBloodTowerConfig>().GetSpawnInfo(1, 1)!.SelectMany(wave => wave.GetEnemies())
        );

        Battle.Enter(new("1000_101_Normal"), hero);
        Battle.StepUntil(() => Battle.Monsters.Count > 0, maxSeconds: 1.5f);

        var skills = Battle.Hero.GetComponent<EquippedSkillsComponent>()!.SkillsToEquip;
        // Filtering by category leaves out the hero's ordinary skills, so exactly the one buff of
        // the run must remain.
        Assert.Equal([buff], skills.Where(skill => skill.Category == SkillCategory.Buff));
    }

    [Fact]
    public void A_boss_trial_announces_its_boss()
    {
        StandInForMissingFigures(["40010_1"]);
        Battle.Enter(new("100_1_Normal"));
        Entity? announced = null;
        Battle.Get<PlayBossAppearEffectSignal>().AddListener(boss => announced = boss);

        Battle.StepUntil(() => announced != null, maxSeconds: 1);

        Assert.Equal("40010_1", announced!.GetComponent<SkillComponent>()!.CharacterId.StringValue);
    }

    /// <summary>
    /// A bonus of 0.5 on HpScale makes health 1.5 times as large, while the same bonus on ExpBonus
    /// must leave it alone, hence the factor 1.
    /// </summary>
    [Theory]
    [InlineData(StatsType.HpScale, 0.5f, 1.5f)]
    [InlineData(StatsType.ExpBonus, 0.5f, 1)]
    public void Recommended_equipment_raises_the_stats_of_its_wearer(StatsType type, float amount, float healthFactor)
    {
        var hero = BattleLauncher.CreateHero();
        Battle.Enter(FirstNode, hero);
        var plain = Battle.Hero.GetComponent<HealthComponent>()!.MaxHealth;
        var node = Battle.Get<DungeonConfig.Node>();
        // The first entry matches the weapon the hero wears. The second, -1, matches nothing, so
        // its 1000 Hp must not show up in the health compared below.
        node.bonusEquipment = [EquipmentUtils.GetMainWeapon(hero)!.equipmentConfigId.visualId, -1];
        (node.bonusEquipmentType, node.bonusStatType, node.bonusAmount) = (["Weapon", "Weapon"], [$"{type}", "Hp"], [amount, 1000]);

        Battle.Enter(FirstNode, hero);

        Assert.Equal(plain * healthFactor, Battle.Hero.GetComponent<HealthComponent>()!.Health, 1f);
    }

    /// <summary>
    /// The further away the monster, the higher the arrow: 0.58 of the view's height at a fifth of
    /// a screen, 0.78 at three screens.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0.58f)]
    [InlineData(3, 0.78f)]
    public void An_arrow_points_to_a_monster_outside_the_view_until_it_dies(float screensAway, float height)
    {
        Battle.Enter(FirstNode);
        Battle.Step();
        var view = Battle.Driver.camera.Get<Camera>()!.ViewArea;
        var monster = Battle.Driver.EntitySpawner.SpawnEntity(
            new(4006, 1),
            1,
            view.Right + view.Width * screensAway,
            0,
            SpawnSource.Skill,
            Direction.Left,
            [1],
            "B"
        );
        Battle.Step(120);

        var arrow = Scenes.FindFirst<MonsterNavigatorView>()!;
        var place = CameraUtils.GetCamera(CameraGroup.UI_1).GetInChildren<Camera>()!.ToViewport(arrow.Transform.Position);
        // In viewport terms 1 is the right edge, the side on which the monster was spawned.
        Assert.Equal(1, place.X, 0.001f);
        Assert.Equal(height, place.Y, 0.01f);

        Battle.Kill(monster.Value);
        Battle.Step(2);
        // The arrow is hidden at once but removed only later, so the two are checked separately.
        Assert.False(arrow.Owner.ActiveInScene);
        Battle.StepUntil(() => !arrow.IsAlive, maxSeconds: 5);
    }

    [Fact]
    public void A_heal_spends_the_potion()
    {
        var (hero, potion) = (BattleLauncher.CreateHero(), new PotionConfigId(PotionType.Health, 1));
        hero.potionData.AddPotion(potion, 3);
        var before = hero.potionData.GetPotionEquipped(PotionType.Health).Count;
        Battle.Enter(FirstNode, hero);

        Battle.Get<HealingSignal>().Dispatch(new(new("1_Healing1_1"), potion));

        Assert.Equal(before - 1, hero.potionData.GetPotionEquipped(PotionType.Health).Count);
    }

    /// <summary>
    /// Each case breaks another part of loading: terrain, spawner, figure or gate. The second value
    /// is text that the logged error has to contain.
    /// </summary>
    [Theory]
    [InlineData("Maps/Map4/Terrain/KilnStreet", "KilnStreet")]
    [InlineData("Maps/Map4/Spawner/Node1", "Stages list is empty")]
    [InlineData("Characters/Group_4006/1/4006_1", "4006_1")]
    [InlineData("Maps/Gate", "gate")]
    public void A_battle_that_cannot_be_loaded_returns_to_its_origin_with_a_message_and_the_stamina(string path, string cause)
    {
        Break(path);
        var hero = BattleLauncher.CreateHero();
        var stamina = hero.StaminaKeyData.CurrentKeyNow();
        BattleLauncher.BindPlayer(hero);

        // The battle starts from the callback of the payment, so the stamina is already spent when
        // loading fails and a refund can be told apart from never paying.
        Battle.Get<ConsumeStaminaKeySignal>().Dispatch(new(5, () => BattleLauncher.Enter(FirstNode, hero), FirstNode));
        Assert.Equal(stamina - 5, hero.StaminaKeyData.CurrentKeyNow());
        Battle.StepUntil(() => Scenes.FindFirst<TooltipPopup>() != null, maxSeconds: 3);

        Assert.True(Scenes.IsOpen(nameof(SceneName.Main)));
        Assert.Contains(Scenes.FindAll<Label>(), label => label.Text == LocalizationText.GetString("BATTLE_LOAD_FAILED_REFUND"));
        Battle.StepUntil(() => Scenes.FindFirst<WorldmapPopup>() is { IsActive: true }, maxSeconds: 1);
        Assert.Equal(stamina, hero.StaminaKeyData.CurrentKeyNow());
        Assert.Contains(Battle.Errors, error => error.Contains("cannot be loaded") && error.Contains(cause));
        Assert.Equal(1, Clock.Scale);

        static void Break(string path)
        {
            var broken = path == GateTemplate.Path ? "Effect/Effect Common/gate" : path;
            // An empty spawner config still loads but has no stages. Every other path throws with
            // its own name as the message, and that is how the cause gets into the error.
            Templates.Register(
                broken,
                _ =>
                    path.Contains("Spawner")
                        ? new("Empty", new DungeonSpawnConfig { config = ["{}"] })
                        : throw new InvalidDataException(broken)
            );
        }
    }

    /// <summary>
    /// Ids that have a figure of their own are left untouched. The rest are all built from one
    /// existing character, so the battle can load.
    /// </summary>
    private static void StandInForMissingFigures(IEnumerable<string> ids)
    {
        foreach (var id in ids.Distinct().Where(id => Figures.PathOf(id) == null))
            Templates.Register(CharacterTemplateLoader.ShowPath(new(id)), _ => CharacterTemplates.Build("Characters/Group_1100/1/1100_1")!);
    }
}
