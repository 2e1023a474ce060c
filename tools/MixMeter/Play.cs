using System.Numerics;

namespace Vitrail.MixMeter;

/// <summary>One sound that was played, beside all that sounded at the same time.</summary>
internal sealed class Play(string name)
{
    private const int Window = 2048;

    /// <summary>Softer moments, and softer bands, don't characterize the sound.</summary>
    private const double Significant = 0.05;

    private static readonly double[] BandEdges = [.. Enumerable.Range(0, 22).Select(i => 100 * Math.Pow(2, i / 3.0))];

    /// <summary>The band of each frequency of a window; -1 below the first.</summary>
    private static readonly int[] Bands =
    [
        .. Enumerable.Range(0, Window / 2).Select(i => Array.FindLastIndex(BandEdges, edge => edge <= (double)i * Meter.Rate / Window)),
    ];

    private readonly List<float> own = [],
        rest = [];
    private double? standsOutBy;

    public string Name { get; } = name;

    /// <summary>The name that all its recorded versions share.</summary>
    public string Sound { get; } = name.TrimEnd([.. "0123456789"]);

    /// <summary>Decibels by which its best third of an octave is louder than everything else there.</summary>
    public double StandsOutBy => standsOutBy ??= Compare();

    /// <summary>Call once all of it has been added.</summary>
    public void Finish()
    {
        standsOutBy = Compare();
        own.Clear();
        rest.Clear();
        (own.Capacity, rest.Capacity) = (0, 0);
    }

    public void Add(float[] samples, float[] others)
    {
        for (var i = 0; i < samples.Length; i += 2)
        {
            own.Add((samples[i] + samples[i + 1]) / 2);
            rest.Add((others[i] + others[i + 1]) / 2);
        }
    }

    private double Compare()
    {
        var windows = new List<(double[] Own, double[] Others)>();
        for (var start = 0; start == 0 || start + Window <= own.Count; start += Window / 2)
            windows.Add((EnergiesOf(own, start), EnergiesOf(rest, start)));
        var loudest = windows.Max(window => window.Own.Sum());
        var heard = windows.FindAll(window => window.Own.Sum() >= loudest * Significant);
        var bands = Enumerable
            .Range(0, BandEdges.Length - 1)
            .Select(band => (Own: heard.Sum(each => each.Own[band]), Others: heard.Sum(each => each.Others[band])))
            .ToList();
        var strongest = bands.Max(band => band.Own);
        return strongest == 0
            ? -99
            : bands.Where(band => band.Own >= strongest * Significant).Max(band => 10 * Math.Log10(band.Own / Math.Max(band.Others, 1e-9)));
    }

    /// <summary>The energy in each third of an octave.</summary>
    private static double[] EnergiesOf(List<float> samples, int start)
    {
        var values = new Complex[Window];
        for (var i = 0; i < Window && start + i < samples.Count; i++)
            values[i] = samples[start + i] * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / Window));
        Transform(values);
        var energies = new double[BandEdges.Length - 1];
        for (var i = 1; i < Window / 2; i++)
        {
            if (Bands[i] >= 0 && Bands[i] < energies.Length)
                energies[Bands[i]] += values[i].Magnitude * values[i].Magnitude;
        }
        return energies;
    }

    /// <summary>A fast Fourier transform in place.</summary>
    private static void Transform(Complex[] values)
    {
        for (int i = 1, j = 0; i < values.Length; i++)
        {
            var bit = values.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (values[i], values[j]) = (values[j], values[i]);
        }
        for (var length = 2; length <= values.Length; length *= 2)
        {
            var step = Complex.FromPolarCoordinates(1, -2 * Math.PI / length);
            for (var start = 0; start < values.Length; start += length)
            {
                var turn = Complex.One;
                for (var i = start; i < start + length / 2; i++, turn *= step)
                    (values[i], values[i + length / 2]) = (
                        values[i] + turn * values[i + length / 2],
                        values[i] - turn * values[i + length / 2]
                    );
            }
        }
    }
}
