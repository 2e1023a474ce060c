/*
 * Carries a pressed icon and its gift to the tooltip popup. The command only supplies the asset
 * path and the camera group, UI_3, where the calendar itself uses UI_2.
 */
namespace Vitrail.Events;

public sealed class ShowDailyLoginRewardItemSignal : Signal<DailyLoginRewardItemParameter>;

/// <param name="source">The icon that was pressed.</param>
public sealed class DailyLoginRewardItemParameter(SceneObject source, DailyLoginGift gift) : AbsShowPopupParameter
{
    public SceneObject source { get; } = source;
    public DailyLoginGift gift { get; } = gift;
}

public sealed class ShowDailyLoginRewardItemCmd : AbsShowPopupCmd<DailyLoginTooltipPopup, DailyLoginRewardItemParameter>
{
    protected override string GetAssetPath() => AssetPaths.LOGIN_REWARD_ITEM_VIEW;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
