/*
 * Picks a horizontal direction once, from the side of the caster on which the projectile spawns,
 * and from then on moves only while the caster is still ahead in that direction.
 */
namespace Vitrail.Battle;

/// <summary>Flies horizontally toward the caster, and waits while it is past the caster.</summary>
public sealed class BoomerangTrajectory : Trajectory
{
    private readonly ProjectileComponent projectile;
    private readonly CastProjectileAction.BoomerangTrajectoryConfig config;
    private readonly bool isLeft;

    public BoomerangTrajectory(ProjectileComponent projectile, CastProjectileAction.BoomerangTrajectoryConfig config)
    {
        this.projectile = projectile;
        this.config = config;
        isLeft = DistanceToCaster >= 0;
        var mirror = config.isFollowCaster && DistanceToCaster > 0 ? -1 : 1;
        projectile.Movement.Scale *= new Vector3(config.flip.X * mirror, config.flip.Y, 1);
    }

    public Vector2 Direction => isLeft ? Vector2.Right : Vector2.Left;

    /// <summary>Positive while the caster is to the right.</summary>
    private float DistanceToCaster => projectile.ParentCharacter.Position.X - projectile.Movement.Position.X;

    public void Update(float dt)
    {
        // Spawned at x = 2 with the caster at x = 5, it flies right. If the caster moves to x = 1,
        // the signs differ and it waits until the caster is ahead again.
        if (isLeft == DistanceToCaster >= 0)
            projectile.Movement.Translate(Direction * ((config.initialSpeed + config.acceleration * dt) * dt));
    }
}
