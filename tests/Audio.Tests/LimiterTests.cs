namespace Vitrail.Audio.Tests;

public sealed class LimiterTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_peak_passes_the_ceiling(bool loops)
    {
        var sound = new Stereo(20_000);
        for (var i = 0; i < sound.Length; i++)
            sound.Left[i] = sound.Right[i] = 0.4f * MathF.Sin(i * 0.05f);
        // Peaks at the edges and close together are the hard ones.
        foreach (var place in new[] { 0, 3, 9_000, 9_200, 19_999 })
            sound.Left[place] = 3;

        Limiter.Run(sound, 0.8, loops);

        Assert.InRange(sound.Peak, 0.3f, 0.8001f);
        Assert.Equal(0.4f * MathF.Sin(5_000 * 0.05f), sound.Left[5_000], 0.001f);
    }
}
