/*
 * Multiplies each clamped point by an extent: over (10, 4) the default path runs through (0, 0),
 * (3, 2.8) and (10, 4).
 */
namespace Vitrail.Battle.AI;

/// <summary>The shape of a flight.</summary>
public sealed class PathData
{
    public List<MovePoint> points = [new(0, 0), new(0.3f, 0.7f), new(1, 1)];

    public Vector2[] ScaledBy(Vector2 extent) => [.. points.Select(point => point.GetPoint() * extent)];
}
