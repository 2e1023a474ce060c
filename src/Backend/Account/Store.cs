namespace Vitrail.Backend;

/// <summary>
/// Completes every purchase without charging anything. The game hands out the goods; only a subscription's keys are booked here.
/// </summary>
public sealed class Store(Tickets tickets) : IFunctionFamily
{
    public Dictionary<string, Handler> Functions => new() { [Purchaser.PurchaseFunction] = Purchase };

    private object Purchase(FunctionCall call)
    {
        var sku = call.Get<string>("sku");
        var subscriptions = BackendContent.Table<ShopResourceConfig>().GetAllSubscriptionItemProducts();
        if (subscriptions.Find(product => product.Sku() == sku) is { } subscription)
            tickets.Subscribe(call.UserId, subscription);
        return new { };
    }
}
