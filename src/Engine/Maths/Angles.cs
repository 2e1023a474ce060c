namespace Vitrail.Engine;

/// <summary>Degrees, and the way between them.</summary>
public static class Angles
{
    public const float ToRadians = MathF.PI / 180;
    public const float ToDegrees = 180 / MathF.PI;

    /// <summary>Exact at quarter turns, where floating-point arithmetic leaves a small error.</summary>
    public static (float Sin, float Cos) SinCos(float degrees) =>
        Wrap(degrees) switch
        {
            0 => (0, 1),
            90 => (1, 0),
            180 => (0, -1),
            270 => (-1, 0),
            _ => MathF.SinCos(degrees * ToRadians),
        };

    /// <summary>The same direction in [0, 360).</summary>
    public static float Wrap(float degrees)
    {
        var wrapped = degrees % 360;
        if (wrapped < 0)
            wrapped += 360;
        return wrapped >= 360 ? 0 : wrapped;
    }

    /// <summary>The shortest way from one direction to another, -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        var difference = Wrap(to - from);
        return difference > 180 ? difference - 360 : difference;
    }

    /// <summary>Turns the shorter way round.</summary>
    public static float Lerp(float from, float to, float t) => from + Difference(from, to) * Math.Clamp(t, 0, 1);
}
