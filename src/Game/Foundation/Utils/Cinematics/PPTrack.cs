/*
 * Hands the camera's grading and all clips, weighted for the current time, to one mixer; Duration
 * needs at least one clip.
 */
namespace Vitrail.Foundation.Cinematics;

/// <summary>Colours what a camera shows.</summary>
public sealed class PPTrack(Camera camera, params IReadOnlyList<TimedClip<PPClip>> clips) : ICinematicTrack
{
    private readonly PPTrackmixer mixer = new();

    public float Duration => clips.Max(clip => clip.End);

    public void ProcessFrame(float time) => mixer.ProcessFrame(camera.Grading, clips.Select(clip => (clip.Clip, clip.WeightAt(time))));
}
