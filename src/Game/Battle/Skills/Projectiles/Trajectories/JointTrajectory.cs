using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Battle;

/// <summary>Follows a joint of the caster. If the caster has no such joint, the projectile stays where it was spawned.</summary>
public sealed class JointTrajectory : Trajectory
{
    private readonly ProjectileComponent projectile;
    private readonly Transform? joint;

    /// <summary>In the joint's local space; null if the projectile does not turn with the joint.</summary>
    private readonly Vector2? axis;

    public JointTrajectory(ProjectileComponent projectile, JointFollowerTrajectoryConfig config)
    {
        this.projectile = projectile;
        joint = projectile.ParentCharacter.SceneObject.FindDeepChild(config.joint)?.Transform;
        axis = config.rotation ? AxisOf(config) : null;
        Update(0);
    }

    public Vector2 Direction => projectile.ParentCharacter.FacingDirection.ToNormalizedVector2();

    public void Update(float dt)
    {
        if (joint == null)
            return;
        // The plane is where the flat figure is drawn, whatever its turn about the vertical axis.
        var plane = joint.Plane;
        var origin = Vector2.Zero.PlacedBy(plane);
        var offset = projectile.Collider.CurrentHitBox.ShowRelativePositionOfCenterPivot();
        if (axis?.TurnedBy(plane).Normalized is not { } along)
        {
            projectile.Movement.Position = origin + offset.MirroredBy(projectile.ParentCharacter.FacingDirection);
            return;
        }
        projectile.Movement.Position = origin + along * offset.Length;
        projectile.Movement.SetTransformRight(along);
    }

    private static Vector2 AxisOf(JointFollowerTrajectoryConfig config) =>
        config.ShowRotationDirection() switch
        {
            RotationDirection.Up => Vector3.Up,
            RotationDirection.Right => Vector3.Right,
            RotationDirection.Forward => Vector3.Forward,
            _ => config.axis,
        };
}
