namespace Vitrail.Tables;

/// <summary>Converts the numbers of a move list to those of the records, rounded so that the files stay readable.</summary>
public static class Units
{
    public const double FramesPerSecond = 30;

    /// <summary>Frames; longer than any battle.</summary>
    public const int WholeBattle = 30 * 36000;

    public static float Number(double value) => (float)Math.Round(value, 3);

    public static float Seconds(double frames) => Number(frames / FramesPerSecond);

    public static Vector2 Point(double x, double y) => new(Number(x), Number(y));
}
