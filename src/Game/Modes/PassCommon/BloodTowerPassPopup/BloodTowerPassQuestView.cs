/*
 * Lists the current quests of the tower's pass and claims them. Show picks one quest per chain
 * from PassData and gives each row ClaimQuest as its callback. Claiming one or all ends in
 * SaveAndRefresh, which saves before the popup refreshes. Pass is built anew from Hero and
 * ConfigManager at each access, so this view holds no pass state of its own.
 */
namespace Vitrail.Modes;

/// <summary>The current quest of each chain: complete ones first, and those of finished chains last.</summary>
public sealed class BloodTowerPassQuestView : View
{
    [Child]
    public readonly Button btnClaimAll;

    private static readonly PassQuestType[] Quests =
    [
        PassQuestType.FightingBloodTower,
        PassQuestType.RaidBloodTower,
        PassQuestType.ClearBloodTowerFloor,
        PassQuestType.ClearBloodTowerRoom,
    ];

    [Child("scrollViewItemView")]
    private readonly ScrollView scrollView;

    [Child("tableQuestItemView")]
    private readonly SceneObject table;

    private readonly List<BloodTowerPassQuestItemView> views = [];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    private BloodTowerPass Pass => new(Hero, ConfigManager);

    public void Show()
    {
        Owner.Active = true;
        // Gives the lowest unclaimed id of each chain: with 1 claimed and 2 and 3 open, that is 2.
        var open = Pass.Data.GetCurrentQuests(Quests, checkHasClaim: true);
        // Without the claim check each chain gives its lowest id, so chains already in open are
        // removed by key. A chain 4, 5, 6 that is fully claimed is left and shows 4.
        var done = Pass.Data.GetCurrentQuests(Quests, checkHasClaim: false).ExceptBy(open.Select(ChainOf), ChainOf);
        // The sort is stable, so the order of Quests holds among claimable quests and among the
        // rest.
        var shown = open.OrderByDescending(quest => quest.CanClaim).Concat(done).Where(quest => Pass.Table.GetQuest(quest.id) != null);
        views.Fill(table, AssetPaths.BLOOD_TOWER_PASS_QUEST_ITEM_VIEW, shown, (view, quest) => view.Show(quest, ClaimQuest));
        btnClaimAll.Owner.Active = open.Exists(quest => quest.CanClaim);
        scrollView.ResetPosition();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaimAll.Clicked += ClaimAll;
    }

    /// <summary>
    /// Both parts are needed, as quests of two types may share a value.
    /// </summary>
    private static (string, string) ChainOf(PassQuestData quest) => (quest.questType, quest.questValue);

    private void ClaimQuest(PassQuestData quest)
    {
        // Pass.Level is read after the claim, so the metric carries the level that follows from
        // it.
        if (Pass.ClaimQuest(quest) is > 0 and var points)
            Metrics.BloodTowerPass.SendPassExpIn(Hero, ConfigManager, Pass.Level, points, "Quest", quest.questType, quest.id);
        SaveAndRefresh();
    }

    private void ClaimAll()
    {
        // Goes through the whole day's quests, including later ones of a chain that the list
        // doesn't show.
        Pass.Data.GetAllQuests().ForEach(quest => Pass.ClaimQuest(quest));
        SaveAndRefresh();
    }

    private void SaveAndRefresh()
    {
        SaveAndLoadController.Save();
        Owner.GetInParents<BloodTowerPassPopup>()!.Refresh();
    }
}
