using System.Collections.Concurrent;
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>Decodes sound files in the background and caches those played recently.</summary>
internal sealed class DecodedSounds
{
    /// <summary>About ten minutes of music.</summary>
    private const long MaxSamples = 50_000_000;

    private static readonly SoundSamples Empty = new([], 1);

    private readonly ConcurrentDictionary<string, SoundSamples?> sounds = [];
    private readonly List<string> byUse = [];

    /// <summary>A decoded sound; null until it is ready, which is some frames later the first time.</summary>
    public SoundSamples? Find(SoundClip clip)
    {
        if (clip.File is not { } file)
            return Empty;
        byUse.Remove(file);
        byUse.Add(file);
        if (sounds.TryGetValue(file, out var samples))
            return samples;
        sounds[file] = null;
        DropOldest();
        Task.Run(() => sounds[file] = Decode(file));
        return null;
    }

    private void DropOldest()
    {
        var total = sounds.Values.Sum(samples => samples?.Data.LongLength ?? 0);
        for (var i = 0; i < byUse.Count && total > MaxSamples; i++)
        {
            if (!sounds.TryGetValue(byUse[i], out var samples) || samples == null)
                continue;
            total -= samples.Data.LongLength;
            sounds.TryRemove(byUse[i], out _);
        }
        byUse.RemoveAll(file => !sounds.ContainsKey(file));
    }

    private static unsafe SoundSamples Decode(string file)
    {
        var wave = Raylib.LoadWave(file);
        if (!Raylib.IsWaveValid(wave) || wave.SampleSize != 16)
        {
            Log.Error($"{file} can't be heard: {RaylibLog.LastWarning}");
            return Empty;
        }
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
