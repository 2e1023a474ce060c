/*
 * Hides the open buy popup once a purchase succeeds, by passing the success signal's reply to
 * HidePopup.
 */
namespace Vitrail.Events;

public sealed class RecurringEventBuyItemScrollMediator : Mediator<RecurringEventBuyItemScrollPopup>
{
    [Inject]
    private RecurringEventSuccessBuyItemSignal RecurringEventSuccesBuyItemSignal { get; set; }

    protected override void OnRegister() => Listen(RecurringEventSuccesBuyItemSignal, view.HidePopup);
}
