namespace Vitrail.Battle;

/// <summary>What the rules of a battle share.</summary>
public static partial class BattleUtils
{
    private static readonly RunState<int> seed = new(() => 0);
    private static readonly RunState<int> count = new(() => 0);

    /// <summary>Seeds the battle's random sequence with the second of the week.</summary>
    public static void InitSeed()
    {
        var now = Clock.LocalNow.DateTime;
        var monday = now.Date.AddDays(-((int)now.DayOfWeek + 6) % 7);
        seed.Value = (int)(now - monday).TotalSeconds;
    }

    public static float RandomRange(float min, float max)
    {
        NextDraw();
        return SharedRandom.Range(min, max);
    }

    /// <summary>An integer from the first value inclusive to the second exclusive.</summary>
    public static int RandomRange(int min, int max)
    {
        NextDraw();
        return SharedRandom.Range(min, max);
    }

    /// <summary>The same as the one above.</summary>
    public static int RandomRangeInt(int min, int max) => RandomRange(min, max);

    /// <summary>One of a number of values spaced evenly around a centre.</summary>
    /// <param name="amplitude">From the lowest to the highest.</param>
    public static float DiscreteRandom(float pivot, float amplitude, int density)
    {
        var step = RandomRange(0, density);
        return density == 1 ? pivot : pivot - amplitude / 2 + amplitude / (density - 1) * step;
    }

    /// <summary>The same on both axes; the densities count as whole numbers.</summary>
    public static Vector2 DiscreteRandom(Vector2 pivot, Vector2 amplitude, Vector2 density) =>
        new(DiscreteRandom(pivot.X, amplitude.X, Numbers.ToInt(density.X)), DiscreteRandom(pivot.Y, amplitude.Y, Numbers.ToInt(density.Y)));

    public static Vector2 RandomInsideUnitCircle()
    {
        var distance = MathF.Sqrt(RandomRange(0f, 1f));
        var (y, x) = MathF.SinCos(SharedRandom.Range(0, MathF.Tau));
        return new(x * distance, y * distance);
    }

    /// <param name="rate">0 to 1.</param>
    public static bool RandomHit(float rate) => RandomRange(0f, 1f) <= rate;

    /// <summary>Each draw has a seed of its own, so that it doesn't matter what else the game draws.</summary>
    private static void NextDraw() => SharedRandom.Seed(seed.Value + ++count.Value);
}
