/*
 * Stores a pivot and places the projectile at pivot plus hit box offset, so a change of the active
 * hit box moves it accordingly. Without updatePosition it stays untouched; with followCaster the
 * pivot and the mirroring follow the caster, while Direction keeps its value from the spawn.
 */
namespace Vitrail.Battle;

/// <summary>Holds the active hit box at its offset from the point of the cast, or from the caster.</summary>
public sealed class StationaryTrajectory : Trajectory
{
    private readonly ProjectileComponent projectile;
    private readonly CastProjectileAction.StationaryTrajectoryConfig config;
    private Vector2 pivotPosition;
    private Direction casterFacing;

    public StationaryTrajectory(ProjectileComponent projectile, CastProjectileAction.StationaryTrajectoryConfig config)
    {
        this.projectile = projectile;
        this.config = config;
        casterFacing = projectile.ParentCharacter.FacingDirection;
        Direction = (config.directionReverse ? casterFacing.Opposite() : casterFacing).ToNormalizedVector2();
        // Needs casterFacing, which Offset reads. Spawned at (5, 1) with an offset of (2, 0), the
        // pivot is (3, 1), and the first update gives (5, 1) again.
        pivotPosition = projectile.Movement.Position - Offset;
    }

    public Vector2 Direction { get; }

    private Vector2 Offset => projectile.Collider.CurrentHitBox.ShowRelativePositionOfCenterPivot().MirroredBy(casterFacing);

    public void Update(float dt)
    {
        if (!config.updatePosition)
            return;
        if (config.followCaster)
        {
            pivotPosition = projectile.ParentCharacter.Position;
            casterFacing = projectile.ParentCharacter.FacingDirection;
            projectile.Movement.SetTransformRight(casterFacing.ToNormalizedVector2());
        }
        projectile.Movement.Position = pivotPosition + Offset;
    }
}
