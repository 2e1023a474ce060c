/*
 * Asks for the first-link reward popup through a signal whose parameter carries an optional close
 * callback; the command names the asset path that SuggestFirstLoginPopupTemplate is registered
 * under, and the camera.
 */
namespace Vitrail.Online;

public sealed class ShowSuggestFirstLoginPopupSignal : Signal<ShowSuggestFirstLoginPopupParameter>;

/// <param name="onClose">Runs after the popup has hidden itself.</param>
public sealed class ShowSuggestFirstLoginPopupParameter(Action? onClose) : AbsShowPopupParameter
{
    public Action? OnClose { get; } = onClose;
}

public sealed class ShowSuggestFirstLoginPopupCmd : AbsShowPopupCmd<SuggestFirstLoginPopup, ShowSuggestFirstLoginPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.SUGGEST_FIRST_LOGIN_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
