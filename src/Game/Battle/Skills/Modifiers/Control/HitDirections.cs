/*
 * Turns the configured movement and facing behaviors of a hit into directions and writes them to
 * the target's movement component. Apply does the writing; the two Calculate methods only return a
 * direction and can be called alone. The result is left or right, found by comparing X positions
 * or taken from a character's facing. A behavior without a case throws.
 */
using static Vitrail.Battle.ModifierConfigs.StaggerModifierConfig;

namespace Vitrail.Battle;

/// <summary>Which way a hit pushes and turns its target.</summary>
public static class HitDirections
{
    public static void Apply(
        Skills.Character caster,
        MovementComponent target,
        Vector2 projectile,
        MovementBehavior movement,
        FacingBehavior facing
    )
    {
        // Both are calculated first: the caster may be its own target.
        var movingDirection = CalculateMovementDirection(caster, target, projectile, movement);
        target.FacingDirection = CalculateFacingDirection(caster, target, projectile, facing);
        target.MovingDirection = movingDirection.ToNormalizedVector2();
    }

    /// <summary>
    /// With the target at X 5 and the caster at X 3, TowardCaster gives Left and AwayFromCaster
    /// gives Right. The two facing cases ignore positions.
    /// </summary>
    public static Direction CalculateMovementDirection(
        Skills.Character caster,
        MovementComponent target,
        Vector2 projectile,
        MovementBehavior behavior
    ) =>
        behavior switch
        {
            MovementBehavior.TowardProjectile => Toward(target, projectile),
            MovementBehavior.AwayFromProjectile => Toward(target, projectile).Opposite(),
            MovementBehavior.TowardCaster => Toward(target, caster.Position),
            MovementBehavior.AwayFromCaster => Toward(target, caster.Position).Opposite(),
            MovementBehavior.FollowCasterFacing => caster.FacingDirection,
            MovementBehavior.OppositeCasterFacing => caster.FacingDirection.Opposite(),
            _ => throw new InvalidOperationException($"Missing logic to calculate movement direction of {behavior}"),
        };

    /// <summary>
    /// Current hands back the target's own facing, so a hit can push without turning.
    /// </summary>
    public static Direction CalculateFacingDirection(
        Skills.Character caster,
        MovementComponent target,
        Vector2 projectile,
        FacingBehavior behavior
    ) =>
        behavior switch
        {
            FacingBehavior.TowardProjectile => Toward(target, projectile),
            FacingBehavior.TowardCaster => Toward(target, caster.Position),
            FacingBehavior.FollowCasterFacing => caster.FacingDirection,
            FacingBehavior.OppositeCasterFacing => caster.FacingDirection.Opposite(),
            FacingBehavior.Current => target.FacingDirection,
            _ => throw new InvalidOperationException($"Missing logic to calculate facing direction of {behavior}"),
        };

    /// <summary>
    /// An equal X counts as right, so at the same X the toward cases give Right and the away cases
    /// Left.
    /// </summary>
    private static Direction Toward(MovementComponent target, Vector2 point) =>
        point.X < target.Position.X ? Direction.Left : Direction.Right;
}
