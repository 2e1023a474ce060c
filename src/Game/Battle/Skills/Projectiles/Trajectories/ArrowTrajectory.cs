namespace Vitrail.Battle;

/// <summary>A ballistic flight that points the projectile along its velocity.</summary>
public sealed class ArrowTrajectory : CannonTrajectory
{
    public ArrowTrajectory(ProjectileComponent projectile, CastProjectileAction.ArrowTrajectoryConfig config)
        : base(projectile, config) => projectile.Movement.SetTransformRight(CurrentVelocity);

    public override void Update(float dt)
    {
        base.Update(dt);
        Projectile.Movement.SetTransformRight(CurrentVelocity);
    }
}
