/*
 * Opens the reward popup when its signal is dispatched, as MyRankView's reward button does;
 * without an instance, nothing happens.
 */
namespace Vitrail.Modes;

public sealed class ShowArenaRewardPopupSignal : Signal;

public sealed class ShowArenaRewardPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<ArenaRewardPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.ARENA_REWARD_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
