using static Vitrail.Shell.FirebaseRemoteConfigServices;

namespace Vitrail.Economy;

/// <summary>The pacing of interstitials in this run, and the rules for offering time without them.</summary>
public static class AdsInterstitialUtils
{
    private const int DaysThatHideButton = 30;

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>UTC seconds when the last interstitial of this run closed.</summary>
    public static int LastTimeShowAdsInter
    {
        get => Current.Value.LastTimeShowAdsInter;
        set => Current.Value.LastTimeShowAdsInter = value;
    }

    public static int SecondsSinceLastShow => TimeUtils.CurrentUtcTimeInSecond() - LastTimeShowAdsInter;

    public static bool HasUpdateSubInfoFromServer
    {
        get => Current.Value.HasUpdateSubInfoFromServer;
        set => Current.Value.HasUpdateSubInfoFromServer = value;
    }

    /// <summary>A developer's settings, which replace the remote ones for this run; null for none.</summary>
    public static ShowAdsInterConditionData? TestingCondition
    {
        get => Current.Value.Testing;
        set => Current.Value.Testing = value;
    }

    /// <summary>Read once in a run.</summary>
    public static ShowAdsInterConditionData GetRemoteConfigShowAdsInter(FirebaseRemoteConfigServices remoteConfig) =>
        Current.Value.Remote ??= new(
            remoteConfig.GetBoolValue(key_enable_ads_interstitial),
            remoteConfig.GetIntValue(key_time_countdown_show_ads),
            remoteConfig.GetIntValue(key_threshold_paid_user),
            (ADS_INTER_PAID_CONTEXT)remoteConfig.GetIntValue(key_contextId_test_paid_user)
        );

    /// <summary>True after the first and after the second interstitial of a day. A new day resets the counters.</summary>
    public static bool ShouldOfferRemoveAdsPack(MainCharacterData hero)
    {
        var data = hero.GetAdsInterstitialData();
        if (TimeUtils.IsThroughNewDay(data.lastTimeShowAds, TimeUtils.CurrentTimeInSecond()))
        {
            data.ResetTimeShowAdsInToday();
            data.ResetTimeOfferRemoveAdsPack();
        }
        return (Offered: data.countOfferRemoveAdsPack, Shown: data.countShowAdsInterInDay) is (0, 1 or 2) or (1, 2);
    }

    /// <summary>An offer after the second interstitial counts double, which ends the day's offers.</summary>
    public static void AddTimeOfferRemoveAdsPack(MainCharacterData hero)
    {
        var data = hero.GetAdsInterstitialData();
        data.AddTimeOfferRemoveAdsPack(data.countShowAdsInterInDay < 2 ? 1 : 2);
    }

    /// <summary>Negative once the time is over.</summary>
    public static long GetRemainingSeconds(MainCharacterData hero) => hero.GetEndTimeRemoveAds() - TimeUtils.CurrentUtcTimeInSecond();

    public static int GetRemainingDayRemoveAdsPack(MainCharacterData hero) => (int)(GetRemainingSeconds(hero) / TimeSpan.SecondsPerDay);

    public static bool ShouldShowButtonRemoveAdsPack(MainCharacterData hero) => GetRemainingDayRemoveAdsPack(hero) < DaysThatHideButton;

    public static bool ShouldShowNotifyIcon(MainCharacterData hero) =>
        TimeUtils.IsThroughNewDay(hero.GetAdsInterstitialData().lastTimeClickIconNotify, TimeUtils.CurrentTimeInSecond());

    public static void AddTimeClickNotifyRemoveAdsPack(MainCharacterData hero) =>
        hero.GetAdsInterstitialData().lastTimeClickIconNotify = TimeUtils.CurrentTimeInSecond();

    private sealed class State
    {
        public int LastTimeShowAdsInter;
        public bool HasUpdateSubInfoFromServer;
        public ShowAdsInterConditionData? Remote;
        public ShowAdsInterConditionData? Testing;
    }
}
