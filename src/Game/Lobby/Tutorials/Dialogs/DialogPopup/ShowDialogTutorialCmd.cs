namespace Vitrail.Lobby;

public sealed class ShowDialogTutorialSignal : Signal<ShowDialogTutorialParameter>;

/// <summary>Shows the next line of the open conversation.</summary>
public sealed class ShowStepDiaLogTutorialSignal : Signal<DialogPopupInfo>;

/// <param name="lines">The first one gives the size and the places of the portraits.</param>
public sealed class ShowDialogTutorialParameter(IReadOnlyList<DialogPopupInfo> lines) : AbsShowPopupParameter
{
    public IReadOnlyList<DialogPopupInfo> Lines => lines;
}

public sealed class ShowDialogTutorialCmd : AbsShowPopupCmd<DialogPopup, ShowDialogTutorialParameter>
{
    protected override string GetAssetPath() => AssetPaths.TUTORIAL_DIALOG;

    protected override CameraGroup GetCamera() => CameraGroup.UI_4;
}
