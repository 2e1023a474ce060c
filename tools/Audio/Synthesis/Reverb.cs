/*
 * Delays and smears each side of the dry sound, then feeds it into eight damped delay loops whose
 * outputs are mixed into one another. For each sample, Run reads all loops before it writes to
 * one, because each write needs the sum of the outputs. Left and right listen to different loops,
 * so they differ. The delay lines keep their content, so a new sound needs a fresh instance.
 */
namespace Vitrail.Audio;

/// <summary>
/// A room: what goes in is smeared by short loops and then runs through eight long ones that feed each other. High
/// tones die sooner than low ones, as between stone walls.
/// </summary>
public sealed class Reverb
{
    private static readonly int[] LoopLengths = [1559, 1831, 2179, 2503, 2843, 3251, 3607, 4051];
    private static readonly int[] SmearLengths = [149, 227, 379, 571];

    private readonly Loop[] loops;
    private readonly AllPass[][] smears;
    private readonly Delay[] approach;

    /// <param name="seconds">Until a sound has died.</param>
    /// <param name="brightness">From 0, curtains, to 1, glass.</param>
    public Reverb(double seconds, double brightness = 0.5)
    {
        // Longer rooms are also larger: 2 seconds give 1.05, and the size stops growing at about
        // 3.6 seconds.
        var size = Math.Clamp(0.35 + seconds * 0.35, 0.4, 1.6);
        loops = [.. LoopLengths.Select((length, index) => new Loop((int)(length * size), seconds, brightness, index))];
        // The right side's lines are 23 samples longer, so that equal input is still smeared
        // differently.
        smears = [.. Enumerable.Range(0, 2).Select(side => SmearLengths.Select(length => new AllPass(length + side * 23)).ToArray())];
        approach = [new((int)(Stereo.Rate * 0.008 * size)), new((int)(Stereo.Rate * 0.011 * size))];
    }

    /// <summary>The wet signal only.</summary>
    public Stereo Run(Stereo dry)
    {
        // The result is as long as the input, so the caller must leave silence at the end for the
        // tail.
        var wet = new Stereo(dry.Length);
        Span<double> outputs = stackalloc double[loops.Length];
        for (var i = 0; i < dry.Length; i++)
        {
            var left = Smeared(dry.Left[i], 0);
            var right = Smeared(dry.Right[i], 1);
            var sum = 0.0;
            for (var k = 0; k < loops.Length; k++)
                sum += outputs[k] = loops[k].Read();
            // Taking a quarter of the sum from each output keeps the energy: a lone 1 becomes 0.75
            // and seven times -0.25, whose squares add up to 1. The dying is left to the loops'
            // own gain and damping.
            sum *= 2.0 / loops.Length;
            for (var k = 0; k < loops.Length; k++)
                loops[k].Write((k % 2 == 0 ? left : right) + outputs[k] - sum);
            wet.Left[i] = (float)((outputs[0] - outputs[2] + outputs[4] - outputs[7]) * 0.35);
            wet.Right[i] = (float)((outputs[1] - outputs[3] + outputs[5] - outputs[6]) * 0.35);
        }
        return wet;
    }

    private double Smeared(double sample, int side)
    {
        sample = approach[side].Next(sample);
        foreach (var smear in smears[side])
            sample = smear.Next(sample);
        return sample;
    }

    private sealed class Delay(int length)
    {
        private readonly double[] buffer = new double[length];
        private int position;

        public double Next(double sample)
        {
            var old = buffer[position];
            buffer[position] = sample;
            position = (position + 1) % buffer.Length;
            return old;
        }
    }

    /// <summary>Passes all frequencies with a frequency-dependent delay.</summary>
    private sealed class AllPass(int length)
    {
        private const double Share = 0.62;
        private readonly double[] buffer = new double[length];
        private int position;

        public double Next(double sample)
        {
            var old = buffer[position];
            var into = sample + old * Share;
            buffer[position] = into;
            position = (position + 1) % buffer.Length;
            return old - into * Share;
        }
    }

    /// <summary>A wall-to-wall path whose length sways a little, so that no tone of the room stands out.</summary>
    private sealed class Loop(int length, double seconds, double brightness, int index)
    {
        private const int Sway = 9;
        /// <summary>
        /// The spare samples make room for the longest reach back, length + 9.
        /// </summary>
        private readonly double[] buffer = new double[length + 2 * Sway];
        /// <summary>
        /// A loop of 0.05 seconds in a room of 2 goes round 40 times and loses 1.5 dB each time, 60
        /// in all.
        /// </summary>
        private readonly double gain = Math.Pow(10, -3.0 * length / Stereo.Rate / seconds);
        private readonly double follow = 0.25 + 0.65 * brightness;
        private readonly double turn = Math.Tau * (0.31 + 0.07 * index) / Stereo.Rate;
        private double angle = index;
        private double smooth;
        private int position;

        public double Read()
        {
            angle += turn;
            var back = length + Sway * Math.Sin(angle);
            // Adding the buffer's length keeps place positive: with length 1000, position 0 and
            // back 1004.5 it is 13.5, halfway between samples 13 and 14.
            var place = position - back + buffer.Length;
            var whole = (int)place;
            var rest = place - whole;
            var sample = buffer[whole % buffer.Length] * (1 - rest) + buffer[(whole + 1) % buffer.Length] * rest;
            smooth += follow * (sample - smooth);
            return smooth * gain;
        }

        public void Write(double sample)
        {
            buffer[position] = sample;
            position = (position + 1) % buffer.Length;
        }
    }
}
