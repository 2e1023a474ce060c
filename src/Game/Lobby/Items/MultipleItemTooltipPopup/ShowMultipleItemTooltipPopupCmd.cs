namespace Vitrail.Lobby;

/// <summary>Several rewards in one tooltip.</summary>
/// <param name="Source">What the tooltip points at.</param>
/// <param name="DisableCollider">Pressing a reward opens no further tooltip.</param>
public sealed class ShowMultipleItemTooltipParameter(Transform Source, AbsRewardLogic[] RewardLogics, bool DisableCollider = true)
    : AbsShowPopupParameter
{
    public Transform Source { get; } = Source;
    public AbsRewardLogic[] RewardLogics { get; } = RewardLogics;
    public bool DisableCollider { get; } = DisableCollider;
}

public sealed class ShowMultipleItemTooltipPopupSignal : Signal<ShowMultipleItemTooltipParameter>;

public sealed class ShowMultipleItemTooltipPopupCmd : AbsShowPopupCmd<MultipleItemTooltipPopup, ShowMultipleItemTooltipParameter>
{
    protected override string GetAssetPath() => AssetPaths.MULTIPLE_ITEM_TOOLTIP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
