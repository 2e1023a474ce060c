namespace Vitrail.Foundation.Cinematics;

/// <summary>A track that plays during a cinematic.</summary>
public interface ICinematicTrack
{
    /// <summary>Seconds from the cinematic's start to the end of the last clip.</summary>
    float Duration { get; }

    void ProcessFrame(float time);
}

/// <summary>A track of clips, which may overlap.</summary>
public abstract class CinematicTrack<T>(IReadOnlyList<TimedClip<T>> clips) : ICinematicTrack
{
    public float Duration => clips.Max(clip => clip.End);

    public void ProcessFrame(float time) => Mix(clips.Select(clip => (clip.Clip, clip.WeightAt(time))));

    protected abstract void Mix(IEnumerable<(T Clip, float Weight)> inputs);
}
