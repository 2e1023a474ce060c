/*
 * Turns the operating system's locale name into one of the game's languages. Windows is asked for
 * its display language, other systems for the first environment variable that is filled in. Both
 * names go through the same parser, and a failed lookup gives an empty name, which ends as
 * English.
 */
using System.Runtime.InteropServices;

namespace Vitrail.Engine;

/// <summary>The device's language. The runtime cannot supply it, because the game uses the invariant culture.</summary>
public static class DeviceLanguage
{
    private const int MaxLocaleNameLength = 85;
    private static readonly string[] Variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    public static SystemLanguage Read() => FromLocale(OperatingSystem.IsWindows() ? WindowsLocale() : UnixLocale());

    /// <summary>Reads names such as "pt_BR.UTF-8", "zh-Hant-TW" or "C". Unknown names count as English.</summary>
    public static SystemLanguage FromLocale(string locale)
    {
        // Cuts off encoding and modifier first: "pt_BR.UTF-8" becomes "pt_BR", then "pt" and "BR".
        // An empty name still yields one empty part, so parts[0] exists.
        var parts = locale.Split('.', '@')[0].Split('_', '-');
        return parts[0].ToLowerInvariant() switch
        {
            "zh" => parts.Any(part => part.ToLowerInvariant() is "hant" or "tw" or "hk" or "mo")
                ? SystemLanguage.ChineseTraditional
                : SystemLanguage.Chinese,
            "fr" => SystemLanguage.French,
            "de" => SystemLanguage.German,
            "id" => SystemLanguage.Indonesian,
            "it" => SystemLanguage.Italian,
            "ja" => SystemLanguage.Japanese,
            "ko" => SystemLanguage.Korean,
            "pt" => SystemLanguage.Portuguese,
            "ru" => SystemLanguage.Russian,
            "es" => SystemLanguage.Spanish,
            "th" => SystemLanguage.Thai,
            "vi" => SystemLanguage.Vietnamese,
            _ => SystemLanguage.English,
        };
    }

    /// <summary>
    /// The order of the array is the precedence; a variable set to an empty string counts as unset.
    /// </summary>
    private static string UnixLocale() =>
        Variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value)) ?? "";

    /// <summary>Of the display, not of dates and numbers.</summary>
    private static string WindowsLocale()
    {
        var name = new char[MaxLocaleNameLength];
        var length = LCIDToLocaleName(GetUserDefaultUILanguage(), name, name.Length, 0);
        // The length includes the closing null: "fr-FR" returns 6 and 5 characters are kept. On
        // failure it is 0, which gives an empty name.
        return new string(name, 0, Math.Max(0, length - 1));
    }

    [DllImport("kernel32.dll")]
    private static extern ushort GetUserDefaultUILanguage();

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode)]
    private static extern int LCIDToLocaleName(uint language, [Out] char[] name, int length, uint flags);
}
