namespace Vitrail.Battle;

/// <summary>
/// Knows where a map ends: its walls, and the boxes that give the height of the ground and of the ceiling. The boxes are
/// collected at the first question.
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

    /// <summary>Puts a point on top of the ground. Where there is none, the point stays.</summary>
    public Vector3 ClampPositionToGround(Vector3 position) =>
        Find(colliders ??= Collect(bottom), position) is { } box ? new(position.X, Middle(box) + box.Size.Y / 2, position.Z) : position;

    /// <summary>Puts a point right under the ceiling.</summary>
    public Vector3 ClampPositionToCeil(Vector3 position) =>
        Find(ceilColliders ??= Collect(top), position) is { } box ? new(position.X, Middle(box) - box.Size.Y / 2, position.Z) : position;

    /// <summary>A new list of both walls, the left one first.</summary>
    public List<SceneObject> ShowWalls() => [left, right];

    private static BoxCollider[] Collect(SceneObject parent) =>
        [.. parent.GetAllInChildren<BoxCollider>().OrderBy(box => box.Transform.Position.X)];

    /// <summary>Where boxes overlap, the one that stands further left counts.</summary>
    private static BoxCollider? Find(BoxCollider[] boxes, Vector3 position)
    {
        foreach (var box in boxes)
            if (MathF.Abs(box.Transform.Position.X - position.X) <= box.Size.X / 2)
                return box;
        return null;
    }

    private static float Middle(BoxCollider box) => box.Transform.Position.Y + box.Center.Y;
}
