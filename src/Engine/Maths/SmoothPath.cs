namespace Vitrail.Engine;

/// <summary>A smooth 2D path through points, parameterized by arc length.</summary>
public sealed class SmoothPath
{
    /// <summary>Degrees between two neighbouring pieces of the way.</summary>
    private const float MaxBend = 0.3f;

    private const int MaxSubdivisions = 12;

    /// <summary>How far the way keeps a point's direction, as a fraction of the way to the next one.</summary>
    private const float Reach = 1 / 3f;

    private readonly List<(Vector2 Place, float Distance)> pieces = [];

    public SmoothPath(params ReadOnlySpan<Vector2> points)
    {
        if (points.IsEmpty)
            throw new ArgumentException("A path needs a point");
        pieces.Add((points[0], 0));
        points = WithoutRepeats(points);
        for (var i = 1; i < points.Length; i++)
        {
            var (from, to) = (points[i - 1], points[i]);
            var reach = Vector2.Distance(from, to) * Reach;
            Bend(from, from + Direction(points, i - 1) * reach, to - Direction(points, i) * reach, to, MaxSubdivisions);
        }
    }

    public float Length => pieces[^1].Distance;

    /// <summary>The position at a distance along the path, clamped to its ends.</summary>
    public Vector2 Sample(float distance)
    {
        if (distance <= 0)
            return pieces[0].Place;
        if (distance >= Length)
            return pieces[^1].Place;
        var (first, last) = (0, pieces.Count - 1);
        while (last - first > 1)
        {
            var middle = (first + last) / 2;
            if (pieces[middle].Distance <= distance)
                first = middle;
            else
                last = middle;
        }
        var (from, to) = (pieces[first], pieces[last]);
        return Vector2.Lerp(from.Place, to.Place, (distance - from.Distance) / (to.Distance - from.Distance));
    }

    /// <summary>Consecutive equal points have no direction.</summary>
    private static Vector2[] WithoutRepeats(ReadOnlySpan<Vector2> points)
    {
        var kept = new List<Vector2>();
        foreach (var point in points)
            if (kept.Count == 0 || point != kept[^1])
                kept.Add(point);
        return [.. kept];
    }

    /// <summary>The way takes each point between the directions from and to its neighbours.</summary>
    private static Vector2 Direction(ReadOnlySpan<Vector2> points, int index)
    {
        var here = points[index];
        var from = index > 0 ? (here - points[index - 1]).Normalized : default;
        var to = index < points.Length - 1 ? (points[index + 1] - here).Normalized : default;
        return (from + to).Normalized;
    }

    /// <summary>Halves a cubic curve until its parts are as good as straight.</summary>
    private void Bend(Vector2 a, Vector2 b, Vector2 c, Vector2 d, int halvings)
    {
        if (halvings == 0 || MathF.Abs(Vector2.SignedAngle(b - a, c - b)) + MathF.Abs(Vector2.SignedAngle(c - b, d - c)) <= MaxBend)
        {
            var length = Vector2.Distance(pieces[^1].Place, d);
            if (length > 0)
                pieces.Add((d, Length + length));
            return;
        }
        var (ab, bc, cd) = ((a + b) / 2, (b + c) / 2, (c + d) / 2);
        var (abc, bcd) = ((ab + bc) / 2, (bc + cd) / 2);
        var middle = (abc + bcd) / 2;
        Bend(a, ab, abc, middle, halvings - 1);
        Bend(middle, bcd, cd, d, halvings - 1);
    }
}
