/*
 * Compares the text file of each language with the English one, line by line. Run loads the length
 * limits and the English lines, then Compare reads each language and tests its letters, marks and
 * width, and finally looks for English keys it never met. MarksOf and Width share the Marks
 * pattern, so a placeholder is compared by its wording but measured at a fixed width. Limits must
 * be loaded before LimitOf is called.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Vitrail.ContentChecks;

/// <summary>Every text stands in all languages, with the marks of the English one and in letters that the language has, and fits its place.</summary>
public sealed partial class TextCheck : IContentCheck
{
    /// <summary>
    /// Without a limit of its own, a translation may be half as long again as the English text, and this many letters more.
    /// </summary>
    private const int LettersToSpare = 8;

    /// <summary>
    /// These pieces are pasted into a character class in Compare, where the regex engine resolves
    /// the escapes. They may hold only characters and ranges.
    /// </summary>
    private const string Latin = @"\u00C0-\u024F";
    private const string Signs = @"\u0020-\u007E\u00A0\u00A1\u00BF\u00AB\u00BB\u00D7\u2013\u2014\u2019\u2212";
    private const string FullWidthSigns = @"\u3000-\u303F\uFF01-\uFF5E";

    public static readonly string[] EnglishOnlyAreas = ["Developer tools", "Terms that no screen shows"];

    /// <summary>
    /// A language without an entry falls back to Latin. An entry replaces Latin unless it includes
    /// it, so é is foreign to Russian but not to Vietnamese. Plain A to Z belongs to Signs and is
    /// allowed everywhere.
    /// </summary>
    private static readonly Dictionary<LanguageCode, string> Letters = new()
    {
        [LanguageCode.RU] = @"\u0400-\u045F",
        [LanguageCode.TH] = @"\u0E00-\u0E7F\u200B",
        [LanguageCode.VI] = Latin + @"\u1EA0-\u1EF9",
        [LanguageCode.KO] = @"\uAC00-\uD7A3",
        [LanguageCode.JA] = FullWidthSigns + @"\u3040-\u30FF\u4E00-\u9FFF",
        [LanguageCode.ZH] = FullWidthSigns + @"\u4E00-\u9FFF",
    };

    /// <summary>
    /// Keys are either the key of a line or the name of an area.
    /// </summary>
    private Dictionary<string, int> limits = [];

    public sealed record Line(string Area, string Key, string Text);

    /// <summary>The lines of a language's file as they are written.</summary>
    public static List<Line> Read(LanguageCode code)
    {
        using var file = JsonDocument.Parse(ReadFile($"{code}".ToLowerInvariant()));
        return
        [
            .. from area in file.RootElement.EnumerateObject()
            from line in area.Value.EnumerateObject()
            select new Line(area.Name, line.Name, line.Value.GetString()!),
        ];
    }

    public void Run(ContentCheck check)
    {
        limits = Json.Read<Dictionary<string, int>>(ReadFile("limits"))!;
        var english = Read(LanguageCode.EN);
        // English is compared with itself too, which finds its doubled keys, stray blanks and
        // foreign letters. DistinctBy keeps the first of doubled keys, as ToDictionary would throw
        // on the second.
        foreach (var code in Enum.GetValues<LanguageCode>())
            Compare(check, code, english.DistinctBy(line => line.Key).ToDictionary(line => line.Key));
    }

    private void Compare(ContentCheck check, LanguageCode code, Dictionary<string, Line> english)
    {
        var stray = new Regex($"[^{Signs}{Letters.GetValueOrDefault(code, Latin)}]");
        var seen = new HashSet<string>();
        foreach (var line in Read(code))
        {
            // A repeated line is noted and still goes through the tests below.
            if (!seen.Add(line.Key))
                Note("is written twice");
            if (line.Text.Trim() != line.Text || line.Text == "")
                Note("is empty or has blanks around it");
            if (stray.Match(line.Text) is { Success: true } letter)
                Note($"holds U+{(int)letter.Value[0]:X4}, which is foreign to the language");
            // At most one fault of this chain is noted for a line, so a text with wrong marks is
            // not measured until they are right.
            if (!english.TryGetValue(line.Key, out var original))
                Note("has no English text");
            else if (original.Area != line.Area)
                Note($"stands under {original.Area} in English");
            else if (MarksOf(line.Text) != MarksOf(original.Text))
                Note($"needs {MarksOf(original.Text)} but has {MarksOf(line.Text)}");
            else if (Width(line.Text) > LimitOf(original))
                Note($"is {Width(line.Text)} letters long, with room for {LimitOf(original)}");

            void Note(string what) => check.AddFault($"Texts/{code}", line.Key, $"{what}: {line.Text}");
        }
        foreach (var line in english.Values.Where(line => !seen.Contains(line.Key) && !EnglishOnlyAreas.Contains(line.Area)))
            check.AddFault($"Texts/{code}", line.Key, "is not translated");
    }

    public static string ReadFile(string name) =>
        File.ReadAllText(
            Resources.File($"Texts/{name}", ".json") ?? throw new FileNotFoundException($"There is no file Texts/{name}.json")
        );

    /// <summary>
    /// Marks are sorted, so a translation may move them: "{0} of {1}" and "{1}: {0}" both give "{0}
    /// {1}". Leaving one out or repeating it makes a difference.
    /// </summary>
    private static string MarksOf(string text) => string.Join(' ', Marks().Matches(text).Select(mark => mark.Value).Order());

    /// <summary>
    /// The line's own limit goes before its area's. Without either, an English width of 11 gives 16
    /// after integer division, plus 8, so 24.
    /// </summary>
    private int LimitOf(Line english) =>
        limits.TryGetValue(english.Key, out var limit) || limits.TryGetValue(english.Area, out limit)
            ? limit
            : Width(english.Text) * 3 / 2 + LettersToSpare;

    /// <summary>In Latin letters: Chinese, Japanese and Korean signs take the room of two, marks above and below take none.</summary>
    private static int Width(string text) =>
        Marks()
            .Replace(text, "00")
            .Sum(letter =>
                letter switch
                {
                    >= '\u3000' and < '\uFFE0' => 2,
                    _ when char.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format => 0,
                    _ => 1,
                }
            );

    /// <summary>
    /// Matches anything in braces or square brackets, and three hyphens. Width puts "00" in place
    /// of each match, so "{0} gold" measures 2 + 5 = 7 however long the name in the braces is.
    /// </summary>
    [GeneratedRegex(@"\{[^}]*\}|\[[^\]]*\]|---")]
    private static partial Regex Marks();
}
