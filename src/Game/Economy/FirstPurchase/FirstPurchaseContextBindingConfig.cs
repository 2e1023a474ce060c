/*
 * Wires the offer popups and purchases together. Dispatching a bound signal runs its command, so
 * BuyFirstPurchaseSignal leads to payment and from there, through BuyFirstBundleSuccessSignal, to
 * the grant.
 */
namespace Vitrail.Economy;

public sealed class FirstPurchaseContextBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // These two signals have no command here; senders and listeners must share one instance to
        // reach each other.
        injectionBinder.BindSingleton<OnBuyFirstBundleSuccessSignal>();
        injectionBinder.BindSingleton<OnReloadFirstPurchasePopupSignal>();
        commandBinder.Bind<ShowOfferPackPopupSignal, ShowOfferPackPopupCmd>();
        commandBinder.Bind<ShowFirstPurchasePopupSignal, ShowFirstPurchasePopupCmd>();
        commandBinder.Bind<BuyFirstPurchaseSignal, BuyFirstPurchaseCmd>();
        commandBinder.Bind<BuyFirstBundleSuccessSignal, BuyFirstBundleSuccessCmd>();
        mediationBinder.Bind<FirstPurchasePopup, FirstPurchaseMediator>();
        mediationBinder.Bind<OfferPackPopup, OfferPackMediator>();
    }
}
