/*
 * Turns lines and circles into ribbons of one width on a single draw list; a circle is a ring of
 * lines.
 */
namespace Vitrail.Foundation.Gizmos;

/// <summary>Draws thin lines over the world.</summary>
public readonly struct GizmosPen(DrawList list, Color color, float width)
{
    private const int CircleSides = 32;
    private readonly uint color = color.Packed;

    public void Line(Vector2 from, Vector2 to)
    {
        ReadOnlySpan<uint> colors = [color, color];
        Engine.Shapes.Ribbon(list, [from, to], [width / 2, width / 2], colors, colors);
    }

    public void Circle(Vector2 middle, float radius)
    {
        // The last side ends at At(32), a full 360 degrees, so the ring closes.
        for (var side = 0; side < CircleSides; side++)
            Line(At(side), At(side + 1));

        Vector2 At(int side) => middle + new Vector2(radius, 0).Rotated(360f / CircleSides * side);
    }
}
