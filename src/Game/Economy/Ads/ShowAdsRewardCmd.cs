namespace Vitrail.Economy;

/// <summary>
/// Offers the player a video in return for something. The sender grants the reward and counts it with <see cref="AdsCounter"/>.
/// </summary>
public sealed class ShowAdsRewardSignal : Signal<AdsRewardParameter>;

/// <param name="Callback">Called exactly once, with whether the video was watched and else the reason.</param>
public sealed record AdsRewardParameter(Action<bool, string> Callback);

public sealed class ShowAdsRewardCmd : Command
{
    [Inject]
    private AdsRewardParameter Parameter { get; set; }

    [Inject]
    private AdsController AdsController { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        if (Hero.CheckHasRemainTimeRemoveAdsPack())
        {
            DLog.Log("By Pass Video Reward By Subscription Remove Ads");
            Parameter.Callback(true, "");
            ViewAdsAchievement();
            return;
        }
        Metrics.System.SendAppsflyerRewardedAdEligible();
        AdsController.ShowVideoAds(
            OnResult,
            Metrics.System.SendAppsflyerRewardedApiCalled,
            Metrics.System.SendAppsflyerRewardedAdDisplayed
        );
    }

    private void OnResult(bool success, string message)
    {
        if (success)
        {
            ViewAdsAchievement();
            PackUtils.TriggerStaminaWhenOpenVideoAds(Hero);
        }
        else if (message != AdsController.Cancelled)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("NO_ADS_AVAILABLE")));
        Parameter.Callback(success, message);
    }

    private void ViewAdsAchievement() => AchievementLogic?.UpdateMetric(MetricName.VIEW_A_ADS, 1, new Cookie(CookieName.Count, "1"));
}
