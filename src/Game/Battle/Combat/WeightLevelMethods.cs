/*
 * Converts weight levels to and from numbers and text, and compares them.
 */
namespace Vitrail.Battle;

public static class WeightLevelMethods
{
    public const WeightLevel MAX = WeightLevel.Ultimate;
    public const WeightLevel MIN = WeightLevel.Light;
    public const int STEP = 100;

    /// <summary>
    /// Sorted by value, which From needs for its search from the end: 225 gives Medium_2 (220),
    /// while 99 finds nothing and gives MIN.
    /// </summary>
    private static readonly WeightLevel[] ascSortedWeightLevels = Enum.GetValues<WeightLevel>();

    public static float ToFloat(this WeightLevel level) => (float)level;

    public static int ToInt(this WeightLevel level) => (int)level;

    /// <summary>
    /// A tie isn't enough: Heavy has no effect on Heavy.
    /// </summary>
    public static bool IsEffectiveAgainst(this WeightLevel level, WeightLevel other) => level > other;

    /// <summary>The highest level that isn't above a number.</summary>
    public static WeightLevel From(float value) =>
        Array.FindLast(ascSortedWeightLevels, level => (float)level <= value) is > 0 and var found ? found : MIN;

    public static WeightLevel From(string text) => text.Parse<WeightLevel>();

    /// <summary>
    /// Negative levels count as 0, so 2 gives 200 and -1 gives 0.
    /// </summary>
    public static int ConvertDeltaLevelToDeltaValue(int level) => Math.Max(0, level) * STEP;
}
