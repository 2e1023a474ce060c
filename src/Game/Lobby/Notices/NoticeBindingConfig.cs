namespace Vitrail.Lobby;

public sealed class NoticeBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        injectionBinder.BindSingleton<PopupNotifyManager>();
}
