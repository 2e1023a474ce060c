/*
 * Provides the signals that show and hide the black mask. The show signal carries a camera group,
 * which the command returns from GetCamera, so the caller chooses the layer; hiding needs no data.
 */
namespace Vitrail.Lobby;

/// <param name="cameraGroup">Where the mask is when it is made.</param>
public sealed class BlackMaskPopupParameter(CameraGroup cameraGroup) : AbsShowPopupParameter
{
    public CameraGroup cameraGroup { get; } = cameraGroup;
}

public sealed class ShowBlackMaskPopupSignal : Signal<BlackMaskPopupParameter>;

public sealed class HideBlackMaskPopupSignal : Signal;

public sealed class ShowBlackMaskPopupCmd : AbsShowPopupCmd<BlackMaskPopup, BlackMaskPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.BLACK_MASK_POPUP;

    protected override CameraGroup GetCamera() => parameter.cameraGroup;
}
