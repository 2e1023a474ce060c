namespace Vitrail.Events;

public sealed class RecurringEventShowBuyItemPopupSignal : Signal<BuyShopItemParamter>;

/// <param name="price">Tokens for one unit.</param>
/// <param name="initialQuantityReward">How much of the item one unit holds.</param>
/// <param name="confirmBuyItemAction">Gets the chosen number of units.</param>
public sealed class BuyShopItemParamter(
    ItemType itemType,
    int variant,
    int maxQuantityItem,
    int price,
    int initialQuantityReward,
    Action<int> confirmBuyItemAction
) : AbsShowPopupParameter
{
    public ItemType itemType { get; } = itemType;
    public int variant { get; } = variant;
    public int maxQuantityItem { get; } = maxQuantityItem;
    public int price { get; } = price;
    public int initialQuantityReward { get; } = initialQuantityReward;
    public Action<int> confirmBuyItemAction { get; } = confirmBuyItemAction;
}

public sealed class RecurringEventBuyItemSignal : Signal<RecurringEventBuyItemShopParameter>;

/// <param name="source">How analytics name what the goods were bought with.</param>
public sealed record RecurringEventBuyItemShopParameter(
    string eventId,
    int itemId,
    int amount,
    RecurringEventRewardData goods,
    string source
);

public sealed class RecurringEventSuccessBuyItemSignal : Signal<RecurringEventBuyItemResponseData>;

public sealed class RecurringEventPurchaseShopBundleSignal : Signal<RecurringEventBuyBundleParameter>;

/// <summary>A paid bundle. It is saved until the server has confirmed it.</summary>
/// <param name="receipt">Lets the server count a repeated report once.</param>
public sealed record RecurringEventBuyBundleParameter(
    string eventId,
    string sku,
    string itemCurrency,
    float itemPrice,
    RecurringEventRewardData[] items,
    string receipt
);

public sealed class RecurringEventBuyBundleSuccessSignal : Signal<RecurringEventBuyBundleResponseData>;
