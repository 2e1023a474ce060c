/*
 * Orders tower tickets from the server, paid with Soul or by watching a video. Both ways end in
 * Place, whose reply updates the hero's tickets and then tells the listeners and the caller. A
 * failed order only answers the caller, with false.
 */
namespace Vitrail.Modes;

/// <summary>Buys tickets for Soul or for a video.</summary>
public sealed class BuyTicketBloodTowerSignal : Signal<TicketBloodTowerParameter, ResourcesType>;

/// <summary>Carries what was paid and the number of tickets.</summary>
public sealed class OnBuyTicketBloodTowerSuccessSignal : Signal<ResourcesType, int>;

public sealed class BuyTicketBloodTowerCmd : AbsBloodTowerCmd
{
    [Inject]
    private TicketBloodTowerParameter Parameter { get; set; }

    [Inject]
    private ResourcesType Currency { get; set; }

    [Inject]
    private OnBuyTicketBloodTowerSuccessSignal OnBuyTicketBloodTowerSuccessSignal { get; set; }

    public override void Execute()
    {
        if (Currency == ResourcesType.Soul)
            BuyWithSoul();
        else if (Currency == ResourcesType.Ads)
            WatchVideo(AdRewardReason.BloodTowerFreeKey, () => Place(NewBloodTowerAPI.BuyTicket(Parameter.Ticket, TicketPayment.Video)));
    }

    private void BuyWithSoul()
    {
        // Only the Soul order carries a price and a reason for spending; the price is looked up at
        // the moment of ordering.
        var order = NewBloodTowerAPI.BuyTicket(Parameter.Ticket, TicketPayment.Soul) with
        {
            soul = NewBloodTowerUtils.GetTicketPrice(Hero, ConfigManager),
            paidFor = ConsumeReason.BuyBloodTowerKey,
        };
        Place(order);
    }

    private void Place(ServerOrder order) =>
        order.Place<BloodTowerBackEndData>(OnBooked, () => Parameter.Callback(false), showsSources: true);

    private void OnBooked(BloodTowerBackEndData reply)
    {
        // Must come before the signal, since the popup redraws itself from this record.
        NewBloodTowerUtils.UpdateTickets(Hero, reply);
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        OnBuyTicketBloodTowerSuccessSignal.Dispatch(Currency, Parameter.Ticket);
        Parameter.Callback(true);
    }
}
