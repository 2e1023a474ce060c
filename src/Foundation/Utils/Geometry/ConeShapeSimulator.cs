namespace Vitrail.Foundation;

/// <summary>Approximates a cone-shaped area with a row of rectangles along its axis, each as wide as the cone at its near edge.</summary>
public sealed record ConeShapeSimulator(float widthTop, float widthBottom, float height, int n, Vector2 right, Vector2 worldPosOfOrigin)
{
    public List<Rect> CreateRects()
    {
        var rects = new List<Rect>();
        for (var i = 0; i < n; i++)
            rects.Add(
                new(new(height / n, widthTop + (widthBottom - widthTop) / n * i), worldPosOfOrigin + right * (height / n * (i + 0.5f)))
            );
        return rects;
    }

    /// <summary>Its size along and across the axis, and its middle.</summary>
    public sealed record Rect(Vector2 size, Vector2 worldPosOfCenter)
    {
        public override string ToString() => $"Size {size} | world pos of center {worldPosOfCenter}";
    }
}
