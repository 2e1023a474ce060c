/*
 * Shows the top mask in camera group UI_5 with an empty parameter, and does nothing when there is
 * no instance.
 */
namespace Vitrail.Lobby;

public sealed class ShowTopMaskPopupSignal : Signal;

public sealed class ShowTopMaskPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<TopMaskPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.TOP_MASK_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_5;
}
