using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>Decodes a sound file; no device is needed.</summary>
internal static class SoundFile
{
    /// <summary>Null if it is not a sound file with 16 bits a sample.</summary>
    public static unsafe SoundSamples? Decode(string file)
    {
        // The library opens paths in the system's code page, in which many names of users can't be written.
        var wave = Raylib.LoadWaveFromMemory(Path.GetExtension(file), File.ReadAllBytes(file));
        if (!Raylib.IsWaveValid(wave) || wave.SampleSize != 16)
            return null;
        // Raylib's "samples" are frames, each with one value per channel.
        var (moments, channels) = ((int)wave.SampleCount, (int)wave.Channels);
        var read = new ReadOnlySpan<short>(wave.Data, moments * channels);
        var pairs = new short[moments * 2];
        for (var i = 0; i < moments; i++)
        {
            pairs[i * 2] = read[i * channels];
            pairs[i * 2 + 1] = read[i * channels + (channels > 1 ? 1 : 0)];
        }
        Raylib.UnloadWave(wave);
        return new(pairs, (int)wave.SampleRate);
    }
}
