namespace Vitrail.Events;

/// <summary>Finishes the spins and purchases that the end of a run or a failed report has interrupted, and reports what was earned.</summary>
public sealed class DeliverEventGoodsSignal : Signal;

public sealed class DeliverEventGoodsCmd : HeroCmd
{
    [Inject]
    private RecurringEventPurchaseShopBundleSignal RecurringEventPurchaseShopBundleSignal { get; set; }

    [Inject]
    private PurchaseSaleOffItemSignal PurchaseSaleOffItemSignal { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    public override void Execute()
    {
        EventRewards.DeliverSpinRewards(Hero);
        var store = Hero.GetRecurringEventLocalData();
        foreach (var pack in store.undeliveredSalePacks.ToArray())
            PurchaseSaleOffItemSignal.Dispatch(pack);
        foreach (var purchase in store.unconfirmedBundles.ToArray())
            RecurringEventPurchaseShopBundleSignal.Dispatch(purchase);
        OfflineEarnings.Report(Hero, UserData);
        Event7DayQuestProgress.Report(Hero, ConfigManager);
    }
}
