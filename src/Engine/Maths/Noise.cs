namespace Vitrail.Engine;

/// <summary>Smooth random values over a line or a plane: the same place always gives the same value.</summary>
internal static class Noise
{
    /// <summary>0 to 1; values one unit apart are uncorrelated.</summary>
    public static float Sample(float x, float y = 0)
    {
        var left = MathF.Floor(x);
        var bottom = MathF.Floor(y);
        var (column, row) = ((int)left, (int)bottom);
        var (across, up) = (Smooth(x - left), Smooth(y - bottom));
        var low = Slope(column, row, x - left, y - bottom) * (1 - across) + Slope(column + 1, row, x - left - 1, y - bottom) * across;
        var high =
            Slope(column, row + 1, x - left, y - bottom - 1) * (1 - across)
            + Slope(column + 1, row + 1, x - left - 1, y - bottom - 1) * across;
        return Math.Clamp(0.5f + (low * (1 - up) + high * up) * 0.7f, 0, 1);
    }

    /// <summary>0 to 1, the same for the same number, without any smoothness.</summary>
    public static float Hash(int number)
    {
        var mixed = (uint)number * 0x9E3779B1u;
        mixed = (mixed ^ mixed >> 15) * 0x85EBCA77u;
        mixed = (mixed ^ mixed >> 13) * 0xC2B2AE3Du;
        return (mixed ^ mixed >> 16) / (float)uint.MaxValue;
    }

    private static float Smooth(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    private static float Slope(int column, int row, float x, float y)
    {
        var (sin, cos) = MathF.SinCos(Hash(column * 7919 + row * 104729) * MathF.Tau);
        return cos * x + sin * y;
    }
}
