namespace Vitrail.Events;

public sealed class ShowDailyLoginPopupSignal : Signal<ShowDailyLoginParameter>;

public sealed class ShowDailyLoginParameter(Action onClose) : AbsShowPopupParameter
{
    public Action OnClose { get; } = onClose;
}

/// <summary>A daily gift was claimed.</summary>
public sealed class OnClaimRewardSignal : Signal;
