using Vitrail.Engine;

namespace Vitrail.Audio;

public enum NoiseColour
{
    Hiss,
    Noise,
    Rumble,
}

/// <summary>Noise: as bright as air, even to the ear, or dark.</summary>
public sealed class Noise(NoiseColour colour, RandomSource random) : Source
{
    private double a,
        b,
        c,
        dark;

    public override void Fill(Span<float> block, Motion motion)
    {
        foreach (ref var sample in block)
        {
            var white = random.NextDouble() * 2 - 1;
            sample = (float)(
                colour switch
                {
                    NoiseColour.Hiss => white,
                    NoiseColour.Noise => Even(white),
                    _ => Dark(white),
                }
            );
        }
    }

    /// <summary>Three low-pass filters add up to a slope of -3 dB per octave.</summary>
    private double Even(double white)
    {
        a = 0.99765 * a + white * 0.0990460;
        b = 0.96300 * b + white * 0.2965164;
        c = 0.57000 * c + white * 1.0526913;
        return (a + b + c + white * 0.1848) * 0.3;
    }

    private double Dark(double white)
    {
        dark = 0.985 * dark + white * 0.17;
        return dark;
    }
}
