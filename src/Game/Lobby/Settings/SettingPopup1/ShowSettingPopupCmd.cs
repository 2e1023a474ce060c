/*
 * Opens SettingPopup1 in the UI_3 camera group whatever tab type the signal carries, and shows
 * nothing if no instance is obtained.
 */
namespace Vitrail.Lobby;

/// <summary>Opens the settings at the given page.</summary>
public sealed class ShowSettingPopupSignal : Signal<SettingPopupTabType>;

public sealed class ShowSettingPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<SettingPopup1>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.SETTING_POPUP + "1";

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
