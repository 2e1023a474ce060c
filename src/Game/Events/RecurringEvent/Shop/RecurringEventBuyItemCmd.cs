namespace Vitrail.Events;

/// <summary>Exchanges tokens; the server checks the price and the stock.</summary>
public sealed class RecurringEventBuyItemCmd : HeroCmd
{
    [Inject]
    private RecurringEventBuyItemShopParameter Parameter { get; set; }

    [Inject]
    private RecurringEventSuccessBuyItemSignal RecurringEventSuccessBuyItemSignal { get; set; }

    public override void Execute() =>
        ServerRequest.Claim.Send<RecurringEventBuyItemResponseData>(
            RecurringEventAPI.BuyShopItemRequest(Hero, Parameter.eventId, Parameter.itemId, Parameter.amount),
            OnReply
        );

    private void OnReply(RecurringEventBuyItemResponseData reply)
    {
        Parameter.Success();
        RecurringEventSuccessBuyItemSignal.Dispatch(reply);
        ServerRequest.Background.Send(RecurringEventAPI.UpdateCharacterData(Hero));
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
