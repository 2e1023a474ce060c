namespace Vitrail.Engine;

/// <summary>The light frame that pulses around the focused widget.</summary>
internal static class FocusRing
{
    public static void Paint(in Painter painter, Widget focused)
    {
        const float thickness = 3,
            lead = 1.5f;
        if (focused.Get<PressArea>() is { ShowsFocus: false })
            return;
        // A list would cut off a frame outside its edges.
        var distance = focused.Get<ScrollView>() == null ? 3 : -5;
        var rect = focused.LocalRect.Inflated(distance + MathF.Sin((float)(Clock.RealTime % 1 * Math.Tau)) * 1.5f);
        var cut = MathF.Min(12, MathF.Min(rect.Width, rect.Height) * 0.3f);
        painter.Begin();
        Ring(painter, rect.Inflated(thickness * 2), cut + 4, thickness * 4, painter.Fade(Look.Focus.WithAlpha(0.25f)).Packed);
        // A dark line at both sides keeps the frame visible on light ground.
        Ring(painter, rect.Inflated(thickness + lead), cut + 3, thickness + lead * 2, painter.Fade(Look.Night.WithAlpha(0.7f)).Packed);
        Ring(painter, rect.Inflated(thickness), cut + 2, thickness, painter.Fade(Look.Focus).Packed);
    }

    /// <summary>A band along the inside of a rectangle without its corners.</summary>
    private static void Ring(in Painter painter, Rect rect, float cut, float thickness, uint color)
    {
        Span<Vector2> outer = stackalloc Vector2[8],
            inner = stackalloc Vector2[8];
        Form.Octagon(outer, rect.Width, rect.Height, cut);
        Form.Octagon(inner, rect.Width, rect.Height, cut - thickness * 0.4f, thickness);
        for (var i = 0; i < outer.Length; i++)
        {
            var next = (i + 1) % outer.Length;
            var (a, b) = (painter.ToCamera(outer[i] + rect.Center), painter.ToCamera(outer[next] + rect.Center));
            var (c, d) = (painter.ToCamera(inner[next] + rect.Center), painter.ToCamera(inner[i] + rect.Center));
            painter.List.Triangle(a, b, c, color);
            painter.List.Triangle(a, c, d, color);
        }
    }
}
