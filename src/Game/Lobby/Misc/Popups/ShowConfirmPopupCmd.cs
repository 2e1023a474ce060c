/*
 * Opens a confirm popup, either the shared one or another template that the parameter's Path
 * names.
 */
namespace Vitrail.Lobby;

/// <summary>Asks the player a question.</summary>
public sealed class ShowConfirmPopupSignal : Signal<ShowConfirmPopupParameter>;

public sealed class ShowConfirmPopupCmd : AbsShowPopupCmd<ConfirmPopup, ShowConfirmPopupParameter>
{
    protected override string GetAssetPath() => parameter.Path ?? AssetPaths.CONFIRM_POPUP;

    protected override string GetInjectName() => parameter.Path ?? "";

    /// <summary>
    /// Without a Path the shared popup goes to UI_3; one with a Path goes to UI_2.
    /// </summary>
    protected override CameraGroup GetCamera() => parameter.Path == null ? CameraGroup.UI_3 : CameraGroup.UI_2;
}
