namespace Vitrail.Shell;

/// <summary>
/// Sounds that repeat a lot are recorded in several versions, whose names end in 1, 2, 3 and so on. Whichever of them
/// a skill names, any may play, each time at a slightly different pitch.
/// </summary>
public static class SoundVersions
{
    private const float PitchSpread = 0.04f;

    private static readonly RunState<Dictionary<string, int>> Counts = new(() => []);

    /// <summary>Separate, so that sounds do not change what the game draws.</summary>
    private static readonly RunState<System.Random> Draws = new(() => new(1));

    /// <summary>Returns the path itself and pitch 1 for a sound with a single recording.</summary>
    public static (string Path, float Pitch) Pick(string path)
    {
        if (path == "" || !char.IsAsciiDigit(path[^1]))
            return (path, 1);
        var stem = path[..^1];
        if (!Counts.Value.TryGetValue(stem, out var count))
        {
            while (Resources.Exists($"{stem}{count + 1}"))
                count++;
            Counts.Value[stem] = count;
        }
        return count < 2 ? (path, 1) : ($"{stem}{Draws.Value.Next(count) + 1}", 1 + PitchSpread * (2 * Draws.Value.NextSingle() - 1));
    }
}
