/*
 * Checks how texts are looked up, how a language is chosen and how that choice is stored. The
 * constructor writes small text files for three languages, then the tests switch language and read
 * terms through LocalizationText. The language is shared static state, so a switch shows in the
 * next read of any term used here.
 */
namespace Vitrail.Game.Tests;

public class LocalizationTests : ContentRun
{
    private const string German = nameof(SystemLanguage.German);

    public LocalizationTests()
    {
        Write(
            "Texts/en.json",
            """{ "A": { "BACK": "Back", "YES": "Yes", "HEALING_SKILL1_NAME": "Warm Glass" }, "B": { "FLOOR": "Floor", "HUSH": "Hush" } }"""
        );
        // German lacks YES and FLOOR and has an empty HUSH, which gives one case each for falling
        // back and for a text that is empty on purpose. The French file breaks off in the middle.
        Write("Texts/de.json", """{ "A": { "BACK": "Zurück", "HEALING_SKILL1_NAME": "Warmes Glas" }, "B": { "HUSH": "" } }""");
        Write("Texts/fr.json", """{ "A": { "BACK": "Retour" """);
        // Run is read for its effect alone, after the files are in place.
        _ = Run;
    }

    /// <summary>
    /// An empty German text counts as found, so HUSH does not become "Hush". A key with the prefix
    /// CHAR3_ falls back to the key without it, and if that fails too the full key comes back.
    /// </summary>
    [Theory]
    [InlineData("BACK", "Zurück")]
    [InlineData("YES", "Yes")]
    [InlineData("HUSH", "")]
    [InlineData("No such term", "No such term")]
    [InlineData("CHAR3_HEALING_SKILL1_NAME", "Warmes Glas")]
    [InlineData("CHAR3_HEALING_SKILL9_NAME", "CHAR3_HEALING_SKILL9_NAME")]
    public void Finds_a_text_in_the_language_then_in_English(string key, string text)
    {
        LanguageCodeMethod.SelectLanguage(LanguageCode.DE);
        Assert.Equal(text, LocalizationText.Localize(key));
        // A text equal to its key marks a term that was not found, for which this call gives ""
        // instead.
        Assert.Equal(text == key ? "" : text, LocalizationText.GetString(key, returnKeyIfEmpty: false));
    }

    [Fact]
    public void Terms_follow_the_language_at_once()
    {
        // COMPLETE is in none of the files and so reads as its own key.
        Assert.Equal(("Back", "Floor", "COMPLETE"), (LocalizationText.BACK, LocalizationText.BLOODTOWER_FLOOR, LocalizationText.COMPLETE));
        LanguageCodeMethod.SelectLanguage(LanguageCode.DE);
        Assert.Equal(
            ("Zurück", "Floor", "COMPLETE"),
            (LocalizationText.BACK, LocalizationText.BLOODTOWER_FLOOR, LocalizationText.COMPLETE)
        );
        // The override reads one text in English and leaves the chosen language alone.
        Assert.Equal("Back", LocalizationText.GetStringOverrideLanguage("BACK", true, "English"));
        Assert.Equal(German, Localization.Language);
    }

    [Fact]
    public void A_broken_file_leaves_the_game_in_English()
    {
        LanguageCodeMethod.SelectLanguage(LanguageCode.FR);
        Assert.Equal("Back", LocalizationText.BACK);
        Assert.Contains("FR", Assert.Single(Problems));
    }

    [Theory]
    [InlineData(LanguageCode.PTBR, "Portuguese")]
    [InlineData(LanguageCode.ZH, "Chinese")]
    [InlineData((LanguageCode)13, "English")]
    public void The_choice_is_kept_by_name(LanguageCode code, string name)
    {
        LanguageCodeMethod.SelectLanguage(code);
        Assert.Equal((name, name), (Localization.Language, Preferences.GetText(LanguageCodeMethod.LANGUAGES_CODE)));
    }

    /// <summary>
    /// Only the simplified script maps to ZH; zh_TW gets English, as do unsupported and neutral
    /// locales.
    /// </summary>
    [Theory]
    [InlineData("pt_BR.UTF-8", LanguageCode.PTBR)]
    [InlineData("zh-Hans-CN", LanguageCode.ZH)]
    [InlineData("zh_TW.UTF-8", LanguageCode.EN)]
    [InlineData("pl_PL", LanguageCode.EN)]
    [InlineData("C.UTF-8", LanguageCode.EN)]
    public void The_device_language_is_used_if_it_is_supported(string locale, LanguageCode code) =>
        Assert.Equal(code, LanguageCodeMethod.HandleLanguage(DeviceLanguage.FromLocale(locale)));
}
