/*
 * Runs a subtitle track and a grading track at a single moment and checks the text, its opacity
 * and the hue.
 */
using Vitrail.Foundation.Cinematics;

namespace Vitrail.Game.Tests;

public sealed class CinematicTests : PopupRun
{
    [Theory]
    [InlineData(0.5f, "YES", 0.5f, 0.2f)]
    [InlineData(1.5f, "YES", 1, 0.4f)]
    [InlineData(3.1f, "NO", 0.1f, 0.36f)]
    [InlineData(6, "", 0, 0)]
    public void Clips_fade_in_and_out_and_the_last_of_several_wins(float time, string line, float alpha, float hue)
    {
        var label = new Label();
        var camera = new Camera { Grading = new() };
        // At 3.1 both subtitles are active, and the later one shows with a tenth of its fade done.
        // The hue clip ends at 4 and has 0.9 of its strength left: 0.9 * 0.4 = 0.36.
        new SubtitleTrack(label, new TimedClip<SubtitleClip>(new("YES"), 0, 4, 1), new(new("NO"), 3, 2, 1)).ProcessFrame(time);
        new PPTrack(camera, new TimedClip<PPClip>(new(0.4f), 0, 4, 1)).ProcessFrame(time);
        Assert.Equal(line == "" ? "" : LocalizationText.GetString(line), label.Text);
        Assert.Equal((alpha, hue), (MathF.Round(label.Color.A, 3), MathF.Round(camera.Grading.Hue, 3)));
    }
}
