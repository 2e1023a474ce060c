using Vitrail.Engine;

namespace Vitrail.Audio;

/// <summary>
/// A value that may move: "400", "400>90" over the whole sound, "400>90@0.05>60" with a moment in seconds, "300~500" drawn again for each
/// sound, "3x" as a multiple of the note's pitch.
/// </summary>
public sealed class Glide
{
    private readonly Point[] points;

    private Glide(Point[] points) => this.points = points;

    public static implicit operator Glide(double value) => new([new(value, value, null, false)]);

    public static Glide Read(string text) => new([.. text.Split('>').Select(ReadPoint)]);

    /// <summary>The values for one sound, with all random ranges drawn.</summary>
    public Drawn Draw(RandomSource random, double seconds, double pitch)
    {
        var times = new double[points.Length];
        var values = new double[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            times[i] = Math.Max(points[i].Seconds ?? EvenTime(i, seconds), i > 0 ? times[i - 1] : 0);
            values[i] = points[i].Draw(random) * (points[i].OfPitch ? pitch : 1);
        }
        return new(times, values);
    }

    /// <summary>Points without a moment share the time between their neighbours.</summary>
    private double EvenTime(int index, double seconds)
    {
        if (index == 0)
            return 0;
        var before = index - 1;
        while (before > 0 && points[before].Seconds == null)
            before--;
        var after = index;
        while (after < points.Length - 1 && points[after].Seconds == null)
            after++;
        var start = points[before].Seconds ?? 0;
        var end = points[after].Seconds ?? seconds;
        return start + (end - start) * (index - before) / (after - before);
    }

    private static Point ReadPoint(string text)
    {
        var parts = text.Split('@');
        var ofPitch = parts[0].EndsWith('x');
        var range = parts[0].TrimEnd('x').Split('~');
        return new(Settings.Number(range[0]), Settings.Number(range[^1]), parts.Length > 1 ? Settings.Number(parts[1]) : null, ofPitch);
    }

    private readonly record struct Point(double Min, double Max, double? Seconds, bool OfPitch)
    {
        public double Draw(RandomSource random) => Min == Max ? Min : Min + (Max - Min) * random.NextDouble();
    }

    /// <summary>Numbers at moments. Positive numbers glide by ratio, as pitches do; others by difference.</summary>
    public readonly struct Drawn(double[] times, double[] values)
    {
        public Drawn Times(double factor) => new(times, [.. values.Select(value => value * factor)]);

        public double Sample(double time)
        {
            if (time <= times[0] || values.Length == 1)
                return values[0];
            if (time >= times[^1])
                return values[^1];
            var next = 1;
            while (times[next] < time)
                next++;
            var share = (time - times[next - 1]) / (times[next] - times[next - 1]);
            var (a, b) = (values[next - 1], values[next]);
            return a > 0 && b > 0 ? a * Math.Pow(b / a, share) : a + (b - a) * share;
        }
    }
}
