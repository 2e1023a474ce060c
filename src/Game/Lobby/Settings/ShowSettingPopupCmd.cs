namespace Vitrail.Lobby;

/// <summary><see cref="SettingPopupTabType.Account"/> opens the full settings, any other type the small popup of the title.</summary>
public sealed class ShowSettingPopupSignal : Signal<SettingPopupTabType>;

public sealed class ShowSettingPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private SettingPopupTabType SettingPopupTabType { get; set; }

    private bool IsFull => SettingPopupTabType == SettingPopupTabType.Account;

    public override void Execute()
    {
        AbsPopup? popup = IsFull ? GetInstance<SettingPopup>() : GetInstance<SettingPopup1>();
        popup?.ShowPopup(new EmptyShowPopupParameter());
    }

    protected override string GetAssetPath() => AssetPaths.SETTING_POPUP + (IsFull ? "" : "1");

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
