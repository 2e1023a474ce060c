/*
 * Shows the price and holds one pending answer callback. Each path that answers takes the callback
 * through TakeRequest, which empties the field, so the same request can't be answered twice.
 */
namespace Vitrail.Economy;

/// <summary>The store's question before a purchase. Closing it in any other way than by confirming declines.</summary>
public sealed class StorePopup : AbsPopup<StorePopupParameter>
{
    [Child]
    private readonly Label lb_price;

    [Child]
    private readonly Button btn_decline;

    [Child]
    private readonly Button btn_purchase;

    private Action<bool>? onAnswer;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_decline);
        btn_purchase.Clicked += Confirm;
    }

    protected override void OnShowPopup(StorePopupParameter parameter)
    {
        // A request still open when the popup is shown again is declined before the new one
        // replaces it.
        TakeRequest()?.Invoke(false);
        onAnswer = parameter.OnAnswer;
        lb_price.Text = parameter.Price;
        Focus.Enter(btn_decline.Owner);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        TakeRequest()?.Invoke(false);
    }

    private void Confirm()
    {
        // Taken before Hide, since a request still held when OnDeactivated runs would be answered
        // with false.
        var answer = TakeRequest();
        Hide();
        answer?.Invoke(true);
    }

    private Action<bool>? TakeRequest()
    {
        var taken = onAnswer;
        onAnswer = null;
        return taken;
    }
}
