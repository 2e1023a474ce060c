/*
 * Checks the paths that trajectories and melee anchors take. Most tests pause the caster, so that
 * the projectile system leaves the projectile alone, and then drive its trajectory by hand with
 * chosen time steps through Fly. Large steps are deliberate, as they expose how a trajectory
 * treats the rest of a step after a delay, a bounce or a stop. The anchor test runs the system
 * itself instead.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Game.Tests;

public sealed class TrajectoryTests : ProjectileRun
{
    /// <summary>
    /// Speed changes before position in each step, so the first step moves 0.85. Six steps add up
    /// to 2.85 before the speed turns negative, and there the stopping bullet stays. The other goes
    /// on for four steps backwards, losing 1.1, which leaves 1.75.
    /// </summary>
    [Theory]
    [InlineData(true, 2.85f)]
    [InlineData(false, 1.75f)]
    public void A_braking_bullet_stops_or_comes_back(bool stop, float distance)
    {
        var bullet = Bullet(10);
        (bullet.acceleration, bullet.stop) = (-15, stop);
        AssertNear(new(4 + distance, 1), Fly(LaunchPaused(SpawnReady(), Ranged(bullet)), steps: 10, dt: 0.1f));
    }

    /// <summary>
    /// The caster at 10 faces left and the direction asks not to be flipped. The bullet flies left
    /// to 9 regardless, while the cannon obeys and goes right to 11.
    /// </summary>
    [Fact]
    public void Only_ballistic_flights_honour_the_flip_flag()
    {
        var caster = SpawnEnemy(10);
        var unflipped = new AngleDirectionRepresentation { shouldFlipTowardCasterFacingDirection = false };
        var bullet = LaunchPaused(caster, Ranged(new BulletTrajectoryConfig { initialSpeed = 1, direction = unflipped }));
        var cannon = LaunchPaused(caster, Ranged(new CannonTrajectoryConfig { initialSpeed = 1, direction = unflipped }));
        AssertNear(new(9, 1), Fly(bullet, 1, 1));
        AssertNear(new(11, 1), Fly(cannon, 1, 1));
    }

    [Fact]
    public void An_arrow_waits_for_its_delay_and_points_along_its_arc()
    {
        var config = new ArrowTrajectoryConfig
        {
            initialSpeed = 10,
            gravity = 10,
            delay = 0.75f,
            direction = Angle(0),
        };
        var arrow = LaunchPaused(SpawnReady(), Ranged(config));
        AssertNear(new(4, 1), Fly(arrow, 1, 0.5f));
        // The delay runs out inside the second step, and that step then counts in full. Two steps
        // give 1 s of flight: 10 units across and 10 / 2 = 5 down, ending with a velocity of (10,
        // -10).
        AssertNear(new(14, -4), Fly(arrow, 2, 0.5f));
        AssertNear(new Vector2(1, -1).Normalized, arrow.Body.SceneObject!.Transform.Right);
    }

    [Fact]
    public void A_ball_restarts_from_its_damped_launch_velocity_at_each_bounce()
    {
        var ball = LaunchPaused(
            SpawnReady(),
            Ranged(
                new BallTrajectoryConfig
                {
                    initialSpeed = 10,
                    gravity = 20,
                    direction = Angle(90),
                }
            )
        );
        var flight = (CannonTrajectory)ball.Trajectory.TrajectoryLogic!;
        // Each bounce multiplies the launch speed by exp(-0.4), from 10 to 6.703 and then 4.493.
        // The speed at impact plays no part. A step of 2 s outlasts the flight, and the ball stays
        // at its radius above the ground for the remainder.
        foreach (var speed in new[] { 6.703f, 4.493f })
        {
            AssertNear(new(4, 0.25f), Fly(ball, 1, 2));
            AssertNear(new(0, speed), flight.InitialVelocity);
        }
    }

    [Fact]
    public void A_boomerang_flies_past_its_caster_and_resumes_when_the_caster_moves_on()
    {
        var caster = SpawnReady(x: 8);
        var ranged = Ranged(new BoomerangTrajectoryConfig { initialSpeed = 3, flip = Vector2.One });
        (ranged.useOwnPivotPosition, ranged.pivotPosition) = (true, new(4, 0));
        var boomerang = LaunchPaused(caster, ranged);
        // Moves 3 units per step from 4 to 7 and 10, where it is past the caster at 8 and stops.
        // Once the caster stands at 12, one more step takes it to 13.
        Assert.Equal(10, Fly(boomerang, 5, 1).X);
        caster.SceneObject.Transform.Position = new(12, 0);
        Assert.Equal(13, Fly(boomerang, 5, 1).X);
    }

    [Fact]
    public void Melee_anchors_stay_or_follow_the_caster_or_a_joint()
    {
        var caster = SpawnReady();
        var joint = SceneObject.Create("tip", caster.SceneObject).Transform;
        joint.LocalPosition = new(1, 2);
        joint.LocalEuler = new(0, 0, 45);
        (AnchorFollower Anchor, Vector2 Expected)[] cases =
        [
            (new NoneAnchorFollower(), new(6, 0)),
            (new CasterAnchorFollower(), new(8, 0)),
            (new JointAnchorFollower { joint = "tip" }, new(7, 2)),
            (new JointAnchorFollower { joint = "tip", rotation = true }, new(9 - MathF.Sqrt(2), 2 + MathF.Sqrt(2))),
            (new JointAnchorFollower { joint = "missing" }, new(6, 0)),
        ];
        var circle = new CircleShape { relativePositionOfCenter = new(2, 0) };
        var projectiles = Array.ConvertAll(
            cases,
            each => Launch(caster, new MeleeProjectile { hitBoxes = [circle], anchor = each.Anchor })
        );
        // Anchors have to be set up before the caster moves, or the fixed ones would start from
        // the new place.
        Steps(1);
        caster.SceneObject.Transform.Position = new(10, 0);
        caster.SetFacingDirectionToLeft();
        Steps(30);
        foreach (var (each, projectile) in cases.Zip(projectiles))
            AssertNear(each.Expected, projectile.Movement.Position);
    }

    /// <summary>Ready, but left alone by the system, so that the test picks the step time.</summary>
    private ProjectileComponent LaunchPaused(DefaultSkillCharacter caster, BaseProjectile config)
    {
        // The projectile runs in the time of its caster, so pausing the caster stops it. The step
        // below still loads the body, which Fly needs.
        caster.Entity.GetComponent<TimeScaleComponent>()!.Pause();
        var projectile = Launch(caster, config);
        Steps(1);
        return projectile;
    }

    private static Vector2 Fly(ProjectileComponent projectile, int steps, float dt)
    {
        for (var i = 0; i < steps; i++)
            projectile.Trajectory.Update(dt);
        // The visible body must keep up with the logical position, so each flight checks both.
        AssertNear(projectile.Movement.Position, projectile.Body.SceneObject!.Transform.Position);
        return projectile.Movement.Position;
    }
}
