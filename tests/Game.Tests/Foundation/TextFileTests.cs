/*
 * Checks that the game has the texts it looks up and glyphs to draw them. The tests pass their
 * bodies to WithContent, which runs them inside an engine started on the real content folder with
 * a throwaway data folder. They gather offenders into a sequence and assert that it is empty, so a
 * failure names the missing keys, terms or letters.
 */
using System.Globalization;
using System.Reflection;
using Vitrail.ContentChecks;

namespace Vitrail.Game.Tests;

/// <summary>Whether all that needs a text has one, and the fonts can draw it. <see cref="TextCheck"/> compares the translations.</summary>
public class TextFileTests
{
    [Fact]
    public void Everything_that_the_game_names_has_a_text() =>
        WithContent(() =>
        {
            var known = TextCheck.Read(LanguageCode.EN).Select(line => line.Key).ToHashSet();
            // The empty prefix yields keys such as ACTIVE_SKILL1_STYLE3_NAME, the others
            // CHAR2_ACTIVE_SKILL1_STYLE3_NAME: 5 heroes × 3 styles × 4 skills × 2 parts = 120
            // keys.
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
            // One direction only: a key in the English table that nothing here needs does not fail
            // the test.
            Assert.Empty(needed.Except(known));
        });

    [Fact]
    public void Every_term_has_a_text() =>
        WithContent(() =>
        {
            var terms = typeof(LocalizationText).GetProperties(BindingFlags.Public | BindingFlags.Static);
            string[] sameAsTheirName = [nameof(LocalizationText.COMPLETE), nameof(LocalizationText.UPDATE), nameof(LocalizationText.NEW)];
            // A term whose value equals its property name counts as having no text, except for the
            // three listed.
            Assert.Empty(terms.Where(term => (string?)term.GetValue(null) == term.Name).Select(term => term.Name).Except(sameAsTheirName));
        });

    /// <summary>
    /// Invisible format characters are skipped; other letters must be drawable in all font weights,
    /// so one lacking weight is enough to report it.
    /// </summary>
    [Fact]
    public void The_fonts_hold_every_character() =>
        WithContent(() =>
            Assert.Empty(
                from code in Enum.GetValues<LanguageCode>()
                from letter in TextCheck.Read(code).SelectMany(line => line.Text).Distinct()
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
        // The engine is disposed at the end of the using block, before its data folder is deleted.
        data.Delete(recursive: true);
    }

    /// <summary>
    /// Invariant casing keeps the keys independent of the machine's culture.
    /// </summary>
    private static IEnumerable<string> Upper<T>()
        where T : struct, Enum => Enum.GetNames<T>().Select(name => name.ToUpperInvariant());
}
