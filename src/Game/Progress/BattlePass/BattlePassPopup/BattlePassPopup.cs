/*
 * Shows the pass with a rewards tab and a quests tab, one content view at a time. OnCreated ties
 * each tab to the method that fills its view; OnShowPopup then opens the rewards by calling Click
 * on their tab, so opening and pressing take the same path. The reward rows are built once from
 * the table, while the cells read the claim state from the hero when they are shown.
 */
namespace Vitrail.Progress;

/// <summary>The season's level, its two reward tracks and its quests.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>]
public sealed class BattlePassPopup : AbsPopup
{
    [Child("resourceBar")]
    private readonly UserResourcesView userResourcesView;

    [Child]
    private readonly BattlePassTabView rewardTab;

    [Child]
    private readonly BattlePassTabView questTab;

    [Child]
    private readonly BattlePassProgressView progressView;

    [Child]
    private readonly BattlePassContentView contentView;

    [Child]
    private readonly BattlePassQuestView questView;

    private List<BattlePassRowData>? allRowDatas;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private OnRefreshBattlePassSignal OnRefreshBattlePassSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    public override void OnNewDay() => OnRefreshBattlePassSignal.Dispatch();

    protected override void OnCreated()
    {
        base.OnCreated();
        userResourcesView.AddListenerWhenBack(() => BackPopup());
        rewardTab.Setup(BattlePassTab.Rewards, ShowRewards);
        questTab.Setup(BattlePassTab.Quests, ShowQuests);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        userResourcesView.DisableBlood();
        progressView.Show();
        progressView.StartCountdown();
        // Focus goes to the tab first, because the click below may move it on to the claim-all
        // button.
        Focus.Enter(rewardTab.Owner);
        rewardTab.Click();
        rewardTab.UpdateData();
        questTab.UpdateData();
    }

    private void ShowRewards()
    {
        questView.Owner.Active = false;
        contentView.Show(allRowDatas ??= BuildRows());
        LeadTo(contentView.btnClaimAll);
    }

    private void ShowQuests()
    {
        contentView.Owner.Active = false;
        questView.Show();
        // Must follow Show, which decides whether the claim-all button is active.
        LeadTo(questView.btnClaimAll);
    }

    /// <summary>
    /// With nothing to claim, the button is inactive and the focus stays where it was.
    /// </summary>
    private static void LeadTo(Button claim)
    {
        if (claim.Owner.Active)
            Focus.Enter(claim.Owner);
    }

    private List<BattlePassRowData> BuildRows()
    {
        var table = ConfigManager.GetConfig<BattlePassConfig>();
        // Zip pairs rows by position, not by day, and the level comes from the free row, so both
        // tracks must list the same levels in the same order. Sorting comes after the pairing and
        // can't mend a mismatch.
        return
        [
            .. table
                .GetFreeReward()
                .Zip(table.GetPremiumReward(), (free, premium) => new BattlePassRowData(free.Day, ItemOf(free), ItemOf(premium)))
                .OrderBy(row => row.level),
        ];
    }

    private BattlePassItemData ItemOf(BattlePassReward row) => new(BattlePassUtils.GetRewards(row, ConfigManager));
}
