namespace Vitrail.Progress;

public sealed class ClaimAllAchievementSignal : Signal<AchievementTabType>;

/// <summary>Claims everything that is due on a tab, its chest included, in one grant.</summary>
public sealed class ClaimAllAchievementCmd : AbsClaimAchievementCmd
{
    [Inject]
    private AchievementTabType AchievementTabType { get; set; }

    protected override AchievementTabType Tab => AchievementTabType;

    public override void Execute()
    {
        var items = AchievementUtils
            .GetAllAchievement(ConfigManager, Tab)
            .FindAll(item => AchievementUtils.IsCanClaim(item, Hero, AchievementLogic));
        if (items.Count > 0)
            DLog.Log($"claimable rewards: {items.Count}");
        List<AbsRewardLogic> rewards = [.. Claim(items), .. TakeChest()];
        if (rewards.Count > 0)
        {
            Hero.GetRecurringEventLocalData().ResetLastResourcesAdded();
            Grant(rewards, items.Count);
            Metrics.System.SendClaimQuest(Hero, ConfigManager, Tab, questId: 0);
        }
        DLog.Log($"rewards added: {rewards.Count}");
    }

    private List<AbsRewardLogic> Claim(List<AchievementItem> items)
    {
        // All rewards are built first, so that a faulty row can't leave the others claimed but unpaid.
        var rewards = items.Select(item => AchievementUtils.GetReward(item, ConfigManager)).OfType<AbsRewardLogic>().ToList();
        items.ForEach(MarkClaimed);
        rewards.ForEach(_ => CountClaim());
        return rewards;
    }
}
