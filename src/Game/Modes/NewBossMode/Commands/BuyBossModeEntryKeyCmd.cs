/*
 * Turns a request for keys into a server order, paid with Soul or by a watched video. Execute
 * first cuts the quantity to the allowance, then both ways of paying meet in Place. The hero's
 * data changes only in OnBooked, which also tells the open popup to redraw.
 */
namespace Vitrail.Modes;

public sealed class BuyBossModeEntryKeySignal : Signal<BossKeyParam>;

public sealed class OnBuyBossModeEntryKeySuccessSignal : Signal;

/// <param name="resourceType">Soul to pay, or Ads to watch a video.</param>
public sealed record BossKeyParam(int quantity, ResourcesType resourceType);

/// <summary>Buys as many of the wanted keys as today's allowance has left.</summary>
public sealed class BuyBossModeEntryKeyCmd : AbsBossModeCmd
{
    /// <summary>
    /// The quantity after the cut, kept because the callbacks for order, grant and metrics run
    /// later and must agree on it.
    /// </summary>
    private int quantity;

    [Inject]
    private BossKeyParam Parameter { get; set; }

    [Inject]
    private OnBuyBossModeEntryKeySuccessSignal OnBuyBossModeEntryKeySuccessSignal { get; set; }

    private bool IsForVideo => Parameter.resourceType == ResourcesType.Ads;

    public override void Execute()
    {
        // The allowance is counted per way of paying: 3 wanted with 1 left buys 1, and with 0 left
        // the command ends silently.
        quantity = Math.Min(Parameter.quantity, NewBossModeUtils.TicketRemainCanReceived(Hero, Parameter.resourceType));
        if (quantity < 1)
            return;
        if (IsForVideo)
            WatchVideo(AdRewardReason.BossModeFreeKey, () => Place(NewBossModeAPI.BuyTicket(quantity, TicketPayment.Video)));
        else
            BuyWithSoul();
    }

    private void BuyWithSoul()
    {
        var order = NewBossModeAPI.BuyTicket(quantity, TicketPayment.Soul) with
        {
            soul = NewBossModeUtils.GetPricePurchaseOfTicket(quantity, Hero, ConfigManager),
            paidFor = ConsumeReason.BuyBossModeEntryKey,
        };
        Place(order);
    }

    private void Place(ServerOrder order) => order.Place(OnBooked, showsSources: true);

    private void OnBooked()
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        // Comes before the success signal, because the popup redraws from the hero's data as soon
        // as that is dispatched.
        NewBossModeUtils.AddTicket(Hero, quantity, Parameter.resourceType);
        OnBuyBossModeEntryKeySuccessSignal.Dispatch();
        Metrics.Resource.SendBossKey(Hero, ConfigManager, quantity, IsForVideo ? "watch_ads" : "soul");
    }
}
