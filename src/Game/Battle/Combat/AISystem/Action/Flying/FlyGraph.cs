/*
 * Builds the grid on the first call of GetListPoints and hands out that same list afterwards, so a
 * caller that changes it changes later results too. Each grid point is kept only if it passes the
 * height limits, the optional column, the ignored circles and both distance limits; the list may
 * end up empty.
 */
namespace Vitrail.Battle.AI;

/// <summary>The points of a grid around a centre to which a flyer may go.</summary>
/// <param name="maxDistance">From the current position.</param>
public sealed class FlyGraph(
    Vector2 curPos,
    Vector2 center,
    float radius,
    float maxDistance,
    int pointPerX,
    int pointPerY,
    float minY,
    float maxY,
    Circle[] circleIgnores,
    RangeXIgnore? rangeXIgnore
)
{
    private List<Vector2>? points;

    /// <summary>By ascending x, then y.</summary>
    public List<Vector2> GetListPoints() => points ??= GeneratePoint();

    private List<Vector2> GeneratePoint()
    {
        var candidates = new List<Vector2>();
        // Radius 7 with 4 points per unit gives -28 to 28, in steps of 0.25. The cast rounds
        // towards zero, so -5.2 starts at -5, inside the radius.
        for (var ix = (int)(-radius * pointPerX); ix <= radius * pointPerX; ix++)
        for (var iy = (int)(-radius * pointPerY); iy <= radius * pointPerY; iy++)
        {
            var point = center + new Vector2((float)ix / pointPerX, (float)iy / pointPerY);
            if (IsCandidate(point))
                candidates.Add(point);
        }
        return candidates;
    }

    private bool IsCandidate(Vector2 point)
    {
        if (point.Y < minY || point.Y > maxY || rangeXIgnore?.IsInRange(point) == true)
            return false;
        foreach (var circle in circleIgnores)
            if (circle.IsInCircle(point))
                return false;
        // The loops cover a square, and the second test cuts its corners off.
        return Vector2.Distance(point, curPos) <= maxDistance && Vector2.Distance(point, center) <= radius;
    }
}

public readonly record struct Circle(Vector2 Center, float Radius)
{
    /// <summary>
    /// The border counts as inside, so a point exactly at the radius is left out of the grid.
    /// </summary>
    public bool IsInCircle(Vector2 point) => Vector2.Distance(point, Center) <= Radius;
}

public readonly record struct RangeXIgnore(float LeftX, float RightX)
{
    public bool IsInRange(Vector2 point) => point.X >= LeftX && point.X <= RightX;
}
