/*
 * Reduces each kind of shape to the lines and circles that a GizmosPen can draw. Most outlines are
 * computed around the shape's own origin and pass through ToWorld, which applies Rotation and then
 * Position. A cone is drawn as boxes from ConeShapeSimulator.
 */
namespace Vitrail.Foundation.Gizmos;

public sealed class CubeShape(Vector3 position, Vector3 size) : Shape(position)
{
    public override void Draw(GizmosPen pen)
    {
        // A corner's three bits give its side on each axis; an edge flips one of them.
        for (var corner = 0; corner < 8; corner++)
            foreach (var side in (int[])[1, 2, 4])
                if ((corner & side) == 0)
                    pen.Line(Corner(corner), Corner(corner | side));
    }

    /// <summary>
    /// Bits 5 (binary 101) give the corner at +X, -Y, +Z, half a size from the middle on each axis.
    /// </summary>
    private Vector3 Corner(int bits) => ToWorld(Side(bits & 1) * size.X, Side(bits & 2) * size.Y, Side(bits & 4) * size.Z);

    private static float Side(int bit) => bit == 0 ? -0.5f : 0.5f;
}

public sealed class SphereShape(float radius, Vector3 position) : Shape(position)
{
    /// <summary>
    /// The colour is given as a step over time, so Color takes it only once Elapse runs, which
    /// GizmosDrawer.AddRequest does at once.
    /// </summary>
    public SphereShape(float radius, Vector3 position, Color color, float duration)
        : this(radius, position) => ColorOverTime = [new(color, duration)];

    public float GetRadius() => radius;

    public override void Draw(GizmosPen pen) => pen.Circle(Position, radius);
}

public sealed class CapsuleShape(float radius, float height, Vector2 position, Color color) : Shape(position, color)
{
    public float Radius => radius;
    public float Height => height;

    public override void Draw(GizmosPen pen)
    {
        // The height includes both round ends: height 4 and radius 1 put the circles at 1 and -1,
        // so the outline reaches 2 and -2.
        var end = height / 2 - radius;
        pen.Circle(ToWorld(0, end), radius);
        pen.Circle(ToWorld(0, -end), radius);
        pen.Line(ToWorld(-radius, end), ToWorld(-radius, -end));
        pen.Line(ToWorld(radius, end), ToWorld(radius, -end));
    }
}

/// <summary>A cone as battles test it: in this many slices.</summary>
public sealed class ConeShape(float widthTop, float widthBottom, float height, int n, Vector2 position, Color color)
    : Shape(position, color)
{
    public float WidthTop { get; set; } = widthTop;
    public float WidthBottom { get; set; } = widthBottom;
    public float Height { get; set; } = height;
    public int N { get; set; } = n;

    public override void Draw(GizmosPen pen)
    {
        // The slices' centres are already in the world, so each box only needs the cone's rotation
        // to turn about its own centre. Position is the middle of the WidthTop end, not of the
        // cone.
        foreach (var slice in new ConeShapeSimulator(WidthTop, WidthBottom, Height, N, Rotation * Vector3.Right, Position).CreateRects())
            new CubeShape(slice.worldPosOfCenter, slice.size) { Rotation = Rotation }.Draw(pen);
    }
}

public sealed class GridShape(Color color, Vector3 bottomLeft, Vector2 size, int rows, int columns) : Shape(bottomLeft, color)
{
    public Vector2 Size => size;
    public Vector2 RowXColumn => new(rows, columns);

    public override void Draw(GizmosPen pen)
    {
        // One line more than there are rows, because both borders are drawn. Position is the
        // grid's corner here, not its middle.
        for (var row = 0; row <= rows; row++)
            pen.Line(ToWorld(0, size.Y / rows * row), ToWorld(size.X, size.Y / rows * row));
        for (var column = 0; column <= columns; column++)
            pen.Line(ToWorld(size.X / columns * column, 0), ToWorld(size.X / columns * column, size.Y));
    }
}

public sealed class LineShape(Vector3 position, Color color, float length, Vector3 direction) : Shape(position, color)
{
    public float Length { get; set; } = length;

    public Vector3 Direction
    {
        // Normalised on reading, so Length alone decides how far the line goes: direction (3, 4,
        // 0) with length 10 ends at offset (6, 8, 0).
        get => field.Normalized;
        set;
    } = direction;

    public override void Draw(GizmosPen pen) => pen.Line(Position, Position + Direction * Length);
}

/// <summary>Carries a text for inspection. Gizmos draw lines only, so nothing is shown.</summary>
public sealed class TextShape(Vector3 position, Color color, string text) : Shape(position, color)
{
    public string Text { get; set; } = text;

    public override void Draw(GizmosPen pen) { }
}
