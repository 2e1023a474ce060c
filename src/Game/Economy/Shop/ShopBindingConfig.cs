namespace Vitrail.Economy;

public sealed class ShopBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<BuyShopCardSuccessSignal>();
        injectionBinder.BindSingleton<OnBuyArcanaTokenSuccessSignal>();
        injectionBinder.BindSingleton<ShowCardShopBoughtPopupSignal>();
        injectionBinder.BindSingleton<ShowShopCardPopupSignal>();
        commandBinder.Bind<BuyShopCardPackageSignal, BuyShopCardPackageCmd>();
        commandBinder.Bind<BuyShopCardPackageFromTutSignal, BuyShopCardPackageFromTutCmd>();
        commandBinder.Bind<BuyArcanaTokenSignal, BuyArcanaTokenCmd>();
    }
}
