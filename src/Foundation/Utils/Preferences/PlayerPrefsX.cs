namespace Vitrail.Foundation;

/// <summary>
/// Settings and counters of this device, outside the save file. Setters return whether the value was stored; getters return the caller's
/// default for a missing key.
/// </summary>
public static partial class PlayerPrefsX
{
    public static bool HasKey(string key) => Preferences.Has(key);

    public static bool SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static bool GetBool(string key, bool defaultValue = false) => HasKey(key) ? GetInt(key) == 1 : defaultValue;

    public static bool SetInt(string key, int value) => Kept(() => Preferences.Set(key, value));

    public static int GetInt(string key, int defaultValue = 0) => Preferences.GetInt(key, defaultValue);

    public static bool SetFloat(string key, float value) => Kept(() => Preferences.Set(key, value));

    public static float GetFloat(string key, float defaultValue = 0) => Preferences.GetFloat(key, defaultValue);

    public static bool SetString(string key, string value) => Kept(() => Preferences.Set(key, value));

    public static string GetString(string key, string defaultValue = "") => Preferences.GetText(key, defaultValue);

    /// <summary>Whether a setting stays when another player takes over: language, sound, screen and keys.</summary>
    public static bool IsOfDevice(string key) =>
        key is LanguageCodeMethod.LANGUAGES_CODE or MUSIC_CONFIG or SOUND_CONFIG or FPS_CONFIG or Screen.FullScreenSetting
        || key.StartsWith(Controls.SettingPrefix, StringComparison.Ordinal);

    private static bool Kept(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }
}
