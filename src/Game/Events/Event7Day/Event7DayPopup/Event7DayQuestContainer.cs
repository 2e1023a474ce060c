/*
 * Sorts a day's quests, fills the table with them and remembers the first claim button for the
 * popup's focus.
 */
namespace Vitrail.Events;

/// <summary>The quests of one day, the claimed ones last.</summary>
public sealed class Event7DayQuestContainer : Component
{
    private const int MAXIMUM_OF_QUEST = 15;

    private readonly List<Event7DayQuestView> questViews = [];

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject table;

    /// <summary>The button of the first quest that can be claimed.</summary>
    public SceneObject? FirstClaim { get; private set; }

    public void Show(List<Event7DayQuestServer> quests)
    {
        // False sorts before true. Open quests follow by id and claimed ones by falling progress,
        // so the limit cuts claimed quests first.
        var ordered = quests
            .OrderBy(quest => quest.isClaimed)
            .ThenBy(quest => quest.isClaimed ? -quest.currentProgress : quest.questId)
            .Take(MAXIMUM_OF_QUEST)
            .ToList();
        questViews.Fill(table, AssetPaths.EVENT_7_DAY_QUEST_VIEW, ordered, (view, quest) => view.Show(quest));
        // Views and ordered share their indexes. Without a claimable quest the index is -1, which
        // yields null.
        FirstClaim = questViews.ElementAtOrDefault(ordered.FindIndex(quest => quest.IsClaimable()))?.btnClaim.Owner;
    }

    public void ScrollToTop() => scrollView.ResetPosition();
}
