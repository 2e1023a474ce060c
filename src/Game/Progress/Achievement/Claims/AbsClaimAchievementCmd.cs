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
        Hero.achievementData.QuestDateTime.FinishDateTimeQuest(Tab, TimeUtils.CurrentTime());
        Hero.achievementData.ClaimAchievement(Tab);
        return rewards;
    }

    /// <param name="claimedItems">Each quest earns resources of the recurring events; a chest earns none.</param>
    protected void Grant(List<AbsRewardLogic> rewards, int claimedItems)
    {
        // Earned at once and shown last, so that quitting with a reward popup open loses nothing.
        var source = claimedItems > 0 ? AchievementUtils.ToChallengeType(Tab) : null;
        if (source is { } type)
            AddRecurringEventResourcesSignal.Dispatch(new(QuickPathName.Achievement, type, isShowReward: false, claimedItems));
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, Finish, showPopup: true, AchievementUtils.ToAddReason(Tab)));

        void Finish()
        {
            if (source != null)
                ShowCurrentRewardAddedSignal.Dispatch();
            OnClaimAchievementSignal.Dispatch();
        }
    }
}
