/*
 * Hides the offer popup on a shop refresh, by passing OnRefreshShopSignal on to its BuySuccess.
 */
namespace Vitrail.Economy;

public sealed class OfferPackMediator : Mediator<OfferPackPopup>
{
    [Inject]
    private OnRefreshShopSignal OnRefreshShopSignal { get; set; }

    protected override void OnRegister() => Listen(OnRefreshShopSignal, view.BuySuccess);
}
