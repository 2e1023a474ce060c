/*
 * Tests the settings popup and the screens for the display name and the developer's overrides, as
 * well as the recovery of transparency in a screenshot. The popup tests enter the lobby, open a
 * screen by its button or signal, press its controls by name and check the stored preference or
 * the hero. The screenshot test needs no screen, only bytes.
 */
namespace Vitrail.Game.Tests;

public sealed class SettingsTests : LobbyRun
{
    [Fact]
    public void Switches_take_effect_and_the_popup_reopens_on_the_account()
    {
        EnterLobby();
        OpenSettings();
        Press("tab_Game");
        foreach (var row in new[] { "btn_sound", "btn_music", "btn_showDamage" })
            Press(row);
        Assert.True(SoundManager.instance is { muteMusic: true, muteSfx: true });
        Assert.False(PlayerPrefsX.GetBool(PlayerPrefsX.SHOW_DAMAGE, true));

        Press("tab_Control");
        // Noted before the swap, because afterwards the dash button must stand exactly here.
        var jumpPlace = Scenes.Find("btn_jump")!.Transform.LocalPosition;
        Press("btn_swap");
        Assert.Equal(jumpPlace, Scenes.Find("btn_dash")!.Transform.LocalPosition);

        // Closed while the control tab is open, so reopening shows whether the popup returns to
        // the account instead of the last tab.
        Binder.GetInstance<HideSettingPopupSignal>().Dispatch();
        Assert.False(IsShown("SettingPopup"));
        OpenSettings();
        Assert.NotNull(Scenes.FindFirst<UserDataTabDetailInfo>());
        Assert.False(IsShown("controlTab"));
        AssertNoErrors();
    }

    [Fact]
    public void Display_name_is_trimmed_and_refused_when_short_or_marked_up()
    {
        EnterLobby();
        Binder.GetInstance<ShowChangeDisplayNamePopupSignal>().Dispatch(new(true, Binder.GetInstance<ChangeDisplayNameSignal>().Dispatch));
        Step(40);
        // The first name is trimmed to two letters and refused, the second is refused for its
        // markup, and both leave the old name. The third is accepted without its spaces.
        foreach (var (typed, expected) in new[] { (" ab ", "Davoziv"), ("[b]Ann", "Davoziv"), (" Ann ", "Ann") })
        {
            Scenes.FindFirst<TextInput>()!.Text = typed;
            Press("btn_confirm");
            Assert.Equal(expected, Hero.displayName);
        }
    }

    [Fact]
    public void Developer_panel_needs_developer_mode_and_refuses_a_bad_override()
    {
        EnterLobby();
        Binder.GetInstance<ShowDevToolPopupSignal>().Dispatch();
        Assert.False(IsShown("DevToolPopup"));

        DeveloperMode.IsOn = true;
        Binder.GetInstance<ShowDevToolPopupSignal>().Dispatch();
        Step(40);
        Press("btn_unlockTool");
        Press("btnAdd");
        Assert.True(FeatureUtils.IsUnlockFeature("4_20_Normal", Hero));

        Press("btnBack");
        Press("btn_overrideValue");
        Scenes.Find("hpView")!.GetInChildren<Toggle>()!.Value = true;
        // The word comes first, while nothing is stored yet, so a refused entry can be told from
        // an earlier valid one.
        foreach (var (typed, isStored) in new[] { ("many", false), ("250", true) })
        {
            Scenes.FindFirst<TextInput>()!.Text = typed;
            Press("btnSave");
            Assert.Equal(isStored, PlayerPrefsX.GetBool(PlayerPrefsX.OVERRIDE_HP_CONFIG));
        }

        Assert.Equal(250, PlayerPrefsX.GetInt(PlayerPrefsX.OVERRIDE_HP_CONFIG_VALUE));
    }

    [Fact]
    public void Transparent_capture_recovers_colour_and_alpha()
    {
        // Three RGBA pixels, drawn over black here and over white below. Alpha is 255 minus the
        // difference of the two: the third pixel has 255 - (255 - 51) = 51, and its red becomes 51
        // * 255 / 51 = 255. Equal pixels are opaque, and black against white is fully clear. The
        // result replaces the first array.
        byte[] overBlack = [10, 20, 30, 255, 0, 0, 0, 255, 51, 0, 0, 255];
        ScreenShotCapture.ExtractAlpha(overBlack, [10, 20, 30, 255, 255, 255, 255, 255, 255, 204, 204, 255]);
        Assert.Equal([10, 20, 30, 255, 0, 0, 0, 0, 255, 0, 0, 51], overBlack);
    }

    private void OpenSettings()
    {
        // Gives the lobby time to settle; the main screen must already be shown, or the lookup
        // below fails.
        Step(40);
        Interface.Press(Scenes.FindFirst<MainScenePopup>()!.Owner.FindDeepChild("btn_setting")!);
        StepUntilShown<SettingPopup>();
    }
}
