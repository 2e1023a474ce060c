namespace Vitrail.Engine;

/// <summary>
/// Plays one clip at a time. Position and end follow the engine's real time, with or without a device; a device
/// only follows.
/// </summary>
public sealed class SoundSource : Component
{
    private SoundClip? clip;
    private double position;

    /// <summary>Another clip ends what plays.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    /// <summary>0 to 1.</summary>
    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Playback speed and pitch; 1 as recorded.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Silent, but playback continues.</summary>
    public bool IsMuted { get; set; }

    /// <summary>Begins its clip whenever it is switched on.</summary>
    public bool PlaysWhenActivated { get; set; } = true;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds from the clip's start.</summary>
    public double Position
    {
        get => position;
        set
        {
            position = StartedAt = Math.Clamp(value, 0, clip?.Length ?? 0);
            Start++;
        }
    }

    /// <summary>Incremented on every seek or restart, so that a device can follow.</summary>
    internal int Start { get; private set; }

    /// <summary>The position at that moment.</summary>
    internal double StartedAt { get; private set; }

    /// <summary>It ended because the clip did.</summary>
    internal bool ReachedEnd { get; private set; }

    /// <summary>Plays the clip from its start; does nothing while switched off or without a clip.</summary>
    public void Play()
    {
        if (clip == null || !IsActive)
            return;
        Position = 0;
        ReachedEnd = false;
        if (IsPlaying)
            return;
        IsPlaying = true;
        Sounds.Add(this);
    }

    public void Stop()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        position = 0;
        Sounds.Remove(this);
    }

    protected internal override void OnActivated()
    {
        if (PlaysWhenActivated)
            Play();
    }

    protected internal override void OnDeactivated() => Stop();

    internal void Advance(double seconds)
    {
        position += seconds * Math.Max(0, Pitch);
        if (position < clip!.Length)
            return;
        if (Loop && clip.Length > 0)
        {
            position %= clip.Length;
            return;
        }
        Stop();
        ReachedEnd = true;
    }
}
