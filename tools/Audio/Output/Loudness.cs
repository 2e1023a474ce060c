namespace Vitrail.Audio;

/// <summary>How loud a sound is to the ear, in decibels below full (ITU-R BS.1770).</summary>
public static class Loudness
{
    private const double Silence = -70;

    /// <summary>The loudest moment of this length, for sounds that are over before they could be called loud on average.</summary>
    public static double OfMoment(Stereo sound, double seconds = 0.2)
    {
        var powers = Powers(sound);
        var length = Stereo.Samples(seconds);
        var (sum, max) = (0.0, 0.0);
        for (var i = 0; i < powers.Length; i++)
        {
            sum += powers[i];
            if (i >= length)
                sum -= powers[i - length];
            max = Math.Max(max, sum);
        }
        return ToDecibels(max / length);
    }

    /// <summary>The average over all that is not much softer than the rest.</summary>
    public static double OfWhole(Stereo sound)
    {
        var powers = Powers(sound);
        var length = Stereo.Samples(0.4);
        var blocks = new List<double>();
        for (var start = 0; start + length <= powers.Length; start += length / 4)
        {
            var sum = 0.0;
            for (var i = start; i < start + length; i++)
                sum += powers[i];
            if (ToDecibels(sum / length) > Silence)
                blocks.Add(sum / length);
        }
        if (blocks.Count == 0)
            return OfMoment(sound, 0.4);
        var gate = ToDecibels(blocks.Average()) - 10;
        return ToDecibels(blocks.Where(power => ToDecibels(power) > gate).Average());
    }

    private static double ToDecibels(double power) => Math.Max(Silence, 10 * Math.Log10(power + 1e-12) - 0.691);

    private static double[] Powers(Stereo sound)
    {
        var powers = new double[sound.Length];
        foreach (var channel in sound.Channels)
        {
            var (head, body) = (Section.Head(), Section.Body());
            for (var i = 0; i < powers.Length; i++)
            {
                var received = body.Next(head.Next(channel[i]));
                powers[i] += received * received;
            }
        }
        return powers;
    }

    /// <summary>One step of the ear's weighting: a filter of second order.</summary>
    private sealed class Section(double b0, double b1, double b2, double a1, double a2)
    {
        private double x1,
            x2,
            y1,
            y2;

        /// <summary>The high shelf that models the listener's head.</summary>
        public static Section Head()
        {
            const double q = 0.7071752,
                lift = 1.58486;
            var root = Math.Pow(lift, 0.4996667);
            var k = Math.Tan(Math.PI * 1681.974 / Stereo.Rate);
            var a0 = 1 + k / q + k * k;
            return new(
                (lift + root * k / q + k * k) / a0,
                2 * (k * k - lift) / a0,
                (lift - root * k / q + k * k) / a0,
                2 * (k * k - 1) / a0,
                (1 - k / q + k * k) / a0
            );
        }

        /// <summary>The lowest tones hardly count.</summary>
        public static Section Body()
        {
            const double q = 0.5003270;
            var k = Math.Tan(Math.PI * 38.13547 / Stereo.Rate);
            var a0 = 1 + k / q + k * k;
            return new(1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
        }

        public double Next(double x)
        {
            var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            return y;
        }
    }
}
