/*
 * Wires the shop's signals, commands and popups together through the three binders that
 * MapBindings receives. Signals bound in the injection binder have no command here, so their
 * receivers inject them and listen, as ShopCardPopupMediator does with BuyShopCardSuccessSignal.
 * Signals bound in the command binder start the paired command, which gets the signal's payload by
 * injection. The mediation binder pairs a popup with the mediator that links it to signals.
 */
namespace Vitrail.Economy;

public sealed class ShopBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // A singleton, because the sender and the listeners must share one instance; a dispatch on
        // another instance would reach none of them.
        injectionBinder.BindSingleton<BuyShopCardSuccessSignal>();
        injectionBinder.BindSingleton<OnBuyArcanaTokenSuccessSignal>();
        injectionBinder.BindSingleton<OnRefreshShopSignal>();
        injectionBinder.BindSingleton<BuyShopDailyDealSuccessSignal>();
        injectionBinder.BindSingleton<OnBuyShopVendorSuccessSignal>();
        injectionBinder.BindSingleton<OnRefreshShopVendorSuccessSignal>();
        commandBinder.Bind<ShowShopCardPopupSignal, ShowShopCardPopupCmd>();
        commandBinder.Bind<ShowShopCardRatePopupSignal, ShowShopCardRatePopupCmd>();
        commandBinder.Bind<ShowCardShopBoughtPopupSignal, ShowCardShopBoughtPopupCmd>();
        commandBinder.Bind<ShowBuyArcanaTokenPopupSignal, ShowBuyArcanaTokenPopupCmd>();
        commandBinder.Bind<BuyShopCardPackageSignal, BuyShopCardPackageCmd>();
        commandBinder.Bind<BuyShopCardPackageFromTutSignal, BuyShopCardPackageFromTutCmd>();
        commandBinder.Bind<BuyArcanaTokenSignal, BuyArcanaTokenCmd>();
        commandBinder.Bind<ShowShopResourceSignal, ShowShopResourcePopupCmd>();
        commandBinder.Bind<ShowConfirmViewAdPopupSignal, ShowConfirmViewAdPopupCmd>();
        commandBinder.Bind<ShowShopToolTipSignal, ShowShopToolTipCmd>();
        // Buying a pack takes this binding and the next: BuyPackItemCmd dispatches
        // OnBuyPackItemSuccessSignal after payment, and the command bound to that grants the
        // items. Without the second one a pack would be paid for and nothing given.
        commandBinder.Bind<BuyPackItemSignal, BuyPackItemCmd>();
        commandBinder.Bind<OnBuyPackItemSuccessSignal, OnBuyPackItemSuccessCmd>();
        commandBinder.Bind<ConvertResourcesToSoulSignal, ConvertResourcesToSoulCmd>();
        commandBinder.Bind<ShowShopVendorPopupSignal, ShowShopVendorPopupCmd>();
        commandBinder.Bind<ShowShopVendorRefreshConfirmPopupSignal, ShowShopVendorRefreshConfirmPopupCmd>();
        commandBinder.Bind<BuyShopVendorItemSignal, BuyShopVendorItemCmd>();
        commandBinder.Bind<RefreshShopVendorSignal, RefreshShopVendorCmd>();
        commandBinder.Bind<RenewShopVendorStockSignal, RenewShopVendorStockCmd>();
        commandBinder.Bind<PurchaseLevelPassSignal, PurchaseLevelPassCmd>();
        commandBinder.Bind<ClaimRewardLevelPassSignal, ClaimRewardLevelPassCmd>();
        commandBinder.Bind<ShowUnlockLevelPassSignal, ShowUnlockLevelPassCmd>();
        mediationBinder.Bind<ShopResourcePopup, ShopResourceMediator>();
        mediationBinder.Bind<ShopVendorPopup, ShopVendorPopupMediator>();
        mediationBinder.Bind<ShopVendorRefreshConfirmPopup, ShopVendorRefreshConfirmPopupMediator>();
        mediationBinder.Bind<ShopCardPopup, ShopCardPopupMediator>();
        mediationBinder.Bind<BuyArcanaTokenScrollPopup, BuyArcanaTokenPopupMediator>();
    }
}
