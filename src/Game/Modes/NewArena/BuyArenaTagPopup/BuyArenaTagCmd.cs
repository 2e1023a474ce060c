/*
 * Buys arena tickets for Soul or for a watched video, and tells the caller through the parameter's
 * callback. Execute chooses the way by the payment, and both ways meet in Place, which sends the
 * order and takes the new counts from the server's reply.
 */
namespace Vitrail.Modes;

/// <summary>The second value is the payment: Soul or Ads.</summary>
public sealed class BuyArenaTagSignal : Signal<TicketArenaParameter, ResourcesType>;

/// <param name="Callback">Told whether the purchase went through; not called for a video that was cut short.</param>
public sealed record TicketArenaParameter(int Ticket, Action<bool> Callback);

public sealed class BuyArenaTagCmd : HeroCmd
{
    [Inject]
    private TicketArenaParameter Parameter { get; set; }

    [Inject]
    private ResourcesType Payment { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    /// <summary>
    /// A payment other than Soul or Ads does nothing, and the callback is not called.
    /// </summary>
    public override void Execute()
    {
        if (Payment == ResourcesType.Soul)
            BuyWithSoul();
        else if (Payment == ResourcesType.Ads)
            WatchVideoSignal.Dispatch(new(AdRewardReason.ArenaFreeTag, BuyWithVideo));
    }

    private void BuyWithSoul()
    {
        // The Soul order also carries the price and the reason for spending; the video order has
        // neither.
        var order = NewArenaAPI.BuyTicket(Parameter.Ticket, TicketPayment.Soul) with
        {
            soul = NewArenaUtils.GetNextTicketPrice(ConfigManager),
            paidFor = ConsumeReason.BuyArenaTag,
        };
        Place(order, "soul");
    }

    private void BuyWithVideo() => Place(NewArenaAPI.BuyTicket(Parameter.Ticket, TicketPayment.Video), "ads");

    private void Place(ServerOrder order, string source)
    {
        order.Place<BuyArena>(OnBooked, () => Parameter.Callback(false), showsSources: true);

        void OnBooked(BuyArena reply)
        {
            // The counts are stored before the callback runs, because BuyArenaTagPopup redraws
            // itself from them there.
            NewArenaUtils.UpdateTicketInfo(reply.currentTicket);
            NewArenaUtils.UpdateBuyTicketInfo(reply.buyTicketPerDay, reply.freeAdsPerDay);
            SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
            Parameter.Callback(true);
            Metrics.Resource.SendTagIn(
                Hero,
                ConfigManager,
                NewArenaUtils.SeasonInfo.seasonId,
                NewArenaUtils.GetRankForMetric(),
                source,
                Parameter.Ticket
            );
        }
    }
}
