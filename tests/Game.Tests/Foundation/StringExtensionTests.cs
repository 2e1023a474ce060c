/*
 * Checks how texts become enum values, numbers, word lists and rows of sheets, with the inputs
 * that must fail. The sheet test uses the private types Row and OnlyFirst to see which properties
 * are filled and which rows are kept.
 */
namespace Vitrail.Game.Tests;

public class StringExtensionTests
{
    [Fact]
    public void Names_are_parsed_exactly_and_per_enumeration()
    {
        // The second pass must give the same answers and errors as the first, even if results are
        // remembered in between.
        for (var time = 0; time < 2; time++)
        {
            Assert.Equal((Rarity.Rare, Rarity.Rare), ("Rare".ToRarity(), "4".ToRarity()));
            // The same name has different numbers in the two enumerations, so a result must not be
            // shared between them.
            Assert.Equal((1, 0), ((int)"Atk".ToEquipmentEssenceType(), (int)"Atk".ToEssenceRewardType()));
            foreach (var wrong in new[] { "rare", "", null! })
                Assert.ThrowsAny<ArgumentException>(() => wrong.ToRarity());
        }
        Assert.Equal(new(EquipmentType.Wing, 10), "Wing=10".ToEquipmentTypeRate());
        // Without "=" there is no second part to read.
        Assert.Throws<IndexOutOfRangeException>(() => "Wing".ToEquipmentTypeRate());
    }

    [Fact]
    public void Texts_are_taken_apart()
    {
        Assert.Equal([1, 2, 3], "1, 2 ,3".SplitToIntArray(','));
        // Spaces around a number are accepted, an empty part is not.
        Assert.Throws<FormatException>(() => "1,,2".SplitToIntArray(','));
        Assert.Equal(["Dash", "Attack", "Skill"], "DashAttackSkill".SplitOnCapitalLetters());
        Assert.Equal(["Atk", "10", "Def", "5"], "Atk10Def5".SplitOnDigitOrLetter());
        Assert.Equal(["abc"], "abc".SplitOnDigitOrLetter());
        Assert.Empty("".SplitOnDigitOrLetter());
        // Each word is lowered after its first character, double spaces stay, and a leading digit
        // uses up the first place: 2ND becomes 2nd.
        Assert.Equal("Heavy  Strike 2nd", "heavy  STRIKE 2ND".ToFirstLetterUpcase());
        // Occurrences are counted from 1: the second underscore is at index 3, and a missing third
        // gives -1.
        Assert.Equal((3, -1), ("a_b_c".GetNthIndex('_', 2), "a_b_c".GetNthIndex('_', 3)));
    }

    [Fact]
    public void Rows_of_sheets_fill_hidden_properties_and_keep_their_order()
    {
        const string text =
            """{ "Slot": { "x": 1 }, "Items": { "9": { "id": 9, "name": "b", "other": 1, "Shown": 5 }, "1": { "id": 1, "name": "a" } } }""";

        // Slot does not hold rows, so it is named as a sheet to skip.
        var sheets = text.MapSheetToDictionary<Row>(["Slot"]);

        Assert.Equal(["Items"], sheets.Keys);
        // The private id and name are filled, the public Shown stays 0 despite its 5 in the text,
        // and "other" is ignored. Row 9 stays ahead of row 1.
        Assert.Equal([(9, "b", 0), (1, "a", 0)], sheets["Items"].Select(row => row.All));
        Assert.Equal([1], text.MapSheetToDictionary<Row>(["Slot"], new OnlyFirst())["Items"].Select(row => row.All.Item1));
        // A number written as a text is not converted but fails.
        Assert.ThrowsAny<Exception>(() => """{ "Items": { "1": { "id": "1" } } }""".MapSheetToDictionary<Row>([]));
    }

    private sealed class Row
    {
        private int id { get; set; }
        private string name { get; set; }
        public int Shown { get; set; }

        /// <summary>
        /// Lets the tests read the two private properties.
        /// </summary>
        public (int, string, int) All => (id, name, Shown);
    }

    private sealed class OnlyFirst : StringExtension.IItemValidator
    {
        public bool IsValid<T>(T item) => item is Row { All.Item1: 1 };
    }
}
