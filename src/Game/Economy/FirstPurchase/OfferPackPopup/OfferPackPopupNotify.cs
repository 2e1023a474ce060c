/*
 * Announces offer packs by opening the carousel's popup with the Notify source. It needs an
 * OfferPackContainer in the scene; without one TryShow returns false and dispatches nothing.
 */
namespace Vitrail.Economy;

public sealed class OfferPackPopupNotify : FirstPurchasePopupNotify
{
    protected override PackCategory[] Categories => [PackCategory.Offer];

    protected override bool TryShow(InjectionBinder binder, BundleProductInfo bundle, PackCategory category, Action onContinue)
    {
        if (Scenes.FindFirst<OfferPackContainer>() is not { } container)
            return false;
        binder.GetInstance<ShowOfferPackPopupSignal>().Dispatch(new(bundle, container, ShowOfferPackPopupParameter.Notify, onContinue));
        return true;
    }
}
