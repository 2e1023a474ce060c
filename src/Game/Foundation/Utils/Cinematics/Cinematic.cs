namespace Vitrail.Foundation.Cinematics;

/// <summary>Something that goes on during a cinematic.</summary>
public interface ICinematicTrack
{
    /// <summary>Seconds from the cinematic's start to the end of the last clip.</summary>
    float Duration { get; }

    void ProcessFrame(float time);
}

/// <summary>Plays tracks side by side, from their start to the end of the longest.</summary>
public sealed class Cinematic : Component
{
    private IReadOnlyList<ICinematicTrack> tracks = [];
    private float time;

    public bool IsPlaying => tracks.Count > 0;

    public void Play(params IReadOnlyList<ICinematicTrack> tracks) => (this.tracks, time) = (tracks, 0);

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        time += Clock.Delta;
        foreach (var track in tracks) track.ProcessFrame(time);
        if (time >= tracks.Max(track => track.Duration)) tracks = [];
    }
}
