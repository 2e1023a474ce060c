namespace Vitrail.Engine;

/// <summary>
/// A small generator that can be given any seed at any time. Seeds are mixed before use, because the battle
/// draws once per seed and counts the seed up: plain neighbouring seeds would give nearly the same draws.
/// </summary>
public sealed class RandomSource
{
    private const ulong Step = 0x9E3779B97F4A7C15;
    private ulong state;

    public RandomSource(int seed) => Seed(seed);

    public void Seed(int seed) => state = Mix((uint)seed + Step);

    /// <summary>A float from min to max, both inclusive.</summary>
    public float Range(float min, float max) => min + (max - min) * (Next() >> 40) / ((1 << 24) - 1);

    /// <summary>An integer from min inclusive to max exclusive; min if the range is empty.</summary>
    public int Range(int min, int end)
    {
        if (end <= min)
            return min;
        var span = (uint)((long)end - min);
        return (int)(min + (long)(((ulong)(uint)(Next() >> 32) * span) >> 32));
    }

    /// <summary>A double in [0, 1).</summary>
    public double NextDouble() => (Next() >> 11) * (1.0 / (1UL << 53));

    private ulong Next() => Mix(state += Step);

    private static ulong Mix(ulong value)
    {
        value = (value ^ value >> 30) * 0xBF58476D1CE4E5B9;
        value = (value ^ value >> 27) * 0x94D049BB133111EB;
        return value ^ value >> 31;
    }
}
