/*
 * Takes a store purchase from the question to the delivered goods. Execute shows the price and
 * waits for the player's answer; OnAnswer then places the order with the server or reports the
 * refusal. A server error ends in Fail, a good reply in Deliver, which books the purchase, runs
 * the sender's success action, reports, signals and saves.
 */
namespace Vitrail.Economy;

/// <summary>Buys a product of the store. The sender grants the goods in its success action; a save follows it.</summary>
public sealed class PurchaseIAPSignal : Signal<PurchaseIAPParameter>;

/// <summary>Carries the product id of every completed purchase.</summary>
public sealed class OnPurchaseIapSuccessSignal : Signal<string>;

/// <param name="Price">In US dollars.</param>
/// <param name="Failed">Called if the player declines or the store refuses; never together with <paramref name="Success"/>.</param>
public sealed record PurchaseIAPParameter(string Sku, double Price, Action Success, Action? Failed = null);

public sealed class PurchaseIAPCmd : Command
{
    [Inject]
    private PurchaseIAPParameter Parameter { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private ShowStorePopupSignal ShowStorePopupSignal { get; set; }

    [Inject]
    private OnPurchaseIapSuccessSignal OnPurchaseIapSuccessSignal { get; set; }

    public override void Execute() => ShowStorePopupSignal.Dispatch(new(Purchaser.GetPriceText(Parameter.Sku, Parameter.Price), OnAnswer));

    private void OnAnswer(bool isConfirmed)
    {
        // The with expression sets OnError on a copy, so ServerRequest.Claim itself keeps its own
        // handler for other requests.
        if (isConfirmed)
            Purchaser.Purchase(Parameter.Sku).Place(ServerRequest.Claim with { OnError = Fail }, reply => reply, _ => Deliver());
        else
            Parameter.Failed?.Invoke();
    }

    /// <summary>
    /// Shows the error itself, since this method is the request's OnError, and then lets the sender
    /// undo or unlock what was waiting for the purchase.
    /// </summary>
    private void Fail(ErrorCode code)
    {
        ServerRequest.ShowError(code);
        Parameter.Failed?.Invoke();
    }

    /// <summary>
    /// The order matters: the purchase and the money spent are booked before the sender's action
    /// runs, listeners hear of it once the goods are granted, and the save comes last so that it
    /// holds all of this.
    /// </summary>
    private void Deliver()
    {
        UserData.iapData.AddValidPurchasedProduct(new(Parameter.Sku));
        Hero.AddMoneySpend(Parameter.Price);
        Parameter.Success();
        Report();
        OnPurchaseIapSuccessSignal.Dispatch(Parameter.Sku);
        SaveAndLoadController.SaveFrame();
    }

    private void Report()
    {
        var price = Purchaser.FindLocalizedPrice(Parameter.Sku);
        // Without a localized price the US dollar price is sent with a null currency. The cast
        // drops the fraction, so 4.99 is sent as 4.
        Metrics.ShopAndIap.SendPurchaseIap(Hero, ConfigManager, Parameter.Sku, (int)(price?.Amount ?? Parameter.Price), price?.Currency);
        // The achievement counts the US dollar price, not the localized amount, so its progress
        // does not depend on the currency of the store.
        var dollars = Numbers.Round((float)Parameter.Price);
        AchievementLogic?.UpdateMetric(MetricName.IAP_PURCHASE, dollars, new Cookie(CookieName.Number, $"{dollars}"));
    }
}
