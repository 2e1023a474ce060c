/*
 * Feeds keys, stick, pointer and button events to a running battle and checks the hero's state,
 * the skills he casts and what the controls show. Most tests begin with Enter, which starts the
 * battle, waits until the hero is idle and then logs his casts in a shared list that the tests
 * filter by category. Tap sends a key and steps the battle by a number of frames, and Settle waits
 * out the current move so that the next input starts from idle. Control and Text find widgets by
 * name on the battle's screen. The frame counts matter, since many checks look at the middle of a
 * move or a cooldown.
 */
using Vitrail.Battle.ModifierConfigs;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class BattleControlsTests : BattleSceneRun
{
    private static readonly DungeonId FirstNode = new("4_1_Normal");

    /// <summary>
    /// Filled by the handler that Enter attaches. xUnit creates a new instance for each test case,
    /// so the list starts empty, and tests with several rounds clear it between them.
    /// </summary>
    private readonly List<SkillId> casts = [];

    /// <summary>
    /// Read from Battle.Hero at each use instead of being kept, because a trial replaces the battle
    /// while a test runs.
    /// </summary>
    private string State => Battle.Hero.GetComponent<HeroStateMachineComponent>()!.HeroStateMachine!.GetCurrentStateName();

    private Direction Facing => Battle.Hero.GetComponent<MovementComponent>()!.FacingDirection;

    /// <summary>
    /// Each row plays the same five moves with another set of keys. The last value is the letter
    /// expected on the skill button, which depends on the device: U for the keyboard, Y for the
    /// pad.
    /// </summary>
    [Theory]
    [InlineData(Key.D, Key.K, Key.L, Key.J, Key.U, "U")]
    [InlineData(Key.D, Key.W, Key.L, Key.J, Key.U, "U")]
    [InlineData(Key.Right, Key.Up, Key.LeftShift, Key.J, Key.U, "U")]
    [InlineData(Key.PadRight, Key.PadSouth, Key.PadEast, Key.PadWest, Key.PadNorth, "Y")]
    public void Every_press_shows_in_its_own_frame(Key right, Key jump, Key dash, Key attack, Key skill, string hint)
    {
        Enter(BattleLauncher.CreateHero());
        (Key, string)[] script = [(right, "Run"), (jump, "JumpFall"), (dash, "Dash"), (attack, "ComboAttack11"), (skill, "Skill")];

        foreach (var (key, state) in script)
        {
            // The key stays down for exactly one step before the state is read, so a reaction that
            // comes a frame late fails the test. Settling afterwards keeps one move from delaying
            // the next.
            Input.Feed(key, true);
            Battle.Step();
            Assert.Equal(state, State);
            Input.Feed(key, false);
            Settle();
        }

        Assert.Equal(hint, Text("btn_skill1", "lb_key"));
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void Key_letters_follow_the_keyboards_layout_during_a_battle()
    {
        Enter(BattleLauncher.CreateHero());
        Assert.Equal("U", Text("btn_skill1", "lb_key"));
        // The map leads from the key's usual letter to the one on the player's layout. The label
        // has to change in a battle that is already running, one step later.
        KeyLabels.UseLayout(new Dictionary<string, string> { ["U"] = "G" });
        Battle.Step();
        Assert.Equal("G", Text("btn_skill1", "lb_key"));
    }

    /// <summary>Neither now nor when more buttons appear; the camera's side of it is tested for every place.</summary>
    [Fact]
    public void No_layout_of_the_controls_lies_over_the_ground_that_is_fought_on()
    {
        // Together these give the band to be kept free: from 0.25 below world height 0 to 2 above
        // it.
        const float markedGroundDepth = 0.25f,
            heroHeight = 2;
        Enter(BattleLauncher.CreateEquippedHero());
        var faults = new List<string>();
        foreach (var layout in ApplyEachLayout())
        {
            var view = Battle.Driver.camera.Get<Camera>()!;
            // World heights become viewport heights, the common scale for widgets that are drawn
            // by another camera.
            var (low, high) = (view.ToViewport(new(0, -markedGroundDepth)).Y, view.ToViewport(new(0, heroHeight)).Y);
            // A widget is at fault when its bottom is below the band's top and its top above the
            // band's bottom. With a band from 0.2 to 0.5, a widget from 0.1 to 0.25 counts and one
            // from 0 to 0.15 doesn't. Inactive buttons are included because they may appear later;
            // empty labels and whatever follows the world are left out. Faults are collected so
            // that one run reports them together.
            faults.AddRange(
                from widget in Scenes
                    .FindAll<Widget>()
                    .Concat(Scenes.FindFirst<UserButtonInputLayout>()!.Owner.GetAllInChildren<Widget>(includeInactive: true))
                where widget is Shape or Label { Text: not "" } or Sprite && widget.Owner.GetInParents<IFollowsWorld>() == null
                let rect = widget.RectIn(null)
                let camera = Drawing.CameraOf(widget.Owner.Layer)
                where camera != null && camera.ToViewport(new(0, rect.Bottom)).Y < high && camera.ToViewport(new(0, rect.Top)).Y > low
                select $"{layout}: {widget.Owner}"
            );
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Most achievements are completed by the win itself, while the battle's screen is still up.</summary>
    [Fact]
    public void A_notice_lies_over_nothing_of_the_battles_screen()
    {
        var hero = Enter(BattleLauncher.CreateEquippedHero());
        // ApplyEachLayout is lazy, so FindCovered runs while the layout just applied is still in
        // force. ToList finishes that loop before the fight goes on.
        var faults = ApplyEachLayout().SelectMany(FindCovered).ToList();
        FightUntil(() => Battle.Result == DungeonResult.Completed);
        faults.AddRange(FindCovered("after the win"));
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        List<string> FindCovered(string moment)
        {
            // The signal is sent anew for each moment, and one step brings up the notice whose
            // rectangle is then measured.
            Battle.Get<ShowAchievementUnlockPopupSignal>().Dispatch(new(new SoulRewardLogic(1), hero, Battle.Get<ConfigManager>()));
            Battle.Step();
            var notice = Scenes.FindFirst<AchivementUnlockNotifyPopup>()!.Owner.FindNearest("wg")!.Get<Widget>()!.RectIn(null);
            return
            [
                .. from widget in BattleUIView.Instance!.Owner.GetAllInChildren<Widget>(includeInactive: true)
                where widget is Shape or Label { Text: not "" } or Sprite
                // Reminders make way for a notice.
                where widget.Owner.GetInParents<AbsReminder>() == null && widget.RectIn(null).Overlaps(notice)
                select $"{moment}: {widget.Owner}",
            ];
        }
    }

    [Fact]
    public void A_hero_on_trial_casts_the_skills_of_his_own_weapon()
    {
        // Trials are started by a signal and not through Enter, so the player is bound here by
        // hand, and casts stays empty in this test.
        BattleLauncher.BindPlayer(BattleLauncher.CreateHero());
        foreach (var style in Enum.GetValues<PlayStyle>())
        {
            var old = Logic.instance;
            Battle.Get<TryNewCharacterSignal>().Dispatch((Character)2, style);
            // The trial starts a new battle. Waiting for a different Logic instance keeps the old
            // battle, which may still be running, from being taken for the new one.
            Battle.StepUntil(() => Logic.instance != old && Battle.IsRunning);
            Settle();

            Tap(Key.U);

            // The style is on both sides so that a failure names the weapon at fault; other loops
            // here do the same with their own variable.
            Assert.Equal((style, "Skill"), (style, State));
            Assert.EndsWith("_char2", Control("btn_attack").FindNearest("sp_icon")!.Get<Sprite>()!.SpriteName);
        }
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void Mashing_and_a_steady_rhythm_both_chain_and_one_tap_is_one_attack()
    {
        Enter(BattleLauncher.CreateHero());

        Tap(Key.J);
        Settle();
        Assert.Equal([1], Attacks());

        // Gaps between taps, from mashing to a slow rhythm. In 150 frames a gap of 3 gives 50 taps
        // and a gap of 18 gives 9, enough for the five attacks of the chain.
        foreach (var framesBetweenTaps in (int[])[3, 6, 10, 15, 18])
        {
            casts.Clear();
            for (var frame = 0; frame < 150; frame += framesBetweenTaps)
                Tap(Key.J, framesBetweenTaps);
            // The minor ids of the first five attacks are joined, so a skipped or restarted step
            // shows up, for example as 12312.
            Assert.Equal((framesBetweenTaps, "12345"), (framesBetweenTaps, string.Concat(Attacks().Take(5))));
            Settle();
        }

        IEnumerable<int> Attacks() => casts.Where(id => id.Category == SkillCategory.NormalAttack).Select(id => id.MinorId);
    }

    [Fact]
    public void A_dash_waits_for_a_skill_but_a_tap_on_a_recovering_skill_is_forgotten()
    {
        Enter(BattleLauncher.CreateHero());

        Tap(Key.U, 3);
        // The dash comes three frames into the skill. The hero is still in the skill one frame
        // later, and the dash has to follow by itself once the skill lets go.
        Tap(Key.L);
        Assert.Equal("Skill", State);
        Battle.StepUntil(() => State == "Dash", maxSeconds: 2);
        Assert.True(Control("btn_skill1").Get<Button>()!.IsGrey);
        Assert.Matches(@"^\[b\][1-6]$", Text("btn_skill1", "lb_cooldown"));

        // These taps fall into the cooldown. The wait runs until the button is free and five
        // frames longer, so that a remembered tap would show up as a second skill.
        Tap(Key.U);
        Tap(Key.O);
        Battle.StepUntil(() => !Control("btn_skill1").Get<Button>()!.IsGrey, maxSeconds: 7);
        Battle.Step(5);
        Assert.Single(casts, id => id.Category == SkillCategory.Skill);
    }

    [Fact]
    public void A_pointer_turns_the_hero_by_moving_back_but_a_stick_only_by_crossing_the_middle()
    {
        // Rows build on one another, as the input carries on from the row before. The stick falls
        // from 1 to 0.5 and still runs right; it turns only at -0.4. The mouse turns at 0.15,
        // still right of the middle, because it has come back from 0.3; the smaller step back to
        // 0.25 isn't enough.
        Enter(BattleLauncher.CreateHero());
        (float X, Direction? Runs)[] stick =
        [
            (0.1f, null),
            (1, Direction.Right),
            (0.5f, Direction.Right),
            (-0.4f, Direction.Left),
            (0, null),
        ];
        (float X, Direction? Runs)[] mouse =
        [
            (0.05f, null),
            (0.12f, Direction.Right),
            (0.3f, Direction.Right),
            (0.25f, Direction.Right),
            (0.15f, Direction.Left),
        ];

        Check(stick, x => Input.FeedStick(new(x, 0)));
        var joystick = Control(nameof(JoyStick));
        var radius = joystick.Get<JoyStick>()!.ClampRadius;
        // Here x is a share of the joystick's radius, carried from the stick's own space to the
        // world and then to pixels, which is what a pointer event takes.
        Check(
            mouse,
            x =>
                Input.FeedPointer(
                    0,
                    PointerKind.Mouse,
                    Drawing.CameraOf(joystick.Layer)!.ToPixels(joystick.Transform.ToWorld(new(x * radius, 0))),
                    true
                )
        );

        void Check((float X, Direction? Runs)[] rows, Action<float> move)
        {
            foreach (var (x, runs) in rows)
            {
                move(x);
                Battle.Step(3);
                // A facing counts only while the hero runs; otherwise the row expects null.
                Assert.Equal((x, runs), (x, State == "Run" ? Facing : null));
            }
        }
    }

    [Fact]
    public void A_dash_goes_where_the_hero_looks_after_something_has_turned_him()
    {
        Enter(BattleLauncher.CreateHero());
        // Turned by code and not by a key, so a dash that relied on the last direction pressed
        // would go the wrong way.
        Battle.Hero.GetComponent<SkillComponent>()!.Character!.SetFacingDirectionToLeft();

        Tap(Key.L, 6);

        Assert.Equal(("Dash", Direction.Left), (State, Facing));
    }

    [Fact]
    public void The_ring_heals_first_and_a_potion_is_spent_only_when_it_is_drunk()
    {
        var hero = Enter(BattleLauncher.CreateEquippedHero());

        // The second tap comes 20 frames after the first, and the two give one heal. That heal is
        // the ring's, so the three potions remain.
        Tap(Key.H, 20);
        Tap(Key.H, 90);
        Assert.Equal((1, 3), (Heals(), Potions()));
        Tap(Key.H, 90);
        // The next heal is paid with a potion, 3 to 2, which leaves one of the two allowed in this
        // battle.
        Assert.Equal((2, 2), (Heals(), Potions()));
        Assert.Equal(("[b]1", false), (Text("btn_heal", "lb_charge"), Control("btn_heal").Get<Button>()!.IsGrey));
        // The last two taps add one heal between them. One potion is still owned, but the battle's
        // allowance is used up and the button turns grey.
        Tap(Key.H, 90);
        Tap(Key.H, 400);

        // A hero takes two potions into a battle.
        Assert.Equal((3, 1, true), (Heals(), Potions(), Control("btn_heal").Get<Button>()!.IsGrey));

        int Heals() => casts.Count(id => id.Category == SkillCategory.Healing);
        int Potions() => hero.potionData.GetPotionEquipped(PotionType.Health).Count;
    }

    [Fact]
    public void A_potion_that_waits_for_a_skill_to_end_is_paid_and_both_ways_to_heal_count()
    {
        var hero = BattleLauncher.CreateEquippedHero();
        BattleLauncher.BindPlayer(hero);
        // Set up before the battle starts, so that both heals are among the reports received.
        var metrics = new ReportedMetrics(GameContext.First.InjectionBinder);
        Enter(hero);
        var potions = Potions();

        // The ring heals first, so the heal pressed four frames into the skill has to be the
        // potion. It must be cast, paid for and reported although it had to wait.
        Tap(Key.H, 90);
        Tap(Key.U, 4);
        Tap(Key.H, 90);

        Assert.Equal(2, casts.Count(id => id.Category == SkillCategory.Healing));
        Assert.Equal(potions - 1, Potions());
        Assert.Equal(2, metrics.Received.Count(report => report.StartsWith("HEALING_IN_DUNGEON")));

        int Potions() => hero.potionData.GetPotionEquipped(PotionType.Health).Count;
    }

    [Fact]
    public void A_dash_pressed_around_the_take_off_leaves_the_next_jump_and_dash_whole()
    {
        Enter(BattleLauncher.CreateHero());
        var hero = Battle.Hero.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!;
        // With a gap of 0 the battle isn't stepped between the taps, so jump and dash arrive in
        // the same frame. Gaps of 1 to 3 put the dash just after the jump key.
        for (var framesBetween = 0; framesBetween < 4; framesBetween++)
        {
            casts.Clear();
            Tap(Key.K, framesBetween);
            Tap(Key.L);
            Settle();

            // Both counters must be back at 0 once the hero is idle; a leftover count would
            // shorten his next jump or air dash.
            Assert.Equal((framesBetween, 0, 0), (framesBetween, hero.JumpOrder, hero.AirDashOrder));
            // Which kind of jump or dash results depends on the gap, so either is accepted.
            Assert.Contains(casts, id => id.Category is SkillCategory.Jump or SkillCategory.SuperJump);
            Assert.Contains(casts, id => id.Category is SkillCategory.Dash or SkillCategory.AirDash);
        }
    }

    [Fact]
    public void A_skill_with_a_charge_left_is_not_grey_while_another_comes_back()
    {
        const int glow = 1000;
        var costs = Battle.Get<ConfigManager>().GetConfig<HeroAndMonsterConfig>().HeroConfig.resources["1_Skill1_1"];
        (costs.cooldown, costs.chargeCount, costs.chargeReloadTime, costs.aetherRequired) = (-1, 2, 8, glow);
        Enter(BattleLauncher.CreateHero());
        var button = Control("btn_skill1");
        Assert.True(button.Get<Button>()!.IsGrey);

        Battle.Hero.GetComponent<AetherComponent>()!.Add(glow);
        Tap(Key.U, 144);
        // At 60 steps a second, 144 frames are 2.4 seconds, or 0.3 of the 8-second reload. One
        // charge is left, so the button is neither grey nor swept, and the second pip shows the
        // reload.
        Assert.Equal((false, false, 0.3f), Shown(pip: 1));

        Battle.Hero.GetComponent<AetherComponent>()!.Add(glow);
        Tap(Key.U, 205);
        // After 205 more frames 349 have passed, about 5.8 of 8 seconds, which gives 0.7 and the 2
        // on the label. Both charges are spent, so the first pip now shows the same reload.
        Assert.Equal((true, true, 0.7f), Shown(pip: 0));
        Assert.Equal("[b]2", Text("btn_skill1", "lb_cooldown"));

        (bool IsGrey, bool IsSwept, float Pip) Shown(int pip) =>
            (
                button.Get<Button>()!.IsGrey,
                button.FindNearest("wg_cooldown")!.ActiveInScene,
                MathF.Round(button.FindNearest($"pip{pip}")!.Get<ProgressBar>()!.Value, 1)
            );
    }

    [Fact]
    public void A_locked_button_refuses_a_press_and_its_release_and_a_skill_only_while_it_recovers()
    {
        const int glow = 1000;
        Battle.Get<ConfigManager>().GetConfig<HeroAndMonsterConfig>().HeroConfig.resources["1_Skill1_1"].aetherRequired = glow;
        Enter(BattleLauncher.CreateHero());
        Assert.True(Control("btn_skill1").Get<Button>()!.IsGrey);

        // The locked pet button refuses the press and the release, one sound for each. The skill
        // button is grey too, for want of glow, yet it gives the normal click; it refuses only
        // after a cast, while it recovers.
        Assert.Equal([Sfx.ClickSkillOnCooldown, Sfx.ClickSkillOnCooldown], PressAndRelease("btn_pet"));
        Assert.Equal([Sfx.ClickSkill], PressAndRelease("btn_skill1"));
        Battle.Hero.GetComponent<AetherComponent>()!.Add(glow);
        Tap(Key.U, 60);
        Assert.Equal([Sfx.ClickSkillOnCooldown], PressAndRelease("btn_skill1"));

        List<Sfx> PressAndRelease(string button)
        {
            var heard = new List<Sfx>();
            foreach (var isDown in new[] { true, false })
            {
                // The event is raised on the button itself, so no pointer or key takes part.
                // Sounds are read before the 60 steps, which let them end before the next event.
                Control(button).Get<Button>()!.Pressed.Raise(isDown);
                heard.AddRange(new[] { Sfx.ClickSkill, Sfx.ClickSkillOnCooldown }.Where(IsHeard));
                Battle.Step(60);
            }
            return heard;
        }

        static bool IsHeard(Sfx sound)
        {
            var name = Path.GetFileName(ScriptableObjectData.SoundConfig.GetPath(sound));
            // A playing source is recognised by its clip's file name, compared with the path
            // configured for the sound.
            return SoundManager.instance.ListAllAudioSources().Any(source => source.IsPlaying && source.Clip!.Name == name);
        }
    }

    [Fact]
    public void The_buttons_follow_the_weapon_in_hand_and_the_last_skill_waits_for_glow()
    {
        Enter(BattleLauncher.CreateEquippedHero());
        var summons = 0;
        Battle.Get<OnSummonPetSignal>().AddListener(_ => summons++);
        Assert.True(Control("btn_skill3").Get<Button>()!.IsGrey);

        // The weapon is switched before the skill key is pressed, so the skill cast and the attack
        // icon must belong to the second weapon.
        Tap(Key.Q, 60);
        Battle.Hero.GetComponent<AetherComponent>()!.Add(5000);
        Tap(Key.P, 90);
        Assert.False(Control("btn_skill3").Get<Button>()!.IsGrey);
        Tap(Key.O, 60);

        Assert.Equal(new("1_Skill4_2"), casts.Single(id => id.Category == SkillCategory.Skill));
        Assert.Equal("icon_attack_straight_char1", Control("btn_attack").FindChild("sp_icon")!.Get<Sprite>()!.SpriteName);
        // The last skill takes 3000 of the 5000 glow added, and the pet was summoned once.
        Assert.Equal((1, "2000/5000"), (summons, Text("AetherResourceBar", "lb_value")));
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_thrown_hero_is_offered_his_recovery_skill_on_the_dash_key()
    {
        var hero = BattleLauncher.CreateHero();
        // The trousers go on before the battle is entered; the recovery skill expected below
        // depends on them.
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(new(EquipmentType.Pant, Rarity.Common, 402)));
        Enter(hero);
        var button = Control("btn_passive1");
        // The throw takes 0.6 seconds up and down, followed by 2 seconds on the ground, so the
        // button has to appear within the first second, well before he would get up by himself.
        var knockdown = new KnockdownModifierConfig
        {
            weightLevel = nameof(WeightLevel.Ultimate),
            height = 1,
            timeToPeak = 0.3f,
            timeToGround = 0.3f,
            timeToLie = 2,
            lieToIdleDuration = 0.3f,
        };
        Tap(Key.J);
        Assert.False(button.Active);

        AddToHero(knockdown);
        Battle.StepUntil(() => button.Active, maxSeconds: 1);
        // The same key dashes at other times; while the button is shown it must cast the recovery,
        // after which the button goes away.
        Tap(Key.L, 30);

        Assert.Single(casts, id => id.Category == SkillCategory.PassiveRecovery);
        Assert.False(button.Active);
    }

    [Fact]
    public void A_stunned_hero_breaks_free_by_mashing()
    {
        Enter(BattleLauncher.CreateHero());
        // Left alone, a stun of 2 seconds lasts its full time; with a tap every 10 frames it must
        // end before 1.4. The first stun is over before the second begins, as the tuple is
        // evaluated from left to right.
        Assert.Equal((2, true), (Numbers.Round(SecondsOfStun(mashes: false)), SecondsOfStun(mashes: true) < 1.4f));
        Assert.Empty(Battle.Errors);

        float SecondsOfStun(bool mashes)
        {
            AddToHero(new StunModifierConfig { weightLevel = nameof(WeightLevel.Ultimate), duration = 2 });
            var start = Clock.Time;
            // The battle is stepped before the state is read, because the stun may not show until
            // then and the loop would end at once.
            do
            {
                if (mashes)
                    Tap(Key.J, 10);
                else
                    Battle.Step();
            } while (Battle.Hero.GetComponent<SkillComponent>()!.Character!.State == CharacterState.Stun);
            return (float)(Clock.Time - start);
        }
    }

    [Fact]
    public void The_pause_opens_and_closes_by_keys_that_do_other_work_in_the_fight()
    {
        Enter(BattleLauncher.CreateHero());
        (Key[] Keys, bool IsPaused)[] script =
        [
            ([Key.Escape], true),
            ([Key.Escape], false),
            ([Key.PadStart], true),
            ([Key.PadEast], false),
            ([Key.PadStart, Key.PadDown], true),
            ([Key.PadUp, Key.PadUp, Key.PadSouth], false),
        ];

        foreach (var (index, (keys, isPaused)) in script.Index())
        {
            Array.ForEach(keys, key => Tap(key, 20));
            Assert.Equal((index, isPaused), (index, Scenes.FindFirst<PausePopup>() != null));
        }
        // A key that closes the pause must not reach the hero too; the next press of the pad's
        // east button then dashes as usual.
        Assert.Empty(casts);

        Tap(Key.PadEast, 2);
        Assert.Equal("Dash", State);
        // With the pause button hidden, Escape must not open the window either.
        BattleUIView.Instance!.btn_pause.Active = false;
        Tap(Key.Escape, 5);
        Assert.Null(Scenes.FindFirst<PausePopup>());
    }

    [Fact]
    public void Hidden_buttons_ignore_their_keys_and_the_finish_window_takes_the_rest()
    {
        Enter(BattleLauncher.CreateHero());
        var (controls, finishes) = (UserButtonInputLayout.instance!, 0);

        controls.HideAllButton();
        Array.ForEach([Key.D, Key.J, Key.K, Key.U, Key.H], key => Tap(key));
        Assert.Empty(casts);
        // Hiding stops the keys but not a click made by code, which still starts an attack.
        controls.ClickButton(UserButtonInputLayout.ButtonName.ATTACK);
        Battle.Step(2);
        Assert.Equal("ComboAttack11", State);
        Settle();

        casts.Clear();
        controls.ShowAllButton();
        controls.BindFinishMove(() => finishes++, Battle.Hero.GetComponent<CachingComponent>()!.Head);
        controls.ShowFinishButton(true);
        Array.ForEach([Key.J, Key.K, Key.L, Key.U, Key.F], key => Tap(key));

        // Three of the five keys trigger the finish, and none of them makes the hero cast
        // anything.
        Assert.Equal(3, finishes);
        Assert.Empty(casts);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void The_weapon_switch_is_pointed_at_only_when_the_second_weapon_is_another(bool hasSecondWeapon, bool isAnother)
    {
        var hero = hasSecondWeapon ? BattleLauncher.CreateEquippedHero() : BattleLauncher.CreateHero();
        // Gives the second weapon the main weapon's configuration, the case in which switching
        // would change nothing.
        if (hasSecondWeapon && !isAnother)
            EquipmentUtils.GetSubWeapon(hero)!.equipmentConfigId = EquipmentUtils.GetMainWeapon(hero)!.equipmentConfigId;
        Lobbies.Win(hero, 3);
        Battle.Enter(new("4_4_Normal"), hero);
        Battle.Step(10);

        var reminder = Control("remindClickSwitchWeapon");
        // The reminder counts as shown only if its mask is active and it isn't fully transparent.
        Assert.Equal(isAnother, reminder.FindChild("buttonNonActiveMask")!.Active && reminder.Get<Widget>()!.Alpha > 0);
        if (isAnother)
            Assert.Contains("Another weapon", Text("remindClickSwitchWeapon", "lb_hint"));
    }

    [Fact]
    public void A_stunned_hero_is_told_how_to_break_free()
    {
        Enter(BattleLauncher.CreateHero());
        Battle.Step(10);
        var mask = Control("remindStunBreak").FindChild("buttonNonActiveMask")!;
        Assert.False(mask.Active);

        var character = Battle.Hero.GetComponent<SkillComponent>()!.Character!;
        // The state is set directly, without a modifier, so the reminder has to follow the hero's
        // state itself.
        character.ChangeToState(CharacterState.Stun);
        Battle.Step();
        Assert.True(mask.Active);
        Assert.Contains("again and again", Text("remindStunBreak", "lb_hint"));
    }

    [Fact]
    public void The_finish_button_is_offered_over_whoever_is_beaten()
    {
        Enter(BattleLauncher.CreateHero());
        var foe = Battle.Driver.EntitySpawner.SpawnEntity(new(1100, 1), 1, 3, 0, SpawnSource.Skill, Direction.Left, [1], "B");
        // Spawning gives a handle whose entity arrives later, so its value is read after it has
        // resolved.
        Battle.StepUntil(() => foe.IsResolved);
        var head = foe.Value.GetComponent<CachingComponent>()!.Head!;

        UserButtonInputLayout.instance!.BindFinishMove(() => { }, head);
        Battle.Step();
        // Binding a target alone must not show the button; that takes ShowFinishButton.
        Assert.False(Scenes.Find("skull")!.ActiveInScene);
        UserButtonInputLayout.instance.ShowFinishButton(true);
        Battle.Step(30);

        var button = Control("btn_finish");
        // Button and head are drawn by different cameras, so they are compared in viewport
        // coordinates. The button may sit up to a tenth of the screen above the head.
        var shown = Drawing.CameraOf(button.Layer)!.ToViewport(button.Transform.Position);
        var expected = Battle.Driver.camera.Get<Camera>()!.ToViewport(head.Transform.Position);
        Assert.Equal(expected.X, shown.X, 0.01f);
        Assert.InRange(shown.Y - expected.Y, 0, 0.1f);
        Assert.Same(button, Interface.Press(button));
    }

    [Fact]
    public void The_screen_shows_the_place_the_stage_and_the_combo()
    {
        Enter(BattleLauncher.CreateHero());
        Assert.Equal(("Map 4.1", "Stage: 1/3"), (Text("BattleInterface", "lb_stageName"), Text("BattleInterface", "lb_stage")));
        var combo = Scenes.FindFirst<ComboCounterView>()!.Owner.FindNearest("lb")!;

        FightUntil(() => combo.ActiveInScene);
        // The counter has to outlast 80 frames and be gone after 95, which is roughly 1.3 to 1.6
        // seconds at 60 steps a second.
        Battle.Step(80);
        Assert.True(combo.ActiveInScene);
        Battle.Step(15);
        Assert.False(combo.ActiveInScene);

        FightUntil(() => Text("BattleInterface", "lb_stage") == "Stage: 2/3");
        // Accepts a play time from 3 to 59 seconds.
        Assert.Matches("^00:(0[3-9]|[1-5].)$", Text("BattleInterface", "lb_playTime"));
    }

    /// <summary>Each arrangement of the controls at each shape of the window; returns its description.</summary>
    private IEnumerable<string> ApplyEachLayout()
    {
        string[] settings = [PlayerPrefsX.SETTING_SWAP_DASH_JUMP, PlayerPrefsX.SETTING_BIG_BUTTON, PlayerPrefsX.SETTING_TIGHT_LAYOUT];
        foreach (var (width, height) in new[] { (1024, 768), (1280, 720), (1680, 720) })
        {
            Screen.SetSize(width, height);
            // Each number is a bit mask over the three settings, 0 to 7. Layout 5 is binary 101
            // and turns on the first and third. With three window sizes that makes 24
            // arrangements.
            for (var layout = 0; layout < 1 << settings.Length; layout++)
            {
                foreach (var (bit, setting) in settings.Index())
                    PlayerPrefsX.SetBool(setting, (layout & 1 << bit) != 0);
                BattleUtils.ApplyInputLayoutPreset(Control("btn_dash"), Control("btn_jump"), Control("wg_joyStick"), Control("wg_input"));
                // Gives the controls time to take their places before the caller measures them.
                // The caller's check runs at the yield, before the next arrangement is applied.
                Battle.Step(30);
                yield return $"{width} x {height}, layout {layout}";
            }
        }
    }

    /// <summary>
    /// The search starts at the parent of the battle's view, so controls beside that view are found
    /// as well. A battle must be on screen, and an unknown name fails at once.
    /// </summary>
    private static SceneObject Control(string name) => BattleUIView.Instance!.Owner.Parent!.FindNearest(name)!;

    private static string Text(string control, string label) => Control(control).FindNearest(label)!.Get<Label>()!.Text;

    private MainCharacterData Enter(MainCharacterData hero)
    {
        Battle.Enter(FirstNode, hero);
        Settle();
        // Attached after settling, so casts made while the battle opens aren't logged. It belongs
        // to this hero's character, which exists only once the battle has been entered.
        Battle.Hero.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, cast) => casts.Add(cast.SkillId);
        return hero;
    }

    private void Settle()
    {
        // The first steps let a move that was just ordered begin; without them the hero could
        // still be idle and the wait would end too early. The last ones leave a short rest after
        // he is idle again.
        Battle.Step(20);
        Battle.StepUntil(() => State == "Idle", maxSeconds: 3);
        Battle.Step(20);
    }

    /// <summary>The key is down and up again within one frame.</summary>
    private void Tap(Key key, int frames = 1)
    {
        // Both events are fed before the battle is stepped, so input that looks only at which keys
        // are held would miss the tap.
        Input.Feed(key, true);
        Input.Feed(key, false);
        Battle.Step(frames);
    }
}
