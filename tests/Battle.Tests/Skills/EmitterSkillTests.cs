/*
 * Exercises skills that launch projectiles by rules of their own: emitters, waves, bursts, steered
 * bullets and homing particles. A test gives the skill class its info and manually triggered
 * template events, casts it, then reads either the planned shots or the projectiles in the world.
 * Planned times are timeline frames, and two steps pass per frame. Several tests also follow the
 * caster's own life, since some of these creatures die or stay in the world because of their
 * projectiles.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class EmitterSkillTests : SkillClassRun
{
    [Fact]
    public void An_emitter_plans_copies_in_angle_order_and_needs_enough_angles()
    {
        var emitter = new EmitterSkill.Emitter
        {
            waitTime = 0.5f,
            interval = 0.2f,
            count = 3,
            sequentially = true,
            launchAngle = new() { to = 90, density = 3 },
        };
        var template = Manual("", Shot());
        var rune = Owner(nameof(PowerUpRuneSkill), new EmitterSkill.Info { emitter = emitter }, template);

        // The wait of 0.5 seconds is frame 15 and the interval of 0.2 seconds adds 6 frames. A
        // density of 3 divides 90 degrees into steps of 30 and leaves out the end, giving 0, 30
        // and 60.
        Assert.Equal([(15, 0), (21, 30), (27, 60)], Planned(Cast(rune)));
        Steps(57);
        // The last shot is due at frame 27, or step 54. The template still has angle 0, so the
        // planned shots are copies with their own direction.
        Assert.Equal((3, 0), (Projectiles.Count, AngleOf(template)));

        // Each shot uses up one angle, so a fourth shot with a density of 3 finds none left, and
        // the cast itself throws.
        emitter.count = 4;
        var greedy = Owner(nameof(PowerUpRuneSkill), new EmitterSkill.Info { emitter = emitter }, template);
        Assert.Contains("Pool is empty", Assert.Throws<InvalidOperationException>(() => Cast(greedy)).Message);
    }

    [Fact]
    public void A_rune_dies_when_its_projectile_touches_a_character()
    {
        var info = new EmitterSkill.Info
        {
            emitter = new()
            {
                count = 1,
                launchAngle = new() { density = 1 },
            },
        };
        var shot = new CastProjectileAction { projectile = Ranged(Bullet(10), new ContactLifetime()) };
        var rune = Owner(nameof(PowerUpRuneSkill), info, Manual("", shot));
        SpawnEnemy(Start + 3);
        Cast(rune);

        // The first check shows that launching alone does not kill the rune; it dies once the
        // projectile has reached the enemy.
        Steps(5);
        Assert.True(HealthOf(rune).IsAlive);
        Steps(20);
        Assert.True(HealthOf(rune).IsDead);
    }

    [Fact]
    public void Waves_use_each_angle_once_and_hold_their_caster_in_the_world()
    {
        var emitter = new Character5006Skill1.Emitter
        {
            activeFrame = 10,
            waveCount = 2,
            waveInterval = 0.5f,
            pool = new() { patterns = [new() { count = 5 }] },
        };
        var asset = Class(nameof(Character5006Skill1), new Character5006Skill1.Info { emitter = emitter }, Manual("", Shot()));
        (asset.scaleTime, asset.lifetimeInSeconds) = (2, 1);
        var monster = Owner(asset);
        var cleanup = monster.Entity.GetComponent<CleanupComponent>()!;

        float[] angles = [80, 84, 88, 92, 96];
        // The time scale of 2 moves frame 10 to 5 but leaves the gap between waves at 0.5 seconds,
        // 15 frames, so the second wave is at 20. Sorting makes the check independent of the order
        // in which angles are drawn.
        Assert.Equal([.. angles.Select(angle => (5f, angle)), .. angles.Select(angle => (20f, angle))], Planned(Cast(monster)).Order());
        // The planned waves outlive the interruption: the second one fires at step 40, after the
        // skill was stopped.
        monster.InterruptOngoingSkills();
        cleanup.ConsumeFirstObtainedTicket();
        Steps(45);
        // With its ticket used up, the monster is still held at step 45. It is let go by step 65,
        // once the lifetime of 1 second is over.
        Assert.Equal((10, false), (Projectiles.Count, cleanup.IsEligibleToCleanup));
        Steps(20);
        Assert.True(cleanup.IsEligibleToCleanup);
        AssertNoErrors();
    }

    [Fact]
    public void A_main_projectile_bursts_once_where_it_ends_and_fires_its_end_events()
    {
        // Ten units per second for 0.2 seconds carry it 2 units, to the left here, which is where
        // the three sub projectiles must appear.
        var main = Shot(speed: 10, seconds: 0.2f);
        main.projectile.lifetimes[0].eventIdAtEndOfLifetime = 1;
        var info = new Character5006Skill2.Info
        {
            main = new()
            {
                pool = new()
                {
                    patterns =
                    [
                        new()
                        {
                            launchAngle = new() { from = 0, to = 0 },
                        },
                    ],
                },
            },
        };
        var spark = new VfxAction { baseVfx = new VfxAction.SpawnTemplateVfx { vfxPath = Spark } };
        var monster = Owner(nameof(Character5006Skill2), info, Manual("sub", Shot(seconds: 0.3f)), Manual("main", main), On(1, spark));
        monster.SetFacingDirectionToLeft();
        Cast(monster);

        Steps(20);
        Assert.Equal(3, Projectiles.Count);
        Assert.All(Projectiles, sub => Assert.InRange(sub.Movement.Position.X, Start - 2.4f, Start - 1.9f));
        // The subs live 0.3 seconds, so an empty world at step 40 also shows that no second burst
        // followed.
        Steps(20);
        Assert.Empty(Projectiles);
        AssertNoErrors();
    }

    [Fact]
    public void Steered_bullets_fly_ahead_without_a_target_and_turn_to_one_behind()
    {
        var info = new SteeringBulletSkill.Info
        {
            count = 2,
            interval = 15,
            lBulletSpeed = 10,
            heightTargetPos = 1,
            lerpModifier = 0.5f,
        };
        var caster = Owner(nameof(SteeringBulletSkill), info, Manual("SteeringBullet", Shot()));
        Cast(caster);

        Steps(30);
        Assert.True(Assert.Single(Projectiles).Movement.Position.X > Start + 0.5f);
        // The enemy arrives only after the first bullet has flown ahead, so a hit behind the
        // caster requires that bullets turn.
        var enemy = SpawnEnemy(Start - 3);
        Steps(45);
        Assert.Equal(2, Projectiles.Count);
        Assert.True(HealthOf(enemy).Health < 1000);
        AssertNoErrors();
    }

    [Fact]
    public void Blood_particles_home_in_and_their_creature_dies_five_seconds_later()
    {
        var particle = new CastProjectileAction { projectile = Ranged(Bullet(0), new ContactLifetime()) };
        var blood = Owner(nameof(BloodParticleSkill), null, Manual("blood", particle));
        SpawnEnemy(Start - 4);
        Cast(blood);

        Steps(5);
        Assert.Equal(3, Projectiles.Count);
        // At step 285 the particles are gone but less than 5 seconds, 300 steps, have passed, so
        // the creature must be alive. Step 405 lies beyond that limit.
        Steps(280);
        Assert.Equal((0, true), (Projectiles.Count, HealthOf(blood).IsAlive));
        Steps(120);
        Assert.True(HealthOf(blood).IsDead);
        AssertNoErrors();
    }

    /// <summary>
    /// Works just for shots whose direction is given as an angle; another kind of direction fails
    /// the cast.
    /// </summary>
    private static float AngleOf(BaseEvent shot) =>
        ((AngleDirectionRepresentation)Volley.ProjectileOf(shot).trajectoryConfig.direction).angle;

    /// <summary>
    /// Manual templates stay in the pending list as well, so the filter on timeline triggers keeps
    /// the scheduled copies only.
    /// </summary>
    private static IEnumerable<(float Frame, float Angle)> Planned(Skill skill) =>
        skill
            .PendingEventFrames.Where(each => each.trigger is TimelineTrigger)
            .Select(each => (((TimelineTrigger)each.trigger).frame, AngleOf(each)));
}
