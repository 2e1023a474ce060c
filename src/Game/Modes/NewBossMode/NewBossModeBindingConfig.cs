namespace Vitrail.Modes;

public sealed class NewBossModeBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnBossModeWinSignal>();
        injectionBinder.BindSingleton<OnBossModeLoseSignal>();
        injectionBinder.BindSingleton<ConsumeBossModeTicketSignal>();
        injectionBinder.BindSingleton<ShowBuyBossModeEntryKeyPopupSignal>();
    }
}
