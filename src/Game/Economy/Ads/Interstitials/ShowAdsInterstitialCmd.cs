/*
 * Handles one request for an interstitial: the feature must be unlocked and the pacing rules must
 * agree before the ads controller is asked. The controller reports back through callbacks:
 * OnResult counts the showing or tells the player that there is no ad, then answers the sender,
 * while OnClosed stamps the times. A request refused before that point ends with a log line only.
 */
namespace Vitrail.Economy;

/// <summary>Marks a moment at which an interstitial may be shown. The sender does not wait.</summary>
public sealed class ShowAdsInterstitialSignal : Signal<AdsInterstitialParameter>;

/// <param name="Callback">Not called if the pacing rules show nothing.</param>
/// <param name="TriggerSources">Names the moment in the log.</param>
public sealed record AdsInterstitialParameter(Action<bool, string> Callback, string TriggerSources);

public sealed class ShowAdsInterstitialCmd : Command
{
    private const string IntersCount = "intersCount";
    private const int MaxReportedCount = 20;

    [Inject]
    private AdsInterstitialParameter Parameter { get; set; }

    [Inject]
    private AdsController AdsController { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        DLog.Log($"Trigger Ads Inter From : {Parameter.TriggerSources}");
        if (!FeatureUtils.IsUnlockFeature(RemoteConfig.GetAdsInterUnlockCondition(), Hero))
        {
            DLog.Log("Not Unlock Ads Intersitial ");
            return;
        }
        // A testing condition, when set, replaces the remote settings as a whole.
        var settings = AdsInterstitialUtils.TestingCondition ?? AdsInterstitialUtils.GetRemoteConfigShowAdsInter(RemoteConfig);
        if (!ShowAdsInterConditionLogic.IsShowAdsInterstitial(settings, UserData, Hero))
        {
            DLog.Log("Ads Intersitital Condition Fail To Show");
            return;
        }
        Metrics.System.SendAppsflyerIntersAdEligible();
        AdsController.ShowAdsInterstitial(OnResult, Metrics.System.SendAppsflyerIntersApiCalled, OnClosed);
    }

    private void OnResult(bool success, string message)
    {
        if (success)
            CountShown();
        else
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("NO_ADS_AVAILABLE")));
        Parameter.Callback(success, message);
    }

    private void CountShown()
    {
        // The stored count stops at the limit: the 20th showing stores and reports 20, while the
        // 21st computes 21 and does neither, as does each later one.
        var count = Preferences.GetInt(IntersCount) + 1;
        if (count <= MaxReportedCount)
        {
            Preferences.Set(IntersCount, count);
            Metrics.System.SendAppsflyerIntersDisplayedXTimes(count);
        }
        // Outside the limit above, so the day's count goes on after the reports have ended.
        Hero.GetAdsInterstitialData().AddTimeShowAdsInterToday();
        DLog.Log("Show Ads Interstitial Success");
    }

    private void OnClosed()
    {
        Metrics.System.SendAppsflyerIntersDisplayed();
        // The pause starts when the ad closes, not when it was requested. The two stamps come from
        // different TimeUtils clocks, so they should not be compared with each other.
        Hero.GetAdsInterstitialData().lastTimeShowAds = TimeUtils.CurrentTimeInSecond();
        AdsInterstitialUtils.LastTimeShowAdsInter = TimeUtils.CurrentUtcTimeInSecond();
    }
}
