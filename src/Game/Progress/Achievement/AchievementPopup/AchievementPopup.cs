/*
 * Runs the achievement screen: tabs at the side and, for the chosen tab, the chest, the claim-all
 * button and the list of rows. OnShowPopup creates the tabs and picks the first one to show. Later
 * redraws go through UpdateData, which shows the tab controller again and relies on ClickTab, the
 * tabs' callback, to refill the content. Claims leave as signals, and AchievementPopupMediator
 * calls UpdateData when one is reported back.
 */
namespace Vitrail.Progress;

/// <summary>Lists the quests of a period, the achievements or the challenges, and lets the player claim them.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>, BackTo<ReShowWorldMapPopupSignal>(From = typeof(WorldmapPopup))]
public sealed class AchievementPopup : AbsPopup
{
    private const int RowViews = 10;

    [Child("resourceBar")]
    private readonly UserResourcesView userResourcesView;

    [Child]
    private readonly SceneObject tabContainer;

    [Child]
    private readonly Flow content;

    [Child]
    private readonly SimpleWrapContent SimpleWrapContent;

    [Child]
    private readonly BigQuestView bigQuestView;

    [Child]
    private readonly Button btn_claimAll;

    private AchievementTabController? tabController;

    public AchievementTabType curTab { get; private set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AchievementLogic AchievementLogic { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private ClaimAllAchievementSignal ClaimAllAchievementSignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    protected override bool EnableBack => true;

    /// <summary>Redraws the current tab and the red dots of all tabs. After the last claim of a tab, the frame goes on to the next tab with some.</summary>
    public void UpdateData()
    {
        // A claim can be reported while the popup is hidden. Nothing is drawn then, as OnShowPopup
        // redraws anyway.
        if (!Owner.Active)
            return;
        // Must be read before Show, which sets the button anew. A change from active to inactive
        // is how the last claim of a tab is recognised.
        var couldClaim = btn_claimAll.Owner.Active;
        tabController?.Show();
        if (couldClaim && !btn_claimAll.Owner.Active && TabWithClaims() is { } next)
            Focus.Enter(next);
    }

    public override void OnNewDay() => UpdateData();

    protected override void OnCreated()
    {
        base.OnCreated();
        userResourcesView.AddListenerWhenBack(() => BackPopup());
        // curTab is read at the click, so the signal names the tab that is open at that moment.
        btn_claimAll.Clicked += () => ClaimAllAchievementSignal.Dispatch(curTab);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        // Created on the first show only, so switches that change later do not alter the tabs of
        // this popup instance.
        tabController ??= new(tabContainer, [.. Tabs().Select(tab => new TabInitInfo<AchievementTabType>(tab, ClickTab))]);
        // A match exists, because Tabs yields Achievement without a condition. DailyQuest is
        // yielded earlier and is preferred when present.
        var first = tabController.TabViews.First(tab => tab.tabType is AchievementTabType.DailyQuest or AchievementTabType.Achievement);
        // Set before UpdateData, so that the redraw is for this tab.
        tabController.curSelect = first.tabType;
        UpdateData();
        SetActiveCharacterModelSignal.Dispatch(false);
        // Needs the button state that UpdateData has just set. Focus goes to claim-all, else to
        // the first tab with claims, else to the opening tab.
        Focus.Enter(btn_claimAll.Owner.Active ? btn_claimAll.Owner : TabWithClaims() ?? first.Owner);
    }

    private SceneObject? TabWithClaims() => tabController?.TabViews.FirstOrDefault(tab => CanClaim(tab.tabType))?.Owner;

    /// <summary>
    /// Counts the rows and the chest, so claim-all stays available when only the chest is left.
    /// </summary>
    private bool CanClaim(AchievementTabType tab) =>
        AchievementUtils.HasAchievementCanClaimReward(Hero, AchievementLogic, ConfigManager, tab)
        || AchievementUtils.CanClaimBigQuest(Hero, tab, ConfigManager);

    /// <summary>
    /// A quest tab needs both started quest dates and its own remote switch.
    /// </summary>
    private IEnumerable<AchievementTabType> Tabs()
    {
        var hasQuests = Hero.achievementData.QuestDateTime.IsStarted;
        if (hasQuests && RemoteConfig.IsDailyQuestEnable())
            yield return AchievementTabType.DailyQuest;
        if (hasQuests && RemoteConfig.IsWeeklyQuestEnable())
            yield return AchievementTabType.WeeklyQuest;
        if (hasQuests && RemoteConfig.IsMonthlyQuestEnable())
            yield return AchievementTabType.MonthlyQuest;
        yield return AchievementTabType.Achievement;
        yield return AchievementTabType.Challenge;
    }

    private void ClickTab(AchievementTabType tab)
    {
        var isOther = curTab != tab;
        curTab = tab;
        bigQuestView.Show(tab);
        btn_claimAll.Owner.Active = CanClaim(tab);
        // On a redraw of the same tab the focus stays where the player has put it.
        if (isOther && btn_claimAll.Owner.Active)
            Focus.Enter(btn_claimAll.Owner);
        // The chest may just have appeared or vanished, so the content is laid out again before
        // the list is filled.
        content.Reposition();
        var rows = AchievementUtils.GetListAchievement(tab, Hero, AchievementLogic, ConfigManager);
        SimpleWrapContent.Setup(rows, new(AssetPaths.ACHIEVEMENT_ROW_VIEW, RowViews));
    }
}
