namespace Vitrail.Engine;

/// <summary>Lays one colour over all that its camera shows: fades, flashes, tints.</summary>
public sealed class ScreenTint : Renderer
{
    private Color from;
    private double start,
        seconds;

    public ScreenTint() => SortOrder = WorldOrder.Veil;

    /// <summary>The overlay color; clear has no effect.</summary>
    public Color Color { get; set; }

    /// <summary>Fades to a colour over the given game seconds. A later call overrides it.</summary>
    public void FadeTo(Color color, double inSeconds)
    {
        from = Shown;
        Color = color;
        start = Clock.Time;
        seconds = inSeconds;
    }

    /// <summary>The colour at this moment.</summary>
    public Color Shown => Clock.Time < start + seconds ? Color.Lerp(from, Color, (float)((Clock.Time - start) / seconds)) : Color;

    protected internal override void Draw(DrawList list, Camera camera)
    {
        var shown = Shown;
        if (shown.A <= 0)
            return;
        var color = shown.Packed;
        // Larger than the view, so that no corner shows while the camera rolls.
        var area = camera.ViewArea.Inflated(camera.Size);
        list.Quad(
            Shapes.Corner(new(area.Left, area.Bottom), color),
            Shapes.Corner(new(area.Right, area.Bottom), color),
            Shapes.Corner(new(area.Right, area.Top), color),
            Shapes.Corner(new(area.Left, area.Top), color)
        );
    }
}
