namespace Vitrail.Shell;

/// <summary>A source of music whose volume moves smoothly.</summary>
internal sealed class MusicVoice(SoundSource source)
{
    private float target,
        unitsPerSecond;
    private bool isFadingOut;

    public SoundSource Source { get; } = source;

    public bool IsPlaying(SoundClip clip) => Source.IsPlaying && !isFadingOut && Source.Clip!.Name == clip.Name;

    /// <summary>Plays a track from its start, silent at first.</summary>
    public void Begin(SoundClip clip)
    {
        Source.Clip = clip;
        Source.Volume = 0;
        Source.Enabled = true;
        Source.Play();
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

    /// <summary>Fades and then stops.</summary>
    public void Leave(float seconds)
    {
        FadeTo(0, seconds);
        isFadingOut = true;
    }

    public void Advance(float realSeconds)
    {
        var (step, left) = (unitsPerSecond * realSeconds, target - Source.Volume);
        Source.Volume += Math.Clamp(left, -step, step);
        if (isFadingOut && Source.Volume <= 0)
            Source.Stop();
    }
}
