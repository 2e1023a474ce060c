/*
 * Weighs the remote settings against the time since the last interstitial, the hero's ad-free time
 * and the user's purchases. The inputs are logged before any of them decides, so a refusal can be
 * explained from the log.
 */
namespace Vitrail.Economy;

/// <summary>Decides whether an interstitial may be shown now.</summary>
public static class ShowAdsInterConditionLogic
{
    public static bool IsShowAdsInterstitial(ShowAdsInterConditionData settings, UserData userData, MainCharacterData hero)
    {
        var isPaid = userData.iapData.CountValidPurchasedProducts() > 0;
        var isOverThreshold = UserDataUtils.GetAllMoneySpend(userData) >= settings.paidThreshold;
        var isTimeToShow = AdsInterstitialUtils.SecondsSinceLastShow >= settings.coundownTimeShowAds;
        DLog.Log(
            $"Ads Inter Info - IsUserPaid : {isPaid} - IsUserPaidOverThreshold : {isOverThreshold}"
                + $" - IsOverTimeToShow : {isTimeToShow} - IsTurnOnAdsInter : {settings.isTurnOnAdsInter}"
        );
        if (!settings.isTurnOnAdsInter || !isTimeToShow || hero.CheckHasRemainTimeRemoveAdsPack())
            return false;
        // A threshold of 0 is reached without spending, so a purchase is required too. VIPs are
        // spared unless the context is PAID_USER_1.
        var isVip = isPaid && isOverThreshold;
        return !isVip || settings.paidContext == ADS_INTER_PAID_CONTEXT.PAID_USER_1;
    }
}
