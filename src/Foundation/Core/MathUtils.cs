namespace Vitrail.Foundation;

/// <summary>Angles in radians, and values carried from one range to another.</summary>
public static class MathUtils
{
    public const float TWO_PI = MathF.Tau;
    public const float HALF_PI = MathF.PI / 2;
    public const float QUARTER_PI = MathF.PI / 4;

    public static readonly float SQRT2 = MathF.Sqrt(2);
    public static readonly float SQRT3 = MathF.Sqrt(3);

    /// <summary>The same direction from 0 up to a full turn.</summary>
    public static float WrapAngle(float angle) => FloatMod(angle, TWO_PI);

    /// <summary>Wraps a value into a range whose end does not belong to it.</summary>
    public static float Normalize(float value, float start, float end) =>
        value - (end - start) * MathF.Floor((value - start) / (end - start));

    public static float FloatMod(float value, float end) => value - MathF.Floor(value / end) * end;

    /// <summary>A value's position in a range, as a fraction.</summary>
    public static float NormalizeRange(float value, float min, float max) => (value - min) / (max - min);

    public static float NormalizeRange(float value, float min, float max, float newMin, float newMax) =>
        NormalizeRange(value, min, max) * (newMax - newMin) + newMin;

    /// <summary>The target's direction, as the angle that lies nearest to the current one.</summary>
    public static float MinAngle(float current, float target)
    {
        var difference = WrapAngle(target - current);
        return current + (difference > MathF.PI ? difference - TWO_PI : difference);
    }

    /// <summary>In whole numbers, cut towards zero.</summary>
    public static int IntMultSqrt2(int val) => unchecked(val * 1414) / 1000;
}
