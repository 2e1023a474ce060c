/*
 * Renders a score to a stereo sound, either a piece with an end or a loop. Render has the parts
 * arranged into notes, plays each on its own bus in parallel, then mixes the buses with one shared
 * reverb. Play shapes force and timing, adds the effects and lets Balance set level and pan. Times
 * stay in steps until Play converts them to samples with StepLength. The random numbers come from
 * the seed, one source for each part.
 */
using Vitrail.Engine;

namespace Vitrail.Audio;

/// <summary>Plays a score. Each part is brought to its level by ear, so that no instrument drowns another.</summary>
public sealed class Performance(Score score, Func<string, Sound> findInstrument, int seed)
{
    /// <summary>Music players read whole buffers; a loop that fills them has no seam.</summary>
    private const int BufferSize = 4096;

    /// <summary>
    /// The loudness in decibels to which a part of level 0 is brought.
    /// </summary>
    private const double Reference = -23;
    /// <summary>
    /// Seconds of room after the last step, in which notes, echoes and reverb can die away.
    /// </summary>
    private const double Tail = 6;

    private readonly Header header = score.Header;
    /// <summary>
    /// Rounded up to whole buffers: 10,000 samples become 3 * 4096 = 12,288. StepLength spreads the
    /// surplus over all steps, so the tempo drops by a trace and no gap arises at the end.
    /// </summary>
    private readonly int length =
        (int)Math.Ceiling(score.Bars * score.Header.Steps * score.Header.StepSeconds * Stereo.Rate / BufferSize) * BufferSize;

    /// <summary>Samples a step, so that the whole fills whole buffers.</summary>
    private double StepLength => (double)length / (score.Bars * header.Steps);

    public Stereo Render()
    {
        var notes = score.Parts.ConvertAll(part => Arranger.Arrange(score, part));
        var buses = new Stereo[notes.Count];
        // Each part has its own random source and writes only its own bus, so the result does not
        // hang on the order of the threads. findInstrument must bear calls from several threads at
        // once.
        Parallel.For(0, buses.Length, index => buses[index] = Play(score.Parts[index], notes[index], new RandomSource(seed + index)));

        var mix = new Stereo(length + Stereo.Samples(Tail));
        var hall = new Stereo(mix.Length);
        foreach (var (bus, part) in buses.Zip(score.Parts))
        {
            mix.Add(bus, 1);
            hall.Add(bus, Stereo.Gain(part.Wet));
        }
        // The dry buses are already in the mix at full level, so Wet changes only what a part
        // sends to the hall.
        mix.Add(new Reverb(header.Hall).Run(hall), 1);
        Brighten(mix);
        if (header.Once == 1)
            return mix.Trimmed();
        // Comes after reverb and filters, so that what rings on past the loop's end is already in
        // the tail.
        var loop = mix.Folded(length);
        GainRider.Run(loop);
        return loop;
    }

    /// <summary>Reverb dulls the highest frequencies; this restores some and removes inaudible lows.</summary>
    private static void Brighten(Stereo mix)
    {
        foreach (var channel in mix.Channels)
        {
            new Filter(FilterKind.High, 0.7).Run(channel, 32);
            // The filter works in place, so the highs need a copy of their own before half of them
            // is added back.
            var air = (float[])channel.Clone();
            new Filter(FilterKind.High, 0.6).Run(air, 2800);
            for (var i = 0; i < air.Length; i++)
                channel[i] += 0.5f * air[i];
        }
    }

    private Stereo Play(Part part, List<PlacedNote> notes, RandomSource random)
    {
        var bus = new Stereo(length + Stereo.Samples(Tail));
        var instrument = findInstrument(part.Instrument);
        // Draws its random numbers before the notes do. Another order of draws makes the same seed
        // sound different.
        var loudness = SectionLoudness(random);
        foreach (var note in notes)
        {
            var force = Math.Min(1.25, 0.8 * note.Force * Weight(note.Start) * loudness(note.Start) * (0.95 + 0.1 * random.NextDouble()));
            var stray = (random.NextDouble() - 0.5) * 2 * part.Loose + note.Order * part.Strum;
            // A note near the start may stray to before it, hence the lower bound of 0.
            var start = Math.Max(0, (int)(Swung(note.Start) * StepLength) + Stereo.Samples(stray));
            var seconds = note.Length * part.Legato * StepLength / Stereo.Rate;
            instrument.Play(bus, start, new(Scale.Frequency(note.Pitch), force, seconds), random);
        }
        if (part.Chorus > 0)
            Chorus.Run(bus, part.Chorus);
        if (part.Echo > 0)
            Echo.Run(bus, part.Echo * 60 / header.Tempo, 0.35);
        // Runs after chorus and echo, so that the loudness they add is measured as well.
        Balance(bus, part);
        return bus;
    }

    private static void Balance(Stereo bus, Part part)
    {
        // A bus measured at -30 with level 0 is raised by 7 decibels. Silence measures -70 at the
        // lowest, so the gain stays finite.
        bus.Scale(Stereo.Gain(Reference + part.Level - Loudness.OfWhole(bus)));
        // The squares of both gains add up to 2, which keeps the power equal across the range; the
        // centre leaves both sides at 1. Pan must lie between -1 and 1, or a root has no value.
        var (left, right) = ((float)Math.Sqrt(1 - part.Pan), (float)Math.Sqrt(1 + part.Pan));
        for (var i = 0; i < bus.Length; i++)
        {
            bus.Left[i] *= left;
            bus.Right[i] *= right;
        }
    }

    /// <summary>The first note of a bar weighs most, what lies between the beats least.</summary>
    private double Weight(double step)
    {
        // With 8 steps and 4 beats, place 2 is on a beat (2 * 4 % 8 = 0) and weighs 1, while place
        // 3 leaves 4 and weighs 0.9.
        var place = step % header.Steps;
        return place == 0 ? 1.08
            : place * header.Beats % header.Steps == 0 ? 1
            : 0.9;
    }

    /// <summary>
    /// Moves whole odd steps only: with a swing of 0.3, step 3 becomes 3.3, while 3.5 inside a
    /// group stays.
    /// </summary>
    private double Swung(double step) => step % 2 == 1 ? step + header.Swing : step;

    /// <summary>
    /// Draws one path for each entry in the order, so a section that is played twice gets two
    /// draws. The function returned finds the last section begun by a step and samples its path
    /// from that section's start.
    /// </summary>
    private Func<double, double> SectionLoudness(RandomSource random)
    {
        var starts = new List<(double Start, Glide.Drawn Path)>();
        var start = 0.0;
        foreach (var section in score.Order)
        {
            starts.Add((start, section.Loudness.Draw(random, section.Bars * header.Steps, 1)));
            start += section.Bars * header.Steps;
        }
        return step =>
        {
            var section = starts.FindLast(section => section.Start <= step);
            return section.Path.Sample(step - section.Start);
        };
    }
}
