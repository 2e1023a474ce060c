/*
 * Opens a popup for a rewarded or an interstitial ad and passes its outcome to the caller's
 * callbacks. Both kinds end up in ShowBreak, and isShowing lets just one break run at a time. An
 * interstitial first waits for scene loading as a coroutine, whereas a rewarded video opens at
 * once or is refused.
 */
namespace Vitrail.Backend;

/// <summary>Shows a short break with a tip in place of every ad.</summary>
public sealed class LocalAds(IEventCollector? events = null) : AdsService
{
    private bool isShowing;

    /// <summary>At 0 a break ends in the next frame.</summary>
    public float BreakSeconds { get; set; } = 5;

    private static InjectionBinder Binder => GameContext.Latest.InjectionBinder;

    public void LoadVideosAds() { }

    public void LoadAdsInterstitial() { }

    public bool IsVideoAdsReady() => !isShowing;

    public bool IsAdsInterstitialReady() => !isShowing;

    public void ShowVideoAds(Action<bool, string> callback, Action onDisplayed)
    {
        if (isShowing)
        {
            callback(false, "Another break is running");
            return;
        }
        ShowBreak(isRewarded: true, isComplete => callback(isComplete, isComplete ? "" : AdsController.Cancelled));
        onDisplayed();
    }

    public void ShowAdsInterstitial(Action<bool, string> callback, Action onClosed) =>
        ApplicationHandler.instance.Run(ShowAfterLoading(callback, onClosed));

    /// <summary>Interstitials are requested on the way out of a scene, which would take the popup along.</summary>
    private IEnumerator<Wait> ShowAfterLoading(Action<bool, string> callback, Action onClosed)
    {
        // A frame passes first, so that a scene change requested right after this call can begin
        // loading.
        yield return Wait.Frame;
        // A missing loader counts as not loading.
        yield return Wait.Until(() => Binder.Find<SceneLoader>() is not { IsLoading: true });
        if (isShowing)
            yield break;
        ShowBreak(isRewarded: false, _ => onClosed());
        callback(true, "");
    }

    private void ShowBreak(bool isRewarded, Action<bool> onEnded)
    {
        // Relies on End being called after Dispatch has returned; an earlier call would leave
        // isShowing true.
        Binder.GetInstance<ShowAdBreakPopupSignal>().Dispatch(new(BreakSeconds, isRewarded, End));
        isShowing = true;
        if (events != null)
            new AdsImpression("local", "local", "break", isRewarded ? "rewarded_video" : "interstitial", "USD", 0).Send(events);

        void End(bool isComplete)
        {
            isShowing = false;
            onEnded(isComplete);
        }
    }
}
