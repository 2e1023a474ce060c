/*
 * Fills one row per level and keeps a fixed column for the next milestone beside them. Show stores
 * level, data and rewards in fields and fills the rows from them; scrolling later reads the same
 * fields to refill only the milestone. Subclasses supply the row asset, the levels, the reached
 * test and the click action.
 */
namespace Vitrail.Modes;

/// <summary>The scrolling levels of a pass, and beside them the next tenth level beyond those in view.</summary>
public abstract class BasePassViewController : View
{
    private const int LevelsBetweenMilestones = 10;

    /// <summary>Levels after the current one that are scrolled into view with it.</summary>
    private const int LevelsAhead = 4;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly PassRowItemView centerRow;

    private readonly List<PassRowItemView> rows = [];
    /// <summary>
    /// Holds both tracks in one list, normal before premium, which sets the order of a level's
    /// cells.
    /// </summary>
    private List<PassRewardExtra> rewards = [];
    private PassData data = new();
    private int currentLevel;

    protected abstract string ItemPath { get; }

    protected abstract List<int> GetLevels();

    protected abstract void OnClickToRow(string packName, int id);

    protected abstract bool SatisfyConditionEnableRowViewOfPack(string packName, int id);

    protected override void OnCreated()
    {
        base.OnCreated();
        scrollView.Moved += _ => FollowScroll();
    }

    /// <summary>Fills all levels and scrolls to the current one.</summary>
    protected void Show(int curLevel, PassData pass, List<PassRewardExtra> normal, List<PassRewardExtra> premium)
    {
        Owner.Active = true;
        (currentLevel, data, rewards) = (curLevel, pass, [.. normal, .. premium]);
        rows.Fill(table, ItemPath, GetLevels(), Fill);
        // The layout runs before the scrolling below, which depends on where the rows lie.
        Owner.GetInParents<AbsPopup>()!.Get<Flow>()!.Reposition();
        scrollView.ResetPosition();
        // Row numbers start at 1 and indexes at 0: level 7 scrolls to index 10, the eleventh row,
        // and level 48 of 50 to the last. GetLevels must give at least one level.
        scrollView.ScrollIntoView(rows[Math.Min(curLevel + LevelsAhead, rows.Count) - 1].Owner);
        Fill(centerRow, MilestoneAfter(curLevel));
    }

    private void FollowScroll()
    {
        // Goes by the last visible row and refills only when its milestone differs from the one
        // shown, as this runs on each scroll movement. With no row in view nothing changes.
        if (rows.FindLast(row => scrollView.IsInView(row.Owner)) is { } last && MilestoneAfter(last.Id) != centerRow.Id)
            Fill(centerRow, MilestoneAfter(last.Id));
    }

    /// <summary>
    /// The integer division rounds down, so 7 gives 10 and 10 already gives 20. The last row's
    /// level is the limit: 50 of 50 stays at 50.
    /// </summary>
    private int MilestoneAfter(int level) => Math.Min(rows[^1].Id, (level / LevelsBetweenMilestones + 1) * LevelsBetweenMilestones);

    private void Fill(PassRowItemView row, int level)
    {
        var cells =
            from extra in rewards
            where extra.Id == level
            select new PassItemData(extra.NameOfPack, level, SatisfyConditionEnableRowViewOfPack(extra.NameOfPack, level), extra.Rewards);
        row.Show(currentLevel, data, [.. cells], OnClickToRow);
    }
}
