namespace Vitrail.Economy;

/// <summary>A source of rewarded videos and interstitials.</summary>
public interface AdsService
{
    void LoadVideosAds();

    bool IsVideoAdsReady();

    /// <param name="callback">Called exactly once, with whether the video was watched and else the reason.</param>
    void ShowVideoAds(Action<bool, string> callback, Action onDisplayed);

    void LoadAdsInterstitial();

    bool IsAdsInterstitialReady();

    /// <param name="callback">Called when the interstitial appears. One that can't be shown calls nothing.</param>
    void ShowAdsInterstitial(Action<bool, string> callback, Action onClosed);
}
