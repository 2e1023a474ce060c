namespace Vitrail.Engine;

/// <summary>Puts together what plays. <see cref="Sync"/> belongs to the game's thread, <see cref="Fill"/> to the device's.</summary>
/// <param name="rate">Pairs of samples a second that the device wants.</param>
/// <param name="find">The decoded sound of a clip; null while it is not there yet.</param>
public sealed class SoundMixer(int rate, Func<SoundClip, SoundSamples?> find)
{
    /// <summary>What ordinary fights need so that their sum stays below the ceiling; single sounds and music are recorded at full level.</summary>
    private const float Headroom = 0.56f;

    /// <summary>The whole is turned down before it gets louder than this.</summary>
    private const float Ceiling = 0.95f;

    /// <summary>The gain then recovers by a factor of e in this many seconds.</summary>
    private const float RecoverSeconds = 0.4f;

    private readonly Dictionary<SoundSource, SoundVoice> followed = [];
    private volatile SoundVoice[] voices = [];
    private float level = 1;

    /// <summary>Below 1 while a recent peak keeps everything turned down.</summary>
    public float Gain => level;

    /// <summary>Synchronizes the playing voices with the sources, once per frame.</summary>
    public void Sync(IReadOnlyList<SoundSource> playing)
    {
        foreach (var (source, voice) in followed)
        {
            if (source.IsPlaying && source.Start == voice.Start)
                continue;
            // A sound that ended by itself may play to its last sample.
            if (!source.ReachedEnd)
                voice.FadeOut();
            followed.Remove(source);
        }

        List<SoundVoice>? begun = null;
        foreach (var source in playing)
        {
            if (!followed.TryGetValue(source, out var voice))
            {
                if (find(source.Clip!) is not { } samples)
                    continue;
                followed[source] = voice = new(samples, source.Start, source.StartedAt);
                (begun ??= []).Add(voice);
            }
            voice.Set(source.IsMuted ? 0 : source.Volume, source.Pitch, source.Loop);
        }
        if (begun != null || voices.Any(voice => voice.IsOver))
            voices = [.. voices.Where(voice => !voice.IsOver), .. begun ?? []];
    }

    /// <summary>Writes the next samples, left and right in turn.</summary>
    public void Fill(Span<float> mix)
    {
        mix.Clear();
        foreach (var voice in voices)
            voice.AddTo(mix, rate);
        for (var i = 0; i < mix.Length; i += 2)
        {
            var loudest = Headroom * MathF.Max(MathF.Abs(mix[i]), MathF.Abs(mix[i + 1]));
            if (loudest * level > Ceiling)
                level = Ceiling / loudest;
            mix[i] *= Headroom * level;
            mix[i + 1] *= Headroom * level;
            level = MathF.Min(1, level * (1 + 1 / (RecoverSeconds * rate)));
        }
    }
}
