namespace Vitrail.Foundation.Cinematics;

/// <param name="hueValue">How far the clip turns the colours; see <see cref="ColorGrading.Hue"/>.</param>
public sealed record PPClip(float hueValue);

/// <summary>Turns the colours of a cinematic. Between clips they stay as the last one left them.</summary>
public sealed class PPTrackmixer
{
    /// <param name="inputs">All clips of the track with their present weights; of several the last one counts.</param>
    public void ProcessFrame(ColorGrading? grading, IEnumerable<(PPClip Clip, float Weight)> inputs)
    {
        foreach (var (clip, weight) in inputs)
            if (weight > 0)
                grading?.Hue = weight * clip.hueValue;
    }
}
