namespace Vitrail.Engine;

/// <summary>Edges that the view does not cross. Each may be read and set in any frame; an infinite edge is no limit.</summary>
public sealed class CameraBounds : Component
{
    public float Left { get; set; } = float.NegativeInfinity;
    public float Right { get; set; } = float.PositiveInfinity;
    public float Bottom { get; set; } = float.NegativeInfinity;
    public float Top { get; set; } = float.PositiveInfinity;

    /// <summary>How far the view may go past <see cref="Left"/> and <see cref="Right"/>.</summary>
    public float SideMargin { get; set; }

    /// <summary>The nearest middle whose view stays inside; between two edges that are too close, their middle.</summary>
    public Vector2 Clamp(Vector2 middle, Vector2 halfView) =>
        new(
            Clamp(middle.X, Left - SideMargin + halfView.X, Right + SideMargin - halfView.X),
            Clamp(middle.Y, Bottom + halfView.Y, Top - halfView.Y)
        );

    private static float Clamp(float value, float min, float max) => min > max ? (min + max) / 2 : Math.Clamp(value, min, max);
}
