using System.Numerics;
using System.Runtime.InteropServices;

namespace Vitrail.Engine;

/// <summary>Leaves a part of what a widget has drawn, for bars and clocks.</summary>
internal static class FilledPart
{
    /// <param name="Outside">To the side that is taken away.</param>
    private readonly record struct Line(Vector2 Point, Vector2 Outside);

    private static readonly RunState<List<Vertex>> Taken = new(() => []);

    /// <summary>Clips the vertices from an index on to the range between two fractions of a rectangle.</summary>
    public static void Clip(DrawList list, int first, Rect rect, in Matrix3x2 place, FillDirection way, float from, float to)
    {
        var taken = Taken.Value;
        taken.Clear();
        list.RemoveFrom(first, taken);
        if (way == FillDirection.Clockwise)
        {
            ClipWedge(list, taken, rect.Center, place, from, to);
            return;
        }
        var isAcross = way is FillDirection.Right or FillDirection.Left;
        if (way is FillDirection.Left or FillDirection.Down)
            (from, to) = (1 - to, 1 - from);
        var start = isAcross ? new Vector2(rect.Left + rect.Width * from, 0) : new(0, rect.Bottom + rect.Height * from);
        var end = isAcross ? new Vector2(rect.Left + rect.Width * to, 0) : new(0, rect.Bottom + rect.Height * to);
        var ahead = isAcross ? Vector2.Right : Vector2.Up;
        Clip(list, taken, from > 0 ? Carry(start, -ahead, place) : null, to < 1 ? Carry(end, ahead, place) : null);
    }

    /// <summary>Fractions of a full turn, clockwise from the top; at most half a turn is cut at a time.</summary>
    private static void ClipWedge(DrawList list, List<Vertex> taken, Vector2 center, in Matrix3x2 place, float from, float to)
    {
        for (var start = from; start < to; start += 0.5f)
        {
            var end = MathF.Min(start + 0.5f, to);
            // Seen along a ray that turns clockwise, the part still to come is on the right.
            var (sinA, cosA) = MathF.SinCos(start * MathF.Tau);
            var (sinB, cosB) = MathF.SinCos(end * MathF.Tau);
            Clip(list, taken, Carry(center, new(-cosA, sinA), place), Carry(center, new(cosB, -sinB), place));
        }
    }

    private static Line Carry(Vector2 point, Vector2 outside, in Matrix3x2 place)
    {
        var along = new Vector2(-outside.Y, outside.X);
        var carried = along.TurnedBy(place).Normalized;
        var normal = new Vector2(carried.Y, -carried.X);
        // A mirrored place turns the normal to the other side.
        if (place.GetDeterminant() < 0)
            normal = -normal;
        return new(point.PlacedBy(place), normal);
    }

    private static void Clip(DrawList list, List<Vertex> taken, Line? a, Line? b)
    {
        var cutter = new TriangleCutter(list);
        var corners = CollectionsMarshal.AsSpan(taken);
        for (var i = 0; i + 2 < corners.Length; i += 3)
        {
            cutter.Begin(corners.Slice(i, 3));
            if (a is { } first)
                cutter.CutOff(first.Point, first.Outside);
            if (b is { } second)
                cutter.CutOff(second.Point, second.Outside);
            cutter.End();
        }
    }
}
