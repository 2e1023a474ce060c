/*
 * Fills the day's table with at most five deal views, in the order given, and marks a deal as
 * bought when its ID is in boughtIds.
 */
namespace Vitrail.Events;

public sealed class Event7DayDealContainer : Component
{
    private const int MAXIMUM_OF_DEAL = 5;

    private readonly List<Event7DayDealView> dealViews = [];

    [Child]
    private readonly SceneObject table;

    public void Show(List<Event7DayConfig.EventDailyDeal> deals, int[] boughtIds) =>
        dealViews.Fill(
            table,
            AssetPaths.EVENT_7_DAY_DEAL_VIEW,
            deals.Take(MAXIMUM_OF_DEAL),
            (view, deal) => view.Show(deal, boughtIds.Contains(deal.ID))
        );
}
