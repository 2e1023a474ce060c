using System.Globalization;
using System.Text.RegularExpressions;

namespace Vitrail.Engine;

/// <summary>The words of one step, taken one after the other. Quotes hold words together; "#" begins a comment.</summary>
public sealed partial class TourLine
{
    private readonly string[] words;
    private int next;

    public TourLine(int number, string text)
    {
        Number = number;
        var matches = Words().Matches(text).TakeWhile(match => match.Value[0] != '#').ToArray();
        Text = matches.Length == 0 ? "" : text[..(matches[^1].Index + matches[^1].Length)].Trim();
        words = [.. matches.Select(match => match.Value.Trim('"'))];
    }

    public int Number { get; }

    /// <summary>The step as it is written, without its comment.</summary>
    public string Text { get; }

    public bool AtEnd => next == words.Length;

    public string TakeWord(string what) => AtEnd ? throw new FormatException($"{what} is missing") : words[next++];

    /// <summary>Takes the next word only if it is the given one.</summary>
    public bool Take(string word)
    {
        if (AtEnd || words[next] != word)
            return false;
        next++;
        return true;
    }

    public float TakeNumber(string what)
    {
        var word = TakeWord(what);
        return float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"{what} is needed, and \"{word}\" is not a number");
    }

    [GeneratedRegex(
        """
            "[^"]*"|[^\s"]+
            """
    )]
    private static partial Regex Words();
}
