namespace Vitrail.Battle;

/// <summary>A ballistic flight that restarts from a damped launch velocity at every bounce.</summary>
public sealed class BallTrajectory(
    ProjectileComponent projectile,
    CastProjectileAction.BallTrajectoryConfig config,
    MapColliderBoundariesConfig mapColliders
) : CannonTrajectory(projectile, config)
{
    private readonly float groundY = mapColliders.bottom.Transform.Position.Y;
    private readonly Vector2 decay = config.velocityDecayConstant;
    private CastProjectileAction.CircleShape? shape;
    private Vector2 configVelocity;
    private int bouncingCount;

    public override void Update(float dt)
    {
        // Read at the first step, so that a skill can still change both after the spawn.
        if (shape == null)
        {
            shape =
                Projectile.Collider.CurrentHitBox as CastProjectileAction.CircleShape
                ?? throw new InvalidOperationException("A ball trajectory needs a circle hit box");
            configVelocity = InitialVelocity;
        }
        base.Update(dt);
        var position = Projectile.Movement.Position;
        if (position.Y - shape.radius > groundY)
            return;
        bouncingCount++;
        InitialVelocity = configVelocity * new Vector2(MathF.Exp(-decay.X * bouncingCount), MathF.Exp(-decay.Y * bouncingCount));
        Projectile.Movement.Position = new(position.X, groundY + shape.radius);
    }
}
