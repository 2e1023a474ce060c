/*
 * Opens the battle's developer popup on the UI_2 camera. The mode is checked in Execute, so a
 * sender such as DevToolKey can dispatch the signal without checking it.
 */
namespace Vitrail.Lobby;

/// <summary>Ignored outside <see cref="DeveloperMode"/>.</summary>
public sealed class ShowDevToolIngamePopupSignal : Signal;

public sealed class ShowDevToolIngamePopupCmd : AbsShowPopupCmd
{
    public override void Execute()
    {
        if (DeveloperMode.IsOn)
            GetInstance<DevToolIngamePopup>()?.ShowPopup(new EmptyShowPopupParameter());
    }

    protected override string GetAssetPath() => AssetPaths.DEV_TOOL_INGAME_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
