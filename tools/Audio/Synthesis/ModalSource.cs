/*
 * Sums decaying sine tones, each computed from its own last two samples. The constructor fixes
 * pitch, decay and strength. Fill only carries the tones on and ignores the motion it is given, so
 * a struck sound does not glide.
 */
using Vitrail.Engine;

namespace Vitrail.Audio;

/// <summary>A struck body: a handful of tones, each dying in its own time.</summary>
public sealed class ModalSource : Source
{
    private readonly double[] turn,
        damping,
        last,
        before;

    /// <param name="seconds">Until the longest tone is silent.</param>
    /// <param name="force">A soft strike excites fewer of the high tones.</param>
    public ModalSource(Material material, double frequency, double seconds, double force, RandomSource random)
    {
        // Tones above half the sample rate would fold back as false pitches; the margin leaves
        // room for Looseness.
        var tones = material.Tones.Where(tone => tone.Ratio * frequency < Stereo.Rate * 0.42).ToArray();
        (turn, damping, last, before) = (
            new double[tones.Length],
            new double[tones.Length],
            new double[tones.Length],
            new double[tones.Length]
        );
        for (var i = 0; i < tones.Length; i++)
        {
            var angle = Math.Tau * frequency * tones[i].Ratio * (1 + (random.NextDouble() - 0.5) * material.Looseness) / Stereo.Rate;
            // exp(-6.9) is about 0.001, so a tone is down by 60 dB after its share of seconds,
            // which must be above 0.
            var shrink = Math.Exp(-6.9 / (seconds * tones[i].Ring * Stereo.Rate));
            var strength = tones[i].Strength * Math.Pow(force, i * 0.35) * (0.85 + 0.3 * random.NextDouble());
            turn[i] = 2 * shrink * Math.Cos(angle);
            damping[i] = shrink * shrink;
            last[i] = 0;
            // With last at 0, the first sample comes out as strength * sin(angle), so the sine
            // starts without a jump.
            before[i] = -strength * Math.Sin(angle) / damping[i];
        }
    }

    public override void Fill(Span<float> block, Motion motion)
    {
        block.Clear();
        for (var i = 0; i < turn.Length; i++)
        {
            var (a, b) = (last[i], before[i]);
            foreach (ref var sample in block)
            {
                var next = turn[i] * a - damping[i] * b;
                b = a;
                a = next;
                sample += (float)next;
            }
            (last[i], before[i]) = (a, b);
        }
    }
}
