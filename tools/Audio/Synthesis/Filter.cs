/*
 * Runs samples through a filter with two state values that yields low, band and high together. Run
 * sets the coefficients once per call, then passes each sample through Next. The state lives on
 * between calls, so each signal needs its own instance.
 */
namespace Vitrail.Audio;

public enum FilterKind
{
    Low,
    High,
    Band,
}

/// <summary>A low-, high- or band-pass filter whose frequency may change at any time.</summary>
public sealed class Filter(FilterKind kind, double sharpness)
{
    /// <summary>
    /// The floor of 0.3 limits the damping to 3.33 and avoids dividing by 0.
    /// </summary>
    private readonly double damping = 1 / Math.Max(0.3, sharpness);
    private double a1,
        a2,
        a3,
        first,
        second;

    private void Tune(double frequency)
    {
        // The tangent shoots up towards half the sample rate, so the frequency is held below it.
        var g = Math.Tan(Math.PI * Math.Clamp(frequency, 15, Stereo.Rate * 0.45) / Stereo.Rate);
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    private float Next(float sample)
    {
        var rest = sample - second;
        var band = a1 * first + a2 * rest;
        var low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
        return (float)(
            kind switch
            {
                FilterKind.Low => low,
                FilterKind.High => sample - damping * band - low,
                _ => damping * band,
            }
        );
    }

    /// <summary>Filters at a frequency; without one, all passes.</summary>
    public void Run(Span<float> samples, double? frequency)
    {
        if (frequency == null)
            return;
        Tune(frequency.Value);
        foreach (ref var sample in samples)
            sample = Next(sample);
    }
}
