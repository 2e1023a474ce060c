/*
 * Shows the interstitial settings in force and lets them be replaced until the run ends. Opening
 * fills the inputs from the testing settings if there are some, else from the remote ones. Saving
 * writes AdsInterstitialUtils.TestingCondition, where null means that the remote settings apply
 * again.
 */
namespace Vitrail.Economy;

/// <summary>Lets a developer try other interstitial settings for this run.</summary>
public sealed class AdsInterstitialSettingPopup : AbsPopup
{
    [Child]
    private readonly Label allIap;

    [Child]
    private readonly Label lb_trackingTimeFromLastShowAds;

    /// <summary>
    /// While this is ticked, Save drops the other inputs and clears the testing settings.
    /// </summary>
    [Child]
    private readonly Toggle useRemoteSetting;

    [Child]
    private readonly Toggle enableAds;

    /// <summary>
    /// Save reads only this toggle: when it is off, PAID_USER_2 is stored, whatever userPaid2
    /// shows.
    /// </summary>
    [Child]
    private readonly Toggle userPaid1;

    [Child]
    private readonly Toggle userPaid2;

    [Child]
    private readonly TextInput threshold;

    [Child]
    private readonly TextInput timeCountdown;

    [Child]
    private readonly Button btn_save;

    [Child]
    private readonly Button btn_close;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    protected override bool EnableBack => true;

    /// <summary>
    /// The remote values are read once in a run and then reused, so reopening the popup doesn't
    /// fetch newer ones.
    /// </summary>
    private ShowAdsInterConditionData Remote => AdsInterstitialUtils.GetRemoteConfigShowAdsInter(RemoteConfig);

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        // Saving leaves the popup open, and closing it without saving changes nothing.
        btn_save.Clicked += Save;
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        var settings = AdsInterstitialUtils.TestingCondition ?? Remote;
        // At most two decimals are shown and trailing zeros are dropped: 12.50 appears as 12.5 and
        // 5 as 5.
        allIap.Text = $"All Iap : {UserDataUtils.GetAllMoneySpend(UserData):0.##}$";
        useRemoteSetting.Value = AdsInterstitialUtils.TestingCondition == null;
        enableAds.Value = settings.isTurnOnAdsInter;
        threshold.Text = $"{settings.paidThreshold}";
        timeCountdown.Text = $"{settings.coundownTimeShowAds}";
        (settings.paidContext == ADS_INTER_PAID_CONTEXT.PAID_USER_1 ? userPaid1 : userPaid2).Value = true;
    }

    protected override void OnFrame() =>
        lb_trackingTimeFromLastShowAds.Text = $"Time from last show ads : {AdsInterstitialUtils.SecondsSinceLastShow}";

    /// <summary>An input that is no integer keeps the remote value.</summary>
    private void Save() =>
        AdsInterstitialUtils.TestingCondition = useRemoteSetting.Value
            ? null
            : new(
                enableAds.Value,
                int.TryParse(timeCountdown.Text, out var seconds) ? seconds : Remote.coundownTimeShowAds,
                int.TryParse(threshold.Text, out var money) ? money : Remote.paidThreshold,
                userPaid1.Value ? ADS_INTER_PAID_CONTEXT.PAID_USER_1 : ADS_INTER_PAID_CONTEXT.PAID_USER_2
            );
}
