namespace Vitrail.Audio;

/// <summary>Measured properties of a sound.</summary>
/// <param name="Seconds">Its length.</param>
/// <param name="Loudness">The loudest fifth of a second, in decibels.</param>
/// <param name="Peak">In decibels.</param>
/// <param name="Attack">Milliseconds until it is half as high as it gets.</param>
/// <param name="Gap">Seconds of its longest silence.</param>
public sealed record Measurement(string File, double Seconds, double Loudness, double Peak, double Attack, double Gap)
{
    public static readonly string Titles = $"{"", -34}{"seconds", 8}{"loudness", 10}{"peak", 7}{"attack", 8}{"gap", 7}{"kB", 7}";

    public static Measurement Of(Stereo sound, string file)
    {
        var peak = sound.Peak;
        var attack = 0;
        while (attack < sound.Length - 1 && Highest(sound, attack) < peak / 2)
            attack++;
        return new(
            file,
            (double)sound.Length / Stereo.Rate,
            Audio.Loudness.OfMoment(sound),
            20 * Math.Log10(peak + 1e-9),
            1000.0 * attack / Stereo.Rate,
            MaxSilence(sound)
        );
    }

    public override string ToString() =>
        FormattableString.Invariant(
            $"{Path.GetFileName(File), -34}{Seconds, 8:0.00}{Loudness, 10:0.0}{Peak, 7:0.0}{Attack, 8:0}{Gap, 7:0.00}{new FileInfo(File).Length / 1024.0, 7:0}"
        );

    private static float Highest(Stereo sound, int index) => Math.Max(Math.Abs(sound.Left[index]), Math.Abs(sound.Right[index]));

    private static double MaxSilence(Stereo sound)
    {
        var (max, current) = (0, 0);
        for (var i = 0; i < sound.Length; i++)
        {
            current = Highest(sound, i) < 0.002 ? current + 1 : 0;
            max = Math.Max(max, current);
        }
        return (double)max / Stereo.Rate;
    }
}
