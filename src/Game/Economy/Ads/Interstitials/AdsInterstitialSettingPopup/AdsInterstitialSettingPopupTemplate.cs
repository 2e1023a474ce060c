namespace Vitrail.Economy;

[Template(AssetPaths.ADS_INTER_SETTING_POPUP)]
internal sealed class AdsInterstitialSettingPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "AdsInterstitialSettingPopup",
                "Interstitials",
                Kit.Column(Kit.Text("allIap"), Kit.Text("lb_trackingTimeFromLastShowAds")),
                Kit.CheckBox("useRemoteSetting", "Use the remote settings"),
                Kit.CheckBox("enableAds", "Show interstitials"),
                Input("threshold", "VIP from"),
                Input("timeCountdown", "Seconds between two"),
                Kit.Row(
                    Kit.CheckBox("userPaid1", "VIPs see them", group: Toggle.Siblings),
                    Kit.CheckBox("userPaid2", "VIPs don't", group: Toggle.Siblings)
                ),
                Kit.Button("btn_save", "BTN_SAVE")
            )
            .With(new AdsInterstitialSettingPopup());

    private static SceneObject Input(string name, string text) =>
        Kit.Row(Kit.Text("lb_name", text).Grow(), Kit.TextInput(name, width: 140, limit: 6));
}
