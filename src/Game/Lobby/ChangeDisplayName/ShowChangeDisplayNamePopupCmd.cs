/*
 * Opens the name popup on request. The signal carries a parameter that says whether a close button
 * is shown and who receives the name, and the command supplies the asset path and the camera
 * group.
 */
namespace Vitrail.Lobby;

public sealed class ShowChangeDisplayNamePopupSignal : Signal<ShowChangeDisplayNameParameter>;

/// <param name="allowHide">Shows the close button.</param>
/// <param name="onHide">Receives the chosen name.</param>
public sealed class ShowChangeDisplayNameParameter(bool allowHide, Action<string> onHide) : AbsShowPopupParameter
{
    public bool AllowHide { get; } = allowHide;
    public Action<string> OnHide { get; } = onHide;
}

public sealed class ShowChangeDisplayNamePopupCmd : AbsShowPopupCmd<ChangeDisplayNamePopup, ShowChangeDisplayNameParameter>
{
    /// <summary>
    /// The same constant marks ChangeDisplayNamePopupTemplate, which builds the popup for this
    /// path.
    /// </summary>
    protected override string GetAssetPath() => AssetPaths.CHANGE_DISPLAY_NAME_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
