/*
 * Holds a sound as two arrays of equal length and offers the steps that mix and finish it. Add and
 * Scale change the samples in place, while Folded and Trimmed return a new buffer and leave this
 * one alone. Nothing here limits the level, so sums may exceed 1 until Scale brings them down.
 */
namespace Vitrail.Audio;

/// <summary>Two channels of samples.</summary>
public sealed class Stereo(int length)
{
    /// <summary>Samples a second, of everything.</summary>
    public const int Rate = 44100;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => Left.Length;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    public void Add(Stereo other, double gain)
    {
        var count = Math.Min(Length, other.Length);
        for (var i = 0; i < count; i++)
        {
            Left[i] += (float)(other.Left[i] * gain);
            Right[i] += (float)(other.Right[i] * gain);
        }
    }

    public void Scale(double gain)
    {
        foreach (var channel in Channels)
            for (var i = 0; i < channel.Length; i++)
                channel[i] = (float)(channel[i] * gain);
    }

    public float[][] Channels => [Left, Right];

    /// <summary>The first samples, with all that sounds later laid over them from the start on.</summary>
    public Stereo Folded(int length)
    {
        var folded = new Stereo(length);
        for (var i = 0; i < Length; i++)
        {
            // With a length of 3, samples 3 and 4 are added to 0 and 1; a length beyond the
            // sound's own leaves silence at the end.
            folded.Left[i % length] += Left[i];
            folded.Right[i % length] += Right[i];
        }
        return folded;
    }

    /// <summary>Without the silence at the end; the last hundredth of a second fades.</summary>
    public Stereo Trimmed()
    {
        // About 0.0016 of the peak. In a silent buffer it is 0, which no sample falls below, so
        // nothing is cut.
        var floor = Peak * Gain(-56);
        var end = Length;
        while (end > 1 && Math.Abs(Left[end - 1]) < floor && Math.Abs(Right[end - 1]) < floor)
            end--;
        var trimmed = new Stereo(end);
        var fade = Math.Min(Samples(0.01), end);
        for (var i = 0; i < end; i++)
        {
            // Stays at 1 until fade samples are left, then falls evenly to 1/fade at the last one.
            var gain = Math.Min(1f, (end - i) / (float)fade);
            trimmed.Left[i] = Left[i] * gain;
            trimmed.Right[i] = Right[i] * gain;
        }
        return trimmed;
    }

    public float Peak => Math.Max(PeakOf(Left), PeakOf(Right));

    private static float PeakOf(float[] channel)
    {
        var peak = 0f;
        foreach (var sample in channel)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }
}
