using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Battle;

/// <summary>Moves a projectile along its flight path.</summary>
public sealed class ProjectileTrajectoryComponent : PromiseComponent
{
    private readonly Promise creationPromise;

    public ProjectileTrajectoryComponent(
        ProjectileComponent projectile,
        TrajectoryConfig trajectoryConfig,
        MapColliderBoundariesConfig mapColliders
    ) =>
        creationPromise = projectile
            .Movement.GetCreationPromise()
            .Then(() =>
            {
                if (!projectile.IsDestroyed)
                    TrajectoryLogic = CreateLogic(projectile, trajectoryConfig, mapColliders);
            });

    /// <summary>Null until the scene object has loaded.</summary>
    public Trajectory? TrajectoryLogic { get; private set; }

    public Promise GetCreationPromise() => creationPromise;

    public void Update(float dt) => TrajectoryLogic?.Update(dt);

    public Vector2 ShowTrajectoryDirection() => TrajectoryLogic?.Direction ?? Vector2.Zero;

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
