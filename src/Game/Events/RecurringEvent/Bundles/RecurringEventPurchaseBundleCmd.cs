/*
 * Reports a paid bundle to the server and grants its items when the reply comes. Execute enters
 * the purchase in the hero's unconfirmed list before sending, and OnReply grants only if it can
 * take the purchase off that list. The bundle's card reads the same list to offer the report
 * again.
 */
namespace Vitrail.Events;

/// <summary>Reports a paid bundle. It stays in the save until the server has confirmed it, and is then granted once.</summary>
public sealed class RecurringEventPurchaseBundleCmd : HeroCmd
{
    private const float TimeoutSeconds = 30;

    [Inject]
    private RecurringEventBuyBundleParameter Purchase { get; set; }

    [Inject]
    private RecurringEventBuyBundleSuccessSignal RecurringEventBuyBundleSuccessSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    private List<RecurringEventBuyBundleParameter> Unconfirmed => Hero.GetRecurringEventLocalData().unconfirmedBundles;

    public override void Execute()
    {
        // A repeated report finds its purchase already listed; a second entry would let a second
        // reply grant it again.
        if (!Unconfirmed.Contains(Purchase))
        {
            Unconfirmed.Add(Purchase);
            // Comes before the request, so the payment is on record even if no reply arrives.
            SaveAndLoadController.SaveFrame();
        }
        (PurchaseReport.Request with { Timeout = TimeoutSeconds }).Send<RecurringEventBuyBundleResponseData>(
            PurchaseReport.SuspendCalendarWatch(
                RecurringEventAPI.BuyShopBundleRequest(Hero, Purchase.eventId, Purchase.sku, Purchase.receipt)
            ),
            OnReply
        );
    }

    /// <summary>A late reply may find another hero in play, or the bundle delivered by a repeated report.</summary>
    private void OnReply(RecurringEventBuyBundleResponseData reply)
    {
        // Remove gives false once another reply has taken the purchase, and this one then stops
        // before the grant.
        if (GameContext.Latest.InjectionBinder.Find<MainCharacterData>() != Hero || !Unconfirmed.Remove(Purchase))
            return;
        EventRewards.Grant(Purchase.items, AddReason.RecurringEvent, Purchase.itemCurrency);
        // The items are granted whichever event is selected; the signal goes out just for the
        // selected one.
        if (RecurringEventUtils.LastSelectedEventId == Purchase.eventId)
            RecurringEventBuyBundleSuccessSignal.Dispatch(reply);
        Metrics.Event.EventShopPurchase(
            Hero,
            ConfigManager,
            reply.userData.eventTokens,
            itemId: -1,
            Purchase.itemCurrency,
            Purchase.itemPrice,
            Purchase.eventId,
            RecurringEventUtils.SelectedEventMetricName,
            Purchase.sku
        );
    }
}
