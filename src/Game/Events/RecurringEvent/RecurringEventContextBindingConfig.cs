/*
 * Connects the signals of the events to what reacts to them. Signals bound as shared singletons
 * are one instance for sender and listener, which is how a command's reply reaches a mediator and
 * then its popup. Signals bound to a command run that command when they are dispatched. The
 * mediation bindings pair each view with the mediator that listens on its behalf.
 */
namespace Vitrail.Events;

public sealed class RecurringEventContextBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // RecurringEventPopup dispatches this one itself: when it opens, when it is hidden and
        // when a spin ends.
        injectionBinder.BindSharedSingleton<HideLockScreenSignal>();
        // RecurringEventMediator injects this signal and the ones bound below it. Sender and
        // mediator must share the instance, since a listener on a second instance would hear
        // nothing.
        injectionBinder.BindSharedSingleton<RecurringEventSpinRequestSuccessSignal>();
        injectionBinder.BindSharedSingleton<RecurringEventSuccessBuyItemSignal>();
        injectionBinder.BindSharedSingleton<RecurringEventClaimChestSuccessSignal>();
        injectionBinder.BindSharedSingleton<RecurringEventBuyBundleSuccessSignal>();
        injectionBinder.BindSharedSingleton<ClaimChallengeSuccessSignal>();
        injectionBinder.BindSharedSingleton<GetSpinRateSuccessSignal>();
        injectionBinder.BindSharedSingleton<PurchaseSaleOffItemSuccessSignal>();
        injectionBinder.BindSharedSingleton<ClaimSaleOffChestSuccessSignal>();
        injectionBinder.BindSharedSingleton<ClaimEventRewardSuccessSignal>();
        // No command stands behind this request; it goes through the mediator to
        // RecurringEventPopup.OnSwitchEventTab.
        injectionBinder.BindSharedSingleton<SwitchEventTabSignal>();

        // The values a signal carries are injected into its command by type:
        // ShowRecurringEventPopupCmd gets both its parameter and its callback from
        // ShowRecurringPopupSignal. A signal's type arguments and its command's injected
        // properties therefore have to change together.
        commandBinder.Bind<AddRecurringEventResourcesSignal, AddRecurringEventResourcesCmd>();
        commandBinder.Bind<ShowCurrentRewardAddedSignal, ShowCurrentRewardAddedCmd>();
        commandBinder.Bind<ShowRecurringPopupSignal, ShowRecurringEventPopupCmd>();
        commandBinder.Bind<RecurringEventSpinRequestSignal, RecurringEventSpinRequestCmd>();
        commandBinder.Bind<RecurringEventClaimChestSignal, RecurringEventClaimChestCmd>();
        commandBinder.Bind<GetSpinRateRequestSignal, GetSpinRateCmd>();
        commandBinder.Bind<RecurringEventShowBuyItemPopupSignal, RecurringEventShowBuyItemPopupCmd>();
        commandBinder.Bind<RecurringEventBuyItemSignal, RecurringEventBuyItemCmd>();
        commandBinder.Bind<RecurringEventPurchaseShopBundleSignal, RecurringEventPurchaseBundleCmd>();
        commandBinder.Bind<DeliverEventGoodsSignal, DeliverEventGoodsCmd>();
        commandBinder.Bind<ReportEventDaySignal, ReportEventDayCmd>();
        commandBinder.Bind<ShowLockScreenSignal, ShowLockScreenCmd>();
        commandBinder.Bind<RecurringEventPullLeaderboardSignal, RecurringEventPullLeaderboardCmd>();
        commandBinder.Bind<RecurringEventShowLeaderboardPopupSignal, RecurringEventShowLeaderBoardCmd>();
        commandBinder.Bind<RecurringEventClaimEventRewardSignal, RecurringEventClaimEventRewardCmd>();
        commandBinder.Bind<ShowRankingRewardBoardSignal, ShowRankingRewardBoardCmd>();
        commandBinder.Bind<ShowHighlightUniqueItemPopupSignal, ShowHighlightUniqueItemPopupCmd>();
        // The counterpart of ShowRecurringPopupSignal for events with a SALE_OFF tab;
        // RecurringEventPopup.OnNewDay chooses between the two.
        commandBinder.Bind<ShowSaleOffEventPopupSignal, ShowSaleOffEventPopupCmd>();
        commandBinder.Bind<ShowSaleOffBonusPopupSignal, ShowSaleOffBonusPopupCmd>();
        commandBinder.Bind<PurchaseSaleOffItemSignal, PurchaseSaleOffItemCmd>();
        commandBinder.Bind<ClaimSaleOffChestSignal, ClaimSaleOffChestCmd>();
        commandBinder.Bind<HackSaleOffEventNextDaySignal, HackSaleOffEventNextDayCmd>();
        commandBinder.Bind<ShowEventPopupSignal, ShowEventPopupCmd>();
        commandBinder.Bind<ShowUpdateNewVersionPopupSignal, ShowUpdateNewVersionPopupCmd>();
        commandBinder.Bind<UpdateNewVersionSignal, UpdateNewVersionCmd>();

        mediationBinder.Bind<RecurringEventPopup, RecurringEventMediator>();
        mediationBinder.Bind<RecurringEventBuyItemScrollPopup, RecurringEventBuyItemScrollMediator>();
        mediationBinder.Bind<LockScreenPopup, LockScreenPopupMediator>();
        // The names differ here: the popup says bonus and the mediator says chest, yet they belong
        // together.
        mediationBinder.Bind<SaleOffBonusPopup, SaleOffChestMediator>();
        mediationBinder.Bind<EventContainer, EventContainerMediator>();
    }
}
