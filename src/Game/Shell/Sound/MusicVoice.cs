namespace Vitrail.Shell;

/// <summary>A source of music whose volume moves smoothly.</summary>
/// <param name="places">Seconds at which each track was last heard, by its name.</param>
internal sealed class MusicVoice(SoundSource source, Dictionary<string, double> places)
{
    private float target,
        unitsPerSecond;
    private bool isFadingOut;

    public SoundSource Source { get; } = source;

    public bool IsPlaying(SoundClip clip) => Source.IsPlaying && !isFadingOut && Source.Clip!.Name == clip.Name;

    /// <summary>Plays a track, silent at first unless it is still fading out here.</summary>
    /// <param name="fromStart">Begins at the track's opening, instead of where it was last heard.</param>
    public void Begin(SoundClip clip, bool fromStart)
    {
        Source.Clip = clip;
        if (fromStart)
        {
            Source.Stop();
            places.Remove(clip.Name);
        }
        if (Source.IsPlaying)
            return;
        Source.Volume = 0;
        Resume();
    }

    /// <summary>Plays the track from where it was last heard.</summary>
    public void Resume()
    {
        if (Source.IsPlaying || Source.Clip is not { } clip)
            return;
        Source.Enabled = true;
        Source.Play();
        Source.Position = places.GetValueOrDefault(clip.Name);
    }

    /// <summary>Brings the volume there in the given number of real seconds.</summary>
    public void FadeTo(float volume, float seconds)
    {
        isFadingOut = false;
        target = volume;
        unitsPerSecond = MathF.Abs(volume - Source.Volume) / MathF.Max(seconds, 0.001f);
        if (seconds <= 0)
            Source.Volume = volume;
    }

    /// <summary>Fades and then stops. Without time to fade it stops at once: a stopped sound dies away, one that is turned down is cut.</summary>
    public void Leave(float seconds)
    {
        if (seconds <= 0)
        {
            Source.Stop();
            return;
        }
        FadeTo(0, seconds);
        isFadingOut = true;
    }

    public void Advance(float realSeconds)
    {
        if (Source is { IsPlaying: true, Volume: > 0 })
            places[Source.Clip!.Name] = Source.Position;
        var (step, left) = (unitsPerSecond * realSeconds, target - Source.Volume);
        Source.Volume += Math.Clamp(left, -step, step);
        if (isFadingOut && Source.Volume <= 0)
            Source.Stop();
    }
}
