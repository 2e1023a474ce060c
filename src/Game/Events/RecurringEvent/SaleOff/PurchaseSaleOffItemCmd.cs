namespace Vitrail.Events;

/// <summary>Reports a paid pack and grants its contents. Dispatch it again to finish one that is still undelivered.</summary>
public sealed class PurchaseSaleOffItemSignal : Signal<PurchaseSaleOffItemParameter>;

/// <summary>Stays in the hero's save from the payment until the server has confirmed it.</summary>
/// <param name="receipt">Lets the server tell a repeated report from another purchase.</param>
public sealed record PurchaseSaleOffItemParameter(string eventId, int itemId, RecurringEventRewardData[] items, string receipt);

public sealed class PurchaseSaleOffItemSuccessSignal : Signal<PurchaseSaleOffItemResponseData>;

public sealed class PurchaseSaleOffItemCmd : Command
{
    [Inject]
    private PurchaseSaleOffItemParameter Purchase { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private PurchaseSaleOffItemSuccessSignal PurchaseSaleOffItemSuccessSignal { get; set; }

    private List<PurchaseSaleOffItemParameter> Undelivered => Hero.GetRecurringEventLocalData().undeliveredSalePacks;

    public override void Execute()
    {
        if (!Undelivered.Contains(Purchase))
            Undelivered.Add(Purchase);
        PurchaseReport.Request.Send<PurchaseSaleOffItemResponseData>(
            PurchaseReport.SuspendCalendarWatch(
                RecurringEventAPI.PurchaseSaleOffBundle(Hero, Purchase.eventId, Purchase.itemId, Purchase.receipt)
            ),
            Deliver
        );
    }

    /// <summary>A late reply may find another hero in play, or the pack delivered by a retry.</summary>
    private void Deliver(PurchaseSaleOffItemResponseData reply)
    {
        if (GameContext.Latest.InjectionBinder.Find<MainCharacterData>() != Hero || !Undelivered.Remove(Purchase))
            return;
        EventRewards.Grant(Purchase.items, AddReason.RecurringEvent);
        SaveAndLoadController.SaveFrame();
        if (Purchase.eventId == RecurringEventUtils.LastSelectedEventId)
            PurchaseSaleOffItemSuccessSignal.Dispatch(reply);
    }
}
