namespace Vitrail.Battle;

/// <summary>
/// A map's bounds: its walls, and the boxes that give the ground and ceiling heights. The boxes are collected on the first query.
/// </summary>
public sealed class MapColliderBoundariesConfig : Component
{
    private BoxCollider[]? colliders;
    private BoxCollider[]? ceilColliders;

    /// <summary>The left wall.</summary>
    public SceneObject left { get; set; } = null!;

    public SceneObject right { get; set; } = null!;

    /// <summary>Holds the boxes of the ceiling.</summary>
    public SceneObject top { get; set; } = null!;

    /// <summary>Holds the boxes of the ground.</summary>
    public SceneObject bottom { get; set; } = null!;

    /// <summary>The named points of the map's place.</summary>
    public IReadOnlyDictionary<string, Vector2> Positions { get; init; } = new Dictionary<string, Vector2>();

    /// <summary>Puts a point on top of the ground. Where there is none, the point stays.</summary>
    public Vector3 ClampPositionToGround(Vector3 position) =>
        Edge(colliders ??= Collect(bottom), position, 1) is { } height ? new(position.X, height, position.Z) : position;

    /// <summary>Where a line meets the ground. One that is too flat to meet it within reach gives the ground at that reach.</summary>
    /// <param name="extraReach">Added to the height of the start.</param>
    public Vector3 IntersectGround(Vector3 start, Vector3 direction, float extraReach)
    {
        var height = MathF.Max(0, start.Y - ClampPositionToGround(start).Y);
        var reach = height + extraReach;
        return ClampPositionToGround(start + direction * (direction.Y < 0 ? MathF.Min(height / -direction.Y, reach) : reach));
    }

    /// <summary>Puts a point right under the ceiling.</summary>
    public Vector3 ClampPositionToCeil(Vector3 position) =>
        Edge(ceilColliders ??= Collect(top), position, -1) is { } height ? new(position.X, height, position.Z) : position;

    /// <summary>A new list of both walls, the left one first.</summary>
    public List<SceneObject> ShowWalls() => [left, right];

    private static BoxCollider[] Collect(SceneObject parent) =>
        [.. parent.GetAllInChildren<BoxCollider>().OrderBy(box => box.Transform.Position.X)];

    /// <summary>The height of the boxes' upper or lower edge at a place. Where boxes overlap, the leftmost wins.</summary>
    /// <param name="side">1 for the upper edge, -1 for the lower one.</param>
    private static float? Edge(BoxCollider[] boxes, Vector3 position, int side)
    {
        // Sloping boxes meet their neighbours only within rounding.
        const float seam = 0.001f;
        foreach (var box in boxes)
        {
            var (along, up) = (box.Transform.Right, box.Transform.Up);
            var middle = box.Transform.Position + up * (box.Center.Y + side * box.Size.Y / 2);
            var (beside, reach) = (position.X - middle.X, box.Size.X / 2 * along.X);
            if (MathF.Abs(beside) <= (along.Y == 0 ? reach : reach + seam))
                return middle.Y + beside * along.Y / along.X;
        }
        return null;
    }
}
