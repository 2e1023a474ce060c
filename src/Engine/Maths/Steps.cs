namespace Vitrail.Engine;

/// <summary>Values at equal steps from 0 to 1, straight lines between them.</summary>
public static class Steps
{
    /// <summary>The value at a fraction of the way; 1 when there are none.</summary>
    public static float Sample(float[] values, float share)
    {
        if (values.Length == 0)
            return 1;
        var place = Math.Clamp(share, 0, 1) * (values.Length - 1);
        var before = (int)place;
        var after = Math.Min(before + 1, values.Length - 1);
        return values[before] + (values[after] - values[before]) * (place - before);
    }

    /// <summary>The same for colours, of which there must be one.</summary>
    public static Color Sample(Color[] colors, float share)
    {
        var place = Math.Clamp(share, 0, 1) * (colors.Length - 1);
        var before = (int)place;
        return Color.Lerp(colors[before], colors[Math.Min(before + 1, colors.Length - 1)], place - before);
    }
}
