using Vitrail.Battle.AI;

namespace Vitrail.Battle;

/// <summary>Horizontal rays from a combatant's position.</summary>
public static partial class AIUtils
{
    public const float WallProbeLength = 99;

    /// <summary>The character group of the barricade, which is part of its body's name.</summary>
    private const string BarricadeGroup = "6010";

    /// <summary>Above the feet: at their height a ray would pass along the lower edge of whatever stands on the same ground.</summary>
    private const float ProbeHeight = 0.1f;

    public static int WallMask => SolidWallMask | Layers.Mask(nameof(EntityLayerName.SoftBlock));
    public static int SolidWallMask => Layers.Mask(nameof(EntityLayerName.Gate), nameof(EntityLayerName.HardBlock));

    /// <summary>The distance to the nearest collider of the mask on that side; null when there is none within the length.</summary>
    public static float? Probe(MovementComponent from, Direction side, float length, int mask) =>
        CastRay(from, side, length, mask, out var hit) ? hit.Distance : null;

    public static bool IsNearWall(MovementComponent movement, float distance, Side side)
    {
        var ahead = movement.FacingDirection == Direction.Right ? Direction.Right : Direction.Left;
        return (side is Side.All or Side.InFrontOf && Probe(movement, ahead, distance, WallMask) != null)
            || (side is Side.All or Side.Behind && Probe(movement, ahead.Opposite(), distance, WallMask) != null);
    }

    public static bool IsTargetBehindBarricade(Entity? self, Entity? target)
    {
        if (self?.GetComponent<MovementComponent>() is not { } own || target?.GetComponent<MovementComponent>() is not { } other)
            return false;
        var dx = other.Position.X - own.Position.X;
        return IsFirstCreatureBarricade(own, dx <= 0 ? Direction.Left : Direction.Right, dx);
    }

    public static bool IsInFrontOfIsBarricade(Entity? self, float distance) =>
        self?.GetComponent<MovementComponent>() is { } own && IsFirstCreatureBarricade(own, own.FacingDirection, distance);

    private static bool IsFirstCreatureBarricade(MovementComponent from, Direction side, float length) =>
        CastRay(from, side, length, Layers.Mask(nameof(EntityLayerName.CreatureEntity)), out var hit)
        && hit.Collider.Owner.Name.Contains(BarricadeGroup);

    private static bool CastRay(MovementComponent from, Direction side, float length, int mask, out CollisionHit hit) =>
        Collisions.CastRay(
            from.Position + Vector2.Up * ProbeHeight,
            side == Direction.Left ? Vector2.Left : Vector2.Right,
            MathF.Abs(length),
            mask,
            out hit
        );
}
