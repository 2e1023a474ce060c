/*
 * Opens the arena reward popup: a dispatched signal carries the reward type, the rank and a
 * callback, and the command supplies the asset path and camera group. The popup runs the callback
 * or hands it on when it closes.
 */
namespace Vitrail.Modes;

public sealed class ShowReceiveRewardArenaSignal : Signal<ReceiveRewardArenaParameter>;

/// <param name="rank">The tier that was reached, or the result of the previous season.</param>
public sealed class ReceiveRewardArenaParameter(ArenaRewardType type, ArenaRankData rank, Action onClose) : AbsShowPopupParameter
{
    public ArenaRewardType Type { get; } = type;

    public ArenaRankData Rank { get; } = rank;

    public Action onCloseRewardPopup { get; } = onClose;
}

public sealed class ShowReceiveRewardArenaCmd : AbsShowPopupCmd<ReceiveRewardArenaPopup, ReceiveRewardArenaParameter>
{
    protected override string GetAssetPath() => AssetPaths.ARENA_RECEIVED_REWARD_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
