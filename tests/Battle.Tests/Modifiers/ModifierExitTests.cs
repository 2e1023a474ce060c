/*
 * Checks that modifiers undo what they did to the characters, whichever way they end. The main
 * test takes one Snapshot of the state as text, then applies the kinds one after another, lets
 * each leave by the given Exit and compares a new Snapshot with the first. The constructor
 * prepares resources, a bone solver and the skill so that the kinds acting on them have something
 * to change. Two further tests cover a pause that someone else holds and the cap on damage
 * reduction.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Game.Tests;

public class ModifierExitTests : ModifierRun
{
    /// <summary>Every kind that changes something it must restore.</summary>
    private static readonly Func<BaseModifierConfig>[] Kinds =
    [
        () => new ImmuneModifierConfig { duration = 0.3f },
        () => new OnlyMoveModifierConfig { duration = 0.3f },
        () => new FreezeModifierConfig { durationInFramesForTarget = 9 },
        () => new VanishModifierConfig { durationInSeconds = 0.3f },
        () => new PauseMovementModifierConfig { durationInSeconds = 0.3f },
        () => new PauseAnimationModifierConfig { durationInSeconds = 0.3f },
        () =>
            new VibrateModifierConfig
            {
                duration = 0.3f,
                xAmplitude = 0.2f,
                frequency = 100,
            },
        () => new AdvancedFrameModifierConfig { channelingValueInFrame = 9000, stateBinding = 9000 },
        () =>
            new StatsModifierConfig
            {
                duration = 0.3f,
                statsType = "HpScale",
                statsModifierOperator = "Addition",
                statsModifierValue = 1,
                recoverHp = true,
                skillCastingSource = SkillCastingSource.Source.UserInput,
            },
        () => new MoveSpeedModifierConfig { duration = 0.3f, percentage = -0.5f },
        () => new MoveSpeed2ModifierConfig { duration = 0.3f, percentage = 0.5f },
        () => new SuperArmorModifierConfig { duration = 0.3f, weightIncrement = 2 },
        () => new WeakArmorModifierConfig { duration = 0.3f, weightIncrement = 1 },
        () => new KnockbackWeightModifierConfig { duration = 0.3f, weight = "Heavy" },
        () => new KnockdownWeightModifierConfig { duration = 0.3f, weight = "Heavy" },
        () => new HpShieldModifierConfig { duration = 0.3f },
        () => new DamageOverTimeModifierConfig { duration = 0.3f, interval = 9 },
        () => new MaxAetherModifierConfig { duration = 0.3f },
        () => new CooldownModifierConfig { duration = 0.3f },
        () => new HitboxTransformModifierConfig { durationInSeconds = 0.3f, hitboxes = [new() { size = Vector2.Zero }] },
        () =>
            new ColliderConfigModifierConfig
            {
                duration = 0.3f,
                feetOffset = new(0, 0.4f),
                bodyOffset = new(0, 0.5f),
                headOffset = new(0, 0.6f),
            },
        () => new InvisibleModifierConfig { durationInSeconds = 0.3f, sceneObjectsName = "head" },
        () => new ScaleModifierConfig { duration = 0.3f, scaleValue = new(2, 2, 1) },
        () =>
            new ScaleModifierConfig
            {
                duration = 0.3f,
                scaleValue = new(1, 1, 0),
                mode = "Increment",
            },
        () =>
            new IkModifierConfig
            {
                aimDuration = 3,
                startupDuration = 3,
                activeDuration = 3,
                recoveryDuration = 3,
            },
        () => Throw(new LauncherModifierConfig()),
        () => Throw(new BlastModifierConfig()),
        Grab,
    ];

    /// <summary>
    /// The cooldown and the charges exist to be altered by the cooldown modifier; the snapshot
    /// reads the duration of both.
    /// </summary>
    private readonly TimeCooldownResource cooldown = new(8);
    private readonly RecoverableChargeResource charges = new(4, 1);
    private readonly ChainSolver solver;

    public ModifierExitTests()
    {
        Victim.AddSkillCastingRequirement(TestSkill, new([cooldown, charges], []));
        var head = Attacker.SceneObject.FindDeepChild("head")!.Transform;
        // The solver starts disabled and is part of the snapshot, so a modifier that switches it
        // on has to switch it off again.
        solver = Attacker.SceneObject.Add(new ChainSolver { Enabled = false, Bones = [head.Parent!, head] });
        // Cleanup eligibility and the end of channeling are also in the snapshot. Both are set
        // here, before any snapshot is taken, so that a modifier touching them makes a visible
        // difference.
        Of<CleanupComponent>(Attacker).ConsumeFirstObtainedTicket();
        Skill.EndChannelingSoonerBy(-100);
    }

    /// <summary>
    /// The ways in which a modifier can end; Leave carries them out.
    /// </summary>
    public enum Exit
    {
        TimeOut,
        /// <summary>
        /// A second one of the same kind arrives, and that one then runs out.
        /// </summary>
        Replaced,
        Cleared,
        /// <summary>
        /// The modifier is interrupted while its delay of 30 frames, or 1 s, is pending, so it must
        /// not undo what it has not yet done.
        /// </summary>
        ClearedBeforeDelay,
        /// <summary>
        /// The victim's death is announced while the modifier runs, and the clearing follows, so
        /// two endings must not restore twice.
        /// </summary>
        DeathThenCleared,
    }

    [Theory]
    [InlineData(Exit.TimeOut)]
    [InlineData(Exit.Replaced)]
    [InlineData(Exit.Cleared)]
    [InlineData(Exit.ClearedBeforeDelay)]
    [InlineData(Exit.DeathThenCleared)]
    public void Every_kind_restores_what_it_changed(Exit exit)
    {
        // Taken once for all kinds, so leftovers cannot slip into the state that later kinds are
        // compared with.
        var original = Snapshot();
        foreach (var kind in Kinds)
        {
            var config = kind();
            config.delayToApplyInFrames = exit == Exit.ClearedBeforeDelay ? 30 : 0;
            // Scaling the power alters the strength after creation, so kinds that support it have
            // to take back the scaled amount.
            var modifier = Add(config);
            (modifier as PowerScalable)?.SetPowerScale(1.5f);
            Steps(2);
            // A kind that changes nothing would pass the comparison below without proving
            // anything. Before the delay has passed there is no change to expect.
            if (exit != Exit.ClearedBeforeDelay)
                Assert.True(Snapshot() != original, $"{config.modifierType} changed nothing");

            // The replacement is added before Leave starts, without a delay, and Leave receives it
            // in place of the first modifier.
            Leave(exit, exit == Exit.Replaced ? Add(kind()) : modifier);

            // The kind stands in front of both texts so that a failure names it.
            Assert.Equal($"{config.modifierType}: {original}", $"{config.modifierType}: {Snapshot()}");
            // The list of modifiers can be empty before the victim is back in its default state,
            // and the next kind must start from there.
            RunUntilFree();
        }
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void A_pause_never_releases_one_that_it_did_not_take(int delayInFrames)
    {
        // This pause belongs to the test and not to the modifier. With a delay of 30 frames the
        // modifier is cleared before it has paused anything itself; in both cases the outer pause
        // has to outlast the death and the clearing.
        Movement.Pause();
        Add(new PauseMovementModifierConfig { durationInSeconds = 1, delayToApplyInFrames = delayInFrames });

        Victim.OnMyDeath(Victim);
        Victim.InterruptOngoingModifiers();

        Assert.True(Movement.IsPaused);
    }

    [Fact]
    public void A_damage_reduction_is_capped_and_leaves_with_its_modifier()
    {
        Add(
            new DefenseOnDamagedModifierConfig
            {
                duration = 9,
                rate = 1,
                percent = 0.9f,
            }
        );
        Hit(0.1f);
        // The hit is worth 100. A reduction of 0.9 would let 10 through, but 20 are lost, so the
        // cap lies at 0.8.
        Assert.Equal(980, Health.Health);

        Add(
            new DefenseOnDamagedModifierConfig
            {
                duration = 9,
                rate = 1,
                percent = 0.5f,
            }
        );
        Hit(0.1f);
        // Now 50 are lost: the newcomer's 0.5 counts alone. Together with the earlier 0.9 it would
        // still be at the cap and cost 20.
        Assert.Equal(930, Health.Health);

        Victim.InterruptOngoingModifiers();
        Hit(0.1f);
        // With both gone the hit takes its full 100 again.
        Assert.Equal(830, Health.Health);
    }

    private void Leave(Exit exit, Modifier modifier)
    {
        if (exit == Exit.DeathThenCleared)
            Victim.OnMyDeath(Victim);
        // For a time-out or a replacement nothing is interrupted, so the duration itself has to
        // end the modifier.
        if (exit is not (Exit.TimeOut or Exit.Replaced))
            Victim.InterruptOngoingModifiers();

        // This kind has no time-out; it waits for a state change.
        if (modifier is AdvancedFrameModifier)
            modifier.Interrupt();
        // Waits for the list to empty, not just for the given modifier, so a replaced one that
        // lingered would hold this up until RunUntil fails.
        RunUntil(() => Victim.GetListModifiers().Count == 0);
    }

    /// <summary>
    /// Text makes the comparison simple and shows in a failure which value differs. Taking a
    /// snapshot is not free of effects: it leaves the attack button pressed.
    /// </summary>
    private string Snapshot()
    {
        var body = Victim.SceneObject;
        var box = body.Get<BoxCollider>()!;
        var stats = Of<StatsComponent>(Victim);
        var input = (DefaultUserInput)Victim.UserInput;
        // Releasing and pressing again gives a fresh press, so IsInputAttack below tells whether
        // input gets through now and not what an earlier snapshot left behind.
        input.StopComboAttack();
        input.StartComboAttack();
        // Stats are listed by name: boolean ones while they are true, others while they carry
        // modifiers. A stat that a container lacks is skipped. The tuples after them hold what
        // modifiers change outside the stats, such as pauses, scale, collider, visible renderers
        // and the wall handler.
        object?[] values =
        [
            .. from container in new[] { stats.CharacterStats, stats.BuffStats }
            from type in Enum.GetValues<StatsType>()
            let stat = container.FindStats(type)
            where stat != null && (stat.Mode == Stats.Mode_.Bool ? stat.BoolValue : stat.ShowModifierCount() > 0)
            select (object)type,
            (Health.Health, Health.MaxHealth, Of<AetherComponent>(Victim).ShowMaxValue(), cooldown.Duration, charges.Duration),
            (Movement.IsPaused, Of<TimeScaleComponent>(Victim).IsPaused, Clips.Player.States.Any(state => state.Speed == 0)),
            (body.Transform.LocalScale, body.Children[0].Transform.LocalPosition, box.Center, box.Size, box.Enabled),
            body.Get<ColliderConfigData>()!.head!.offset,
            body.GetAllInChildren<Renderer>().Count(renderer => renderer.Enabled),
            (body.GetInChildren<Sway>()?.IsLimp, solver.Enabled, Movement.WallCollisionHandler != null),
            (input.IsInputAttack(), Skill.IsChannelingFinish, Of<CleanupComponent>(Attacker).IsEligibleToCleanup),
        ];
        return string.Join(' ', values);
    }
}
