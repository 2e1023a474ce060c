namespace Vitrail.Backend;

/// <summary>The token shop and the bundles of a round.</summary>
internal sealed class FestivalShop(FestivalVisit visit)
{
    public RecurringEventShopItemServerData[] Items => [.. visit.Theme.Shop.Select(Describe)];

    public RecurringEventBundleData[] Bundles => Array.ConvertAll(FestivalVisit.Rules.Bundles, Describe);

    public RecurringEventBuyItemResponseData Exchange(int itemId, int units)
    {
        var item = Array.Find(Items, each => each.itemId == itemId);
        if (item == null || units < 1 || units > UnitsLeft(item))
            throw new Refusal(ErrorCode.INVALID_ITEM);
        if (item.exchangeTokenRequire * units > visit.Progress.Tokens)
            throw new Refusal(ErrorCode.INSUFFICIENT_KEYS);
        visit.Progress.Tokens -= item.exchangeTokenRequire * units;
        visit.Progress.Exchanged[itemId] = item.currentProgress + units;
        visit.Book(item.itemType, item.exchangeAmount * units);
        var items = Items;
        return new(items, items.Single(each => each.itemId == itemId), visit.UserData);
    }

    /// <summary>The game has taken the price. A receipt that is reported again is confirmed, but not booked again.</summary>
    public RecurringEventBuyBundleResponseData Purchase(string sku, string receipt)
    {
        if (visit.Progress.Receipts.Contains(receipt))
            return new(Bundles, visit.UserData);
        var bundle = Array.Find(Bundles, each => each.sku == sku && each.isPurchasable) ?? throw new Refusal(ErrorCode.INVALID_ITEM);
        PurchasesOf(bundle)[sku] = bundle.currentProgress + 1;
        visit.Progress.Receipts.Add(receipt);
        visit.Book(bundle.items);
        return new(Bundles, visit.UserData);
    }

    private static int UnitsLeft(RecurringEventShopItemServerData item) =>
        item.totalQuantity - (item.isUnlimitedQuantity ? 0 : item.currentProgress);

    /// <summary>A costume or a companion that the hero owns counts as sold out.</summary>
    private RecurringEventShopItemServerData Describe(RecurringEventShopItemServerData offer, int index)
    {
        var isOwned = visit.IsOwned(offer.itemType, offer.itemVariant);
        var item = offer with
        {
            name = LocalizationText.GetString(offer.name),
            orderNum = index,
            isAbsolute = true,
            currentProgress = isOwned ? offer.totalQuantity : visit.Progress.Exchanged.GetValueOrDefault(offer.itemId),
        };
        item.isExchangeable = UnitsLeft(item) > 0 && item.exchangeTokenRequire <= visit.Progress.Tokens;
        return item;
    }

    private RecurringEventBundleData Describe(RecurringEventBundleData bundle)
    {
        // More may have been sold before an update than the present tables allow.
        var count = Math.Min(PurchasesOf(bundle).GetValueOrDefault(bundle.sku), bundle.quantity);
        return bundle with { currentProgress = count, isPurchasable = count < bundle.quantity };
    }

    /// <summary>Purchases for money are limited for the round, the others for the day.</summary>
    private Dictionary<string, int> PurchasesOf(RecurringEventBundleData bundle) =>
        bundle.buyType == RecurringEventBundleData.ForMoney ? visit.Progress.Bundles : visit.Today.Bundles;
}
