/*
 * Describes a rectangle by its edges and builds new ones by taking minima and maxima of them.
 * Edges are not put in order, so an inverted rectangle is a valid value that IsEmpty reports.
 * Enclosing relies on this: it starts from the inverted Empty and grows it point by point.
 */
namespace Vitrail.Engine;

/// <summary>An axis-aligned rectangle given by its min and max corners.</summary>
public readonly record struct Rect(float Left, float Bottom, float Right, float Top)
{
    public float Width => Right - Left;
    public float Height => Top - Bottom;
    public Vector2 Center => new((Left + Right) / 2, (Bottom + Top) / 2);
    public bool IsEmpty => Right <= Left || Top <= Bottom;

    /// <summary>A rectangle that any point makes larger.</summary>
    public static Rect Empty => new(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);

    public static Rect Around(Vector2 center, float width, float height) =>
        new(center.X - width / 2, center.Y - height / 2, center.X + width / 2, center.Y + height / 2);

    /// <summary>The smallest rectangle that holds all the points.</summary>
    public static Rect Enclosing(params ReadOnlySpan<Vector2> points)
    {
        // Without points this inverted rectangle is the result.
        var bounds = Empty;
        foreach (var point in points)
            bounds = bounds.Including(point);
        return bounds;
    }

    /// <summary>
    /// Edges count as inside here, while Overlaps does not count rectangles that only touch.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    public bool Overlaps(Rect other) => Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;

    /// <summary>
    /// Rectangles apart give an inverted result: 0 to 2 with 3 to 5 yields Left 3 and Right 2, so
    /// check IsEmpty.
    /// </summary>
    public Rect Intersect(Rect other) =>
        new(MathF.Max(Left, other.Left), MathF.Max(Bottom, other.Bottom), MathF.Min(Right, other.Right), MathF.Min(Top, other.Top));

    public Rect Including(Vector2 point) =>
        new(MathF.Min(Left, point.X), MathF.Min(Bottom, point.Y), MathF.Max(Right, point.X), MathF.Max(Top, point.Y));

    public Rect Including(Rect other) =>
        new(MathF.Min(Left, other.Left), MathF.Min(Bottom, other.Bottom), MathF.Max(Right, other.Right), MathF.Max(Top, other.Top));

    /// <summary>
    /// A negative amount shrinks, and can invert, the rectangle.
    /// </summary>
    public Rect Inflated(float by) => new(Left - by, Bottom - by, Right + by, Top + by);
}
