using System.Collections.Concurrent;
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

    private static SoundSamples Decode(string file)
    {
        if (SoundFile.Decode(file) is { } samples)
            return samples;
        Log.Error($"{file} can't be heard: {RaylibLog.LastWarning}");
        return Empty;
    }
}
