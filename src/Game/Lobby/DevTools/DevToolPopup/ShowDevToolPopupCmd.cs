namespace Vitrail.Lobby;

/// <summary>Ignored outside <see cref="DeveloperMode"/>.</summary>
public sealed class ShowDevToolPopupSignal : Signal;

/// <summary>A developer has chosen a colour for the lobby. Its background does not react.</summary>
public sealed class ChangeBgMainMenuDevSignal : Signal<bool, DevToolColor>;

public sealed class ShowDevToolPopupCmd : AbsShowPopupCmd
{
    public override void Execute()
    {
        if (DeveloperMode.IsOn)
            GetInstance<DevToolPopup>()?.ShowPopup(new EmptyShowPopupParameter());
    }

    protected override string GetAssetPath() => AssetPaths.DEV_TOOL_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
