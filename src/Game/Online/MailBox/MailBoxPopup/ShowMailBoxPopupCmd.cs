/*
 * Opens the mailbox when ShowMailBoxPopupSignal is dispatched, and does nothing if GetInstance
 * yields no popup.
 */
namespace Vitrail.Online;

public sealed class ShowMailBoxPopupSignal : Signal;

public sealed class ShowDetailMailBoxSignal : Signal;

public sealed class ShowMailBoxPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<MailBoxTabDetailInfo>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.MAIL_BOX_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
