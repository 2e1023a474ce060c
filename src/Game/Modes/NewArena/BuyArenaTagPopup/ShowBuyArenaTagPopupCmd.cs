/*
 * Opens the ticket popup when its signal is dispatched, and does nothing if GetInstance returns
 * null.
 */
namespace Vitrail.Modes;

public sealed class ShowBuyArenaTagPopupSignal : Signal;

public sealed class ShowBuyArenaTagPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<BuyArenaTagPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.ARENA_BUY_TAG_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
