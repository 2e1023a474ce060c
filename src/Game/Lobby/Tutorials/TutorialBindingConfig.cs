/*
 * Connects the tutorial signals to their receivers. Four signals each run a command, while the two
 * step signals are singletons without a command here, and the popups get their mediators.
 */
namespace Vitrail.Lobby;

public sealed class TutorialBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<AddTutorialQueueSignal, AddTutorialQueueCmd>();
        commandBinder.Bind<AddTutorialRequestSignal, AddTutorialRequestCmd>();
        commandBinder.Bind<ShowDialogTutorialSignal, ShowDialogTutorialCmd>();
        commandBinder.Bind<ShowTutorialEnhanceSignal, ShowTutorialEnhanceCmd>();
        // TextAnchorPopupMediator listens to this signal, so sender and mediator must share one
        // instance for a hint to arrive.
        injectionBinder.BindSingleton<ShowStepTutorialSignal>();
        injectionBinder.BindSingleton<ShowStepDiaLogTutorialSignal>();
        mediationBinder.Bind<DialogPopup, TutorialDiaLogMediator>();
        mediationBinder.Bind<TextAnchorPopup, TextAnchorPopupMediator>();
    }
}
