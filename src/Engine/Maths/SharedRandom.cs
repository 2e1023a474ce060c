namespace Vitrail.Engine;

/// <summary>The one generator that the whole game shares and reseeds.</summary>
public static class SharedRandom
{
    private static readonly RunState<RandomSource> Source = new(() => new(EngineRun.Settings.Seed));

    public static void Seed(int seed) => Source.Value.Seed(seed);

    /// <summary>A float from min to max, both inclusive.</summary>
    public static float Range(float min, float max) => Source.Value.Range(min, max);

    /// <summary>An integer from min inclusive to max exclusive.</summary>
    public static int Range(int min, int end) => Source.Value.Range(min, end);
}
