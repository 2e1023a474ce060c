/*
 * Fills the shop tab from eventData with the event's name, a timer for exchangeRewardDate and a
 * card for each offer, up to a limit.
 */
namespace Vitrail.Events;

/// <summary>What the event's tokens can be exchanged for.</summary>
public sealed class ShopTabContainer() : TabContainer(RecurringEventTabType.SHOP)
{
    private const int MAXIMUM_OF_ITEMSHOP = 20;

    private readonly List<RecurringEventShopItemView> listRecurringEventShopItem = [];

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject table;

    protected override void Fill()
    {
        ShowEventName();
        timer.Show(eventData.exchangeRewardDate);
        // Take keeps the first 20 offers in list order, so 25 offers give 20 cards.
        listRecurringEventShopItem.Fill(
            table,
            AssetPaths.RECURRING_EVENT_SHOPITEM_VIEW,
            eventData.listShopItem.Take(MAXIMUM_OF_ITEMSHOP),
            (view, item) => view.Show(item, eventData.eventId)
        );
        scrollView.ResetPosition();
    }
}
