namespace Vitrail.Modes;

public sealed class NewBloodTowerBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnBloodTowerWinSignal>();
        injectionBinder.BindSingleton<OnBloodTowerLoseSignal>();
        injectionBinder.BindSingleton<ConsumeTicketBloodTowerSignal>();
        injectionBinder.BindSingleton<ShowSelectBuffBloodTowerSignal>();
        injectionBinder.BindSingleton<ShowBuyBloodTowerKeyPopupSignal>();
        commandBinder.Bind<AddBuffSignal, AddBuffCmd>();
    }
}
