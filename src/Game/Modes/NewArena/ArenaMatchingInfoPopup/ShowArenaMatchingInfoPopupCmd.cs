/*
 * Opens the versus popup from its asset path on the UI_2 camera; if GetInstance yields null,
 * Execute does nothing.
 */
namespace Vitrail.Modes;

public sealed class ShowArenaMatchingInfoPopupSignal : Signal;

public sealed class ShowArenaMatchingInfoPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<ArenaMatchingInfoPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.ARENA_INFO_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
