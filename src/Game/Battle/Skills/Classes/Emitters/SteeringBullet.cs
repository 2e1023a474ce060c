/*
 * SteeringBulletSkill creates the bullet first, then sets its projectile and effect when it fires,
 * and calls LockOn at a time of its own. Until a projectile is set, Update does nothing and the
 * bullet stays unfinished unless interrupted. After that, each step bends the velocity toward the
 * aim and carries the effect along.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Moves one projectile of a <see cref="SteeringBulletSkill"/>. Without a target it aims straight ahead.</summary>
internal sealed class SteeringBullet(SteeringBulletSkill.Info info, Character caster) : Loopable
{
    private Character? target;
    private Vector2? targetPosition;
    private Vector2 desireDirection;
    private Vector2? currentVelocity;
    private bool isInterrupted;

    public ProjectileComponent? Projectile { get; set; }
    public Vfx? Effect { get; set; }
    public bool IsFinished => isInterrupted || Projectile is { IsLifetimeEnd: true } or { IsDestroyed: true };

    public void LockOn(Character? enemy)
    {
        target = enemy;
        TrackTarget();
    }

    public void Update(float dt)
    {
        if (Projectile is not { } projectile)
            return;

        // The trajectory exists once the projectile has loaded.
        if (projectile.Trajectory.TrajectoryLogic != null)
            Steer(projectile.Movement, dt);
        Effect?.SpawnedObject?.Transform.Position = projectile.Movement.Position;
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => isInterrupted = true;

    private void Steer(ProjectileMovementComponent movement, float dt)
    {
        // The first step fixes the start direction. If LockOn has found no enemy by then, Aim
        // falls back to the caster's facing; without following, this aim is kept for the whole
        // flight.
        if (currentVelocity is not { } velocity)
        {
            Aim(movement.Position);
            velocity = desireDirection.Rotated(SharedRandom.Range(-info.maxAngle, info.maxAngle));
        }
        if (info.lIsFollowingTarget && target != null)
        {
            TrackTarget();
            Aim(movement.Position);
        }
        // With a modifier of 0.1, a velocity of (1, 0) and an aim of (0, 1) give (0.9, 0.1). The
        // result is not normalized, so the bullet slows a little in sharp turns.
        currentVelocity = velocity = Vector2.Lerp(velocity, desireDirection, info.lerpModifier);
        movement.Translate(velocity * (info.lBulletSpeed * dt));
        movement.SetTransformRight(velocity);
    }

    private void TrackTarget()
    {
        if (target != null)
            targetPosition = (Vector2)target.Position + new Vector2(0, info.heightTargetPos);
    }

    private void Aim(Vector2 from) =>
        desireDirection = targetPosition is { } to ? (to - from).Normalized : caster.FacingDirection.ToNormalizedVector2();
}
