/*
 * Produces a periodic wave sample by sample, with the phase counted in cycles and the pitch moving
 * evenly through the block. Both phases outlive a call to Fill, so successive blocks join without
 * a jump. At turns the phase into a level, and Corner rounds the leaps of saw and square; sine and
 * triangle have none.
 */
using Vitrail.Engine;

namespace Vitrail.Audio;

public enum WaveShape
{
    Sine,
    Triangle,
    Saw,
    Square,
}

/// <summary>An even wave. A sine may be shaken by a second one, which makes bells and growls.</summary>
public sealed class Wave(WaveShape shape, double ratio, RandomSource random) : Source
{
    private double phase = random.NextDouble();
    private double shakePhase;

    public override void Fill(Span<float> block, Motion motion)
    {
        var step = motion.From / Stereo.Rate;
        var growth = (motion.To - motion.From) / Stereo.Rate / block.Length;
        foreach (ref var sample in block)
        {
            sample = (float)At(step, motion.Shake);
            phase += step;
            if (phase >= 1)
                phase -= Math.Floor(phase);
            shakePhase += step * ratio;
            step += growth;
        }
    }

    private double At(double step, double shake) =>
        shape switch
        {
            WaveShape.Triangle => 4 * Math.Abs(phase - 0.5) - 1,
            WaveShape.Saw => 2 * phase - 1 - Corner(phase, step),
            WaveShape.Square => (phase < 0.5 ? 1 : -1) + Corner(phase, step) - Corner((phase + 0.5) % 1, step),
            _ => shake == 0 ? Math.Sin(Math.Tau * phase) : Math.Sin(Math.Tau * phase + shake * Math.Sin(Math.Tau * shakePhase)),
        };

    /// <summary>Smooths a discontinuity of the wave to reduce aliasing.</summary>
    private static double Corner(double phase, double step)
    {
        // The correction climbs from -1 to 0 just after a leap, and from 0 to 1 just before it. A
        // saw thus meets at 0 from both sides: -1 - (-1) at phase 0, and nearly 1 - 1 before phase
        // 1.
        if (phase < step)
        {
            var x = phase / step;
            return x + x - x * x - 1;
        }
        if (phase > 1 - step)
        {
            var x = (phase - 1) / step;
            return x * x + x + x + 1;
        }
        return 0;
    }
}
