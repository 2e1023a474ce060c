/*
 * Opens the title scene's account popup on a signal without data; if GetInstance returns null,
 * nothing is shown.
 */
namespace Vitrail.Online;

public sealed class ShowTitleSceneLoginSignal : Signal;

public sealed class ShowTitleSceneLogginCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<TitleSceneLoginPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.TITLE_LOGIN_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
