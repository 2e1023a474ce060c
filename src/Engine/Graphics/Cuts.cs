/*
 * Trims triangles already in a draw list to a strip or a wedge of a rectangle. The corners are
 * taken out of the list into a shared buffer, and only the pieces inside the cutting lines are
 * added again. The bounds are set in the rectangle's own units, then carried by its place matrix
 * to where the corners lie. A wedge wider than half a turn goes through the same cutting in
 * several pieces.
 */
using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Cuts triangles along straight lines, for bars and clocks that are filled in part.</summary>
internal static class Cuts
{
    private readonly record struct Line(Vector2 Point, Vector2 Inside)
    {
        /// <summary>
        /// Zero on the line and positive on the kept side.
        /// </summary>
        public float Depth(in Vertex corner) => (corner.X - Point.X) * Inside.X + (corner.Y - Point.Y) * Inside.Y;
    }

    private static readonly RunState<List<Vertex>> Taken = new(() => []);

    /// <summary>Leaves of the corners from a number on only what lies in a part of a rectangle.</summary>
    public static void KeepPart(DrawList list, int first, Rect rect, in Matrix3x2 place, FillWay way, float from, float to)
    {
        var taken = Taken.Value;
        // The buffer outlives the call, so corners of the last one must go first.
        taken.Clear();
        list.TakeBack(first, taken);
        if (way == FillWay.Clockwise)
        {
            KeepWedge(list, taken, rect.Center, place, from, to);
            return;
        }
        var isAcross = way is FillWay.Right or FillWay.Left;
        // These ways fill from the far edge: Left with 0 to 0.25 becomes 0.75 to 1, the right
        // quarter.
        if (way is FillWay.Left or FillWay.Down) (from, to) = (1 - to, 1 - from);
        var start = isAcross ? new Vector2(rect.Left + rect.Width * from, 0) : new(0, rect.Bottom + rect.Height * from);
        var end = isAcross ? new Vector2(rect.Left + rect.Width * to, 0) : new(0, rect.Bottom + rect.Height * to);
        var inside = isAcross ? Vector2.Right : Vector2.Up;
        // A bound at the rectangle's edge cuts nothing, so whatever overhangs there stays.
        Keep(list, taken, from > 0 ? Carry(start, inside, place) : null, to < 1 ? Carry(end, -inside, place) : null);
    }

    /// <summary>Shares of a full turn, clockwise from the top; at most half a turn is cut at a time.</summary>
    private static void KeepWedge(DrawList list, List<Vertex> taken, Vector2 center, in Matrix3x2 place, float from, float to)
    {
        // Two half-planes overlap in a wedge of at most half a turn, so 0 to 0.75 is cut as 0 to
        // 0.5 and 0.5 to 0.75.
        for (var start = from; start < to; start += 0.5f)
        {
            var end = MathF.Min(start + 0.5f, to);
            // Whoever stands on a ray that turns clockwise has what comes next on the right.
            var (sinA, cosA) = MathF.SinCos(start * MathF.Tau);
            var (sinB, cosB) = MathF.SinCos(end * MathF.Tau);
            Keep(list, taken, Carry(center, new(cosA, -sinA), place), Carry(center, new(-cosB, sinB), place));
        }
    }

    private static Line? Carry(Vector2 point, Vector2 inside, in Matrix3x2 place)
    {
        // Carries the line's direction, not its normal, because a skewed or unevenly scaled place
        // would not keep the normal at right angles.
        var along = new Vector2(-inside.Y, inside.X);
        var carried = new Vector2(along.X * place.M11 + along.Y * place.M21, along.X * place.M12 + along.Y * place.M22).Normalized;
        var normal = new Vector2(carried.Y, -carried.X);
        // A mirrored place turns the normal to the other side.
        if (place.GetDeterminant() < 0) normal = -normal;
        return new(new(point.X * place.M11 + point.Y * place.M21 + place.M31, point.X * place.M12 + point.Y * place.M22 + place.M32), normal);
    }

    private static void Keep(DrawList list, List<Vertex> corners, Line? a, Line? b)
    {
        // Each cut adds at most one corner to a convex polygon, so a triangle ends with five at
        // most.
        Span<Vertex> polygon = stackalloc Vertex[8];
        Span<Vertex> cut = stackalloc Vertex[8];
        for (var i = 0; i + 2 < corners.Count; i += 3)
        {
            (polygon[0], polygon[1], polygon[2]) = (corners[i], corners[i + 1], corners[i + 2]);
            var count = 3;
            if (a is { } first)
            {
                count = Cut(polygon[..count], first, cut);
                cut[..count].CopyTo(polygon);
            }
            if (b is { } second)
            {
                count = Cut(polygon[..count], second, cut);
                cut[..count].CopyTo(polygon);
            }
            // A fan from the first corner; fewer than three corners add nothing.
            for (var corner = 2; corner < count; corner++) list.Triangle(polygon[0], polygon[corner - 1], polygon[corner]);
        }
    }

    private static int Cut(ReadOnlySpan<Vertex> polygon, Line line, Span<Vertex> result)
    {
        var count = 0;
        for (var i = 0; i < polygon.Length; i++)
        {
            var (corner, next) = (polygon[i], polygon[(i + 1) % polygon.Length]);
            var (depth, nextDepth) = (line.Depth(corner), line.Depth(next));
            if (depth >= 0) result[count++] = corner;
            // Depths 3 and -1 give a share of 0.75. The signs differ here, so the divisor is not
            // zero.
            if (depth >= 0 != nextDepth >= 0) result[count++] = Between(corner, next, depth / (depth - nextDepth));
        }
        return count;
    }

    /// <summary>
    /// Colours are not blended: the new corner has those of the first.
    /// </summary>
    private static Vertex Between(in Vertex a, in Vertex b, float share) => a with
    {
        X = a.X + (b.X - a.X) * share,
        Y = a.Y + (b.Y - a.Y) * share,
        U = a.U + (b.U - a.U) * share,
        V = a.V + (b.V - a.V) * share,
    };
}
