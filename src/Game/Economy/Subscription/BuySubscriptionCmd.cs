/*
 * Buys a subscription in two stages. Execute asks the server for the date, and Buy refuses a
 * subscription that is still running or passes the product to the store through PurchaseIAPSignal.
 * Only the store's callback, OnPaid, records the purchase, announces it and grants the immediate
 * reward.
 */
namespace Vitrail.Economy;

public sealed class BuySubscriptionSignal : Signal<BuySubscriptionParameter>;

public sealed class OnBuySubscriptionSuccessSignal : Signal<SubscriptionItemProduct>;

/// <param name="ErrorCallback">Receives the reason why the store was not asked, or an empty text once it was.</param>
public sealed record BuySubscriptionParameter(SubscriptionItemProduct ItemProduct, Action<string> ErrorCallback);

public sealed class BuySubscriptionCmd : Command
{
    [Inject]
    private BuySubscriptionParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private OnBuySubscriptionSuccessSignal OnBuySubscriptionSuccessSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    private SubscriptionItemProduct Product => Parameter.ItemProduct;

    public override void Execute() => SubscriptionUtils.GetTimeFromServer(Buy, () => Fail("SUBSCRIPTION_ERROR_SERVER"));

    private void Buy(DateTime date)
    {
        if (SubscriptionUtils.GetRemainingTime(Product, date, Hero) != null)
        {
            Fail("SUBSCRIPTION_ERROR_BUY");
            return;
        }
        // The store's question may stay open over midnight.
        var askedAt = TimeUtils.CurrentServerTime();
        // The date is worked out when payment succeeds: the server's date plus the time passed
        // since asking. Asked at 23:59:30 and paid 60 seconds later, the purchase is logged for
        // the next day, so the player loses no day of the term.
        PurchaseIAPSignal.Dispatch(new(Product.Sku(), Product.Price, () => OnPaid(date + (TimeUtils.CurrentServerTime() - askedAt))));
        Parameter.ErrorCallback("");
    }

    private void OnPaid(DateTime date)
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        // Logged before the success signal, because the popup's packs redraw from this log when
        // they hear it.
        Hero.subscriptionData.SaveLogBuy(Product, date);
        OnBuySubscriptionSuccessSignal.Dispatch(Product);
        AddRewardFromItemInfoSignal.Dispatch(
            new(Product.RewardReceiveImmediately(), () => { }, showPopup: true, AddReason.BuySubscription)
        );
    }

    private void Fail(string textKey) => Parameter.ErrorCallback(LocalizationText.GetString(textKey));
}
