/*
 * Launches along the configured direction, mirrored by the caster's facing at the spawn, and moves
 * each step with the velocity already accelerated for it.
 */
namespace Vitrail.Battle;

/// <summary>A straight flight with constant acceleration.</summary>
public sealed class BulletTrajectory : Trajectory
{
    private readonly ProjectileMovementComponent movement;
    private readonly Vector2 acceleration;
    private readonly bool stopsAtReversal;
    private Vector2 velocity;
    private bool isStopped;

    public BulletTrajectory(ProjectileComponent projectile, CastProjectileAction.BulletTrajectoryConfig config)
    {
        movement = projectile.Movement;
        var direction = config.direction.ShowDirectionAsNormalizedVector().MirroredBy(projectile.ParentCharacter.FacingDirection);
        velocity = direction * config.initialSpeed;
        acceleration = direction * config.acceleration;
        stopsAtReversal = config.stop;
    }

    public Vector2 Direction => velocity.Normalized;

    public void Update(float dt)
    {
        var next = velocity + acceleration * dt;
        // A speed of 1 with an acceleration of -20 and a step of 0.1 gives -1, which is a
        // reversal. The old velocity is kept, so Direction still points along the flight.
        isStopped |= stopsAtReversal && Vector2.Dot(velocity, next) < 0;
        if (isStopped)
            return;
        movement.Translate(next * dt);
        velocity = next;
    }
}
