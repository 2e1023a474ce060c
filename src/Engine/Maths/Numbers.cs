namespace Vitrail.Engine;

/// <summary>Conversions that the whole game does in one way.</summary>
public static class Numbers
{
    /// <summary>Truncates towards zero. Out-of-range values, infinity and NaN give the smallest integer.</summary>
    public static int ToInt(double value) => value > int.MinValue - 1.0 && value < int.MaxValue + 1.0 ? (int)value : int.MinValue;

    /// <summary>To the nearest integer, halves to the even one.</summary>
    public static int Round(double value) => ToInt(Math.Round(value, MidpointRounding.ToEven));

    /// <summary>How much of a total is done, 0 to 1. A total of 0 is done at once.</summary>
    public static float Progress(float done, float total) => total > 0 ? Math.Clamp(done / total, 0, 1) : 1;
}
