/*
 * Passes the results of event requests on to the open event screen. Each signal is injected as the
 * shared instance from RecurringEventContextBindingConfig, and OnRegister ties it to one method of
 * RecurringEventPopup. The mediator keeps no state and makes no decisions; the popup changes the
 * event's data and refills its tabs.
 */
namespace Vitrail.Events;

/// <summary>
/// Asks the event screen to open a tab from outside its menu. The popup drops the request if the
/// event lacks that tab.
/// </summary>
public sealed class SwitchEventTabSignal : Signal<RecurringEventTabType>;

/// <summary>A quest or a chest of points of the open event was claimed.</summary>
public sealed class ClaimChallengeSuccessSignal : Signal<RecurringEventProgressServer>;

public sealed class ClaimEventRewardSuccessSignal : Signal<ClaimEventRewardResponse>;

public sealed class RecurringEventMediator : Mediator<RecurringEventPopup>
{
    [Inject]
    private RecurringEventSpinRequestSuccessSignal RecurringEventSpinRequestSuccessSignal { get; set; }

    [Inject]
    private RecurringEventSuccessBuyItemSignal RecurringEventSuccessBuyItemSignal { get; set; }

    [Inject]
    private RecurringEventClaimChestSuccessSignal RecurringEventClaimChestSuccessSignal { get; set; }

    [Inject]
    private RecurringEventBuyBundleSuccessSignal RecurringEventBuyBundleSuccessSignal { get; set; }

    [Inject]
    private ClaimChallengeSuccessSignal ClaimChallengeSuccessSignal { get; set; }

    [Inject]
    private GetSpinRateSuccessSignal GetSpinRateSuccessSignal { get; set; }

    [Inject]
    private PurchaseSaleOffItemSuccessSignal PurchaseSaleOffItemSuccessSignal { get; set; }

    [Inject]
    private ClaimSaleOffChestSuccessSignal ClaimSaleOffChestSuccessSignal { get; set; }

    [Inject]
    private ClaimEventRewardSuccessSignal ClaimEventRewardSuccessSignal { get; set; }

    [Inject]
    private SwitchEventTabSignal SwitchEventTabSignal { get; set; }

    /// <summary>
    /// A new reply needs three things: a shared binding in the config, an injected property above
    /// and a line here.
    /// </summary>
    protected override void OnRegister()
    {
        // This handler also takes an action, which the popup calls once the wheel has stopped, or
        // at once if it doesn't turn.
        Listen(RecurringEventSpinRequestSuccessSignal, view.OnSpinRequestSuccess);
        Listen(RecurringEventSuccessBuyItemSignal, view.OnBuyShopItemSuccess);
        Listen(RecurringEventClaimChestSuccessSignal, view.OnClaimChestSuccess);
        Listen(RecurringEventBuyBundleSuccessSignal, view.OnBuyShopBundleSuccess);
        Listen(ClaimChallengeSuccessSignal, view.OnClaimChallengeSuccess);
        // Only fills the panel of spin rates; the event's data stays as it is.
        Listen(GetSpinRateSuccessSignal, view.OnShowRate);
        Listen(PurchaseSaleOffItemSuccessSignal, view.OnPurchaseSaleOffItemSuccess);
        Listen(ClaimSaleOffChestSuccessSignal, view.OnClaimSaleOffChestBonusSuccess);
        Listen(ClaimEventRewardSuccessSignal, view.OnClaimEventRewardSuccess);
        Listen(SwitchEventTabSignal, view.OnSwitchEventTab);
    }
}
