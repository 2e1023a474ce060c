namespace Vitrail.Engine;

/// <summary>Everything that sounds now.</summary>
public static class Sounds
{
    private static readonly RunState<List<SoundSource>> Sources = new(() => []);

    /// <summary>The sources that play, in the order in which they began.</summary>
    public static IReadOnlyList<SoundSource> Playing => Sources.Value;

    internal static void Add(SoundSource source) => Sources.Value.Add(source);

    internal static void Remove(SoundSource source) => Sources.Value.Remove(source);

    internal static void Advance(double realSeconds)
    {
        var sources = Sources.Value;
        for (var i = sources.Count - 1; i >= 0; i--)
            sources[i].Advance(realSeconds);
    }
}
