/*
 * Turns an English text into candidate wordings by searching all localization keys for originals
 * that contain it, match it as a format or are part of it. Translate caches the results of
 * FindWordings, so the full search runs once per language and text.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Vitrail.Showroom;

/// <summary>Tours name texts in English. This finds what those read like in the language that the game shows now.</summary>
public sealed partial class TourTexts
{
    private const string English = nameof(SystemLanguage.English);

    /// <summary>
    /// The language is part of the key, so wordings found before a switch of language are not
    /// returned after it.
    /// </summary>
    private readonly Dictionary<(string Language, string Text), string[]> cache = [];

    /// <summary>Every wording that may stand for an English text, or a part of one.</summary>
    public IEnumerable<string> Translate(string english)
    {
        // Yields nothing in English, not the text itself, so the caller has to look for that on
        // its own.
        if (Localization.Language == English)
            return [];
        if (!cache.TryGetValue((Localization.Language, english), out var wordings))
            cache[(Localization.Language, english)] = wordings = [.. FindWordings(english).Where(wording => wording != "").Distinct()];
        return wordings;
    }

    private static IEnumerable<string> FindWordings(string english)
    {
        // Accepts digits with thousands separators, such as "9,000", but no sign, blank or
        // decimals. The search through the keys follows in either case.
        if (int.TryParse(english, NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out var number))
            yield return number.ToNumberQuantityFormat();
        foreach (var key in Localization.Keys)
        {
            var original = Markup.Strip(Localization.Translate(key, English)!);
            var translated = Markup.Strip(LocalizationText.GetString(key));
            // "Level 5" matches the original "Level {0}" and yields the translation's longest
            // fixed part. The check for an empty original below is needed because each text
            // contains "" and Replace throws on it.
            if (original.Contains(english, StringComparison.Ordinal) || IsFormatOf(original, english))
                yield return LongestLiteral(translated);
            else if (original != "" && english.Contains(original, StringComparison.Ordinal))
                yield return english.Replace(original, translated, StringComparison.Ordinal);
        }
    }

    /// <summary>
    /// At least one fixed part needs a letter; otherwise "{0}/{1}" would match any text with a
    /// slash inside.
    /// </summary>
    private static bool IsFormatOf(string format, string text) =>
        Placeholder().Split(format) is { Length: > 1 } literals
        && literals.Any(literal => literal.Any(char.IsLetter))
        && Regex.IsMatch(text, $"^{string.Join(".+", literals.Select(Regex.Escape))}$");

    private static string LongestLiteral(string format) => Placeholder().Split(format).MaxBy(literal => literal.Length)!.Trim();

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Placeholder();
}
