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
    private readonly Dictionary<(SoundSource Source, int Start), Stem> stems = [];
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

        foreach (var source in Sounds.Playing)
            if (!stems.ContainsKey((source, source.Start)))
                stems[(source, source.Start)] = Begin(source);
        var sum = new float[length];
        foreach (var ((source, start), stem) in stems)
        {
            stem.Fill(length, source.IsPlaying && source.Start == start ? [source] : []);
            for (var i = 0; i < length; i++)
                sum[i] += stem.Samples[i];
        }
        foreach (var value in sum)
            peak = Math.Max(peak, Math.Abs(value));
        // A crowd that warns at once is heard, so copies of one sound don't count as its competitors.
        foreach (var alike in stems.Values.Where(stem => stem.Play != null).GroupBy(stem => stem.Play!.Sound))
        {
            var others = (float[])sum.Clone();
            foreach (var stem in alike)
                for (var i = 0; i < length; i++)
                    others[i] -= stem.Samples[i];
            foreach (var stem in alike)
                stem.Play!.Add(stem.Samples, others);
        }
        foreach (var (key, stem) in stems)
        {
            if (!stem.IsOver)
                continue;
            stem.Play?.Finish();
            stems.Remove(key);
        }
    }

    /// <summary>Loops are the background of all other sounds and are not measured themselves.</summary>
    private Stem Begin(SoundSource source)
    {
        var play = source.Loop ? null : new Play(source.Clip!.Name);
        if (play != null)
            Plays.Add(play);
        return new(play, new(Rate, Find));
    }

    private static SoundSamples? Find(SoundClip clip)
    {
        if (clip.File is not { } file)
            return null;
        return Decoded.TryGetValue(file, out var samples) ? samples : Decoded[file] = SoundFile.Decode(file);
    }

    /// <summary>One sound by itself, with its fade after it was stopped.</summary>
    private sealed class Stem(Play? play, SoundMixer mixer)
    {
        private bool isPlaying;

        public Play? Play => play;
        public float[] Samples { get; private set; } = [];
        public bool IsOver => !isPlaying && Array.TrueForAll(Samples, value => value == 0);

        public void Fill(int length, SoundSource[] playing)
        {
            isPlaying = playing.Length > 0;
            Samples = new float[length];
            mixer.Sync(playing);
            mixer.Fill(Samples);
        }
    }
}
