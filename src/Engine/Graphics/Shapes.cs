using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Soft and round things out of triangles: light, shadows, rings and ribbons.</summary>
public static class Shapes
{
    private const int Segments = 24;

    /// <summary>Fraction of the light at a fraction of the radius; between them it falls in straight lines.</summary>
    private static readonly (float Radius, float Light)[] Falloff = [(0.22f, 0.74f), (0.5f, 0.3f), (0.75f, 0.09f), (1, 0)];

    private static readonly Vector2[] Circle =
    [
        .. Enumerable.Range(0, Segments + 1).Select(i => Vector2.Right.Rotated(i * 360f / Segments)),
    ];

    /// <summary>A round light that fades towards its rim. The matrix places its unit circle.</summary>
    public static void Glow(DrawList list, in Matrix3x2 place, uint color)
    {
        var inner = PackedColor.Fade(color, Falloff[0].Light);
        var middle = Corner(0, 0, place, color);
        for (var i = 0; i < Segments; i++)
            list.Triangle(
                middle,
                Corner(Circle[i] * Falloff[0].Radius, place, inner),
                Corner(Circle[i + 1] * Falloff[0].Radius, place, inner)
            );
        for (var ring = 1; ring < Falloff.Length; ring++)
            Band(
                list,
                place,
                Falloff[ring - 1].Radius,
                PackedColor.Fade(color, Falloff[ring - 1].Light),
                Falloff[ring].Radius,
                PackedColor.Fade(color, Falloff[ring].Light)
            );
    }

    /// <summary>The same out of few triangles, for lights that are small in the picture.</summary>
    public static void SmallGlow(DrawList list, in Matrix3x2 place, uint color)
    {
        const int step = Segments / 8;
        const float heart = 0.4f;
        var (half, clear) = (PackedColor.Fade(color, 0.38f), PackedColor.Fade(color, 0));
        var middle = Corner(0, 0, place, color);
        for (var i = 0; i < Segments; i += step)
        {
            var (a, b) = (Circle[i], Circle[i + step]);
            var (nearA, nearB) = (Corner(a * heart, place, half), Corner(b * heart, place, half));
            list.Triangle(middle, nearA, nearB);
            list.Quad(nearA, Corner(a, place, clear), Corner(b, place, clear), nearB);
        }
    }

    /// <summary>A full circle of one colour with a rim that is soft over the last share of its radius.</summary>
    public static void Disc(DrawList list, in Matrix3x2 place, uint color, float softness = 0.05f)
    {
        var edge = 1 - softness;
        var middle = Corner(0, 0, place, color);
        for (var i = 0; i < Segments; i++)
            list.Triangle(middle, Corner(Circle[i] * edge, place, color), Corner(Circle[i + 1] * edge, place, color));
        if (softness > 0)
            Band(list, place, edge, color, 1, PackedColor.Fade(color, 0));
    }

    /// <summary>A ring between two circles.</summary>
    public static void Band(DrawList list, in Matrix3x2 place, float innerRadius, uint inner, float outerRadius, uint outer)
    {
        for (var i = 0; i < Segments; i++)
            list.Quad(
                Corner(Circle[i] * innerRadius, place, inner),
                Corner(Circle[i] * outerRadius, place, outer),
                Corner(Circle[i + 1] * outerRadius, place, outer),
                Corner(Circle[i + 1] * innerRadius, place, inner)
            );
    }

    /// <summary>A strip along points with the given width to each side, one colour for the middle and one for each side.</summary>
    public static void Ribbon(
        DrawList list,
        ReadOnlySpan<Vector2> points,
        ReadOnlySpan<float> halfWidths,
        ReadOnlySpan<uint> middle,
        ReadOnlySpan<uint> sides
    )
    {
        if (points.Length < 2)
            return;
        var side = Side(points, 0) * halfWidths[0];
        for (var i = 1; i < points.Length; i++)
        {
            var nextSide = Side(points, i) * halfWidths[i];
            var (a, b) = (points[i - 1], points[i]);
            for (var sign = -1; sign <= 1; sign += 2)
                list.Quad(
                    Corner(a, middle[i - 1]),
                    Corner(a + side * sign, sides[i - 1]),
                    Corner(b + nextSide * sign, sides[i]),
                    Corner(b, middle[i])
                );
            side = nextSide;
        }
    }

    /// <summary>The transform of the unit circle for a centre and a radius.</summary>
    public static Matrix3x2 At(Vector2 center, float radius) => new(radius, 0, 0, radius, center.X, center.Y);

    internal static Vertex Corner(Vector2 point, uint color, uint flash = 0) =>
        new()
        {
            X = point.X,
            Y = point.Y,
            Color = color,
            Flash = flash,
        };

    internal static Vertex Corner(Vector2 point, in Matrix3x2 place, uint color) => Corner(point.X, point.Y, place, color);

    private static Vertex Corner(float x, float y, in Matrix3x2 place, uint color) =>
        new()
        {
            X = x * place.M11 + y * place.M21 + place.M31,
            Y = x * place.M12 + y * place.M22 + place.M32,
            Color = color,
        };

    /// <summary>To the right of the way at a point, half of it from each neighbour.</summary>
    private static Vector2 Side(ReadOnlySpan<Vector2> points, int i)
    {
        var way = (points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]).Normalized;
        return new(way.Y, -way.X);
    }
}
