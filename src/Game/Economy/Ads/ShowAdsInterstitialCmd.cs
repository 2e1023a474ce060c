namespace Vitrail.Economy;

/// <summary>Marks a moment at which an interstitial may be shown. The sender does not wait.</summary>
public sealed class ShowAdsInterstitialSignal : Signal<AdsInterstitialParameter>;

/// <param name="TriggerSources">Names the moment in the log.</param>
public sealed record AdsInterstitialParameter(Action<bool, string> Callback, string TriggerSources);
