namespace Vitrail.Engine;

/// <summary>The playback state of one clip in one player: time, speed and whether it is playing.</summary>
[Owned]
public sealed class ClipState
{
    internal ClipState(Clip clip, int index, string name)
    {
        Clip = clip;
        Index = index;
        Name = name;
    }

    /// <summary>The clip's name; that of a queued copy ends with <see cref="ClipPlayer.QueuedEnding"/>.</summary>
    public string Name { get; }

    public Clip Clip { get; }
    public float Length => Clip.Length;

    /// <summary>Seconds from the clip's start; a clip that loops stays within its length.</summary>
    public float Time { get; set; }

    /// <summary>0 at the clip's start, 1 at its end.</summary>
    public float NormalizedTime
    {
        get => Length > 0 ? Time / Length : 0;
        set => Time = value * Length;
    }

    /// <summary>1 is normal speed, 0 is paused, negative runs backwards.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The clip plays, fading out included.</summary>
    public bool Enabled { get; internal set; }

    /// <summary>False once a queued copy has played and left its player.</summary>
    public bool IsAlive { get; internal set; } = true;

    /// <summary>What happens at moments of the clip, for this player only.</summary>
    public List<ClipEvent> Events { get; } = [];

    internal int Index { get; }

    /// <summary>Seconds until a clip that fades out stops; none for one that stays.</summary>
    internal float? Leaving { get; set; }

    internal bool IsCopy => Name.Length != Clip.Name.Length;

    internal void Stop()
    {
        Enabled = false;
        Leaving = null;
        Time = 0;
    }

    /// <summary>Advances; returns false when a non-looping clip has ended.</summary>
    internal bool Advance(float seconds)
    {
        Time += seconds * Speed;
        if (Clip.Loops)
        {
            if (Time < 0 || Time >= Length)
                Time = Clip.Within(Time);
            return true;
        }
        if (Speed >= 0 ? Time < Length : Time > 0)
            return true;
        Time = Clip.Within(Time);
        return Speed == 0;
    }
}

/// <summary>Something that happens whenever a clip passes a moment.</summary>
public sealed record ClipEvent(float Seconds, Action Raise);
