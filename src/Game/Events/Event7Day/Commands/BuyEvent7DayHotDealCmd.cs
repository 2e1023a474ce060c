namespace Vitrail.Events;

public sealed class BuyEvent7DayHotDealSignal : Signal<Event7DayConfig.EventDailyDeal>;

public sealed class OnBuyEvent7DayHotDealSignal : Signal<Event7DayConfig.EventDailyDeal>;

/// <summary>Takes the price only after the server has accepted the purchase.</summary>
public sealed class BuyEvent7DayHotDealCmd : AbsEvent7DayClaimCmd
{
    [Inject]
    private Event7DayConfig.EventDailyDeal DailyDeal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private OnBuyEvent7DayHotDealSignal OnBuyEvent7DayHotDealSignal { get; set; }

    public override void Execute()
    {
        // The failing charge reports the shortage.
        if (Hero.GetSoul() < DailyDeal.SoulPrice)
            Charge();
        else
            Claim(Event7DayAPI.ClaimBundle(Hero, DailyDeal.ID, DailyDeal.ExpBonus), Charge);
    }

    private void Charge() =>
        CheckAndConsumeResourcesSignal.Dispatch(new(ResourcesType.Soul, DailyDeal.SoulPrice, ConsumeReason.BuyBundleEvent7Day, HandOver));

    private void HandOver()
    {
        Grant(DailyDeal.BundleId, () => OnBuyEvent7DayHotDealSignal.Dispatch(DailyDeal));
        Metrics.Event.BuyDeal(Hero, ConfigManager, DailyDeal.Day);
    }
}
