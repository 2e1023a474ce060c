/*
 * Feeds each side's delayed sound, together with earlier repeats, through a low-pass into the
 * other side, then adds the repeats to the sound; what would fall past the buffer's end is lost.
 */
namespace Vitrail.Audio;

/// <summary>Repeats that change sides and grow darker.</summary>
public static class Echo
{
    /// <summary>
    /// Must stay below 1 so that the repeats die out.
    /// </summary>
    private const double Kept = 0.45;

    public static void Run(Stereo sound, double seconds, double amount)
    {
        var lag = Stereo.Samples(seconds);
        var repeats = new Stereo(sound.Length);
        var (left, right) = (0.0, 0.0);
        for (var i = lag; i < sound.Length; i++)
        {
            left += 0.4 * (sound.Right[i - lag] + repeats.Right[i - lag] * Kept - left);
            right += 0.4 * (sound.Left[i - lag] + repeats.Left[i - lag] * Kept - right);
            repeats.Left[i] = (float)left;
            repeats.Right[i] = (float)right;
        }
        sound.Add(repeats, amount);
    }
}
