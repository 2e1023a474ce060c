/*
 * Fills the item views of a pass cell and marks them as taken or claimable, from states that the
 * subclass works out.
 */
namespace Vitrail.Modes;

/// <summary>The rewards of one level on one track of a pass.</summary>
public abstract class AbsPassCellView : View
{
    [Child]
    protected readonly List<ItemView> itemViews;

    [Child]
    protected readonly SceneObject itemLocked;

    [Child]
    private readonly SceneObject itemHighlight;

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    protected void ShowRewards(IReadOnlyList<AbsRewardLogic> rewards, bool isClaimed, bool canClaim, bool withTooltips)
    {
        itemViews.ShowRewards(rewards, Hero, ConfigManager, withTooltips);
        itemHighlight.Active = canClaim;
        foreach (var view in itemViews)
        {
            // Runs for unclaimed rewards too, because a cell can be shown again for another level,
            // as the milestone's is.
            view.ShowTaken(isClaimed);
            if (canClaim)
                view.SetUnselect();
        }
    }
}
