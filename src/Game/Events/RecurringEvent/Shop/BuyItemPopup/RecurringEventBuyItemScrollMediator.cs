namespace Vitrail.Events;

public sealed class RecurringEventBuyItemScrollMediator : Mediator<RecurringEventBuyItemScrollPopup>
{
    [Inject]
    private RecurringEventSuccessBuyItemSignal RecurringEventSuccesBuyItemSignal { get; set; }

    protected override void OnRegister() => RecurringEventSuccesBuyItemSignal.AddListener(view.HidePopup);

    protected override void OnRemove() => RecurringEventSuccesBuyItemSignal.RemoveListener(view.HidePopup);
}
