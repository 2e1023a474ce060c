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
        Find(colliders ??= Collect(bottom), position) is { } box ? new(position.X, Middle(box) + box.Size.Y / 2, position.Z) : position;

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
        Find(ceilColliders ??= Collect(top), position) is { } box ? new(position.X, Middle(box) - box.Size.Y / 2, position.Z) : position;

    /// <summary>A new list of both walls, the left one first.</summary>
    public List<SceneObject> ShowWalls() => [left, right];

    private static BoxCollider[] Collect(SceneObject parent) =>
        [.. parent.GetAllInChildren<BoxCollider>().OrderBy(box => box.Transform.Position.X)];

    /// <summary>Where boxes overlap, the leftmost wins.</summary>
    private static BoxCollider? Find(BoxCollider[] boxes, Vector3 position)
    {
        foreach (var box in boxes)
            if (MathF.Abs(box.Transform.Position.X - position.X) <= box.Size.X / 2)
                return box;
        return null;
    }

    private static float Middle(BoxCollider box) => box.Transform.Position.Y + box.Center.Y;
}
