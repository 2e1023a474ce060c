/*
 * Carries a request for the remove-ads popup with its close callback.
 */
namespace Vitrail.Economy;

public sealed class ShowRemoveAdsPopupSignal : Signal<ShowRemoveAdsPopupParameter>;

public sealed class ShowRemoveAdsPopupParameter(Action onClose) : AbsShowPopupParameter
{
    public Action onClose { get; } = onClose;
}
