namespace Vitrail.Foundation;

/// <summary>Maps device languages to game languages, and holds the player's choice.</summary>
public static class LanguageCodeMethod
{
    /// <summary>The preference that holds the English name of the chosen language.</summary>
    public const string LANGUAGES_CODE = "LanguageCode";

    private static readonly (LanguageCode Code, SystemLanguage Language)[] Offered =
    [
        (LanguageCode.EN, SystemLanguage.English),
        (LanguageCode.TH, SystemLanguage.Thai),
        (LanguageCode.KO, SystemLanguage.Korean),
        (LanguageCode.ZH, SystemLanguage.Chinese),
        (LanguageCode.DE, SystemLanguage.German),
        (LanguageCode.IT, SystemLanguage.Italian),
        (LanguageCode.JA, SystemLanguage.Japanese),
        (LanguageCode.PTBR, SystemLanguage.Portuguese),
        (LanguageCode.RU, SystemLanguage.Russian),
        (LanguageCode.ES, SystemLanguage.Spanish),
        (LanguageCode.FR, SystemLanguage.French),
        (LanguageCode.ID, SystemLanguage.Indonesian),
        (LanguageCode.VI, SystemLanguage.Vietnamese),
    ];

    /// <summary>Shows the game in this language, now and at later starts. Texts already on screen stay until they are set again.</summary>
    public static void SelectLanguage(LanguageCode languageCode)
    {
        Localization.Language = HandleLanguageCode(languageCode).ToString();
        Preferences.Set(LANGUAGES_CODE, Localization.Language);
    }

    public static SystemLanguage HandleLanguageCode(LanguageCode languageCode) =>
        Offered.FirstOrDefault(offer => offer.Code == languageCode, Offered[0]).Language;

    /// <summary>The game's language for a device; English when it isn't offered.</summary>
    public static LanguageCode HandleLanguage(SystemLanguage systemLanguage) =>
        Offered.FirstOrDefault(offer => offer.Language == systemLanguage, Offered[0]).Code;

    /// <summary>The language of a code such as "de"; null if the game does not offer it.</summary>
    public static SystemLanguage? FromCode(string code) =>
        Enum.TryParse<LanguageCode>(code, ignoreCase: true, out var parsed) && Offered.Any(offer => offer.Code == parsed)
            ? HandleLanguageCode(parsed)
            : null;

    /// <summary>Reads a stored name; English when it names no language.</summary>
    public static SystemLanguage Parse(string language) =>
        Enum.TryParse<SystemLanguage>(language, out var parsed) ? parsed : SystemLanguage.English;
}
