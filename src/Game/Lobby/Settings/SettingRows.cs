namespace Vitrail.Lobby;

/// <summary>The rows of the settings.</summary>
internal static class SettingRows
{
    public static SceneObject Sound() =>
        Row("btn_sound", "SOUND", "speaker", new(PlayerPrefsX.SOUND_CONFIG, true, isOn => SoundManager.instance.MuteSound(!isOn)));

    public static SceneObject Music() =>
        Row("btn_music", "MUSIC", "music", new(PlayerPrefsX.MUSIC_CONFIG, true, isOn => SoundManager.instance.MuteMusic(!isOn)));

    private static SceneObject Row(string name, string text, string icon, SettingSwitch setting) =>
        Kit.Strip(
                $"row_{name}",
                Kit.Icon("sp_icon", icon, 32),
                Kit.Text("lb_name", text, TextLook.Strong).Grow(),
                Kit.Switch(name).With(setting)
            )
            .Height(50);
}
