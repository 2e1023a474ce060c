namespace Vitrail.Events;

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

    protected override void OnRegister()
    {
        RecurringEventSpinRequestSuccessSignal.AddListener(view.OnSpinRequestSuccess);
        RecurringEventSuccessBuyItemSignal.AddListener(view.OnBuyShopItemSuccess);
        RecurringEventClaimChestSuccessSignal.AddListener(view.OnClaimChestSuccess);
        RecurringEventBuyBundleSuccessSignal.AddListener(view.OnBuyShopBundleSuccess);
        ClaimChallengeSuccessSignal.AddListener(view.OnClaimChallengeSuccess);
        GetSpinRateSuccessSignal.AddListener(view.OnShowRate);
        PurchaseSaleOffItemSuccessSignal.AddListener(view.OnPurchaseSaleOffItemSuccess);
        ClaimSaleOffChestSuccessSignal.AddListener(view.OnClaimSaleOffChestBonusSuccess);
        ClaimEventRewardSuccessSignal.AddListener(view.OnClaimEventRewardSuccess);
        SwitchEventTabSignal.AddListener(view.OnSwitchEventTab);
    }

    protected override void OnRemove()
    {
        RecurringEventSpinRequestSuccessSignal.RemoveListener(view.OnSpinRequestSuccess);
        RecurringEventSuccessBuyItemSignal.RemoveListener(view.OnBuyShopItemSuccess);
        RecurringEventClaimChestSuccessSignal.RemoveListener(view.OnClaimChestSuccess);
        RecurringEventBuyBundleSuccessSignal.RemoveListener(view.OnBuyShopBundleSuccess);
        ClaimChallengeSuccessSignal.RemoveListener(view.OnClaimChallengeSuccess);
        GetSpinRateSuccessSignal.RemoveListener(view.OnShowRate);
        PurchaseSaleOffItemSuccessSignal.RemoveListener(view.OnPurchaseSaleOffItemSuccess);
        ClaimSaleOffChestSuccessSignal.RemoveListener(view.OnClaimSaleOffChestBonusSuccess);
        ClaimEventRewardSuccessSignal.RemoveListener(view.OnClaimEventRewardSuccess);
        SwitchEventTabSignal.RemoveListener(view.OnSwitchEventTab);
    }
}
