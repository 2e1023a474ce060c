namespace Vitrail.Economy;

/// <summary>Offers the player a video in return for something.</summary>
public sealed class ShowAdsRewardSignal : Signal<AdsRewardParameter>;

/// <param name="Callback">Told once whether the video was watched, and else why not.</param>
public sealed record AdsRewardParameter(Action<bool, string> Callback);
