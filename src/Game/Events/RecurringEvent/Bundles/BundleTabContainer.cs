/*
 * Fills the bundle tab with at most 15 cards from the event's data. Each card is given its place
 * in the list, which sets the size of its heap of artwork.
 */
namespace Vitrail.Events;

/// <summary>Packs of tokens and spins for a video, for sapphires or for money.</summary>
public sealed class BundleTabContainer() : TabContainer(RecurringEventTabType.BUNDLE)
{
    private const int MAXIMUM_OF_BUNDLE = 15;

    private readonly List<RecurringEventShopBunldeView> shopBundleViews = [];

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject table;

    protected override void Fill()
    {
        ShowEventName();
        // Counts to exchangeRewardDate, while the challenge tab counts to endEventAt.
        timer.Show(eventData.exchangeRewardDate);
        shopBundleViews.Fill(
            table,
            AssetPaths.RECURRING_EVENT_SHOP_BUNDLE,
            eventData.listShopBundle.Take(MAXIMUM_OF_BUNDLE).Index(),
            (view, each) => view.Show(each.Item, eventData.eventId, each.Index)
        );
        scrollView.ResetPosition();
    }
}
