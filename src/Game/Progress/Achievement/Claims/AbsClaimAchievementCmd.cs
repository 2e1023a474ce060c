namespace Vitrail.Progress;

/// <summary>The rewards of a claim have been shown; screens refresh.</summary>
public sealed class OnClaimAchievementSignal : Signal;

/// <summary>The steps that the claim commands share. A claim is recorded before its grant, which requests the save.</summary>
public abstract class AbsClaimAchievementCmd : Command
{
    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected AchievementLogic AchievementLogic { get; private set; }

    [Inject]
    protected Metrics Metrics { get; private set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private AddRecurringEventResourcesSignal AddRecurringEventResourcesSignal { get; set; }

    [Inject]
    private ShowCurrentRewardAddedSignal ShowCurrentRewardAddedSignal { get; set; }

    [Inject]
    private OnClaimAchievementSignal OnClaimAchievementSignal { get; set; }

    protected abstract AchievementTabType Tab { get; }

    /// <summary>Records everything that is due on the tab as taken, its chest included.</summary>
    protected (List<AbsRewardLogic> Rewards, int ClaimedItems) TakeAll()
    {
        var items = AchievementUtils
            .GetAllAchievement(ConfigManager, Tab)
            .FindAll(item => AchievementUtils.IsCanClaim(item, Hero, AchievementLogic));
        // All rewards are built first, so that a faulty row can't leave the others claimed but unpaid.
        var rewards = items.Select(item => AchievementUtils.GetReward(item, ConfigManager)).OfType<AbsRewardLogic>().ToList();
        items.ForEach(MarkClaimed);
        rewards.ForEach(_ => CountClaim());
        return ([.. rewards, .. TakeChest()], items.Count);
    }

    protected void MarkClaimed(AchievementItem item) => Hero.achievementData.GetAchievementItemData(item.Id).isClaimed = true;

    protected void CountClaim()
    {
        Hero.achievementData.ClaimAchievement(Tab);

        // Quests are counted with the achievements here.
        var counter = Tab == AchievementTabType.Challenge ? AchievementTabType.Challenge : AchievementTabType.Achievement;
        UserData.metricData.RecognizedClaimOfAchievement($"{counter}");
    }

    /// <summary>Records the period's chest as taken and returns its contents; empty when it can't be claimed.</summary>
    protected List<AbsRewardLogic> TakeChest()
    {
        if (!AchievementUtils.CanClaimBigQuest(Hero, Tab, ConfigManager))
            return [];
        var rewards = AchievementUtils.GetBigRewards(Tab, ConfigManager);
        AchievementLogic.UpdateMetric(MetricName.FINISH_A_QUEST, 1, new Cookie(CookieName.QuestType, $"{Tab}"));
        Hero.achievementData.QuestDateTime.FinishDateTimeQuest(Tab, Hero.days.Date);
        Hero.achievementData.ClaimAchievement(Tab);
        return rewards;
    }

    /// <summary>Each quest earns resources of the recurring events; a chest earns none. Returns whether the tab's quests do.</summary>
    protected bool EarnEventResources(int claimedItems)
    {
        if (claimedItems == 0 || AchievementUtils.ToChallengeType(Tab) is not { } type)
            return false;
        AddRecurringEventResourcesSignal.Dispatch(new(QuickPathName.Achievement, type, isShowReward: false, claimedItems));
        return true;
    }

    protected void Grant(List<AbsRewardLogic> rewards, int claimedItems)
    {
        var hasEarned = EarnEventResources(claimedItems);
        AddRewardFromItemInfoSignal.Dispatch(
            new(rewards, OnClaimAchievementSignal.Dispatch, showPopup: true, AchievementUtils.ToAddReason(Tab))
        );
        if (hasEarned)
            ShowCurrentRewardAddedSignal.Dispatch();
    }
}
