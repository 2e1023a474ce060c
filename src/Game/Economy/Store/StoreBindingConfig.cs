/*
 * Registers Purchaser and the purchase-success signal as single shared instances, and ties the
 * purchase and store-popup signals to the commands that handle them.
 */
namespace Vitrail.Economy;

public sealed class StoreBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<Purchaser>();
        injectionBinder.BindSingleton<OnPurchaseIapSuccessSignal>();
        commandBinder.Bind<PurchaseIAPSignal, PurchaseIAPCmd>();
        commandBinder.Bind<ShowStorePopupSignal, ShowStorePopupCmd>();
    }
}
