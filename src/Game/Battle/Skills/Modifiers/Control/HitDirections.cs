using Facing = Vitrail.Battle.ModifierConfigs.StaggerModifierConfig.FacingBehavior;
using Movement = Vitrail.Battle.ModifierConfigs.StaggerModifierConfig.MovementBehavior;

namespace Vitrail.Battle;

/// <summary>Which way a hit pushes and turns its target.</summary>
public static class HitDirections
{
    public static void Apply(Skills.Character caster, MovementComponent target, Vector2 projectile, Movement movement, Facing facing)
    {
        // Both are calculated first: the caster may be its own target.
        var movingDirection = CalculateMovementDirection(caster, target, projectile, movement);
        target.FacingDirection = CalculateFacingDirection(caster, target, projectile, facing);
        target.MovingDirection = movingDirection.ToNormalizedVector2();
    }

    public static Direction CalculateMovementDirection(Skills.Character caster, MovementComponent target, Vector2 projectile, Movement behavior) =>
        behavior switch
        {
            Movement.TowardProjectile => Toward(target, projectile),
            Movement.AwayFromProjectile => Toward(target, projectile).Opposite(),
            Movement.TowardCaster => Toward(target, caster.Position),
            Movement.AwayFromCaster => Toward(target, caster.Position).Opposite(),
            Movement.FollowCasterFacing => caster.FacingDirection,
            Movement.OppositeCasterFacing => caster.FacingDirection.Opposite(),
            _ => throw new InvalidOperationException($"Missing logic to calculate movement direction of {behavior}"),
        };

    public static Direction CalculateFacingDirection(Skills.Character caster, MovementComponent target, Vector2 projectile, Facing behavior) =>
        behavior switch
        {
            Facing.TowardProjectile => Toward(target, projectile),
            Facing.TowardCaster => Toward(target, caster.Position),
            Facing.FollowCasterFacing => caster.FacingDirection,
            Facing.OppositeCasterFacing => caster.FacingDirection.Opposite(),
            Facing.Current => target.FacingDirection,
            _ => throw new InvalidOperationException($"Missing logic to calculate facing direction of {behavior}"),
        };

    private static Direction Toward(MovementComponent target, Vector2 point) => point.X < target.Position.X ? Direction.Left : Direction.Right;
}
