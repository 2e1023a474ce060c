using System.Text.RegularExpressions;

namespace Vitrail.Engine;

/// <summary>Turns the text keys of labels into the player's language. The game supplies the texts.</summary>
public static partial class TextKeys
{
    private static readonly RunState<State> Current = new(() => new());

    /// <param name="translate">Returns null for an unknown key.</param>
    public static void UseTranslations(Func<string, string?> translate) => Current.Value.Translate = translate;

    /// <summary>Null if there is no such key.</summary>
    public static string? Translate(string key) => key.Length == 0 ? null : Current.Value.Translate?.Invoke(key);

    /// <summary>Notes a key that was shown for lack of a text, so that a <see cref="ScreenCheck"/> recognises it.</summary>
    public static void ReportMissing(string key) => Current.Value.Missing.Add(key);

    /// <summary>The key that a shown text is or contains; null if there is none.</summary>
    internal static string? FindKeyIn(string shown)
    {
        if (KeyPattern().Match(shown) is { Success: true } match)
            return match.Value;
        if (!shown.Any(char.IsAsciiLetterUpper))
            return null;
        return Current.Value.Missing.Contains(shown) || Translate(shown) is { } text && text != shown ? shown : null;
    }

    [GeneratedRegex(@"\b[A-Z][A-Z0-9]+_\w*[A-Za-z]\w*")]
    private static partial Regex KeyPattern();

    private sealed class State
    {
        public readonly HashSet<string> Missing = [];
        public Func<string, string?>? Translate;
    }
}
