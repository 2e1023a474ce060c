/*
 * Shows the gift-code popup on the UI_2 camera with an empty parameter, and does nothing if no
 * instance of it is found.
 */
namespace Vitrail.Online;

public sealed class ShowGiftCodePopupSignal : Signal;

public sealed class ShowGiftCodePopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<GiftCodePopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.GIFT_CODE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
