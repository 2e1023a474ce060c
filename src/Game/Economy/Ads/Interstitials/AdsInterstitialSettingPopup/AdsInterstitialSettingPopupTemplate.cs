/*
 * Lays out the developer popup for interstitial settings. Names such as "threshold" must equal the
 * child fields of AdsInterstitialSettingPopup, which finds its controls by them. The two texts
 * without a term are filled by the popup.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.ADS_INTER_SETTING_POPUP)]
internal sealed class AdsInterstitialSettingPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "AdsInterstitialSettingPopup",
                "DEV_INTERSTITIALS",
                Kit.Column(Kit.Text("allIap"), Kit.Text("lb_trackingTimeFromLastShowAds")),
                Kit.CheckBox("useRemoteSetting", "DEV_USE_REMOTE_SETTINGS"),
                Kit.CheckBox("enableAds", "DEV_SHOW_INTERSTITIALS"),
                Input("threshold", "DEV_VIP_THRESHOLD"),
                Input("timeCountdown", "DEV_INTERSTITIAL_GAP"),
                Kit.Row(
                    Kit.CheckBox("userPaid1", "DEV_VIP_SHOWN", group: Toggle.Siblings),
                    Kit.CheckBox("userPaid2", "DEV_VIP_SPARED", group: Toggle.Siblings)
                ),
                Kit.Button("btn_save", "BTN_SAVE")
            )
            .With(new AdsInterstitialSettingPopup());

    /// <summary>
    /// The name goes to the input and not to the row, because the popup binds the input itself;
    /// "lb_name" may repeat since nothing binds it.
    /// </summary>
    private static SceneObject Input(string name, string text) =>
        Kit.Row(Kit.Text("lb_name", text).Grow(), Kit.TextInput(name, width: 140, limit: 6));
}
