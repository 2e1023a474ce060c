namespace Vitrail.Economy;

/// <summary>For ad services only; features dispatch <see cref="ShowAdsRewardSignal"/>.</summary>
public sealed class ShowAdBreakPopupSignal : Signal<AdBreakParameter>;

/// <param name="onEnded">Called exactly once, with whether the break ran to its end.</param>
public sealed class AdBreakParameter(float seconds, bool isRewarded, Action<bool> onEnded) : AbsShowPopupParameter
{
    public float Seconds { get; } = seconds;
    public bool IsRewarded { get; } = isRewarded;
    public Action<bool> OnEnded { get; } = onEnded;
}

public sealed class ShowAdBreakPopupCmd : AbsShowPopupCmd<AdBreakPopup, AdBreakParameter>
{
    protected override string GetAssetPath() => AssetPaths.AD_BREAK_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_5;
}
