/*
 * Shows the title popup with an empty parameter; a null instance is skipped.
 */
namespace Vitrail.Shell;

public sealed class LoadTitleScenePopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<TitleSceneView>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.TITLE_SCENE_POPUP;
}
