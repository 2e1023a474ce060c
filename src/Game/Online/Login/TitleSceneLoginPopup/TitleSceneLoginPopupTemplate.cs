/*
 * Builds the title scene's account popup around the tree that UserDataTabDetailInfo supplies.
 */
namespace Vitrail.Online;

[Template(AssetPaths.TITLE_LOGIN_POPUP)]
internal sealed class TitleSceneLoginPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup("TitleSceneLoginPopup", "ACCOUNT", UserDataTabDetailInfo.Build().Width(640)).With(new TitleSceneLoginPopup());
}
