namespace Vitrail.Foundation.Cinematics;

/// <summary>Plays tracks side by side, from their start to the end of the longest.</summary>
public sealed class Cinematic : Component
{
    private IReadOnlyList<ICinematicTrack> tracks = [];
    private float time;

    public bool IsPlaying => tracks.Count > 0;

    public void Play(params IReadOnlyList<ICinematicTrack> tracks) => (this.tracks, time) = (tracks, 0);

    protected override void OnFrame()
    {
        if (!IsPlaying)
            return;
        time += Clock.Delta;
        foreach (var track in tracks)
            track.ProcessFrame(time);
        if (time >= tracks.Max(track => track.Duration))
            tracks = [];
    }
}
