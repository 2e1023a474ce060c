namespace Vitrail.Battle;

/// <summary>What the rules of a battle share.</summary>
public static partial class BattleUtils
{
    private static readonly RunState<int> seed = new(() => 0);
    private static readonly RunState<int> count = new(() => 0);

    /// <summary>Begins the battles' own sequence of draws with the second of the week.</summary>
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

    /// <summary>An integer from the first up to, but without, the second.</summary>
    public static int RandomRange(int min, int max)
    {
        NextDraw();
        return SharedRandom.Range(min, max);
    }

    /// <param name="rate">0 to 1.</param>
    public static bool RandomHit(float rate) => RandomRange(0f, 1f) <= rate;

    /// <summary>Each draw has a seed of its own, so that it doesn't matter what else the game draws.</summary>
    private static void NextDraw() => SharedRandom.Seed(seed.Value + ++count.Value);
}
