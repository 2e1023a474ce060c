using System.Globalization;

namespace Vitrail.Foundation;

/// <summary>Numbers as the player reads them, and their plain conversions.</summary>
public static class IntegerExtension
{
    /// <summary>"999", "25,000"; negative numbers are not grouped.</summary>
    public static string ToNumberQuantityFormat(this int number) => ((long)number).ToNumberQuantityFormat();

    public static string ToNumberQuantityFormat(this long number) => number < 1000 ? $"{number}" : number.ToReadable("#,#");

    /// <summary>With the separators of the player's language.</summary>
    public static string ToReadable(this IFormattable number, string format) => number.ToString(format, NumberForm.Current);

    /// <summary>A share of 1 as "50 %", or "12.5 %" when the first decimal counts.</summary>
    public static string ToPercent(this float share)
    {
        var percent = share * 100;
        var fraction = percent - MathF.Truncate(percent);
        // Binary noise makes 492.99997 of 493.
        return fraction >= 0.1f && MathF.Round(fraction, 1) < 1 ? share.ToReadable("P1") : share.ToReadable("P0");
    }

    public static string ToPercent(this double share) => ((float)share).ToPercent();

    /// <summary>The decimals as they are written, without the sign: 0.5 for -2.5.</summary>
    public static float DecimalPart(this float number)
    {
        var parts = number.ToString(CultureInfo.InvariantCulture).Split('.');
        return parts.Length < 2 ? 0 : float.Parse($"0.{parts[1]}", NumberStyles.Any, CultureInfo.InvariantCulture);
    }

    /// <summary>Cuts towards zero.</summary>
    public static int ToInt(this float number) => Numbers.ToInt(number);

    /// <summary>A copy that its owner may change.</summary>
    public static int[] ToInts(this IReadOnlyCollection<int> numbers) => [.. numbers];

    /// <summary>The ends of a sorted array.</summary>
    public static (int Min, int Max) MinMax(this int[] sorted) => (sorted[0], sorted[^1]);
}
