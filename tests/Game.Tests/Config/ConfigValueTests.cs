/*
 * Checks two small value types used by the tables: the version that decides on a replacement, and
 * the per-hero values that fall back when a character has none.
 */
namespace Vitrail.Game.Tests;

public class ConfigValueTests : ConfigTest
{
    /// <summary>
    /// Only 1.6 over 1.5 is taken. A higher major number is blocked, and 0.9 against 1.0 shows that
    /// the major part is compared before the minor one.
    /// </summary>
    [Theory]
    [InlineData("2.0", "1.5", CompareResult.Block)]
    [InlineData("1.6", "1.5", CompareResult.DownloadContinue)]
    [InlineData("1.5", "1.5", CompareResult.None)]
    [InlineData("0.9", "1.0", CompareResult.None)]
    public void Only_a_higher_minor_version_replaces_a_table(string incoming, string current, CompareResult expected) =>
        Assert.Equal(expected, ConfigVersion.CompareTo(Version(incoming), Version(current)));

    [Fact]
    public void Each_hero_has_a_value_and_other_groups_a_fallback()
    {
        var texts = Json.Read<ConfigWithCharacter>("""{ "character11": "a", "character31": "c" }""")!;

        // Character 3_2 is served by the value of character31, but 1_2 below does not borrow that
        // of character11: it gets the fallback and a line in Problems.
        Assert.Equal(("a", "c"), (texts.GetInfo(new(1, 1)), texts.GetInfo(new(3, 2))));
        Assert.Equal(
            ("null", -1, false),
            (texts.GetInfo(new(1, 2)), new ConfigWithCharacterInt().GetInfo(new(6, 1)), new ConfigWithCharacterBool().GetInfo(new(6, 1)))
        );
        Assert.Equal("Not found config for character :1 2", Problems[0]);
    }

    private static ConfigVersion Version(string text) =>
        Json.Read<ConfigVersion>($$"""{ "bigId": {{text.Split('.')[0]}}, "mainId": {{text.Split('.')[1]}} }""")!;
}
