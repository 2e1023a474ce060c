/*
 * Chooses the movement logic that fits the trajectory config and advances it once per update. The
 * constructor only queues Begin, which creates the logic after the movement component has placed
 * the scene object. Each Update lets the logic move the projectile first and then adds the rise or
 * fall of the ground under the distance covered. Height that can't be made up at once is carried
 * in missingRise to later steps.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Battle;

/// <summary>Moves a projectile along its flight path.</summary>
public sealed class ProjectileTrajectoryComponent : PromiseComponent
{
    private readonly ProjectileComponent projectile;
    private readonly TrajectoryConfig trajectoryConfig;
    private readonly MapColliderBoundariesConfig mapColliders;
    private readonly Promise creationPromise;

    /// <summary>By how much the ground has risen more than the projectile.</summary>
    private float missingRise;

    public ProjectileTrajectoryComponent(
        ProjectileComponent projectile,
        TrajectoryConfig trajectoryConfig,
        MapColliderBoundariesConfig mapColliders
    )
    {
        this.projectile = projectile;
        this.trajectoryConfig = trajectoryConfig;
        this.mapColliders = mapColliders;
        creationPromise = projectile.Movement.GetCreationPromise().Then(Begin);
    }

    /// <summary>Null until the scene object has loaded.</summary>
    public Trajectory? TrajectoryLogic { get; private set; }

    public Promise GetCreationPromise() => creationPromise;

    public void Update(float dt)
    {
        // Read before the logic moves the projectile, since FollowGround needs both ends of the
        // step.
        var startX = projectile.Movement.Position.X;
        TrajectoryLogic?.Update(dt);
        FollowGround(startX);
    }

    public Vector2 ShowTrajectoryDirection() => TrajectoryLogic?.Direction ?? Vector2.Zero;

    private void Begin()
    {
        // Loading may finish after the projectile was destroyed; TrajectoryLogic then stays null
        // and Update moves nothing.
        if (projectile.IsDestroyed)
            return;
        TrajectoryLogic = CreateLogic(projectile, trajectoryConfig, mapColliders);
        var offset = projectile.Collider.CurrentHitBox.ShowRelativePositionOfCenterPivot();
        // Takes the mirrored pivot offset off again and follows the ground from there to the hit
        // box centre. With x at 12 and a mirrored offset of 2, ground that is 1 higher at 12 than
        // at 10 lifts the projectile by 1.
        FollowGround(projectile.Movement.Position.X - offset.MirroredBy(projectile.ParentCharacter.FacingDirection).X);
    }

    /// <summary>Climbs at 45 degrees at most, so that the projectile doesn't jump at a ledge.</summary>
    private void FollowGround(float startX)
    {
        if (!trajectoryConfig.followsGround)
            return;
        var x = projectile.Movement.Position.X;
        var way = MathF.Abs(x - startX);
        // Adds only the difference in ground height, so vertical movement by the logic itself is
        // kept. For a ledge of 2 and steps of 0.5, the first step rises 0.5 and leaves 1.5, and
        // three more steps on flat ground use that up. Without horizontal movement the rise is 0
        // and the rest waits.
        missingRise += HeightAt(x) - HeightAt(startX);
        var rise = Math.Clamp(missingRise, -way, way);
        missingRise -= rise;
        projectile.Movement.Translate(new(0, rise));
    }

    private float HeightAt(float x) => mapColliders.ClampPositionToGround(new(x, 0)).Y;

    /// <summary>
    /// A config type that isn't listed throws, so a new trajectory needs its own case here.
    /// </summary>
    private static Trajectory CreateLogic(
        ProjectileComponent projectile,
        TrajectoryConfig config,
        MapColliderBoundariesConfig mapColliders
    ) =>
        config switch
        {
            StationaryTrajectoryConfig stationary => new StationaryTrajectory(projectile, stationary),
            BulletTrajectoryConfig bullet => new BulletTrajectory(projectile, bullet),
            ArrowTrajectoryConfig arrow => new ArrowTrajectory(projectile, arrow),
            BallTrajectoryConfig ball => new BallTrajectory(projectile, ball, mapColliders),
            CannonTrajectoryConfig cannon => new CannonTrajectory(projectile, cannon),
            BoomerangTrajectoryConfig boomerang => new BoomerangTrajectory(projectile, boomerang),
            JointFollowerTrajectoryConfig joint => new JointTrajectory(projectile, joint),
            _ => throw new EntityCreationException($"Cannot create trajectory logic for type {config.type}"),
        };
}
