namespace Vitrail.Engine;

/// <summary>Conversions that the whole game does in one way.</summary>
public static class Numbers
{
    /// <summary>Cuts towards zero. What does not fit, endless and undefined numbers included, gives the smallest integer.</summary>
    public static int ToInt(double value) => value > int.MinValue - 1.0 && value < int.MaxValue + 1.0 ? (int)value : int.MinValue;

    /// <summary>To the nearest integer, halves to the even one.</summary>
    public static int Round(double value) => ToInt(Math.Round(value, MidpointRounding.ToEven));
}
