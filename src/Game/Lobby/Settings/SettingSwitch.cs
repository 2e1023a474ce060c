namespace Vitrail.Lobby;

/// <summary>Lets a toggle show and change a setting that outlives the run.</summary>
/// <param name="key">The preference.</param>
/// <param name="isOnAtFirst">How it stands before the player has chosen.</param>
/// <param name="changed">What else a change does.</param>
public sealed class SettingSwitch(string key, bool isOnAtFirst, Action<bool>? changed = null) : Component
{
    protected override void OnCreated() => Owner.GetOrAdd<Toggle>().Changed += Change;

    protected override void OnActivated() => Owner.GetOrAdd<Toggle>().Start(PlayerPrefsX.GetBool(key, isOnAtFirst));

    private void Change(bool isOn)
    {
        PlayerPrefsX.SetBool(key, isOn);
        changed?.Invoke(isOn);
    }
}

/// <summary>The rows of the settings.</summary>
internal static class SettingRows
{
    public static SceneObject Sound() =>
        Row("btn_sound", "SOUND", "speaker", new(PlayerPrefsX.SOUND_CONFIG, true, isOn => SoundManager.instance.MuteSound(!isOn)));

    public static SceneObject Music() =>
        Row("btn_music", "MUSIC", "music", new(PlayerPrefsX.MUSIC_CONFIG, true, isOn => SoundManager.instance.MuteMusic(!isOn)));

    private static SceneObject Row(string name, string term, string icon, SettingSwitch setting)
    {
        const int width = 330,
            height = 50;
        return Kit.Row($"row_{name}", width, height)
            .With(
                Kit.Icon("sp_icon", icon, 32).At(30 - width / 2, 0),
                Kit.Text("lb_name", "", TextLook.Strong, width - 150, pivot: Pivot.Left).At(58 - width / 2, 0).Localized(term),
                Kit.Switch(name).With(setting).At(width / 2 - 50, 0)
            );
    }
}
