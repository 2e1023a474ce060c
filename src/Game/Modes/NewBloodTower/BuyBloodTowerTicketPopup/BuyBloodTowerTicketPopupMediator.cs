/*
 * Passes each successful ticket purchase on to the popup, so that it redraws its numbers.
 */
namespace Vitrail.Modes;

public sealed class BuyBloodTowerTicketPopupMediator : Mediator<BuyBloodTowerTicketPopup>
{
    [Inject]
    private OnBuyTicketBloodTowerSuccessSignal OnBuyTicketBloodTowerSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnBuyTicketBloodTowerSuccessSignal, view.OnBuySuccess);
}
