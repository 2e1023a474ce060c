namespace Vitrail.Foundation;

/// <summary>Small helpers for numbers, lists, texts and views.</summary>
public static partial class MiscExtension
{
    /// <summary>One of the items; the higher its rate, the likelier. Where none has a rate it is the first.</summary>
    public static T DrawByRate<T>(this IReadOnlyList<T> items, Func<T, int> rateOf, RandomSource? random = null)
    {
        var total = items.Sum(rateOf);
        var drawn = random?.Range(0, total) ?? SharedRandom.Range(0, total);
        foreach (var item in items)
            if ((drawn -= rateOf(item)) < 0)
                return item;
        return items[0];
    }

    public static bool IsNullOrEmpty(this double[]? numbers) => numbers is null or [];

    /// <summary>Cuts towards zero after the given number of decimals.</summary>
    public static double Truncate(this double value, int digits)
    {
        var power = Math.Pow(10, digits);
        return Math.Truncate(value * power) / power;
    }

    public static float Truncate(this float value, int digits) => (float)((double)value).Truncate(digits);
}
