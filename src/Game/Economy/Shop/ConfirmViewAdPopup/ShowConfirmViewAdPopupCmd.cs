namespace Vitrail.Economy;

public sealed class ShowConfirmViewAdPopupSignal : Signal<ShowConfirmViewAdParameter>;

/// <param name="received">What the video has just brought.</param>
/// <param name="next">Tomorrow's step of the ladder.</param>
/// <param name="max">Its last step.</param>
public sealed class ShowConfirmViewAdParameter(AbsRewardLogic received, ShopMappingData next, ShopMappingData max, Action onHide)
    : AbsShowPopupParameter
{
    public AbsRewardLogic received { get; } = received;
    public ShopMappingData next { get; } = next;
    public ShopMappingData max { get; } = max;
    public Action onHide { get; } = onHide;
}

public sealed class ShowConfirmViewAdPopupCmd : AbsShowPopupCmd<ConfirmViewAdPopup, ShowConfirmViewAdParameter>
{
    protected override string GetAssetPath() => AssetPaths.VIEW_AD_CONFIRM_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
