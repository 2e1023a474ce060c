namespace Vitrail.Engine;

/// <summary>How light falls on cut glass: from the upper left, warm where it hits, violet in the shade.</summary>
public static class Glass
{
    private const float WarmHue = 0.13f;
    private const float VioletHue = 0.70f;

    /// <summary>The dark lead between panes.</summary>
    public static Color Lead { get; } = Color.Parse("120d1c");

    /// <summary>Towards the light.</summary>
    public static Vector2 Light { get; } = new(-0.55f, 0.83f);

    /// <summary>A colour in light (above 0) or shade (below 0); 1 is the most.</summary>
    public static Color Shade(Color color, float light)
    {
        var (hue, lightness, saturation) = ToHls(color);
        var target = light > 0 ? WarmHue : VioletHue;
        if (MathF.Abs(hue - target) < 0.5f)
            hue += (target - hue) * 0.10f * MathF.Abs(light);
        lightness = Math.Clamp(lightness * (1 + light), 0, 1);
        saturation = MathF.Min(1, saturation * (1 + 0.15f * MathF.Abs(light)));
        return FromHls(hue, lightness, saturation, color.A);
    }

    /// <summary>The colour without its hue, as switched off things show it.</summary>
    public static Color Grey(Color color)
    {
        var light = 0.3f * color.R + 0.59f * color.G + 0.11f * color.B;
        return new(light, light, light * 1.04f, color.A);
    }

    private static (float Hue, float Lightness, float Saturation) ToHls(Color color)
    {
        var max = MathF.Max(color.R, MathF.Max(color.G, color.B));
        var min = MathF.Min(color.R, MathF.Min(color.G, color.B));
        var lightness = (max + min) / 2;
        var span = max - min;
        // White that was rounded to eight bits would come out as the purest colour.
        const float rounding = 1.5f / 255;
        if (span < rounding)
            return (0, lightness, 0);
        var saturation = lightness <= 0.5f ? span / (max + min) : span / (2 - max - min);
        var hue =
            color.R == max ? (color.G - color.B) / span
            : color.G == max ? 2 + (color.B - color.R) / span
            : 4 + (color.R - color.G) / span;
        return ((hue / 6 + 1) % 1, lightness, saturation);
    }

    private static Color FromHls(float hue, float lightness, float saturation, float alpha)
    {
        if (saturation == 0)
            return new(lightness, lightness, lightness, alpha);
        var high = lightness <= 0.5f ? lightness * (1 + saturation) : lightness + saturation - lightness * saturation;
        var low = 2 * lightness - high;
        return new(Part(hue + 1 / 3f), Part(hue), Part(hue - 1 / 3f), alpha);

        float Part(float turn)
        {
            turn -= MathF.Floor(turn);
            if (turn < 1 / 6f)
                return low + (high - low) * turn * 6;
            if (turn < 0.5f)
                return high;
            return turn < 2 / 3f ? low + (high - low) * (2 / 3f - turn) * 6 : low;
        }
    }
}
