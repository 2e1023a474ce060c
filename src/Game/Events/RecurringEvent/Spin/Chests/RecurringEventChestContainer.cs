/*
 * Draws the spin progress bar and places the chests along it. Show sorts the chests by threshold,
 * creates their views on the first non-empty list and updates them on later calls. InitItemView
 * also sets total, which Show divides by to fill the bar.
 */
namespace Vitrail.Events;

/// <summary>The number of spins on a bar, with each chest at its threshold.</summary>
public sealed class RecurringEventChestContainer : Component
{
    private readonly List<RecurringEventChestItemView> itemViews = [];

    [Child]
    private readonly Label lb_SpinCount;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly Widget container;

    private float total;

    /// <summary>
    /// Of 5 chests, indexes 0 and 1 are bronze, 2 and 3 silver, and 4 gold. A single chest is gold.
    /// </summary>
    public static string TemplateOf(int index, int count) =>
        index < count / 2 ? AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_BRONZE
        : index < count - 1 ? AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_SILVER
        : AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_GOLD;

    /// <summary>Hidden without chests. The first list that has some fixes their number and places.</summary>
    public void Show(RecurringEventChestItemData[] chests, RecurringEventProgressServer progress)
    {
        Owner.Active = chests.Length > 0;
        if (chests.Length == 0)
            return;
        var sorted = chests.OrderBy(chest => chest.totalPullCountRequire).ToArray();
        if (itemViews.Count == 0)
            InitItemView(sorted);
        // Pairs by sorted position and stops at the shorter of the two lists.
        foreach (var (view, chest) in itemViews.Zip(sorted))
            view.Show(chest);
        lb_SpinCount.Text = string.Format(LocalizationText.GetString("RECURRING_EVENT_SPINCOUNT"), progress.totalPullCount);
        // Capped at a full bar: 120 spins of 100 still give 1.
        spProgress.Value = Math.Min(1, progress.totalPullCount / total);
    }

    private void InitItemView(RecurringEventChestItemData[] chests)
    {
        // The last chest has the highest threshold because the caller sorted them. The minimum of
        // 1 avoids a division by zero.
        total = Math.Max(1, chests[^1].totalPullCountRequire);
        foreach (var (index, chest) in chests.Index())
        {
            var view = TemplateUtils.InstantiateTemplate(container.Owner, TemplateOf(index, chests.Length))!;
            // Offsets run from minus half to plus half of the width: on a width of 372, a
            // threshold of 25 out of 100 lies at -93.
            view.At(container.Width * (chest.totalPullCountRequire / total - 0.5f), 0);
            itemViews.Add(view.Get<RecurringEventChestItemView>()!);
        }
    }
}
