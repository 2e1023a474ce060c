/*
 * Drives whole battles and reads the boss displays back from the scene: the intro with its name
 * popup, the health bar, the trait stacks and the choice of music. Tests enter a node, spawn
 * bosses or trigger traits, step the battle and compare label texts. Input locks are recorded
 * through a signal listener. Settings such as the boss buff must be in place before the node is
 * entered.
 */
using Vitrail.Battle.ModifierConfigs;
using ModifierType = Vitrail.Battle.ModifierType;

namespace Vitrail.Game.Tests;

public class BossDisplayTests : HudRun
{
    private const string Foreman = "40010_1";
    private const string TowerGuard = "40010_2";

    /// <summary>
    /// Inactive objects are searched too, so a hidden interface gives false instead of a null
    /// camera.
    /// </summary>
    private static bool IsInterfaceShown => CameraUtils.GetCamera(CameraGroup.UI_1).GetInChildren<Camera>(includeInactive: true)!.Enabled;

    [Fact]
    public void Two_bosses_share_one_intro_and_then_the_bar_follows_the_first()
    {
        var locks = EnterAndRecordLocks();
        Spawn(Foreman);
        Spawn(Foreman);
        Battle.Step(90);
        Assert.False(IsInterfaceShown);
        Assert.Equal("The Foreman", TextOf<BossNamePopup>("lb_name"));

        Battle.StepUntil(() => IsInterfaceShown, maxSeconds: 4);
        Battle.Step(200);
        // Each boss locks input, but the shared intro releases it only once.
        Assert.Equal([true, true, false], locks);
        Assert.Equal(("The Foreman", "100%"), (TextOf<MonsterInfoView>("lb_name"), TextOf<MonsterInfoView>("lb_percent")));

        var health = HealthOf(Battle.Monsters.First(monster => monster.GetComponent<EntityTagComponent>()!.IsBoss));
        var bar = Scenes.FindFirst<MultiBarView>()!;
        bar.Init(3);
        // With three layers, a share of 0.705 gives 2.115: two full layers below and 0.115 of the
        // third. The percentage drops the fraction but stays at 1% for the last half percent, and
        // the fill expected there is 0.033, more than the 0.015 that the share alone would give.
        foreach (
            var (share, percent, layer, fill) in new[]
            {
                (0.705f, "70%", "X3", 0.115f),
                (0.505f, "50%", "X2", 0.515f),
                (0.005f, "1%", "X1", 0.033f),
            }
        )
        {
            health.Health = (int)(health.MaxHealth * share);
            Battle.Step();
            Assert.Equal((percent, layer), (TextOf<MonsterInfoView>("lb_percent"), TextOf<MonsterInfoView>("lb_step")));
            Assert.Equal(fill, bar.GetCurrentValue(), 0.01f);
        }
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void An_intro_that_loses_its_camera_still_ends()
    {
        var locks = EnterAndRecordLocks();
        Spawn(Foreman);
        Battle.Step(10);
        // Removes the camera component in the middle of the intro; the interface must still return
        // and the input lock must still be released.
        Battle.Driver.camera.Get<CameraCinematics>()!.DestroyNow();

        Battle.StepUntil(() => IsInterfaceShown, maxSeconds: 8);

        Assert.Equal([true, false], locks);
    }

    [Fact]
    public void A_restart_during_the_intro_leaves_a_playable_battle()
    {
        EnterAndRecordLocks();
        Spawn(Foreman);
        Battle.Step(10);
        var driver = Battle.Driver;
        driver.DoRestart();
        // The old battle may still count as running, so the wait also asks for a different driver.
        Battle.StepUntil(() => Battle.IsRunning && Battle.Driver != driver);
        Battle.Step(120);

        Assert.Empty(Battle.Errors);
        Assert.True(IsInterfaceShown);
    }

    [Fact]
    public void The_tower_shows_the_guard_that_was_hit_last_and_no_objectives()
    {
        EnterAndMeetMonster("1000_105_Normal");
        Spawn(TowerGuard);
        Spawn(TowerGuard);
        Battle.Step(90);
        var guards = Battle.Monsters.FindAll(monster => monster.GetComponent<SkillComponent>()!.CharacterId.StringValue == TowerGuard);
        // The second guard is hit first, then the first one, so the bar has to switch between
        // them. Hits of 0.495 and 0.245 leave 50.5% and 75.5%, shown without the fraction.
        foreach (var (guard, share, percent) in new[] { (1, 0.495f, "50%"), (0, 0.245f, "75%") })
        {
            Hit(Battle.Hero, guards[guard], share);
            Battle.Step(2);
            Assert.Equal(percent, TextOf<MonsterInfoView>("lb_percent"));
        }
        Assert.False(Part<DungeonObjectiveContainerView>("container").Active);

        Battle.Monsters.ForEach(monster => Battle.Kill(monster));
        Battle.Step(2);
        Assert.False(Part<MonsterInfoView>("wg").Active);
    }

    [Fact]
    public void Each_shipped_trait_stacks_three_times_and_then_breaks_out()
    {
        (Trait Trait, ModifierType Outbreak)[] rows =
        [
            (Trait.Poison, ModifierType.DamageOverTime),
            (Trait.Shock, ModifierType.Shock),
            (Trait.Bleed, ModifierType.Bleed),
            (Trait.Dark, ModifierType.Stats),
        ];
        foreach (var row in rows)
        {
            // The buff is static state and is set before entering, so that the boss met there
            // carries the trait.
            NewBossModeStaticDataManager.SetBuff(NewBossModeStaticDataManager.DEFAULT_BUFF, $"{row.Trait}");
            var boss = EnterAndMeetMonster("100_1_Normal").GetComponent<SkillComponent>()!.Character!;
            var trait = boss.OngoingSkills().Select(boss.FindOngoingSkill).OfType<BossTraitPassiveSkill>().Single();
            var hero = Battle.Hero.GetComponent<SkillComponent>()!.Character!;

            // Three hits build up stacks, the fourth breaks out and empties them, and a fifth
            // during the outbreak adds none.
            foreach (var stacks in new[] { 1, 2, 3, 0, 0 })
            {
                trait.OnOtherSkillHitTarget(null!, hero);
                Battle.Step(2);
                Assert.Equal(stacks, trait.ShowStackCount(hero));
            }
            Assert.NotNull(hero.FindOngoingModifierOfType(row.Outbreak));
            Assert.Empty(Battle.Errors);
        }
    }

    [Fact]
    public void A_trait_shows_its_stacks_over_the_hero_and_its_time_on_the_status_bar()
    {
        NewBossModeStaticDataManager.SetBuff(NewBossModeStaticDataManager.DEFAULT_BUFF, nameof(Trait.Poison));
        var stack = new AddModifierToTargetAction { modifierConfig = new StatsModifierConfig { duration = 3 } };
        // The loaded skill is passed to nothing, so the battle sees these changes only because
        // they are made to the library's own object before the boss appears. Event id 1 links the
        // trait to the trigger that adds the modifier.
        var skill = SkillLibrary.Load(40010, new(40010, SkillCategory.PassiveTraitPoison, 1, 1));
        skill.skillClassName = nameof(BossTraitPassiveSkill);
        skill.lifetimeInSeconds = 1000;
        skill.extrasObject = new BossTraitPassiveSkill.Info { eventId1 = 1 };
        skill.eventCollection =
        [
            new()
            {
                events =
                [
                    new()
                    {
                        action = stack,
                        trigger = new EventBasedTrigger { id = 1 },
                    },
                ],
            },
        ];
        var boss = EnterAndMeetMonster("100_1_Normal").GetComponent<SkillComponent>()!;
        Assert.Equal(Foreman, boss.CharacterId.StringValue);
        var trait = boss.Character!.OngoingSkills().Select(boss.Character.FindOngoingSkill).OfType<BossTraitPassiveSkill>().Single();

        trait.OnOtherSkillHitTarget(null!, Battle.Hero.GetComponent<SkillComponent>()!.Character!);
        trait.OnOtherSkillHitTarget(null!, Battle.Hero.GetComponent<SkillComponent>()!.Character!);
        Battle.Step(20);
        // Both hits came before any step, so the stack label reads 2. The time left is rounded to
        // whole seconds and still shows the full 3, and 200 more steps outlast it.
        Assert.Equal("2", Assert.Single(HUDPool.GetRoot().GetAllInChildren<Label>()).Text);
        Assert.Equal("3s", Assert.Single(Part<MainInfoView>("statusBar").GetAllInChildren<Label>()).Text);

        Battle.Step(200);
        Assert.Empty(HUDPool.GetRoot().GetAllInChildren<Label>());
        Assert.Empty(Battle.Errors);
    }

    /// <summary>
    /// Neither part decides alone: the same map gives different music for two bosses, and the same
    /// boss gives different music on two maps.
    /// </summary>
    [Theory]
    [InlineData("7_6_Normal", "50000_1", Bgm.BossLeviathan)]
    [InlineData("7_6_Normal", Foreman, Bgm.None)]
    [InlineData("5_7_Hard", Foreman, Bgm.Boss5)]
    public void Boss_music_depends_on_map_and_boss(string node, string boss, Bgm music) =>
        Assert.Equal(music, PlayBossBgmCmd.GetBgm(new(node), new(boss)));

    private List<bool> EnterAndRecordLocks()
    {
        EnterAndMeetMonster("4_6_Normal");
        var locks = new List<bool>();
        // The listener is added after entering, so the list holds only later signals. It keeps
        // growing after it is returned, which lets callers check it at the end.
        Battle.Get<DisableInputAndAISignal>().AddListener(locks.Add);
        return locks;
    }
}
