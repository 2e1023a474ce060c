/*
 * Checks the skill classes behind a hero's running, air dash, falling, death, charging, aether
 * attacks and resurrection. A test builds an asset for one class with OfClass, spawns a caster,
 * casts the skill and advances the world with Steps, 60 to the second. Timeline events that turn
 * the caster left or dash him one unit make otherwise hidden moments visible as facing or
 * position. SuicideRush alone is driven by its own Update calls, without a cast.
 */
namespace Vitrail.Game.Tests;

public sealed class PlayerSkillTests : SkillRun
{
    [Theory]
    [InlineData(false, Direction.Right)]
    [InlineData(true, Direction.Left)]
    public void A_run_lasts_as_long_as_its_input(bool isBackward, Direction facing)
    {
        var asset = OfClass<MoveSkill>(new MoveSkill.MoveInfo { speed = 4 });
        (asset.animationName, asset.lifetimeInSeconds) = ("Move", 0.1f);
        var caster = SpawnWith(asset);
        var input = (DefaultUserInput)caster.UserInput;
        input.SetRunDirection(Direction.Right, isBackward);
        input.StartRun();

        var run = Cast(caster);
        Steps(60);

        // From x = 4, 60 steps at speed 4 cover 4 units. The lifetime of 0.1 s ended long before,
        // so it is the held input that keeps the run alive; running backward changes the facing,
        // not the direction of travel.
        Assert.Equal(8, caster.Position.X, 0.2f);
        Assert.Equal(facing, caster.FacingDirection);
        Assert.False(run.IsFinish);
        input.StopRun();
        Assert.True(run.IsFinish);

        // An ended run that counted as running again would hold the hero on the spot.
        Steps(1);
        input.StartRun();
        Assert.True(run.IsFinish);
    }

    [Theory]
    [InlineData(nameof(AirDashSkill), false, true)]
    [InlineData(nameof(AirDashSkill), true, false)]
    [InlineData(nameof(FallSkill), false, true)]
    public void Landing_fires_its_event_unless_the_dash_was_cut_short(string className, bool isDashAborted, bool isFired)
    {
        var dash = At(0, new DashAction { distance = 1, endFrame = 6 });
        // FallSkill gets the same asset without the dash; only the class name is swapped below.
        dash.enable = className == nameof(AirDashSkill);
        var asset = OfClass<AirDashSkill>(new AirDashSkill.Info { eventId = 1 }, Phase(dash, On(1, TurnLeft)));
        (asset.skillClassName, asset.lifetimeInSeconds) = (className, 3);
        var caster = SpawnWith(asset);
        caster.DisplaceBy(new(0, 2));

        Cast(caster);
        Steps(3);
        if (isDashAborted)
            caster.StopDash();
        Steps(15);
        // No event yet after 18 steps: the turn to the left has to wait for the landing.
        Assert.Equal(Direction.Right, caster.FacingDirection);
        Steps(90);

        Assert.True(caster.IsOnGround);
        Assert.Equal(isFired, caster.FacingDirection == Direction.Left);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_death_releases_the_body_on_time_even_in_a_hit_stop_unless_it_is_interrupted(bool isInterrupted)
    {
        var death = Cast(OfClass<DieSkill>(null));
        var cleanup = death.Caster.Entity.GetComponent<CleanupComponent>()!;
        death.PauseFor(10);

        Steps(55);
        Assert.False(cleanup.IsEligibleToCleanup);
        if (isInterrupted)
            death.Caster.InterruptSkill(death);
        Steps(10);

        // The body is released between step 55 and step 65 although the skill is paused from the
        // start. An interrupted death does not release it in that time.
        Assert.Equal(!isInterrupted, cleanup.IsEligibleToCleanup);
    }

    [Fact]
    public void An_explosive_death_takes_every_resurrection()
    {
        var caster = SpawnWith(OfClass<ExplosiveDieSkill>(null));
        var charges = caster.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.ResurrectionCharge)!;
        charges.SetBaseIntValue(2);

        Cast(caster);

        // A single cast empties both charges, not just one.
        Assert.Equal(0, charges.BakedIntValue);
    }

    [Fact]
    public void A_timed_suicide_comes_once_after_its_scaled_time()
    {
        Define(TestSkill, OfClass<TimerSuicideSkill>(new TimerSuicideSkill.Info { time = 0.25f })).powerScale = 2;
        var hits = Cast(SpawnReady()).Caster.Entity.GetComponent<HealthComponent>()!.ReceivedDamages;

        // The time is 0.25 s × powerScale 2 = 0.5 s, or 30 steps, so nothing may come by step 28.
        // By step 48 there must be exactly one hit.
        Steps(28);
        Assert.Empty(hits);
        Steps(20);
        Assert.True(Assert.Single(hits) is { IsHpPercent: true, DamageScale: 1, TriggerHud: false });
    }

