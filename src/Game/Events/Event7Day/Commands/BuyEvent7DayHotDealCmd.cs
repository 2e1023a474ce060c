/*
 * Buys a daily deal: Execute builds a priced order and places it through Claim, and OnBooked then
 * announces the deal and records it.
 */
namespace Vitrail.Events;

public sealed class BuyEvent7DayHotDealSignal : Signal<Event7DayConfig.EventDailyDeal>;

public sealed class OnBuyEvent7DayHotDealSignal : Signal<Event7DayConfig.EventDailyDeal>;

public sealed class BuyEvent7DayHotDealCmd : AbsEvent7DayClaimCmd
{
    [Inject]
    private Event7DayConfig.EventDailyDeal DailyDeal { get; set; }

    [Inject]
    private OnBuyEvent7DayHotDealSignal OnBuyEvent7DayHotDealSignal { get; set; }

    public override void Execute()
    {
        // ClaimBundle sets no price, so it is added here. ID names the deal to the server, while
        // BundleId lists the rewards.
        var order = Event7DayAPI.ClaimBundle(DailyDeal.ID, DailyDeal.ExpBonus) with
        {
            soul = DailyDeal.SoulPrice,
            paidFor = ConsumeReason.BuyBundleEvent7Day,
        };
        Claim(order, DailyDeal.BundleId, OnBooked);
    }

    private void OnBooked()
    {
        OnBuyEvent7DayHotDealSignal.Dispatch(DailyDeal);
        Metrics.Event.BuyDeal(Hero, ConfigManager, DailyDeal.Day);
    }
}
