/*
 * Chooses separators for numbers by the current language. Current looks the language up at every
 * call, so a change applies to the next number formatted, while the three formats are built once
 * and shared. Languages not listed, and names that can't be parsed, get the English form.
 */
using System.Globalization;

namespace Vitrail.Foundation;

/// <summary>How a language separates thousands and decimals. Only for what players read; stored numbers are invariant.</summary>
public static class NumberForm
{
    /// <summary>
    /// Keeps a number such as 1 234,5 from being broken across two lines.
    /// </summary>
    private const string NoBreakSpace = "\u00a0";

    private static readonly NumberFormatInfo English = Make(",", "."),
        Continental = Make(".", ","),
        Spaced = Make(NoBreakSpace, ",");

    /// <summary>That of the chosen language.</summary>
    public static NumberFormatInfo Current =>
        LanguageCodeMethod.Parse(Localization.Language) switch
        {
            SystemLanguage.French or SystemLanguage.Russian => Spaced,
            SystemLanguage.German
            or SystemLanguage.Italian
            or SystemLanguage.Spanish
            or SystemLanguage.Portuguese
            or SystemLanguage.Indonesian
            or SystemLanguage.Vietnamese => Continental,
            _ => English,
        };

    /// <summary>
    /// Sets number and percent separators only; currency formatting keeps the defaults.
    /// </summary>
    private static NumberFormatInfo Make(string thousands, string decimals) =>
        new()
        {
            NumberGroupSeparator = thousands,
            PercentGroupSeparator = thousands,
            NumberDecimalSeparator = decimals,
            PercentDecimalSeparator = decimals,
        };
}
