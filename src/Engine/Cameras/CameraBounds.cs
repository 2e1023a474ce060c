namespace Vitrail.Engine;

/// <summary>Edges that the view does not cross. Each may be read and set in any frame; endless ones hold nothing.</summary>
public sealed class CameraBounds : Component
{
    public float Left { get; set; } = float.NegativeInfinity;
    public float Right { get; set; } = float.PositiveInfinity;
    public float Bottom { get; set; } = float.NegativeInfinity;
    public float Top { get; set; } = float.PositiveInfinity;

    /// <summary>The nearest middle whose view stays inside; between two edges that are too close, their middle.</summary>
    public Vector2 Hold(Vector2 middle, Vector2 halfView) =>
        new(Hold(middle.X, Left + halfView.X, Right - halfView.X), Hold(middle.Y, Bottom + halfView.Y, Top - halfView.Y));

    private static float Hold(float value, float least, float most) => least > most ? (least + most) / 2 : Math.Clamp(value, least, most);
}
