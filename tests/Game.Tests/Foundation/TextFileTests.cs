using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Vitrail.Game.Tests;

/// <summary>Reads the texts of content/Texts as a proofreader would and names what is wrong: language, term, reason.</summary>
public class TextFileTests
{
    /// <summary>
    /// Without a limit of its own, a translation may be half as long again as the English text, and this many letters more.
    /// </summary>
    private const int LettersToSpare = 8;

    private const string Latin = @"\u00C0-\u024F";
    private const string Signs = @"\u0020-\u007E\u00A0\u00A1\u00BF\u00AB\u00BB\u00D7\u2013\u2014\u2019\u2212";
    private const string FullWidthSigns = @"\u3000-\u303F\uFF01-\uFF5E";

    private static readonly string[] EnglishOnlyAreas = ["Developer tools", "Terms that no screen shows"];
    private static readonly string Folder = Path.Combine(GameFolders.FindContent(), "Texts");
    private static readonly Regex Marks = new(@"\{[^}]*\}|\[[^\]]*\]|---");
    private static readonly Dictionary<string, int> Limits = Json.Read<Dictionary<string, int>>(
        File.ReadAllText(Path.Combine(Folder, "limits.json"))
    )!;

    private static readonly Dictionary<LanguageCode, string> Letters = new()
    {
        [LanguageCode.RU] = @"\u0400-\u045F",
        [LanguageCode.TH] = @"\u0E00-\u0E7F\u200B",
        [LanguageCode.VI] = Latin + @"\u1EA0-\u1EF9",
        [LanguageCode.KO] = @"\uAC00-\uD7A3",
        [LanguageCode.JA] = FullWidthSigns + @"\u3040-\u30FF\u4E00-\u9FFF",
        [LanguageCode.ZH] = FullWidthSigns + @"\u4E00-\u9FFF",
    };

    private sealed record Line(string Area, string Key, string Text);

    [Fact]
    public void Translations_fit_the_English_texts()
    {
        var english = Read(LanguageCode.EN).ToDictionary(line => line.Key);
        var problems = new List<string>();
        foreach (var code in Enum.GetValues<LanguageCode>())
        {
            var stray = new Regex($"[^{Signs}{Letters.GetValueOrDefault(code, Latin)}]");
            var seen = new HashSet<string>();
            foreach (var line in Read(code))
            {
                if (!seen.Add(line.Key))
                    Note("is written twice");
                if (line.Text.Trim() != line.Text || line.Text == "")
                    Note("is empty or has blanks around it");
                if (stray.Match(line.Text) is { Success: true } letter)
                    Note($"holds U+{(int)letter.Value[0]:X4}, which is foreign to the language");
                if (!english.TryGetValue(line.Key, out var original))
                    Note("has no English text");
                else if (original.Area != line.Area)
                    Note($"stands under {original.Area} in English");
                else if (MarksOf(line.Text) != MarksOf(original.Text))
                    Note($"needs {MarksOf(original.Text)} but has {MarksOf(line.Text)}");
                else if (Width(line.Text) > LimitOf(original))
                    Note($"is {Width(line.Text)} letters long, with room for {LimitOf(original)}");

                void Note(string what) => problems.Add($"{code} {line.Key} {what}: {line.Text}");
            }
            problems.AddRange(
                from line in english.Values
                where !seen.Contains(line.Key) && !EnglishOnlyAreas.Contains(line.Area)
                select $"{code} {line.Key} is not translated"
            );
        }
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void Everything_that_the_game_names_has_a_text()
    {
        var known = Read(LanguageCode.EN).Select(line => line.Key).ToHashSet();
        string[] heroes = ["", "CHAR2_", "CHAR3_", "CHAR4_", "CHAR5_"];
        string[] needed =
        [
            .. Enum.GetNames<ErrorCode>(),
            .. Enum.GetNames<GiftCodeOperation.ErrorCode>().Except(["SUCCESS"]),
            .. Upper<Rarity>(),
            .. Upper<Difficulty>(),
            .. Upper<EquipmentType>(),
            .. Upper<ArenaRankName>(),
            .. Enum.GetValues<StatType>().Except([StatType.Invalid, StatType.PlayingTime]).Select(stat => $"STAT_{stat}"),
            .. Upper<BuffType>().SelectMany(buff => new[] { $"BUFF_{buff}_NAME", $"BUFF_{buff}_DESC" }),
            .. Upper<AchievementTabType>().Select(tab => $"ACHIEVEMENT_TAB_{tab}"),
            .. Upper<ShopCardPackType>().Select(pack => $"ARCANA_{pack}"),
            .. from hero in heroes
            from style in Enumerable.Range(1, 3)
            from skill in Enumerable.Range(1, 4)
            from part in new[] { "NAME", "DESC" }
            select $"{hero}ACTIVE_SKILL{skill}_STYLE{style}_{part}",
            .. Enumerable.Range(1, 7).Select(tip => $"LOADING_TIP_{tip}"),
        ];
        Assert.Empty(needed.Except(known));
    }

    [Fact]
    public void Every_term_has_a_text() =>
        WithContent(() =>
        {
            var terms = typeof(LocalizationText).GetProperties(BindingFlags.Public | BindingFlags.Static);
            string[] sameAsTheirName = [nameof(LocalizationText.COMPLETE), nameof(LocalizationText.UPDATE), nameof(LocalizationText.NEW)];
            Assert.Empty(terms.Where(term => (string?)term.GetValue(null) == term.Name).Select(term => term.Name).Except(sameAsTheirName));
        });

    [Fact]
    public void The_fonts_hold_every_character() =>
        WithContent(() =>
            Assert.Empty(
                from code in Enum.GetValues<LanguageCode>()
                from letter in Read(code).SelectMany(line => line.Text).Distinct()
                where char.GetUnicodeCategory(letter) != UnicodeCategory.Format
                where !Enum.GetValues<FontWeight>().All(weight => Fonts.CanDraw(letter, weight))
                select $"{code} U+{(int)letter:X4}"
            )
        );

    private static void WithContent(Action test)
    {
        var data = Directory.CreateTempSubdirectory("vitrail");
        using (
            EngineRun.Start(
                new()
                {
                    ContentFolder = GameFolders.FindContent(),
                    DataFolder = data.FullName,
                    LogToConsole = false,
                }
            )
        )
            test();
        data.Delete(recursive: true);
    }

    private static IEnumerable<string> Upper<T>()
        where T : struct, Enum => Enum.GetNames<T>().Select(name => name.ToUpperInvariant());

    private static List<Line> Read(LanguageCode code)
    {
        using var file = JsonDocument.Parse(File.ReadAllText(Path.Combine(Folder, $"{code.ToString().ToLowerInvariant()}.json")));
        return
        [
            .. from area in file.RootElement.EnumerateObject()
            from line in area.Value.EnumerateObject()
            select new Line(area.Name, line.Name, line.Value.GetString()!),
        ];
    }

    private static string MarksOf(string text) => string.Join(' ', Marks.Matches(text).Select(mark => mark.Value).Order());

    private static int LimitOf(Line english) =>
        Limits.TryGetValue(english.Key, out var limit) || Limits.TryGetValue(english.Area, out limit)
            ? limit
            : Width(english.Text) * 3 / 2 + LettersToSpare;

    /// <summary>In Latin letters: Chinese, Japanese and Korean signs take the room of two, marks above and below take none.</summary>
    private static int Width(string text) =>
        Marks
            .Replace(text, "00")
            .Sum(letter =>
                letter switch
                {
                    >= '\u3000' and < '\uFFE0' => 2,
                    _ when char.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format => 0,
                    _ => 1,
                }
            );
}
