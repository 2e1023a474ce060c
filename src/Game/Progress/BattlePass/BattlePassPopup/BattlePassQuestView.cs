/*
 * Lists the quests of one type, with a tab per type and a button that claims them all. Show
 * creates the tabs and starts with the daily quests, a press on a tab switches, and ReShow repeats
 * the current type. They all end in ChangeTab, which stores the type and refreshes list, dots and
 * button. Claims go out as signals, and ClaimBattlePassQuestCmd changes the pass.
 */
namespace Vitrail.Progress;

/// <summary>The daily or the weekly quests: the unclaimed ones first, those nearest to their goal on top.</summary>
public sealed class BattlePassQuestView : AbsBattlePassView
{
    [Child]
    public readonly Button btnClaimAll;

    [Child]
    private readonly SceneObject tableQuestTabView;

    [Child]
    private readonly SceneObject tableQuestItemView;

    [Child]
    private readonly ScrollView scrollViewItemView;

    private readonly List<BattlePassQuestTabView> questTabViews = [];
    private readonly List<BattlePassQuestItemView> questItemViews = [];
    private BattlePassQuestType questType;

    [Inject]
    private ClaimBattlePassQuestSignal ClaimBattlePassQuestSignal { get; set; }

    public void Show()
    {
        Owner.Active = true;
        // The view is shown again whenever its tab is pressed; without this check each time would
        // add another set of tabs.
        if (questTabViews.Count == 0)
            questTabViews.AddRange(Enum.GetValues<BattlePassQuestType>().Select(CreateTab));
        ChangeTab(BattlePassQuestType.Daily);
    }

    public void ReShow()
    {
        // A hidden view needs no refresh, as Show fills it again when it returns.
        if (Owner.ActiveInScene)
            ChangeTab(questType);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaimAll.Clicked += ClaimAll;
    }

    private BattlePassQuestTabView CreateTab(BattlePassQuestType type)
    {
        var tab = TemplateUtils
            .InstantiateTemplate(tableQuestTabView, AssetPaths.BATTLE_PASS_QUEST_TAB_VIEW)!
            .Get<BattlePassQuestTabView>()!;
        tab.Setup(type, () => ChangeTab(type));
        return tab;
    }

    private void ChangeTab(BattlePassQuestType type)
    {
        questType = type;
        // Claimed quests get -1 and sink below even a quest at 0. The others rank by their share:
        // 3 of 10 gives 0.3, and 12 of 10 gives 1.2, since progress isn't capped. Quests without a
        // table entry are dropped because the item view relies on one.
        var quests = Pass.GetQuests(type)
            .Where(quest => Table.FindItemWithId(quest.PropertyId) != null)
            .OrderByDescending(quest => quest.IsClaimed ? -1 : (float)quest.GetProgressValue() / quest.MaxValue);
        questItemViews.Fill(tableQuestItemView, AssetPaths.BATTLE_PASS_QUEST_ITEM_VIEW, quests, (view, quest) => view.Show(quest));
        questTabViews.ForEach(tab => tab.Show(type));
        scrollViewItemView.ResetPosition();
        // Looks at both types, as ClaimAll does: a finished weekly quest keeps the button visible
        // on the daily tab.
        btnClaimAll.Owner.Active = BattlePassUtils.HasQuestToClaim(Pass);
    }

    private void ClaimAll()
    {
        // FindAll collects the matches in a new list before the first claim changes any quest.
        // Each signal then saves and refreshes on its own.
        foreach (var quest in Pass.GetAllQuests().FindAll(quest => quest.CanClaim))
            ClaimBattlePassQuestSignal.Dispatch(quest.PropertyId);
    }
}
