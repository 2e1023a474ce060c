namespace Vitrail.Foundation;

/// <summary>Points on curves that lean towards their inner points.</summary>
public static class Bezier
{
    /// <summary>From the first point (0) to the last (1).</summary>
    public static Vector3 GetPoint(Vector3 p0, Vector3 p1, Vector3 p2, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var rest = 1 - t;
        return p0 * (rest * rest) + p1 * (2 * rest * t) + p2 * (t * t);
    }

    public static Vector3 GetPoint(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var rest = 1 - t;
        return p0 * (rest * rest * rest) + p1 * (3 * rest * rest * t) + p2 * (3 * rest * t * t) + p3 * (t * t * t);
    }

    /// <summary>Way and speed at a point.</summary>
    public static Vector3 GetFirstDerivative(Vector3 p0, Vector3 p1, Vector3 p2, float t) =>
        (p1 - p0) * (2 * (1 - t)) + (p2 - p1) * (2 * t);

    public static Vector3 GetFirstDerivative(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var rest = 1 - t;
        return (p1 - p0) * (3 * rest * rest) + (p2 - p1) * (6 * rest * t) + (p3 - p2) * (3 * t * t);
    }
}
