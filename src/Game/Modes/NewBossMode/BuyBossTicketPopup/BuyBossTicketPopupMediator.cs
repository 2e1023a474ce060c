/*
 * Redraws the popup from the hero's data after each booked key purchase, so its offers and price
 * stay current.
 */
namespace Vitrail.Modes;

public sealed class BuyBossTicketPopupMediator : Mediator<BuyBossTicketPopup>
{
    [Inject]
    private OnBuyBossModeEntryKeySuccessSignal OnBuyBossModeEntryKeySuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnBuyBossModeEntryKeySuccessSignal, view.UpdateUI);
}
