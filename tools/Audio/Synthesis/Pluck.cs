/*
 * Keeps about one period of a string in a circular buffer that starts as shaped noise. For each
 * sample, Fill puts out the value at the position, smooths it, shifts it by a fraction of a
 * sample, weakens it and writes it back to be heard one turn later. The constructor fixes pitch
 * and decay, so the motion is ignored.
 */
using Vitrail.Engine;

namespace Vitrail.Audio;

/// <summary>A plucked string: a burst of noise that runs round a loop and loses its edge.</summary>
public sealed class Pluck : Source
{
    private const double PluckedAt = 0.22;

    private readonly float[] loop;
    private readonly double gain;
    private readonly double softness;
    private readonly double tuning;
    private int position;
    private double last,
        tuned,
        lastTuned;

    /// <param name="seconds">Until the string is silent.</param>
    /// <param name="brightness">0 for a thumb on gut, 1 for a nail on wire.</param>
    public Pluck(double frequency, double seconds, double brightness, RandomSource random)
    {
        softness = 0.5 - 0.42 * brightness;
        // The smoothing itself delays by about softness samples, so the loop must be shorter by as
        // much.
        var period = Stereo.Rate / frequency - softness;
        // Keeps rest, which the all-pass makes up, between 0.2 and 1.2: 109.5 splits into 109 and
        // 0.5, but 109.1 into 108 and 1.1.
        var whole = (int)(period - 0.2);
        var rest = period - whole;
        tuning = (1 - rest) / (1 + rest);
        // After frequency * seconds turns the string is down to a thousandth, or 60 dB.
        gain = Math.Pow(10, -3 / (frequency * seconds));
        loop = Excited(whole, brightness, random);
    }

    public override void Fill(Span<float> block, Motion motion)
    {
        foreach (ref var sample in block)
        {
            var current = loop[position];
            sample = current;
            var smooth = current * (1 - softness) + last * softness;
            last = current;
            tuned = tuning * smooth + lastTuned - tuning * tuned;
            lastTuned = smooth;
            loop[position] = (float)(tuned * gain);
            if (++position == loop.Length)
                position = 0;
        }
    }

    private static float[] Excited(int length, double brightness, RandomSource random)
    {
        var burst = new float[length];
        var follow = 0.08 + 0.9 * brightness * brightness;
        var smooth = 0.0;
        for (var pass = 0; pass < 2; pass++)
        for (var i = 0; i < length; i++)
        {
            smooth += follow * ((pass == 0 ? random.NextDouble() * 2 - 1 : burst[i]) - smooth);
            burst[i] = (float)smooth;
        }
        return Centred(Combed(burst));
    }

    /// <summary>A string lacks the harmonics that have a node where it is plucked.</summary>
    private static float[] Combed(float[] burst)
    {
        // The burst is a circle: with 100 samples, back is 22 and sample 5 loses sample 83.
        var back = Math.Max(1, (int)(burst.Length * PluckedAt));
        var combed = new float[burst.Length];
        for (var i = 0; i < burst.Length; i++)
            combed[i] = burst[i] - burst[(i + burst.Length - back) % burst.Length];
        return combed;
    }

    private static float[] Centred(float[] burst)
    {
        var mean = burst.Average();
        var power = Math.Sqrt(burst.Average(sample => (sample - mean) * (sample - mean)));
        // Brings the effective level to 0.5; the tiny addend avoids dividing by 0 for a silent
        // burst.
        for (var i = 0; i < burst.Length; i++)
            burst[i] = (float)((burst[i] - mean) / (power * 2 + 1e-9));
        return burst;
    }
}
