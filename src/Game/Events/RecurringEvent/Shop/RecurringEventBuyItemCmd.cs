/*
 * Places the order for a token purchase and books the reply. Execute adds the goods, the reason
 * and the source to the request, and the reply handler grants those same goods before it calls
 * OnBooked. OnBooked then announces the purchase, sends the hero's data to the server and reports
 * the spent tokens.
 */
namespace Vitrail.Events;

/// <summary>Exchanges tokens; the server checks the price and the stock.</summary>
public sealed class RecurringEventBuyItemCmd : HeroCmd
{
    [Inject]
    private RecurringEventBuyItemShopParameter Parameter { get; set; }

    [Inject]
    private RecurringEventSuccessBuyItemSignal RecurringEventSuccessBuyItemSignal { get; set; }

    public override void Execute()
    {
        var order = RecurringEventAPI.BuyShopItemRequest(Parameter.eventId, Parameter.itemId, Parameter.amount) with
        {
            goods = Hero.GetRecurringEventLocalData().WithEventIcons(Parameter.eventId, [Parameter.goods]),
            reason = AddReason.AdsShop,
            source = Parameter.source,
        };
        order.Place(
            ServerRequest.Claim,
            text => ServerRequest.Parse<RecurringEventBuyItemResponseData>(text),
            reply =>
            {
                // First, because the server is then told what the hero has.
                EventRewards.Grant(order.goods, order.reason, order.source);
                OnBooked(reply);
            }
        );
    }

    private void OnBooked(RecurringEventBuyItemResponseData reply)
    {
        // The buy popup hides on this signal.
        RecurringEventSuccessBuyItemSignal.Dispatch(reply);
        ServerRequest.Background.Send(RecurringEventAPI.UpdateCharacterData(Hero));
        // The sums cover all offers in the reply, not just the one bought: 5 units at 10 tokens
        // and 2 units at 30 give 7 units and 110 tokens.
        Metrics.Resource.SendTokenOut(
            Hero,
            ConfigManager,
            reply.exchangedItem.name,
            reply.shopItems.Sum(item => item.totalQuantity),
            reply.exchangedItem.exchangeTokenRequire,
            reply.shopItems.Sum(item => item.exchangeTokenRequire * item.totalQuantity),
            Parameter.eventId,
            RecurringEventUtils.SelectedEventMetricName
        );
    }
}
