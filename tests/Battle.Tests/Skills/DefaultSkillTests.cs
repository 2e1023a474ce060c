/*
 * Plays timeline skills in a running world and checks what they do at which moment: animation,
 * events, costs, hits, follow-up projectiles and parries. Each test builds its timeline from
 * events, casts it and advances the world with Steps. Two steps make one timeline frame, so checks
 * sit just before and just after the step at which something is due. Projectiles need the system
 * that the constructor registers.
 */
using Vitrail.Battle.ModifierConfigs;
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Game.Tests;

public sealed class DefaultSkillTests : SkillRun
{
    public DefaultSkillTests() => World.EntityWorld.SystemManager.SetSystem(new ProjectileSystem(), GameLoopType.Update, 7);

    [Fact]
    public void A_cast_plays_its_clip_and_fires_enabled_events_at_scaled_times()
    {
        // This event sits at frame 0 and would turn the caster at once if the enable flag were
        // ignored, which the check at step 28 would catch.
        var disabled = At(0, TurnLeft);
        disabled.enable = false;
        var asset = Timeline(disabled, At(30, TurnLeft));
        (asset.scaleTime, asset.animationName) = (2, "Attack1");

        // A time scale of 2 brings frame 30 forward to frame 15, which is step 30. The caster must
        // still face right at step 28 and left at step 32.
        var caster = Cast(asset).Caster;
        Steps(28);
        Assert.Contains("Attack1", caster.CurrentAnimationNames);
        Assert.Equal(Direction.Right, caster.FacingDirection);

        Steps(4);
        Assert.Equal(Direction.Left, caster.FacingDirection);
    }

    [Theory]
    [InlineData(0, false, false, false)]
    [InlineData(15, false, true, false)]
    [InlineData(-1, false, true, true)]
    [InlineData(0, true, true, true)]
    public void Costs_are_paid_at_their_frame_but_not_for_a_stand_in(int frame, bool isStandIn, bool isCastableBefore, bool isCastableAfter)
    {
        Tables.HeroConfig.resources[TestSkill.StringValue] = new()
        {
            cooldown = 5,
            cooldownConsumptionFrame = frame,
            chargeCount = -1,
            aetherRequired = -1,
        };
        var caster = Cast(new SkillFrameConfig { IsStandIn = isStandIn }).Caster;

        Steps(28);
        Assert.Equal(isCastableBefore, caster.IsSkillCastable(TestSkill));
        Steps(4);
        Assert.Equal(isCastableAfter, caster.IsSkillCastable(TestSkill));
    }

    [Fact]
    public void Each_hit_carries_the_skills_power_and_modifiers_and_first_hit_ones_come_once()
    {
        var strike = Melee(seconds: 0.3f);
        strike.projectile.damageScale = 2;
        // A strike of 0.3 seconds that ticks every 0.2 seconds lands two hits on the same target.
        strike.projectile.damageTickerConfig.intervalInSeconds = 0.2f;
        strike.plainEventsByOnHitPhases =
        [
            new() { plainEvents = [new(), new() { modifierConfig = new AdvancedFrameModifierConfig { applyForFirstHitOnly = true } }] },
        ];
        Define(TestSkill, Timeline(At(1, strike))).powerScale = 1.5;
        var (caster, target) = (SpawnReady(), SpawnReady(x: 5.5f, group: EntityGroup.GROUP_B));

        Cast(caster);
        Steps(40);

        var hits = target.Entity.GetComponent<HealthComponent>()!.ReceivedDamages;
        Assert.Empty(Errors);
        // The first hit carries the plain modifier and the first-hit one, the second hit just the
        // plain one.
        Assert.Equal([2, 1], hits.Select(hit => hit.ModifierInfoByOnHitPhase[OnHitPhase.Impact].Count));
        // The scale of the projectile and the power of the skill travel as separate values; they
        // are not multiplied into one.
        Assert.Equal((2f, 1.5f, caster.Id), (hits[0].DamageScale, hits[0].SkillPowerScale, hits[0].CasterId));
    }

    [Fact]
    public void The_end_of_a_projectile_fires_its_event_where_it_ended()
    {
        var first = Melee(seconds: 0.2f);
        first.projectile.lifetimes[0].eventIdAtEndOfLifetime = 7;
        var caster = Cast(Timeline(At(0, first), On(7, Melee(seconds: 1)), On(8, TurnLeft))).Caster;
        Steps(5);
        var origin = Assert.Single(Projectiles).Movement.Position;

        // The caster moves away while the first projectile is alive, so a follow-up placed at the
        // caster would show up in the wrong spot.
        caster.DisplaceBy(new(3, 0));
        Steps(15);

        // The offset (1.5, 1) is half of the 3 by 2 hit box and has no share of the caster's shift
        // of 3.
        Assert.Equal(origin + new Vector2(1.5f, 1), Assert.Single(Projectiles).Movement.Position);
        // A lifetime of 1 second identifies the survivor as the follow-up. Facing right proves
        // that event 8, which nothing raised, did not fire.
        Assert.Equal(1, Projectiles.Single().LifetimeInSeconds);
        Assert.Equal(Direction.Right, caster.FacingDirection);
    }

    [Theory]
    [InlineData(Direction.Left, true)]
    [InlineData(Direction.Right, false)]
    public void A_parry_counters_only_a_strike_from_the_front(Direction attackerFacing, bool isCountered)
    {
        var (strike, counter) = (new SkillId("1100_Skill91_1"), Manual("counter", TurnLeft));
        Define(strike, Timeline(At(6, Melee(seconds: 0.1f))));
        var info = new ParrySkill.Info
        {
            frame = 1,
            blockCount = 1,
            eventIdGuardBreak = 3,
        };
        // With a block count of 1, the first blocked strike already breaks the guard and raises
        // event 3 of the blocking phase, while the second phase holds the counter.
        var guard = SpawnWith(OfClass<ParrySkill>(info, Phase(Manual("block", Melee(seconds: 1)), On(3, TurnLeft)), Phase(counter)));
        var attacker = SpawnReady(x: attackerFacing == Direction.Left ? 8 : 3, group: EntityGroup.GROUP_B, facing: attackerFacing);

        // The guard casts first: its block starts at frame 1, ahead of the strike at frame 6.
        var parry = Cast(guard);
        Cast(attacker, strike);
        Steps(25);

        Assert.Empty(Errors);
        Assert.Equal(isCountered, parry.PendingEventFrames.Contains(counter));
        Assert.Equal(isCountered, guard.FacingDirection == Direction.Left);
    }

    /// <summary>
    /// Queries the world anew on each enumeration, so the result follows projectiles that appear or
    /// end between steps.
    /// </summary>
    private IEnumerable<ProjectileComponent> Projectiles =>
        World.GetEntities(Orvik.Aspect.All(typeof(ProjectileComponent))).Select(entity => entity.GetComponent<ProjectileComponent>()!);

    private static CastProjectileAction Melee(float seconds) =>
        new()
        {
            projectile = new MeleeProjectile
            {
                lifetimes = [new DurationLifetime { lifetimeInSeconds = seconds }],
                hitBoxes = [new BoxShape { pivotRelativePosition = Vector2.Zero, size = new(3, 2) }],
            },
        };
}
