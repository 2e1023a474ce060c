namespace Vitrail.Battle;

public static class BarFraction
{
    private const float Sliver = 0.011f;

    /// <summary>The fill of a bar. Anything above zero is at least a sliver, so that what lives never looks empty.</summary>
    public static float Of(int value, int max) => value <= 0 || max <= 0 ? 0 : Math.Clamp((float)value / max, Sliver, 1);

    public static string ToPercent(float fraction) => $"{(int)(fraction * 100)}%";
}
