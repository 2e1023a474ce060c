/*
 * Chooses an ad service for each request and shields both sides from each other's exceptions.
 * Start-up asks for consent first and then has the services load their videos and interstitials.
 * Both kinds of ad go through Show, which picks a service, announces the call and relays the
 * answer. Callers' callbacks are wrapped before a service gets them, so a failing caller can't
 * break the service.
 */
namespace Vitrail.Economy;

/// <summary>Every ad of the game goes through here. An exception in a caller's callback is logged and goes no further.</summary>
public sealed class AdsController : PlatformDependentService
{
    /// <summary>The message of a video that the player closed early.</summary>
    public const string Cancelled = "Cancelled";

    private readonly IPlatformKit? consent;
    private readonly IReadOnlyList<AdsService> adsServices;

    public AdsController(InjectionBinder injectionBinder, IPlatformKit? consent, params IReadOnlyList<AdsService> adsServices)
    {
        (this.consent, this.adsServices) = (consent, adsServices);
        injectionBinder.BindShared(this);
    }

    public Promise InitForEditor() => Promise.Resolved();

    /// <summary>Consent runs in the background, so that start-up never waits for ads.</summary>
    public Promise InitForAndroidOrIos()
    {
        // Without a consent kit nothing is loaded from here. A failure in consent or loading is
        // only logged, as the returned promise is already resolved.
        consent?.Start().Then(_ => LoadAds()).Catch(error => DLog.LogException(error));
        return Promise.Resolved();
    }

    public void LoadVideoAds()
    {
        foreach (var service in adsServices)
            service.LoadVideosAds();
    }

    public bool IsVideoAdsReady() => adsServices.Any(service => service.IsVideoAdsReady());

    /// <summary>
    /// The answer and the display callback are separate: onDisplayed comes from the service, while
    /// onApiCalled comes from Show just before a ready service is asked.
    /// </summary>
    public void ShowVideoAds(Action<bool, string> callback, Action onApiCalled, Action onDisplayed) =>
        Show(
            service => service.IsVideoAdsReady(),
            (service, answer) => service.ShowVideoAds(answer, () => SafeCallbackNoParam(onDisplayed)),
            callback,
            onApiCalled
        );

    public void ShowAdsInterstitial(Action<bool, string> callback, Action onApiCalled, Action onClosed) =>
        Show(
            service => service.IsAdsInterstitialReady(),
            (service, answer) => service.ShowAdsInterstitial(answer, () => SafeCallbackNoParam(onClosed)),
            callback,
            onApiCalled
        );

    private void LoadAds()
    {
        LoadVideoAds();
        foreach (var service in adsServices)
            service.LoadAdsInterstitial();
    }

    /// <summary>If no service is ready, the first one is asked anyway and reports its own failure.</summary>
    private void Show(
        Func<AdsService, bool> isReady,
        Action<AdsService, Action<bool, string>> show,
        Action<bool, string> callback,
        Action onApiCalled
    )
    {
        // The fallback below needs a first service, so an empty list is answered here, without
        // onApiCalled.
        if (adsServices.Count == 0)
        {
            SafeCallback(callback, false, "Video ads is not ready");
            return;
        }
        try
        {
            // The last ready service wins, so the constructor's order is a ranking from lowest to
            // highest. With A and B both ready, B shows; with only A ready, A shows; with neither,
            // A is asked and onApiCalled is skipped.
            var ready = adsServices.LastOrDefault(isReady);
            if (ready != null)
                SafeCallbackNoParam(onApiCalled);
            show(ready ?? adsServices[0], (success, message) => SafeCallback(callback, success, message));
        }
        catch (Exception error)
        {
            // Only a service's own exception gets here, from the readiness check or the show call,
            // because callers' exceptions are caught in SafeCallbackNoParam.
            DLog.LogException(error);
            SafeCallback(callback, false, "Unknown");
        }
    }

    /// <summary>
    /// The caller is told first and the failure is logged afterwards, even when the callback itself
    /// threw.
    /// </summary>
    private static void SafeCallback(Action<bool, string> callback, bool success, string message)
    {
        SafeCallbackNoParam(() => callback(success, message));
        if (!success)
            DLog.Log($"Ads Controller message: {message}");
    }

    private static void SafeCallbackNoParam(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }
}
