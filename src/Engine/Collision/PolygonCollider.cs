namespace Vitrail.Engine;

/// <summary>Any outline that does not cross itself, convex or not.</summary>
public sealed class PolygonCollider : Collider
{
    private readonly Vector2[] corners;

    /// <param name="corners">In order around the outline, relative to <see cref="Collider.Center"/>.</param>
    public PolygonCollider(params Vector2[] corners) =>
        this.corners = corners.Length >= 3 ? corners : throw new ArgumentException("A polygon needs three corners");

    internal override CollisionShape Shape() =>
        new(new PolygonShape(Array.ConvertAll(corners, corner => (corner + (Vector2)Center).PlacedBy(Transform.Plane))));
}
