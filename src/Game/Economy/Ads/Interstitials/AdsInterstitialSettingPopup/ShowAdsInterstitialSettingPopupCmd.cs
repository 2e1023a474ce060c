/*
 * Opens the interstitial settings popup with an empty parameter, as it needs no input; without an
 * instance nothing happens.
 */
namespace Vitrail.Economy;

public sealed class ShowAdsInterSettingSignal : Signal;

public sealed class ShowAdsInterstitialSettingPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<AdsInterstitialSettingPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.ADS_INTER_SETTING_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
