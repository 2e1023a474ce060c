/*
 * Passes the weighted clips to its own mixer, which writes the line and its alpha to the given
 * label.
 */
namespace Vitrail.Foundation.Cinematics;

/// <summary>A track of subtitle lines.</summary>
public sealed class SubtitleTrack(Label label, params IReadOnlyList<TimedClip<SubtitleClip>> clips) : CinematicTrack<SubtitleClip>(clips)
{
    private readonly SubtitleTrackMixer mixer = new();

    protected override void Mix(IEnumerable<(SubtitleClip Clip, float Weight)> inputs) => mixer.ProcessFrame(label, inputs);
}
