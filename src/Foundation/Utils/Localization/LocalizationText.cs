using System.Runtime.CompilerServices;

namespace Vitrail.Foundation;

/// <summary>The words of the interface in the current language, looked up again at every call.</summary>
public static partial class LocalizationText
{
    /// <summary>
    /// The text of a term. An unknown key is returned as it is, or as an empty string if the caller only checks for existence.
    /// </summary>
    public static string GetString(string localizeKey, bool returnKeyIfEmpty = true) =>
        GetStringOverrideLanguage(localizeKey, returnKeyIfEmpty, Localization.Language);

    /// <summary>The same in a language given by its English name.</summary>
    public static string GetStringOverrideLanguage(string localizeKey, bool returnKeyIfEmpty, string language)
    {
        if (Localization.Translate(localizeKey, language) is { } text)
            return text;
        if (!returnKeyIfEmpty)
            return "";
        TextKeys.ReportMissing(localizeKey);
        return localizeKey;
    }

    /// <summary>"Lv. 38", the same in all languages.</summary>
    public static string LevelText(string level) => $"Lv. {level}";

    public static string Localize(string value) => GetString(value);

    private static string Term([CallerMemberName] string key = "") => GetString(key);
}
