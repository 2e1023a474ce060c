using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Which way a partly filled widget grows.</summary>
public enum FillDirection
{
    Right,
    Left,
    Up,
    Down,
    Clockwise,
}

/// <summary>A widget made of panes: it can be tinted, greyed, mirrored and drawn in part.</summary>
public abstract class MeshWidget : Widget
{
    private float fill = 1,
        fillFrom;

    /// <summary>How much of it is drawn, 0 to 1.</summary>
    public float Fill
    {
        get => fill;
        set => fill = ClampFraction(value);
    }

    /// <summary>Where the drawn part begins, 0 to 1.</summary>
    public float FillFrom
    {
        get => fillFrom;
        set => fillFrom = ClampFraction(value);
    }

    public FillDirection FillDirection { get; set; }

    public bool IsGrey { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>A colour to mix in, by the fraction in its alpha.</summary>
    public Color Flash { get; set; }

    /// <summary>The triangles around the middle, and the size that they were cut for.</summary>
    protected abstract (PaneMesh? Mesh, float Width, float Height) Find();

    protected internal override void Paint(in Painter painter)
    {
        if (fill <= fillFrom || Find() is not { Mesh: { } mesh } found)
            return;
        var rect = LocalRect;
        var (scaleX, scaleY) = (rect.Width / found.Width, rect.Height / found.Height);
        var center = rect.Center;
        var place = new Matrix3x2(FlipX ? -scaleX : scaleX, 0, 0, FlipY ? -scaleY : scaleY, center.X, center.Y) * painter.Place;
        painter.Begin();
        var first = painter.List.CornerCount;
        mesh.Draw(painter.List, place, new(painter.Fade(Color), Flash) { IsGrey = IsGrey || painter.IsGrey });
        if (fill < 1 || fillFrom > 0)
            FilledPart.Clip(painter.List, first, rect, painter.Place, FillDirection, fillFrom, fill);
    }

    /// <summary>Fractions come from divisions; treats NaN from 0 / 0 as 0.</summary>
    private static float ClampFraction(float value) => float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
}
