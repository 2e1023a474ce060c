/*
 * Wires the boss mode together: dispatching a bound signal runs the command beside it, and each
 * mediator is paired with the popup it serves. The commands thus start one another through signals
 * alone, as when the level popup spends a key and then starts the battle.
 */
namespace Vitrail.Modes;

public sealed class NewBossModeBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // Has no command, only a listener. It must be a singleton so that the buying command
        // dispatches the same instance the popup's mediator listens to.
        injectionBinder.BindSingleton<OnBuyBossModeEntryKeySuccessSignal>();
        commandBinder.Bind<ShowNewBossModeTrialPopupSignal, ShowNewBossModeTrialPopupCmd>();
        commandBinder.Bind<ShowNewBossModeSelectLevelPopupSignal, ShowNewBossModelSelectLevelPopupCmd>();
        commandBinder.Bind<NewStartBossModeSignal, NewStartBossModeCmd>();
        commandBinder.Bind<BuyBossModeEntryKeySignal, BuyBossModeEntryKeyCmd>();
        commandBinder.Bind<ShowBuyBossModeEntryKeyPopupSignal, ShowBuyBossModeEntryKeyPopupCmd>();
        commandBinder.Bind<ClaimRewardBossModeSignal, ClaimRewardBossModeCmd>();
        commandBinder.Bind<ConsumeBossModeTicketSignal, ConsumeBossModeTicketCmd>();
        commandBinder.Bind<OnBossModeLoseSignal, OnBossModeLoseCmd>();
        commandBinder.Bind<OnBossModeWinSignal, OnBossModeWinCmd>();
        mediationBinder.Bind<NewBossModeSelectLevelPopup, NewBossModeSelectLevelPopupMediator>();
        mediationBinder.Bind<BuyBossTicketPopup, BuyBossTicketPopupMediator>();
    }
}
