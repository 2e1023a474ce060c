/*
 * Asks for the login popup through a signal whose parameter carries the result callback; the
 * command supplies the asset path, the same one LoginPopupTemplate is registered under, and the
 * camera.
 */
namespace Vitrail.Online;

public sealed class ShowLoginPopupSignal : Signal<ShowLoginPopupParameter>;

/// <param name="onSuccess">Receives the result of every attempt, failed ones too.</param>
public sealed class ShowLoginPopupParameter(Action<LoginResult> onSuccess) : AbsShowPopupParameter
{
    public Action<LoginResult> OnSuccess { get; } = onSuccess;
}

public sealed class ShowLoginPopupCmd : AbsShowPopupCmd<LoginPopup, ShowLoginPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.LOGIN_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
