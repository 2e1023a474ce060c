/*
 * Registers the developer tools: the lobby background signal as a singleton, so that sender and
 * listeners share one instance, and each popup signal with the command that opens its popup.
 */
namespace Vitrail.Lobby;

public sealed class DevToolBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<ChangeBgMainMenuDevSignal>();
        commandBinder.Bind<ShowDevToolPopupSignal, ShowDevToolPopupCmd>();
        commandBinder.Bind<ShowDevToolIngamePopupSignal, ShowDevToolIngamePopupCmd>();
    }
}
