namespace Vitrail.Economy;

public sealed class ShopBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        injectionBinder.BindSingleton<ShowShopCardPopupSignal>();
}
