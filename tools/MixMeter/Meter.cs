using Vitrail.Desktop;

namespace Vitrail.MixMeter;

/// <summary>Mixes what the game plays, frame by frame, and compares every sound with the rest of the mix.</summary>
internal sealed class Meter
{
    public const int Rate = 44100;

    /// <summary>The guard takes back less than this without anyone noticing.</summary>
    private const float NoticeableGain = 0.99f;

    private static readonly Dictionary<string, SoundSamples?> Decoded = [];

    private readonly SoundMixer mixer = new(Rate, Find);
    private readonly Dictionary<SoundSource, (int Start, SoundMixer Mixer, Play Play)> stems = [];
    private int frames,
        guardedFrames;
    private float peak;

    public List<Play> Plays { get; } = [];
    public double Seconds { get; private set; }
    public double PeakDecibels => 20 * Math.Log10(peak);
    public double GuardShare => (double)guardedFrames / frames;

    /// <summary>Call after every frame.</summary>
    public void Record()
    {
        var length = 2 * (int)(Clock.RealDelta * Rate);
        var mix = new float[length];
        mixer.Sync(Sounds.Playing);
        mixer.Fill(mix);
        frames++;
        Seconds += Clock.RealDelta;
        if (mixer.Gain < NoticeableGain)
            guardedFrames++;

        foreach (var ended in stems.Keys.Where(source => !source.IsPlaying || source.Start != stems[source].Start).ToList())
            stems.Remove(ended);
        var sum = new float[length];
        var parts = new List<(Play Play, float[] Samples)>();
        foreach (var source in Sounds.Playing)
        {
            var (_, own, play) = StemOf(source);
            var samples = new float[length];
            own.Sync([source]);
            own.Fill(samples);
            for (var i = 0; i < length; i++)
                sum[i] += samples[i];
            parts.Add((play, samples));
        }
        foreach (var value in sum)
            peak = Math.Max(peak, Math.Abs(value));
        // A crowd that warns at once is heard, so copies of one sound don't count as its competitors.
        foreach (var alike in parts.GroupBy(part => part.Play.Sound))
        {
            var others = (float[])sum.Clone();
            foreach (var (_, samples) in alike)
                for (var i = 0; i < length; i++)
                    others[i] -= samples[i];
            foreach (var (play, samples) in alike)
                play.Add(samples, others);
        }
    }

    private (int Start, SoundMixer Mixer, Play Play) StemOf(SoundSource source)
    {
        if (stems.TryGetValue(source, out var stem))
            return stem;
        var play = new Play(source.Clip!.Name);
        if (!source.Loop)
            Plays.Add(play);
        return stems[source] = (source.Start, new(Rate, Find), play);
    }

    private static SoundSamples? Find(SoundClip clip)
    {
        if (clip.File is not { } file)
            return null;
        return Decoded.TryGetValue(file, out var samples) ? samples : Decoded[file] = SoundFile.Decode(file);
    }
}
