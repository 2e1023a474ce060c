namespace Vitrail.Engine;

/// <summary>Outlines by their corners: widened, and cut into triangles.</summary>
public static class Polygons
{
    /// <summary>
    /// The outline with every edge moved outwards, inwards below 0; sharp corners are blunted instead of running far out.
    /// </summary>
    public static Vector2[] Inflated(Vector2[] outline, float by)
    {
        const float maxPoint = 2.2f;
        if (IsClockwise(outline))
            by = -by;
        var grown = new Vector2[outline.Length];
        for (var i = 0; i < outline.Length; i++)
        {
            var before = Side(outline[(i + outline.Length - 1) % outline.Length], outline[i]);
            var after = Side(outline[i], outline[(i + 1) % outline.Length]);
            var middle = (before + after).Normalized;
            var reach = 1 / MathF.Max(Vector2.Dot(middle, after), 1 / maxPoint);
            grown[i] = outline[i] + middle * (by * reach);
        }
        return grown;
    }

    /// <summary>Triangles that fill a simple outline, notches included; corners that repeat are passed over.</summary>
    public static List<(Vector2 A, Vector2 B, Vector2 C)> Triangles(ReadOnlySpan<Vector2> outline)
    {
        var left = new List<Vector2>(outline.Length);
        foreach (var corner in outline)
            if (left.Count == 0 || left[^1] != corner)
                left.Add(corner);
        if (left.Count > 1 && left[0] == left[^1])
            left.RemoveAt(left.Count - 1);

        if (IsClockwise(outline))
            left.Reverse();

        var triangles = new List<(Vector2, Vector2, Vector2)>(Math.Max(0, left.Count - 2));
        while (left.Count > 3)
        {
            var ear = 0;
            while (ear < left.Count && !IsEar(left, ear))
                ear++;
            // An outline that crosses itself has no ear left at some point; any corner will do then.
            if (ear == left.Count)
                ear = 0;
            triangles.Add(Corner(left, ear));
            left.RemoveAt(ear);
        }
        if (left.Count == 3)
            triangles.Add((left[0], left[1], left[2]));
        return triangles;
    }

    private static bool IsClockwise(ReadOnlySpan<Vector2> outline)
    {
        var area = 0f;
        for (var i = 0; i < outline.Length; i++)
            area += Vector2.Cross(outline[i], outline[(i + 1) % outline.Length]);
        return area < 0;
    }

    private static (Vector2 A, Vector2 B, Vector2 C) Corner(List<Vector2> outline, int i) =>
        (outline[(i + outline.Count - 1) % outline.Count], outline[i], outline[(i + 1) % outline.Count]);

    private static bool IsEar(List<Vector2> outline, int i)
    {
        var (a, b, c) = Corner(outline, i);
        if (Vector2.Cross(b - a, c - b) <= 0)
            return false;
        foreach (var point in outline)
        {
            if (point.Equals(a) || point.Equals(b) || point.Equals(c))
                continue;
            if (Vector2.Cross(b - a, point - a) >= 0 && Vector2.Cross(c - b, point - b) >= 0 && Vector2.Cross(a - c, point - c) >= 0)
                return false;
        }
        return true;
    }

    private static Vector2 Side(Vector2 a, Vector2 b)
    {
        var way = (b - a).Normalized;
        return new(way.Y, -way.X);
    }
}
