/*
 * Runs hero skill classes on small event lists built by hand, so that a test sees only the
 * behaviour of the class. Most tests make a hero with Owner, start the skill with Cast, advance
 * time with Steps and then read positions, projectiles, effects or stats. Where skills must work
 * under their real ids, Define sets them and SpawnHero3 creates the hero through ArmedSpawner. For
 * effects, Pair registers a template, Effect refers to it by the returned path, and Shown finds
 * the active copies by the same name.
 */
using Vitrail.Battle.ModifierConfigs;
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class HeroSkillClassTests : SkillClassRun
{
    private static readonly SkillId MarkSkill = new("3_Skill4_1");

    /// <summary>
    /// The first table pairs each class with a stat it scales or leaves alone: PowerScale where the
    /// bonus of 1 is enlarged, 1 where it is untouched.
    /// </summary>
    [Fact]
    public void Passives_scale_the_modifiers_of_their_kind()
    {
        (string Class, StatsType Type, float Value)[] rows =
        [
            ("Character1PassiveStat", StatsType.DefScale, PowerScale),
            ("Character3PassiveStat", StatsType.DefScale, 1),
            ("Character3PassiveStat", StatsType.AtkScale, PowerScale),
            ("Character1PassiveEvent5Level1", StatsType.AtkScale, 1),
        ];
        foreach (var (name, type, value) in rows)
        {
            var hero = Owner(name, null, At(0, OnSelf(Bonus(type))));
            Cast(hero);
            Assert.Equal(value, BonusOf(hero, type));
        }

        foreach (
            var (name, seconds) in new[]
            {
                ("Character1PassiveRecovery1Level1", 4),
                ("Character3PassiveRecovery", 4),
                ("Character1PassiveRecovery3Level1", 2),
            }
        )
        {
            var immune = Cast(Owner(name, null, At(0, OnSelf(new ImmuneModifierConfig { duration = 2 })))).Modifiers[0];
            // The immunity is configured with 2 s, so 4 means that the class doubled it and 2 that
            // it did not.
            Assert.Equal(seconds, ((DurationBasedLifetime)immune.ShowLifetimes()[0]).CalculateDuration());
        }
        AssertNoErrors();
    }

    [Fact]
    public void A_recovery_hit_holds_its_target_longer()
    {
        // 30 frames are 1 s, so the expected duration in seconds is simply PowerScale.
        var hold = new LockFrameModifierConfig { durationInFramesForTarget = 30 };
        var hit = new CastProjectileAction
        {
            projectile = Melee(3),
            plainEventsByOnHitPhases = [new() { plainEvents = [new() { modifierConfig = hold }] }],
        };
        var (hero, enemy) = (Owner(nameof(Character3PassiveRecovery3Level1), null, At(0, hit)), SpawnEnemy(Start + 2));
        Cast(hero);
        Steps(3);

        // Single looks at hero and enemy together, so it also fails if the hit holds the hero as
        // well.
        var lifetime = hero.GetListModifiers().Concat(enemy.GetListModifiers()).Single().ShowLifetimes()[0];
        Assert.Equal(PowerScale, ((DurationBasedLifetime)lifetime).CalculateDuration(), 0.01f);
    }

    [Fact]
    public void A_style_bound_skill_ends_at_the_next_cast_in_another_style()
    {
        var hero = Owner("Character1Skill3Level1", null);
        SetStyle(hero, 1);
        var skill = Cast(hero);
        SetStyle(hero, 2);
        Steps(2);
        // Changing the style is not enough: the skill goes on until something is cast.
        Assert.False(skill.IsFinish);

        Cast(hero, Attack);

        // The second half casts the skill again in the wrong style, where it must be over at once.
        Assert.True(skill.IsFinish && Cast(hero).IsFinish);
    }

    [Fact]
    public void An_effect_disappears_when_the_phase_switches()
    {
        Templates.Register("Tests/Blade", _ => new("Blade", new StateAnimator { Clips = new([new("Disappear", 1, false, [])]) }));
        var asset = Class(nameof(Character1Skill1Level3), null, At(0, Effect("Tests/Blade")));
        // Adds a second phase, so that SwitchToNextPhase has somewhere to go.
        asset.eventCollection.Add(Phase(On(1, TurnLeft)));

        Cast(Owner(asset)).SwitchToNextPhase();

        // The effect is not removed at once: it is still shown and plays its Disappear clip.
        Assert.Equal("Disappear", Shown("Blade").Single().Get<StateAnimator>()!.Current(1)!.Name);
    }

    [Fact]
    public void A_rider_follows_the_joint_and_leaves_camera_and_interface_as_they_were()
    {
        var info = new Character1SkillFinishMove50000.Info
        {
            attachmentJoint = "Seat",
            upAxis = Vector3.Up,
            attachmentDuration = 6,
            detachmentFrame = 15,
            camYSmoothness = 9,
            cameraDuration = 99,
        };
        var hero = Owner(nameof(Character1SkillFinishMove50000), info);
        // A first cast while no enemy with a seat exists; it and its interruption must pass
        // without errors, which the last line checks.
        hero.InterruptSkill(Cast(hero));
        var seat = SceneObject.Create("Seat", SpawnEnemy(Start + 3).SceneObject).Transform;
        // Read after the first cast was interrupted and before the next begins, so it is the value
        // that must come back.
        var smoothness = Environment.Camera.SmoothnessY;
        seat.LocalPosition = new(0, 4, 1);
        var skill = Cast(hero);

        Steps(14);
        // The seat moves late, and one step later the hero must be exactly there: the position is
        // followed continually and not just taken at the start.
        seat.LocalPosition = new(1, 5, 1);
        Steps(1);
        Assert.True(hero.SceneObject.Transform.Position == seat.Position);
        Assert.Equal((9, false), (Environment.Camera.SmoothnessY, Environment.UiRoot.Active));

        Steps(17);
        // The seat was at depth 1, so a hero that has let go must have been put back to depth 0.
        Assert.Equal(0, hero.SceneObject.Transform.Position.Z);
        // cameraDuration is 99, far beyond the steps played, so it is the interruption that has to
        // restore the camera and the interface.
        hero.InterruptSkill(skill);
        Assert.Equal((smoothness, true), (Environment.Camera.SmoothnessY, Environment.UiRoot.Active));
        AssertNoErrors();
    }

    [Fact]
    public void The_root_follows_the_curves_of_the_body_joint()
    {
        // The joint moves 4 units along x in 1 s, while y and z stay constant.
        var curves = new AnimationCurveContainer { xyzCurves = [Curve.Line(0, 0, 1, 4), Curve.Constant(1), Curve.Constant(0)] };
        SkillClasses.Register("Character1CurveTest", d => new Character1SkillFinishMove60010(d, curves));
        var hero = Owner("Character1CurveTest", null);
        var joint = hero.SceneObject.FindDeepChild("Root_M")!.Transform;
        Cast(hero);
        Steps(1);
        // Taken after one step, when the curves have already placed the joint, so their constant
        // height is part of the offset.
        var offset = joint.Position - hero.Position;

        Steps(29);

        // 30 steps are half a second, and half of 4 is 2.
        Assert.Equal(Start + 2, hero.Position.X, 0.05f);
        // The unchanged offset shows that the hero moved along with the joint; otherwise the body
        // would run ahead of its root.
        AssertNear(offset, joint.Position - hero.Position);
    }

    [Fact]
    public void An_anchor_holds_one_copy_while_it_is_enabled()
    {
        Templates.Register("Tests/Lamp", _ => new("Lamp", new Camera()));
        var anchor = SceneObject.Create("Hand").Add(new Vitrail.Battle.Skills.Anchor { attachment = "Tests/Lamp", offset = new(1, 0) });
        // A quarter turn carries the offset (1, 0) to (0, 1), hence Up for the position, and turns
        // the lamp's own up to Left.
        anchor.Transform.LocalEuler = new(0, 0, 90);
        Steps(2);
        Assert.DoesNotContain(Scenes.Roots, root => root.Name == "Lamp");

        anchor.enable = true;
        // Two steps and still one lamp: an enabled anchor must not create another copy on each
        // update.
        Steps(2);

        var lamp = Assert.Single(Scenes.Roots, root => root.Name == "Lamp").Transform;
        AssertNear(Vector2.Up, lamp.Position);
        AssertNear(Vector2.Left, lamp.Up);
    }

    [Fact]
    public void A_steered_dash_goes_where_the_player_first_ran()
    {
        foreach (var isRunning in new[] { false, true })
        {
            var info = new Character3Skill3Level1.Info
            {
                activeFrame = 3,
                distance = 2,
                duration = 6,
                direction = Angle(30),
            };
            var hero = Owner(nameof(Character3Skill3Level1), info, On(0, OnSelf(Bonus())));
            var input = (DefaultUserInput)hero.UserInput;
            var height = hero.Position.Y;
            input.SetRunDirection(Direction.Left, false);
            if (isRunning)
                input.StartRun();
            Cast(hero);
            Steps(1);
            // The direction is reversed one step after the cast. The dash must keep to the left,
            // which was held when it began.
            input.SetRunDirection(Direction.Right, false);

            Steps(18);

            // A dash of 2 at 30 degrees goes 2 cos 30 = 1.73 sideways and 2 sin 30 = 1 up, hence
            // the limit of 0.9 for the height.
            Assert.Equal(isRunning ? Start - 1.73f : Start, hero.Position.X, 0.1f);
            // The bonus event is the other branch: it fires only if the player was not running,
            // and then there is no dash.
            Assert.Equal((isRunning, !isRunning), (hero.Position.Y > height + 0.9f, BonusOf(hero) == 1));
        }
    }

    [Fact]
    public void A_portal_attack_spans_exactly_its_bridge()
    {
        var exit = Shot();
        ((CircleShape)((RangerProjectile)exit.projectile).hitBox).relativePositionOfCenter = new(3, 1);
        var hero = Owner(
            nameof(Character3Skill3Level3),
            null,
            Tagged("portal", At(0, Shot())),
            Tagged("portal", At(1, exit)),
            Tagged("bridge", At(2, Effect(Pair("Bridge")))),
            At(3, new CastProjectileAction { projectile = Melee(5) })
        );
        // Both enemies stand to the left of the hero; only the nearer may lose any of its 1000
        // health.
        var (within, beyond) = (SpawnEnemy(Start - 2), SpawnEnemy(Start - 4.5f));
        Cast(hero);

        Steps(10);

        Assert.Equal((true, false), (HealthOf(within).Health < 1000, HealthOf(beyond).Health < 1000));
        // The second portal has its hit box 3 ahead, so the two children of the bridge are
        // expected at the hero and 3 further on. Rounding absorbs small shifts.
        Assert.Equal([Start, Start + 3], Shown("Bridge").Single().Children.Select(end => MathF.Round(end.Transform.Position.X)));
        AssertNoErrors();
    }

    /// <summary>
    /// After 25 steps the mark is still on the enemy at Start + 3, and the offset of 1.5 puts the
    /// hero at Start + 4.5. After 100 steps it has run out and the hero stays where it was.
    /// </summary>
    [Theory]
    [InlineData(25, Start + 4.5f)]
    [InlineData(100, Start)]
    public void The_second_phase_teleports_behind_the_target_while_its_mark_lasts(int wait, float x)
    {
        var second = new SkillId("3_Skill4_2");
        var dart = new CastProjectileAction { projectile = Ranged(Bullet(20), new HitCountLifetime()) };
        Define(MarkSkill, Class(nameof(Character3Skill4Level1Phase1), null, At(0, dart)));
        Define(second, Class(nameof(Character3Skill4Level1Phase2), new Character3Skill4Level1Phase2.Info { offset = new(1.5f, 0) }));
        var hero = SpawnHero3();
        SpawnEnemy(Start + 3);
        // Without any mark the second phase has no target and is interrupted at once.
        Assert.True(Run(second, 1).IsInterrupted);

        Run(MarkSkill, wait);
        Run(second, 3);

        Assert.Equal(x, hero.Position.X, 0.05f);

        Skill Run(SkillId id, int steps)
        {
            // Removes the conditions for casting, so that neither cooldown nor cost decides the
            // outcome.
            hero.AddSkillCastingRequirement(id, SkillCastingRequirement.None);
            var skill = Cast(hero, id);
            Steps(steps);
            return skill;
        }
    }

    [Fact]
    public void An_air_swap_changes_the_stance_and_throws_its_waves()
    {
        var swap = new SkillId("3_AirSwap1_2");
        var info = new Character3AirSwap1Level2.Info
        {
            stance = 2,
            emitter = new() { pool = new() { patterns = [new() { count = 3 }] } },
        };
        Define(swap, Class(nameof(Character3AirSwap1Level2), info, Manual("", Shot())));
        var hero = SpawnHero3();

        Cast(hero, swap);
        Steps(3);

        // The shot is a manual event, released by the emitter and not by time, and the pattern
        // with a count of 3 releases it three times.
        Assert.Equal(3, Projectiles.Count);
    }

    [Fact]
    public void The_air_combo_jumps_in_place_without_a_run()
    {
        var jump = new JumpAction
        {
            height = 2,
            distance = 5,
            timeToPeak = 0.3f,
            timeToGround = 0.3f,
        };
        var hero = Owner(nameof(Character3Style3AirCombo), new ChargeSkill.Info { inputType = "NormalAttack" }, At(1, jump));
        ((DefaultUserInput)hero.UserInput).StartComboAttack();
        var height = hero.Position.Y;
        Cast(hero);

        Steps(15);

        // 15 steps are 0.25 s, shortly before the peak at 0.3 s, so more than half of the height
        // of 2 is reached. The jump's distance of 5 must have no effect, since the player is not
        // running.
        Assert.True(hero.Position.Y > height + 1);
        Assert.Equal(Start, hero.Position.X, 0.01f);
    }

    [Fact]
    public void The_travel_sound_stops_with_the_projectile()
    {
        var sound = new SoundAction { audioPath = Resources.PathsBelow("Audio/Battle").First(), loop = true };
        // The sound loops and would not end by itself, while the shot lives for 0.1 s or 6 steps:
        // after 4 it is still flying, after 12 it is gone.
        var hero = Owner(nameof(Character3Skill1Level3), null, Tagged("travel", At(0, sound)), At(0, Shot(seconds: 0.1f)));
        Cast(hero);

        Steps(4);
        Assert.True(IsLooping());
        Steps(8);
        Assert.False(IsLooping());

        static bool IsLooping() =>
            Scenes.Roots.SelectMany(root => root.GetAllInChildren<SoundSource>()).Any(source => source is { Loop: true, IsPlaying: true });
    }

    [Fact]
    public void The_newest_raven_shoots_after_attacks_and_changes_sides_with_the_hero()
    {
        var info = new Character3Skill3Level2.Info
        {
            delay = 6,
            motion = new Character3Skill3Level2.SimplexMotion(),
            hozFollowing = new() { distance = 0.1f, speedScale = 10 },
        };
        var bird = Effect(Pair("Raven"), new(-2, 3));
        var hero = Owner(nameof(Character3Skill3Level2), info, Tagged("raven", At(0, bird)), Tagged("raven", Manual("", Shot())));
        SetStyle(hero, 2);
        Cast(hero);
        Steps(2);
        Cast(hero);
        // Two casts leave one raven, so the new one takes the place of the old.
        var raven = Assert.Single(Shown("Raven"));

        Hit(hero);
        // The shot waits for its delay, so there is nothing yet right after the hit.
        Assert.Empty(Projectiles);
        Steps(10);
        // The projectile starts at the raven, 2 behind the hero, and there is just one although
        // the skill was cast twice.
        Assert.Equal(Start - 2, Assert.Single(Projectiles).Movement.Position.X, 0.01f);

        hero.SetFacingDirectionToLeft();
        Steps(40);
        // The raven may trail by its following distance of 0.1, so the tolerance is slightly
        // wider.
        Assert.Equal(Start + 2, raven.Transform.Position.X, 0.11f);
        Assert.Equal(-1, raven.Transform.LocalScale.X);
        // The idle motion is applied to the first child, which leaves the root free to follow the
        // hero.
        Assert.NotEqual(Vector3.Zero, raven.Children[0].Transform.LocalPosition);
        AssertNoErrors();
    }

    [Fact]
    public void Spheres_begin_with_one_per_column_and_only_those_in_time_drop_a_bolt()
    {
        var bounds = Environment.Camera.Owner.GetOrAdd<CameraBounds>();
        (bounds.Left, bounds.Right) = (0, 99);
        var hero = Owner(
            nameof(Character3Skill2Level3),
            new Character3Skill2Level3.Info
            {
                relativePos = new(0, 5),
                posRadius = 0,
                intervalFactor = 0,
                lActive = 8,
            },
            Tagged("sphere", Manual("", Effect(Pair("Sphere")))),
            Tagged("lightning", Manual("", Effect(Pair("Bolt")))),
            Tagged("groundImpact", Manual("", Effect(Pair("Impact"))))
        );
        Cast(hero);

        Steps(18);
        // The first three spheres have dropped a bolt each, but none has reached the ground yet.
        Assert.Equal((3, 0), (Shown("Bolt").Count, Shown("Impact").Count));
        Steps(50);

        Assert.Equal(8, Shown("Sphere").Select(sphere => sphere.Transform.Position).Distinct().Count());
        // There are 8 spheres but only 3 impacts, one in each column: spheres that come later drop
        // nothing.
        Assert.Equal([Start - 1, Start, Start + 1], Shown("Impact").Select(impact => MathF.Round(impact.Transform.Position.X)).Order());
        // The second child marks the lower end of the bolt and must lie at the height of the
        // hero's feet.
        Assert.All(Shown("Bolt"), bolt => Assert.Equal(hero.Position.Y, bolt.Children[1].Transform.Position.Y, 0.1f));
        AssertNoErrors();
    }

    private static void SetStyle(Character hero, int style) =>
        hero.Entity.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.SetCurrentComboStyle(style, null);

    /// <summary>
    /// Changes the given event and returns the same object, so that it can wrap At or Manual within
    /// an argument list.
    /// </summary>
    private static BaseEvent Tagged(string tag, BaseEvent skillEvent)
    {
        skillEvent.tag = tag;
        return skillEvent;
    }

    /// <summary>
    /// 30 s is far longer than any test here runs, so an effect that vanishes was ended by the
    /// skill.
    /// </summary>
    private static VfxAction Effect(string path, Vector2 offset = default) =>
        new()
        {
            timeToLiveInSeconds = 30,
            baseVfx = new VfxAction.SpawnTemplateVfx
            {
                vfxPath = path,
                attachment = new VfxAction.RelativePositionAttachment { relativePosition = offset },
            },
        };

    /// <summary>Registers an effect with two children and returns its path.</summary>
    private static string Pair(string name)
    {
        Templates.Register(
            $"Tests/{name}",
            _ =>
            {
                // A new tree for each copy. The children matter because skill classes place them
                // one by one, such as the ends of the bridge or the foot of a bolt.
                var root = new SceneObject(name);
                new SceneObject("First").Parent = root;
                new SceneObject("Second").Parent = root;
                return root;
            }
        );
        return $"Tests/{name}";
    }

    /// <summary>
    /// Pooled effects can remain as inactive children of the pool, so only active ones count as
    /// shown.
    /// </summary>
    private static List<SceneObject> Shown(string name) =>
        [.. SimplePoolVfx.Instance.Owner.Children.Where(each => each.Active && each.Name == name)];

    private DefaultSkillCharacter SpawnHero3()
    {
        // The body goes into the pool first, to be there when the spawner needs one.
        PoolBody("3_1");
        return Await(
            new ArmedSpawner(this).SpawnEntity(
                new("3_1"),
                1,
                Start,
                0,
                SpawnSource.Dungeon_System,
                Direction.Right,
                [1],
                EntityGroup.GROUP_A
            )
        );
    }

    /// <summary>Gives its hero all three weapon styles and the two phases of the teleport.</summary>
    private sealed class ArmedSpawner(HeroSkillClassTests run)
        : EntitySpawner(run.World, run.ConfigManager, run.Map, run.Environment, run.Pool, new(), run.DungeonId, [])
    {
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            // The entries below are set after the base call, so that they prevail over what it may
            // have put under the same names.
            base.AppendSpecificArgs(args);
            var skills = run
                .Tables.ListAllSortedSkillStatsOf(new("3_1"))
                .Where(skill => skill.SkillId is { Category: SkillCategory.Skill, MinorId: 4 });
            args.SetEntry<HashSet<int>>(TemplateArgsName.PlayStyle, [1, 2, 3]);
            // The skills come from the tables, those with minor id 4 in each of their levels, and
            // each gets an empty equipment bonus.
            args.SetEntry(
                TemplateArgsName.SkillsStatsFromEquipments,
                skills.Select(skill => (skill, new EquipmentSkillBonusValue())).ToList()
            );
        }
    }
}
