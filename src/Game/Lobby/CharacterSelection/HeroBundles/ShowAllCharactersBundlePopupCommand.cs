/*
 * Shows the popup with all hero bundles on the UI_2 camera, and does nothing when GetInstance
 * yields null.
 */
namespace Vitrail.Lobby;

public sealed class ShowAllCharactersBundlePopupSignal : Signal;

public sealed class ShowAllCharactersBundlePopupCommand : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<AllCharactersBundlePopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.ALL_CHARACTERS_BUNDLE;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
