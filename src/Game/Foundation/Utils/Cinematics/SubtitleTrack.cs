/*
 * Leaves timing to its base class and passes the weighted clips that Mix receives, together with
 * the label, to one mixer.
 */
namespace Vitrail.Foundation.Cinematics;

/// <summary>Tells what is to be read meanwhile.</summary>
public sealed class SubtitleTrack(Label label, params IReadOnlyList<TimedClip<SubtitleClip>> clips) : CinematicTrack<SubtitleClip>(clips)
{
    private readonly SubtitleTrackMixer mixer = new();

    protected override void Mix(IEnumerable<(SubtitleClip Clip, float Weight)> inputs) => mixer.ProcessFrame(label, inputs);
}
