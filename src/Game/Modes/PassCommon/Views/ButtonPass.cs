namespace Vitrail.Modes;

/// <summary>Sells one pack of a pass for money. It stands on a <c>Kit.OfferButton</c>.</summary>
public sealed class ButtonPass : View
{
    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    public void ShowWithSku(PassPriceInfo offer, Action success)
    {
        Get<ButtonWithPrice2>()!.ShowLocalizedPrice(Purchaser.GetPriceText(offer.Sku, offer.price));
        Get<Button>()!.Clicked.Set(() => PurchaseIAPSignal.Dispatch(new(offer.Sku, offer.price, success)));
    }
}
