/*
 * Checks how control effects such as stuns, throws, freezes and grabs act on a character, alone
 * and when one arrives while another runs. The tests build configs, often with the helpers of
 * ModifierRun, attach them through Add, step the simulation and read back states, positions, clips
 * and times. RunUntil counts from its own call, so where a test calls it several times the results
 * follow one another and add up. Frame counts in the configs run at 30 to the second while the
 * simulation steps at 60, so 15 config frames last 0.5 s, or 30 steps.
 */
using Vitrail.Battle.ModifierConfigs;
using ModifierType = Vitrail.Battle.ModifierType;

namespace Vitrail.Game.Tests;

public class CrowdControlTests : ModifierRun
{
    /// <summary>In ascending rank.</summary>
    private static readonly Func<BaseModifierConfig>[] Controls =
    [
        Stagger,
        () => Stun(1),
        () => new OnlyMoveModifierConfig { duration = 1 },
        () => Throw(new TripModifierConfig()),
        () => new FreezeModifierConfig { durationInFramesForTarget = 30 },
        () => Throw(new LauncherModifierConfig()),
        () => Throw(new BlastModifierConfig()),
        () => Throw(new KnockdownModifierConfig()),
        () => new ShackleModifierConfig { weightLevel = Irresistible, durationInSeconds = 1 },
        Grab,
        () => new VanishModifierConfig { durationInSeconds = 1 },
        () => new ImmuneModifierConfig { duration = 1 },
    ];

    /// <summary>
    /// The columns stop before Immune, which gives 12 rows of 11 cells in the order of Controls. In
    /// the row of Stun, for example, an incoming Stagger runs below it, and everything from a
    /// second Stun onwards takes over.
    /// </summary>
    [Fact]
    public void The_rank_and_the_interaction_rules_decide_what_incoming_control_does()
    {
        // A row is the running kind and a column the incoming one: M takes over, s runs below, '.' is dropped.
        string[] expected =
        [
            "Stagger   MMMMMMMMMMM",
            "Stun      sMMMMMMMMMM",
            "OnlyMove  ..MMMMMMMMM",
            "Trip      ss.MMMMMMMM",
            "Freeze    ....MMMMMMM",
            "Launcher  ss.s.MMMMMM",
            "Blast     ss.s.MMMMMM",
            "Knockdown ss.s.MMMMMM",
            "Shackle   ss.s.sssMMM",
            "Ragdoll   ss.s.sss.MM",
            "Vanish    ..........M",
            "Immune    ...........",
        ];

        // Each cell calls the factories anew, so no config is shared between meetings. The query
        // is lazy: the meetings take place while Assert.Equal walks through it, so Errors can only
        // be checked after that.
        var actual = Controls.Select(running =>
            running().modifierType.PadRight(10) + string.Concat(Controls[..^1].Select(incoming => Meet(running(), incoming())))
        );

        Assert.Equal(expected, actual);
        Assert.Empty(Errors);

        char Meet(BaseModifierConfig running, BaseModifierConfig incoming)
        {
            // One Victim serves all 132 meetings, so the last pair is cleared and the state worked
            // out again before the next pair comes.
            Victim.InterruptOngoingModifiers();
            Victim.ChangeStateBaseOnModifiers();
            var (first, second) = (Add(running), Add(incoming));
            // Add returns the modifier even if the victim did not keep it, so the list has to tell
            // whether the newcomer was dropped.
            if (!Victim.GetListModifiers().Contains(second))
                return '.';
            // The state must carry the rank of whichever modifier is Main. The first one stays in
            // the list only while it is Main, so a takeover removes it and a newcomer that runs
            // below leaves it in place.
            var main = second.ShowAttachType() == ModifierAttachType.Main ? second : first;
            Assert.Equal(main.Type.Rank(), Victim.State.Rank());
            Assert.Equal(main == first, Victim.GetListModifiers().Contains(first));
            return main == second ? 'M' : 's';
        }
    }

