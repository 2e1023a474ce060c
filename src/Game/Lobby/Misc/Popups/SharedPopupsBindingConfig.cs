/*
 * Registers the signals, commands and mediator of the shared popups with the three binders.
 * Dispatching a signal that is bound to a command runs that command, and the mediator is tied to
 * its view type. MapBindings has to run before other code injects these signals.
 */
namespace Vitrail.Lobby;

/// <summary>Popups that every part of the game opens.</summary>
public sealed class SharedPopupsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // This signal and the next are bound here with no command, so that they can be injected
        // and listened to.
        injectionBinder.BindSingleton<HideWaitingResponsePopupSignal>();
        injectionBinder.BindSingleton<ShowMainScenePopupSignal>();
        commandBinder.Bind<ShowTooltipPopupSignal, ShowTooltipPopupCmd>();
        commandBinder.Bind<ShowWaitingResponsePopupSignal, ShowWaitingResponsePopupCmd>();
        commandBinder.Bind<ShowConfirmPopupSignal, ShowConfirmPopupCmd>();
        commandBinder.Bind<ShowSimpleMessagePopupSignal, ShowSimpleMessagePopupCmd>();
        commandBinder.Bind<ShowSettingPopupSignal, ShowSettingPopupCmd>();
        commandBinder.Bind<ShowBuySlotInventorySignal, ShowBuySlotInventoryCmd>();
        commandBinder.Bind<LoadCharacterSelectionSceneSignal, LoadCharacterSelectionSceneCmd>();
        mediationBinder.Bind<WaitingResponsePopup, WaitingResponsePopupMediator>();
    }
}
