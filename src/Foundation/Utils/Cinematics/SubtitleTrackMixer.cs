namespace Vitrail.Foundation.Cinematics;

/// <param name="subtitleText">The key of the line.</param>
public sealed record SubtitleClip(string subtitleText);

/// <summary>
/// Shows the lines of a cinematic on a label. A line fades with the weight of its clip; between clips the label is empty.
/// </summary>
public sealed class SubtitleTrackMixer
{
    /// <param name="inputs">All clips of the track with their present weights; of several the last one counts.</param>
    public void ProcessFrame(Label? label, IEnumerable<(SubtitleClip Clip, float Weight)> inputs)
    {
        if (label == null)
            return;
        var (clip, weight) = inputs.LastOrDefault(input => input.Weight > 0);
        label.Text = clip == null ? "" : LocalizationText.GetString(clip.subtitleText);
        label.Color = Color.White.WithAlpha(weight);
    }
}
