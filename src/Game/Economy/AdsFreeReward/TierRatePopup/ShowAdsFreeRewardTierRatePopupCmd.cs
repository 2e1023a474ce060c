/*
 * Opens the popup of tier chances, with an empty parameter since the popup takes its first level
 * from the hero's data.
 */
namespace Vitrail.Economy;

public sealed class ShowAdsFreeRewardTierRatePopupSignal : Signal;

public sealed class ShowAdsFreeRewardTierRatePopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<AdsFreeRewardTierRatePopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.ADS_FREE_REWARD_TIER_RATE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
