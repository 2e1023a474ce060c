/*
 * Creates the rows from which the settings panels are put together. Each method passes Row a
 * SettingSwitch, which saves the choice under its key and then runs the effect, if there is one.
 * Sound, music and damage start on; the layout switches start off.
 */
namespace Vitrail.Lobby;

/// <summary>The switches of the settings, each with its preference, default and effect.</summary>
internal static class SettingRows
{
    /// <summary>
    /// The preference stores "on" but SoundManager expects "mute", hence the negation: switching
    /// off calls MuteSound(true).
    /// </summary>
    public static SceneObject Sound() =>
        Row("btn_sound", "SOUND", "speaker", new(PlayerPrefsX.SOUND_CONFIG, true, isOn => SoundManager.instance.MuteSound(!isOn)));

    public static SceneObject Music() =>
        Row("btn_music", "MUSIC", "music", new(PlayerPrefsX.MUSIC_CONFIG, true, isOn => SoundManager.instance.MuteMusic(!isOn)));

    /// <summary>
    /// Has no effect to run; the choice is only saved.
    /// </summary>
    public static SceneObject ShowDamage() => Row("btn_showDamage", "SHOW_DAMAGE", "swords", new(PlayerPrefsX.SHOW_DAMAGE, true));

    public static SceneObject BigButton() =>
        Row("btn_bigButton", "SETTING_BIG_BUTTON", "plus", LayoutSwitch(PlayerPrefsX.SETTING_BIG_BUTTON));

    public static SceneObject SwapDashJump() =>
        Row("btn_swap", "SETTING_SWAP_DASH_JUMP", "refresh", LayoutSwitch(PlayerPrefsX.SETTING_SWAP_DASH_JUMP));

    public static SceneObject TightLayout() =>
        Row("btn_tightLayout", "SETTING_TIGHT_LAYOUT", "minus", LayoutSwitch(PlayerPrefsX.SETTING_TIGHT_LAYOUT));

    /// <summary>
    /// Looks up the signal at the moment of the change, as a static class receives no injection.
    /// SettingSwitch has saved the value by then, so listeners can read the new one.
    /// </summary>
    private static SettingSwitch LayoutSwitch(string key) =>
        new(key, false, _ => GameContext.Latest.InjectionBinder.GetInstance<UpdateUserInputLayoutSignal>().Dispatch());

    private static SceneObject Row(string name, string text, string icon, SettingSwitch setting) =>
        Kit.Strip(
                $"row_{name}",
                Kit.Icon("sp_icon", icon, 32),
                Kit.Text("lb_name", text, TextLook.Strong).Grow(),
                Kit.Switch(name).With(setting)
            )
            .Height(50);
}
