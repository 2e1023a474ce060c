namespace Vitrail.Modes;

public sealed class BuyBloodTowerTicketPopupMediator : Mediator<BuyBloodTowerTicketPopup>
{
    [Inject]
    private OnBuyTicketBloodTowerSuccessSignal OnBuyTicketBloodTowerSuccessSignal { get; set; }

    protected override void OnRegister() => OnBuyTicketBloodTowerSuccessSignal.AddListener(view.OnBuySuccess);

    protected override void OnRemove() => OnBuyTicketBloodTowerSuccessSignal.RemoveListener(view.OnBuySuccess);
}
