namespace Vitrail.Foundation.Cinematics;

/// <summary>A clip at its place on a track. Times are seconds.</summary>
/// <param name="Fade">The fade-in and fade-out time.</param>
public sealed record TimedClip<T>(T Clip, float Start, float Duration, float Fade = 0)
{
    public float End => Start + Duration;

    /// <summary>0 before and after the clip.</summary>
    public float WeightAt(float time)
    {
        var fromEdge = MathF.Min(time - Start, End - time);
        return fromEdge <= 0 ? 0
            : Fade <= 0 ? 1
            : MathF.Min(1, fromEdge / Fade);
    }
}
