/*
 * Mixes each side with two delayed copies of itself whose lag swings slowly, at a different phase
 * left and right. It works in place, so the delayed samples are read from an untouched clone.
 */
namespace Vitrail.Audio;

/// <summary>Adds copies that lag and sway, so that one player sounds like several.</summary>
public static class Chorus
{
    private const double Lag = 0.014;
    private const double Sway = 0.0035;

    public static void Run(Stereo sound, double amount)
    {
        for (var side = 0; side < 2; side++)
        {
            var samples = sound.Channels[side];
            var dry = (float[])samples.Clone();
            for (var i = 0; i < samples.Length; i++)
            {
                var time = (double)i / Stereo.Rate;
                // The slow copy lags 10.5 to 17.5 ms, the quick one about 6.7 to 10.2.
                var slow = At(dry, i - Stereo.Rate * (Lag + Sway * Math.Sin(Math.Tau * 0.43 * time + side * 1.9)));
                var quick = At(dry, i - Stereo.Rate * (Lag * 0.6 + Sway * 0.5 * Math.Sin(Math.Tau * 0.71 * time + side * 2.6 + 1)));
                samples[i] = (float)(dry[i] * (1 - 0.3 * amount) + (slow + quick) * 0.5 * amount);
            }
        }
    }

    /// <summary>
    /// Reads between samples: place 2.25 gives three quarters of sample 2 and one quarter of sample
    /// 3.
    /// </summary>
    private static double At(float[] samples, double place)
    {
        if (place < 0)
            return 0;
        var whole = (int)place;
        var rest = place - whole;
        return samples[whole] * (1 - rest) + samples[Math.Min(whole + 1, samples.Length - 1)] * rest;
    }
}
