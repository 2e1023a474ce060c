namespace Vitrail.Foundation.Cinematics;

/// <summary>Tells what is to be read meanwhile.</summary>
public sealed class SubtitleTrack(Label label, params IReadOnlyList<TimedClip<SubtitleClip>> clips) : ICinematicTrack
{
    private readonly SubtitleTrackMixer mixer = new();

    public float Duration => clips.Max(clip => clip.End);

    public void ProcessFrame(float time) => mixer.ProcessFrame(label, clips.Select(clip => (clip.Clip, clip.WeightAt(time))));
}
