/*
 * Writes a sound as an uncompressed wave file: a header whose sizes are worked out beforehand,
 * then the samples, left before right, or their mean for mono.
 */
namespace Vitrail.Audio;

/// <summary>Writes samples of 16 bits.</summary>
public static class WaveFile
{
    private const int SampleSize = 2;

    public static void Write(string file, Stereo sound, bool stereo)
    {
        var channels = stereo ? 2 : 1;
        using var writer = new BinaryWriter(File.Create(file));
        var size = sound.Length * channels * SampleSize;
        writer.Write("RIFF"u8);
        // The bytes that follow this field: 8 for the two tags, 4 + 16 for the format, 8 for the
        // head of the data, then the samples.
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(Stereo.Rate);
        writer.Write(Stereo.Rate * channels * SampleSize);
        writer.Write((short)(channels * SampleSize));
        writer.Write((short)(SampleSize * 8));
        writer.Write("data"u8);
        writer.Write(size);
        for (var i = 0; i < sound.Length; i++)
            if (stereo)
            {
                writer.Write(ToShort(sound.Left[i]));
                writer.Write(ToShort(sound.Right[i]));
            }
            else
                writer.Write(ToShort((sound.Left[i] + sound.Right[i]) / 2));
    }

    /// <summary>
    /// Clamping keeps a sample beyond full scale from wrapping round to the other sign: 1.5 gives
    /// 32767.
    /// </summary>
    private static short ToShort(float sample) => (short)Math.Clamp(MathF.Round(sample * short.MaxValue), short.MinValue, short.MaxValue);
}
