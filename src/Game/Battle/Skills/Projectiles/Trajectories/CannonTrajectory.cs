namespace Vitrail.Battle;

/// <summary>A ballistic flight.</summary>
public class CannonTrajectory : Trajectory
{
    private readonly Vector2 gravity;
    private readonly float delay;
    private float elapsed;

    public CannonTrajectory(ProjectileComponent projectile, CastProjectileAction.CannonTrajectoryConfig config)
    {
        Projectile = projectile;
        gravity = new(0, -config.gravity);
        delay = config.delay;
        var direction = config.direction.ShowDirectionAsNormalizedVector();
        if (config.direction.shouldFlipTowardCasterFacingDirection)
            direction = direction.MirroredBy(projectile.ParentCharacter.FacingDirection);
        CurrentVelocity = InitialVelocity = direction * config.initialSpeed;
    }

    /// <summary>The velocity at the start of the next step; set it to redirect the flight.</summary>
    public Vector2 InitialVelocity { get; set; }

    /// <summary>The velocity at the end of the last step.</summary>
    public Vector2 CurrentVelocity { get; set; }
    public Vector2 Direction => CurrentVelocity.Normalized;

    protected ProjectileComponent Projectile { get; }

    public virtual void Update(float dt)
    {
        elapsed += dt;
        if (elapsed < delay)
            return;
        Projectile.Movement.Translate(InitialVelocity * dt + gravity * (dt * dt / 2));
        CurrentVelocity = InitialVelocity += gravity * dt;
    }
}
