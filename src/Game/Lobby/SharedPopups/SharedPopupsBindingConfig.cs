/*
 * Wires the signals of the shared popups to what answers them, so that callers need only a signal
 * and its parameter. Signals bound together with a command run that command when dispatched; those
 * bound alone are single instances that listeners and senders must share. The mediator bindings at
 * the end attach a mediator to the two cover popups. Some commands dispatch signals that are bound
 * here themselves, so one binding can depend on another.
 */
namespace Vitrail.Lobby;

/// <summary>Popups that every part of the game opens.</summary>
public sealed class SharedPopupsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // Shared, because a cover that is shown between two scenes belongs to the root context.
        injectionBinder.BindSharedSingleton<HideWaitingResponsePopupSignal>();
        // ShowMultiRewardReceivePopupCmd injects this signal to take its mask away; it has no
        // command here, unlike the signal that shows the mask.
        injectionBinder.BindSharedSingleton<HideBlackMaskPopupSignal>();
        commandBinder.Bind<ShowTooltipPopupSignal, ShowTooltipPopupCmd>();
        commandBinder.Bind<ShowWaitingResponsePopupSignal, ShowWaitingResponsePopupCmd>();
        commandBinder.Bind<ShowConfirmPopupSignal, ShowConfirmPopupCmd>();
        commandBinder.Bind<ShowSimpleMessagePopupSignal, ShowSimpleMessagePopupCmd>();
        commandBinder.Bind<ShowHelpPopupSignal, ShowHelpPopupCmd>();
        commandBinder.Bind<ShowInfoPanelPopupSignal, ShowInfoPanelPopupCmd>();
        commandBinder.Bind<ShowBuffToolTipPopUpSignal, ShowBuffToolTipPopUpCmd>();
        commandBinder.Bind<ShowBonusEquipmentPopUpSignal, ShowBonusEquipmentPopUpCmd>();
        commandBinder.Bind<ShowVantleTicketFullPopUpSignal, ShowVantleTicketFullPopUpCmd>();
        commandBinder.Bind<ShowChangeDisplayNamePopupSignal, ShowChangeDisplayNamePopupCmd>();
        commandBinder.Bind<ChangeDisplayNameSignal, ChangeDisplayNameCmd>();
        commandBinder.Bind<ShowBlackMaskPopupSignal, ShowBlackMaskPopupCmd>();
        commandBinder.Bind<ShowTopMaskPopupSignal, ShowTopMaskPopupCmd>();
        commandBinder.Bind<ShowItemTooltipPopupSignal, ShowItemTooltipPopupCmd>();
        commandBinder.Bind<ShowMultipleItemTooltipPopupSignal, ShowMultipleItemTooltipPopupCmd>();
        commandBinder.Bind<ConfirmConsumeResourcesPopupSignal, ConfirmConsumeResourcesPopupCmd>();
        commandBinder.Bind<ShowRewardPopupSignal, ShowRewardPopupCmd>();
        // This command opens nothing directly: it dispatches ShowBlackMaskPopupSignal and
        // ShowRewardPopupSignal, so it needs their bindings as well.
        commandBinder.Bind<ShowMultiRewardReceiveSignal, ShowMultiRewardReceivePopupCmd>();
        commandBinder.Bind<RecurringEventShowAllRewardSignal, RecurringEventShowAllRewardCmd>();
        // A single instance without a command, and not shared across contexts as the two hide
        // signals above are.
        injectionBinder.BindSingleton<OnBuySlotInventorySuccessSignal>();
        commandBinder.Bind<ShowBuySlotInventorySignal, ShowBuySlotInventoryCmd>();
        commandBinder.Bind<LoadCharacterSelectionSceneSignal, LoadCharacterSelectionSceneCmd>();
        mediationBinder.Bind<WaitingResponsePopup, WaitingResponsePopupMediator>();
        mediationBinder.Bind<BlackMaskPopup, BlackMaskPopupMediator>();
    }
}
