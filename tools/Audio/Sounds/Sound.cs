/*
 * Reads a description line by line into layers and finish settings, then turns each repetition of
 * a layer into a voice with a start sample. A whole sound rendered into its own buffer also gets
 * its room, a high-pass and a fold or trim; a note played into a given buffer gets the voices
 * alone. Both ways draw from the caller's random source, so the order of the draws shapes the
 * result.
 */
using Vitrail.Engine;

namespace Vitrail.Audio;

/// <summary>Layers that sound together: a blow, a click, or an instrument that plays notes.</summary>
public sealed class Sound
{
    /// <summary>Lower pitches are inaudible but would use up headroom.</summary>
    private const double MinPitch = 38;

    private readonly List<Layer> layers = [];

    public Finish Finish { get; } = new();

    public static Sound Read(string file)
    {
        var sound = new Sound();
        Description.Read(file, sound.ReadLine);
        return sound;
    }

    public Stereo Render(RandomSource random)
    {
        // Kept as a list because the strokes are read twice, and a second pass would draw new
        // random values. Max needs at least one stroke.
        var strokes = Strokes(Note.Plain, random).ToList();
        var sound = new Stereo(strokes.Max(stroke => stroke.Start + stroke.Voice.Length) + Stereo.Samples(Finish.Hall));
        foreach (var (voice, start) in strokes)
            voice.Play(sound, start);
        if (Finish.Hall > 0)
            sound.Add(new Reverb(Finish.Hall).Run(sound), Stereo.Gain(Finish.Wet));
        foreach (var channel in sound.Channels)
            new Filter(FilterKind.High, 0.7).Run(channel, MinPitch);
        return Finish.Loop > 0 ? sound.Folded(Stereo.Samples(Finish.Loop)) : sound.Trimmed();
    }

    /// <summary>Adds a note to the buffer, from a sample on.</summary>
    public void Play(Stereo target, int start, Note note, RandomSource random)
    {
        foreach (var (voice, offset) in Strokes(note, random))
            voice.Play(target, start + offset);
    }

    private IEnumerable<(Voice Voice, int Start)> Strokes(Note note, RandomSource random)
    {
        foreach (var layer in layers)
            for (var i = 0; i < layer.Times; i++)
            {
                // A random share of 0.5 gives 0.5^1.6, about 0.33, so about half of the strewn
                // strokes fall in the first third of Over.
                var place =
                    layer.Every > 0 ? i * layer.Every * (0.97 + 0.06 * random.NextDouble())
                    : i == 0 ? 0
                    : layer.Over * Math.Pow(random.NextDouble(), 1.6);
                // Strewn strokes weaken from 1 at the start to 0.4 at the end of Over; the test
                // for 0 avoids dividing by it.
                var force = layer.Every > 0 || layer.Over == 0 ? 1 : 1 - 0.6 * place / layer.Over;
                yield return (new(layer, note with { Force = note.Force * force }, random), Stereo.Samples(layer.At + place));
            }
    }

    private void ReadLine(string line)
    {
        var words = Description.Words(line);
        if (words[0] == "finish")
            Settings.Fill(Finish, words.AsSpan(1));
        else if (Sources.Known(words[0]))
            layers.Add(Settings.Fill(new Layer { Wave = words[0] }, words.AsSpan(1)));
        else
            throw new DescriptionException($"There is no wave \"{words[0]}\"");
    }
}
