using System.Globalization;
using System.Text.RegularExpressions;

namespace Vitrail.Playtest;

internal enum Change
{
    /// <summary>The effect adds this share of the value.</summary>
    Gain,

    /// <summary>The effect takes off this share of the value.</summary>
    Saving,

    /// <summary>The effect adds this much.</summary>
    Difference,

    /// <summary>The measurement itself; for weapon skills, which every hero has.</summary>
    Whole,
}

/// <summary>Finds by an English text what its number promises, and measures that.</summary>
/// <param name="Text">A regular expression in which # stands for the number.</param>
internal sealed record Gauge(string Text, Change Change, Func<Bench, double> Measure)
{
    private const string Number = @"(?<number>[\d.,]+)(?<percent>%?)";

    private readonly Regex pattern = new(Text.Replace("#", Number));

    public CombatContext.PlayMode PlayMode { get; init; }

    /// <summary>Null if the text promises something else.</summary>
    public double? PromiseOf(string text)
    {
        var match = pattern.Match(text);
        if (!match.Success)
            return null;
        var number = double.Parse(match.Groups["number"].Value, NumberStyles.Number, CultureInfo.InvariantCulture);
        return match.Groups["percent"].Length > 0 ? number / 100 : number;
    }

    public double Compare(double with, double without) =>
        Change switch
        {
            Change.Gain => with / without - 1,
            Change.Saving => 1 - with / without,
            Change.Difference => with - without,
            _ => with,
        };
}
