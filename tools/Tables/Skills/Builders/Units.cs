namespace Vitrail.Tables;

/// <summary>Converts the numbers of a move list to those of the records, rounded so that the files stay readable.</summary>
public static class Units
{
    public const double FramesPerSecond = 30;

    /// <summary>Frames; longer than any battle.</summary>
    public const int WholeBattle = 30 * 36000;

    /// <summary>
    /// Moves count Glow in hundredths of the full bar, and each of these has so many points. A hit's gain is rounded up to whole
    /// points, so with fewer points a bonus of a few per cent would add a half.
    /// </summary>
    public const int PointsOfGlow = 50;

    public static float Number(double value) => (float)Math.Round(value, 3);

    public static float Seconds(double frames) => Number(frames / FramesPerSecond);

    public static Vector2 Point(double x, double y) => new(Number(x), Number(y));
}