    /// <summary>
    /// A Stagger is measured against the knockback weight: 150 lets a Medium one in and 200 does
    /// not. A Launcher is measured against the knockdown weight first; at 300 it fails and falls
    /// back to a Stagger, which then needs a low enough knockback weight. A Trip lands even at 500
    /// and 500.
    /// </summary>
    [Theory]
    [InlineData("Stagger", 150, 100, ModifierType.Stagger)]
    [InlineData("Stagger", 200, 100, null)]
    [InlineData("Launcher", 400, 199, ModifierType.Launcher)]
    [InlineData("Launcher", 100, 300, ModifierType.Stagger)]
    [InlineData("Launcher", 400, 300, null)]
    [InlineData("Trip", 500, 500, ModifierType.Trip)]
    public void A_medium_effect_lands_only_on_lighter_targets(string kind, float knockback, float knockdown, ModifierType? expected)
    {
        StatOf(StatsType.KnockbackWeight).SetBaseFloatValue(knockback);
        StatOf(StatsType.KnockdownWeight).SetBaseFloatValue(knockdown);
        BaseModifierConfig config = kind switch
        {
            "Stagger" => new StaggerModifierConfig { weightLevel = "Medium" },
            "Launcher" => new LauncherModifierConfig { weightLevel = "Medium" },
            _ => new TripModifierConfig { weightLevel = "Medium" },
        };

        // The weights are judged when the modifier is created, so nothing needs to be attached. A
        // refusal is null, and the Type shows the fallback that the config alone would not.
        Assert.Equal(expected, Create(config)?.Type);
    }

    [Fact]
    public void A_blast_that_cannot_throw_pushes_less_the_heavier_the_target()
    {
        // The knockdown weight of 500 rules out the throw, and the knockback weight of 200 still
        // admits a stagger but shrinks its push to 1/e of the roll distance: 2 / e is about 0.74,
        // so the victim ends near 6.74.
        StatOf(StatsType.KnockbackWeight).SetBaseFloatValue(200);
        StatOf(StatsType.KnockdownWeight).SetBaseFloatValue(500);

        Add(Throw(new BlastModifierConfig { rollDistance = 2, rollDuration = 0.5f }));

        Assert.True(Clips.IsPlaying("Stagger_Hard"));
        Assert.Equal(0.6f, RunUntilFree(), 0.02f);
        Assert.Equal(6 + 2 / MathF.E, Victim.Position.X, 0.01f);
    }

    [Fact]
    public void A_stagger_pushes_and_turns_and_its_delay_counts_twice()
    {
        var config = Stagger();
        (config.movement, config.facing, config.delayToApplyInFrames) = ("AwayFromCaster", "FollowCasterFacing", 15);

        // The roles are swapped: the Victim at 6 faces left, so the Attacker has to turn left and
        // be pushed from 4 to 3.
        Add(config, target: Attacker, caster: Victim);

        // The delay of 15 frames is 0.5 s. It passes once before the turn and once more on top of
        // the modifier's 0.4 s, which makes the 0.9 s measured from the turn on.
        Assert.Equal(0.5f, RunUntil(() => Attacker.FacingDirection == Direction.Left), 0.02f);
        Assert.Equal(0.9f, RunUntil(() => Attacker.State == CharacterState.Default), 0.04f);
        Assert.Equal(3, Attacker.Position.X, 0.01f);
    }

    [Fact]
    public void A_launched_target_rises_falls_lies_and_gets_up()
    {
        var launcher = (KnockdownModifier)Add(Throw(new LauncherModifierConfig { distance = 0.5f, isCaculateDistanceFromCaster = true }));

        Assert.Equal(0.3f, RunUntil(() => launcher.ShowState() == KnockdownModifier.State.Grounding), 0.02f);
        Assert.Equal(2, Victim.Position.Y, 0.05f);
        Assert.Equal(0.3f, RunUntil(() => launcher.ShowState() == KnockdownModifier.State.Lying), 0.05f);
        // The caster stands at 4 and the target at 6. With the distance counted from the caster,
        // the gap of 2 is added to the 0.5, so the flight covers 2.5 and ends at 8.5.
        Assert.Equal(8.5f, Victim.Position.X, 0.1f);
        Assert.Equal(0.5f, RunUntil(() => Clips.IsPlaying("Launcher_Lie2Idle")), 0.02f);
        Assert.Equal(0.3f, RunUntilFree(), 0.02f);
    }

