namespace Vitrail.Battle;

public sealed class AnimationEndEventArgs(AnimationEndReason reason, Tracker tracker) : EventArgs
{
    public AnimationEndReason Reason { get; } = reason;

    /// <summary>The play that ended.</summary>
    public Tracker Tracker { get; } = tracker;
}

/// <summary>Distinguishes one playback of a clip from the next.</summary>
public readonly record struct Tracker(int Id);
