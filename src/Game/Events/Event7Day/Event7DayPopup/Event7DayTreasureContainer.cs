/*
 * Scales the bar and the chests by the same total, the highest threshold, so the fill reaches a
 * chest just when the points reach its threshold.
 */
namespace Vitrail.Events;

/// <summary>The points on a bar, along which all chests but the big one stand at their thresholds.</summary>
public sealed class Event7DayTreasureContainer : View
{
    internal const int Length = 520;

    private readonly List<Event7DayTreasureItemView> itemViews = [];

    [Child]
    private readonly Label lbExp;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly SceneObject container;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>The first chest that can be claimed.</summary>
    public SceneObject? FirstClaim => itemViews.Find(view => view.Owner.Active && view.CanClaim)?.Owner;

    public void Show(ShowEvent7DayPopupParameter progress)
    {
        var chests = ConfigManager
            .GetConfig<Event7DayConfig>()
            .GetAllTreasure()
            .Where(chest => !chest.IsBigTreasure)
            .OrderBy(chest => chest.Point)
            .ToList();
        // The list is sorted, so its last chest has the highest threshold. The 1f makes both
        // divisions below fractional and keeps them from dividing by zero when there are no
        // chests.
        var total = chests.LastOrDefault()?.Point ?? 1f;
        lbExp.Text = $"{progress.EventPoint}";
        spProgress.Value = progress.EventPoint / total;
        itemViews.Fill(
            container,
            AssetPaths.EVENT_7_DAY_TREASURE_ITEM_VIEW,
            chests,
            (view, chest) =>
            {
                // Offsets count from the bar's middle: a chest at 25 of 100 stands at 520 * (0.25
                // - 0.5) = -130.
                view.Owner.At(Length * (chest.Point / total - 0.5f), 0);
                view.Show(chest, progress);
            }
        );
    }
}