    [Theory]
    [InlineData(-2)]
    [InlineData(2)]
    public void A_suicide_rush_passes_its_aim_and_curves_upward(float distance)
    {
        var movement = SpawnReady(x: 4).Entity.GetComponent<MovementComponent>()!;
        var aim = movement.Position + new Vector2(distance, 0);
        var rush = new SuicideRush(
            movement,
            aim,
            new()
            {
                moveSpeed = 10,
                extraDistance = 1,
                upwardFlightDistance = 2,
                upwardFlightDuration = 0.5f,
            }
        );

        while (!rush.IsFinished)
            rush.Update(1 / 60f);

        // From x = 4 the aims are 2 and 6, and extraDistance carries the rush one unit beyond, to
        // 1 and 7. The rise of 2 is counted from the height of the aim.
        Assert.Equal(aim.X + Math.Sign(distance), movement.Position.X, 0.2f);
        Assert.Equal(aim.Y + 2, movement.Position.Y, 0.1f);
    }

    [Theory]
    [InlineData(10, 1, 10)]
    [InlineData(40, 2, 40)]
    [InlineData(200, 2, 60)]
    public void A_charge_plays_the_phase_of_its_release_from_the_release_on(int heldSteps, int phase, int releaseStep)
    {
        var info = new ChargeSkill.Info { releaseAfterMaxChargeTime = true, maxChargeTime = 30 };
        var asset = OfClass<ChargeSkill>(info, Phase(On(1, TurnLeft)), Phase(At(5, TurnLeft)), Phase(At(5, TurnLeft)));
        var caster = SpawnWith(asset);
        var input = (DefaultUserInput)caster.UserInput;
        input.StartSkill(TestSkill);
        var charge = Cast(caster);

        Steps(releaseStep);
        // In the last row the input is never released: maxChargeTime, 30 frames or 60 steps, ends
        // the charge by itself.
        if (heldSteps == releaseStep)
            input.StopSkill();
        Steps(8);
        // Eight steps are 4 frames, short of the event at frame 5, so it must still be pending.
        // Its frames count from the release: after 40 held steps, or 20 frames, it would otherwise
        // have fired already.
        Assert.Equal(asset.eventCollection[phase].events, charge.PendingEventFrames);
        Assert.False(charge.IsStateBindingFinish);

        Steps(16);
        Assert.Equal((Direction.Left, true, false), (caster.FacingDirection, charge.IsStateBindingFinish, charge.IsFinish));
        Steps(40);
        Assert.True(charge.IsFinish);
    }

    [Fact]
    public void An_interrupted_charge_leaves_its_host()
    {
        var caster = Cast(OfClass<ChargeSkill>(null)).Caster;

        caster.InterruptOngoingSkills();

        Assert.Empty(caster.OngoingSkills());
    }

    [Theory]
    [InlineData(5, 5, 0)]
    [InlineData(45, 15, 1)]
    [InlineData(60, 0, 2)]
    public void An_aether_skill_plays_as_many_phases_as_it_can_pay_for(int aether, int left, int phasesPlayed)
    {
        var id = new SkillId("1_FinishMove90_1");
        var phases = Enumerable
            .Range(0, 3)
            .Select(_ =>
                Phase(
                    At(
                        0,
                        new DashAction
                        {
                            distance = 1,
                            endFrame = 3,
                            uniform = true,
                        },
                        relative: true
                    )
                )
            );
        Define(id, OfClass<AetherSkill>(new AetherSkill.Info { aetherPoint = [10, 30, 60], aetherFrame = [0, 8, 8] }, [.. phases]));
        var hero = SpawnReady("1_1");
        var gauge = hero.Entity.GetComponent<AetherComponent>()!;
        gauge.UpdateAether(100);
        gauge.Add(aether);

        Cast(hero, id);
        Steps(50);

        // The entries of aetherPoint are totals, not increments: 45 pays 30 and keeps 15, while 60
        // pays everything. With 5 the first price of 10 is out of reach, so nothing is spent and
        // no dash runs.
        Assert.Equal(left, gauge.ShowValue());
        Assert.Equal(4 + phasesPlayed, hero.Position.X, 0.3f);
    }

    [Fact]
    public void A_resurrection_restores_health_and_casts_the_passives_again()
    {
        var passive = new SkillId("1100_Passive90_1");
        Define(passive, new());
        Define(new("1100_PassiveRecovery1_1"), new());
        var caster = SpawnWith(OfClass<ResurrectionSkill>(new ResurrectionSkill.Info { hpRecoveryPercent = 0.5f }));
        caster.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.HealingUpScale)!.SetBaseFloatValue(0.2f);
        var health = caster.Entity.GetComponent<HealthComponent>()!;
        health.Health = 0;

        Cast(caster);

        Assert.Empty(Errors);
        // Half the maximum, raised by the healing bonus of 0.2: 0.5 × 1.2 = 0.6.
        Assert.Equal(health.MaxHealth * 0.6, health.Health, 1.0);
        // The casting source tells this casting from an earlier one of the same passive.
        Assert.Equal(SkillCastingSource.Source.Resurrection, caster.FindOngoingSkill(passive)!.ShowCastingSource().Src);
    }
}