    [Fact]
    public void Light_hits_juggle_a_launched_target_and_a_stun_keeps_it_down()
    {
        var launcher = (KnockdownModifier)Add(Throw(new LauncherModifierConfig()));
        // Untouched, the flight would be over after 0.6 s. Five hits 0.35 s apart keep the target
        // up for 1.75 s, because each Stagger runs below the Launcher and lifts it again.
        for (var hits = 0; hits < 5; hits++)
        {
            Run(0.35f);
            Assert.InRange(Victim.Position.Y, 1.5f, 3);
            Add(Stagger());
        }
        RunUntil(() => launcher.ShowState() == KnockdownModifier.State.Lying);

        Add(Stun(2));
        Run(1.9f);

        Assert.StartsWith("Launcher_LieLoop", Assert.Single(Clips.CurrentAnimationNames()));
        // The stun holds the target down for its full 2 s in place of the usual 0.5 s. After 1.9 s
        // there remain 0.1 s of stun and 0.3 s of getting up. The extra lying time must be gone
        // from the stat afterwards.
        Assert.Equal(0.4f, RunUntilFree(), 0.05f);
        Assert.Equal(0, StatOf(StatsType.ExtraLyingDuration).BakedFloatValue);
    }

    [Fact]
    public void A_blast_into_a_wall_hurts_once_and_bounces_back()
    {
        // The greatest left edge belongs to the wall on the right, towards which the blast flies.
        // The victim starts 1.5 before it, well within the flight distance of 8.
        var wall = Map.ShowWalls().Max(each => each.Get<Collider>()!.Bounds.Left);
        Movement.ForceSetPosition(new(wall - 1.5f, 0));
        var hits = 0;
        Damage.EntityBeHitSingleEventHandler += (_, _) => hits++;

        Add(Throw(new BlastModifierConfig { flightDistance = 8, enableWallHit = true }));
        RunUntilFree();

        Assert.Equal(1, hits);
        Assert.InRange(wall - Victim.Position.X, 1.5f, 3);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Hit_stops_nest_and_a_global_one_holds_bystanders()
    {
        var bystander = SpawnReady(x: 9);
        Add(new LockFrameModifierConfig { durationInFramesForCaster = 3, durationInFramesForTarget = 12 });
        Add(
            new LockFrameModifierConfig
            {
                durationInFramesForTarget = 3,
                lockGlobally = true,
                durationInFramesForGlobal = 6,
            }
        );

        // The ends come at 0.1, 0.2 and 0.4 s after the start, each measured from the one before.
        // The second hit stop gives the Victim just 3 frames, which must not cut short the 12 of
        // the first.
        foreach (var (character, seconds) in new[] { (Attacker, 0.1f), (bystander, 0.1f), (Victim, 0.2f) })
            Assert.Equal(seconds, RunUntil(() => !Of<TimeScaleComponent>(character).IsPaused), 0.02f);
        Steps(1);
        Assert.Empty(Victim.GetListModifiers());
    }

    [Fact]
    public void A_reaction_that_starts_in_a_hit_stop_waits_for_its_end()
    {
        Add(new LockFrameModifierConfig { durationInFramesForTarget = 6 });
        Add(Stagger());
        var reaction = Clips.Player.Find("Stagger_Soft")!;

        // The hit stop lasts 6 frames, or 0.2 s. At 0.15 s the clip has not moved, and at 0.3 s it
        // has played for 0.1 s.
        Run(0.15f);
        Assert.Equal(0, reaction.Time);
        Run(0.15f);
        Assert.Equal(0.1, reaction.Time, 0.02);
    }

    [Fact]
    public void A_delayed_freeze_runs_without_its_caster()
    {
        Add(
            new FreezeModifierConfig
            {
                delayToApplyInFrames = 3,
                durationInFramesForCaster = 30,
                durationInFramesForTarget = 6,
            }
        );

        // The caster goes while the delay is still pending, although the config has a freeze for
        // it too. The target still serves 0.1 s of delay and 0.2 s of freeze.
        Attacker.Entity.Delete();

        Assert.Equal(0.3f, RunUntilFree(), 0.04f);
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_only_move_state_forwards_running()
    {
        var input = (DefaultUserInput)Victim.UserInput;
        Add(new OnlyMoveModifierConfig { duration = 0.5f });

        input.SetRunDirection(Direction.Left, isBackward: false);
        input.StartRun();
        RunUntilFree();

        Assert.Equal(6 - 0.5f * Movement.ConfigData.MoveSpeed, Victim.Position.X, 0.1f);
    }

    [Fact]
    public void Mashing_shortens_a_stun_but_a_held_button_does_not()
    {
        var input = (DefaultUserInput)Victim.UserInput;
        StatOf(StatsType.ExtraStunDuration).SetBaseFloatValue(1);
        // The button is already down before the loop, so its first StartComboAttack is no new
        // press and only two presses count. Of 2 + 1 s of stun they take 2 * 0.5 s, which leaves 2
        // s, and 0.6 s of that pass in the loop.
        input.StartComboAttack();
        Add(Stun(2));
        Add(
            new StunBreakModifierConfig
            {
                duration = 9,
                reduction = 0.5f,
                pressAttackButton = true,
            }
        );
        for (var presses = 0; presses < 3; presses++)
        {
            input.StartComboAttack();
            Run(0.1f);
            input.StopComboAttack();
            Run(0.1f);
        }

        Assert.Equal(2 - 0.6f, RunUntilFree(), 0.02f);
        Victim.InterruptOngoingModifiers();
        Assert.Equal(1, StatOf(StatsType.ExtraStunDuration).BakedFloatValue);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_hit_of_another_skill_cancels_a_stun_or_a_freeze(bool isStun)
    {
        var stun = Stun(5);
        stun.cancelByHitTarget = true;
        // 150 frames are 5 s, as long as the stun, so neither can run out by itself during the
        // test.
        var modifier = Add(isStun ? stun : new FreezeModifierConfig { durationInFramesForTarget = 150, cancelByHitTarget = true });
        Hit(0.01f);
        Assert.False(modifier.IsFinish);

        // The modifier came from this same skill under its former id, and a hit under that id left
        // it running. With the new id the next hit counts as another skill's.
        Skill.SkillID = "1100_Skill2_1";
        Hit(0.01f);

        Assert.InRange(RunUntilFree(), 0, 0.02f);
    }

    [Fact]
    public void A_grab_holds_the_joint_at_the_hand_and_then_drops_the_target()
    {
        var grab = (RagdollModifier)Add(Grab());
        Run(0.4f);
        var gap =
            Victim.SceneObject.FindDeepChild("head")!.Transform.Position - Attacker.SceneObject.FindDeepChild("head")!.Transform.Position;
        Assert.InRange(Vector2.Distance(gap, new(1, 1.5f)), 0, 0.1f);

        // The hold of 0.5 s and the fall of 0.1 s end 0.2 s after the 0.4 s already run. Lying for
        // 0.3 s and getting up in 0.2 s make the next 0.5 s.
        Assert.Equal(0.2f, RunUntil(() => grab.State == MainModifierState.Ground), 0.02f);
        Assert.Equal(0.5f, RunUntilFree(), 0.04f);
        Assert.True(Victim.IsOnGround);
    }

    [Fact]
    public void A_shackle_follows_the_casters_facing_and_a_vanish_pulls_the_target_in()
    {
        Add(
            new ShackleModifierConfig
            {
                weightLevel = Irresistible,
                durationInSeconds = 1,
                followCasterPosition = true,
                offsetPosition = new(1, 0),
            }
        );
        // Turning the caster mirrors the offset: the target moves from the right side of the
        // caster at 4 to 4 - 1 = 3. The vanish then takes over from the shackle and draws it to 4
        // itself.
        Attacker.SetFacingDirectionToLeft();
        Steps(1);
        Assert.Equal(3, Victim.Position.X, 0.01f);

        Add(new VanishModifierConfig { durationInSeconds = 1 });
        Run(0.12f);
        Assert.Equal(4, Victim.Position.X, 0.01f);
    }
}
