/*
 * Passes the weighted clips to its own mixer, which sets the hue on the grading read from the
 * camera.
 */
namespace Vitrail.Foundation.Cinematics;

/// <summary>Colours what a camera shows.</summary>
public sealed class PPTrack(Camera camera, params IReadOnlyList<TimedClip<PPClip>> clips) : CinematicTrack<PPClip>(clips)
{
    private readonly PPTrackmixer mixer = new();

    protected override void Mix(IEnumerable<(PPClip Clip, float Weight)> inputs) => mixer.ProcessFrame(camera.Grading, inputs);
}
