namespace Vitrail.Economy;

public sealed class ShopBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<BuyShopCardSuccessSignal>();
        injectionBinder.BindSingleton<OnBuyArcanaTokenSuccessSignal>();
        commandBinder.Bind<ShowShopCardPopupSignal, ShowShopCardPopupCmd>();
        commandBinder.Bind<ShowShopCardRatePopupSignal, ShowShopCardRatePopupCmd>();
        commandBinder.Bind<ShowCardShopBoughtPopupSignal, ShowCardShopBoughtPopupCmd>();
        commandBinder.Bind<ShowBuyArcanaTokenPopupSignal, ShowBuyArcanaTokenPopupCmd>();
        commandBinder.Bind<BuyShopCardPackageSignal, BuyShopCardPackageCmd>();
        commandBinder.Bind<BuyShopCardPackageFromTutSignal, BuyShopCardPackageFromTutCmd>();
        commandBinder.Bind<BuyArcanaTokenSignal, BuyArcanaTokenCmd>();
        mediationBinder.Bind<ShopCardPopup, ShopCardPopupMediator>();
        mediationBinder.Bind<BuyArcanaTokenScrollPopup, BuyArcanaTokenPopupMediator>();
    }
}
