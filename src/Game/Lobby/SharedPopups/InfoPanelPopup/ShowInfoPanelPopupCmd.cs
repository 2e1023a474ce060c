/*
 * Defines a request for a plain text tooltip, with the clicked object and the text, and the
 * command that supplies its asset path and camera group.
 */
namespace Vitrail.Lobby;

public sealed class ShowInfoPanelPopupSignal : Signal<ShowInfoPanelPopupParameter>;

public sealed class ShowInfoPanelPopupParameter(SceneObject objectClick, string text) : AbsShowPopupParameter
{
    public SceneObject ObjectClick { get; } = objectClick;
    /// <summary>
    /// Shown unchanged, so it must already be localized.
    /// </summary>
    public string text { get; } = text;
}

public sealed class ShowInfoPanelPopupCmd : AbsShowPopupCmd<InfoPanelPopup, ShowInfoPanelPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.INFO_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
