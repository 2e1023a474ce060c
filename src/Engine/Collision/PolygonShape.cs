namespace Vitrail.Engine;

/// <summary>The geometry of a <see cref="PolygonCollider"/> in the world: its edges, each a capsule without radius.</summary>
internal sealed class PolygonShape
{
    private readonly Vector2[] corners;
    private readonly CollisionShape[] edges;

    public PolygonShape(Vector2[] corners)
    {
        this.corners = corners;
        edges = [.. corners.Select((corner, i) => CollisionShape.Capsule(corner, Next(i), 0))];
        Bounds = Rect.Enclosing(corners);
    }

    public Rect Bounds { get; }

    /// <summary>The distance from a point to the rim; negative inside.</summary>
    public float Gap(Vector2 point) => Vector2.Distance(point, ClosestPoint(point)) * (Contains(point) ? -1 : 1);

    public Vector2 ClosestPoint(Vector2 point) => edges[ClosestEdge(point)].ClosestPoint(point);

    public bool Overlaps(in CollisionShape other)
    {
        foreach (var edge in edges)
            if (edge.Overlaps(other))
                return true;
        return Gap(other.Bounds.Center) < -CollisionShape.Touch;
    }

    /// <summary>The distance after which a circle that starts outside meets the rim; infinite if it misses.</summary>
    public float Entry(Vector2 origin, float circle, Vector2 direction)
    {
        var entry = float.PositiveInfinity;
        // A ray gets a tiny radius, so that it can't slip through between two edges.
        foreach (var edge in edges)
            if (edge.Cast(origin, MathF.Max(circle, CollisionShape.Touch / 2), direction, entry, out var distance, out _))
                entry = distance;
        return entry;
    }

    /// <summary>Points from the rim towards a mover that touches it.</summary>
    public Vector2 Normal(Vector2 mover, Vector2 direction)
    {
        const float minDistance = 10 * CollisionShape.Touch;

        var index = ClosestEdge(mover);
        var away = mover - edges[index].ClosestPoint(mover);
        if (away.Length > minDistance)
            return away.Normalized;
        var along = (Next(index) - corners[index]).Normalized;
        var normal = new Vector2(-along.Y, along.X);
        return Vector2.Dot(normal, direction) < 0 ? normal : -normal;
    }

    private Vector2 Next(int index) => corners[(index + 1) % corners.Length];

    private int ClosestEdge(Vector2 point)
    {
        var closest = 0;
        for (var i = 1; i < edges.Length; i++)
            if (edges[i].Gap(point) < edges[closest].Gap(point))
                closest = i;
        return closest;
    }

    /// <summary>A ray from an inner point crosses the rim an odd number of times.</summary>
    private bool Contains(Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], Next(i));
            if (from.Y > point.Y != to.Y > point.Y && point.X < from.X + (point.Y - from.Y) / (to.Y - from.Y) * (to.X - from.X))
                isInside = !isInside;
        }
        return isInside;
    }
}
