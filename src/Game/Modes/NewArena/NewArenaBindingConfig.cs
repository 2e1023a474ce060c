namespace Vitrail.Modes;

public sealed class NewArenaBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        injectionBinder.BindSingleton<ShowFinishArenaBattlePopupSignal>();
}
