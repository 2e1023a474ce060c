/*
 * Shows a quest by joining two sources: questData holds the hero's progress, and EventData the
 * table's reward and path. Show stores the quest and lets Refresh wait for registration, because
 * the texts and rewards need the injected ConfigManager and Hero.
 */
namespace Vitrail.Events;

/// <summary>One quest, with the button that claims it or leads to where it is done.</summary>
public sealed class Event7DayQuestView : View
{
    [Child]
    public readonly Button btnClaim;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly Label lbExp;

    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly Button btnGo;

    [Child]
    private readonly SceneObject mask;

    private Event7DayQuestServer questData;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ClaimQuestEvent7DaySignal ClaimQuestEvent7DaySignal { get; set; }

    [Inject]
    private QuickPathManager QuickPathManager { get; set; }

    /// <summary>
    /// Looked up by day and quest id at each use, so it follows questData. It relies on the quest
    /// being in the table, which GetAllQuestByDay ensures by leaving out the others.
    /// </summary>
    private Event7DayConfig.EventData EventData =>
        ConfigManager.GetConfig<Event7DayConfig>().GetEventInDayByQuestId(questData.day, questData.questId)!;

    public void Show(Event7DayQuestServer quest)
    {
        questData = quest;
        this.WaitUntilFinshRegister(Refresh);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaim.Clicked += () => ClaimQuestEvent7DaySignal.Dispatch(EventData, questData);
        btnGo.Clicked += () => QuickPathManager.OpenPath(EventData.QuickPathName);
    }

    private void Refresh()
    {
        var (current, total) = (questData.currentProgress, questData.totalProgress);
        lbName.Text = AchievementUtils.GetAchievementDescription(
            ConfigManager.GetConfig<AchievementConfig>().GetAchievementItem(questData.questId)
        );
        spProgress.ShowGoal(lbProgress, current, total);
        lbExp.Text = $"+{EventData.EventReward.Exp}";
        itemViews.ShowRewards(Event7DayUtils.Rewards([EventData.EventReward.Id], ConfigManager), Hero, ConfigManager);
        mask.Active = questData.isClaimed;
        // Just one of mask, btnClaim and btnGo is active: at 3 of 5 the hero can go, at 5 of 5
        // claim, and after the claim only the mask is left.
        btnClaim.Owner.Active = questData.IsClaimable();
        btnGo.Owner.Active = !questData.isClaimed && !questData.IsClaimable();
    }
}
