/*
 * Claims a single row: Execute checks that it is due, records it through the base class, grants
 * the reward and reports the claim.
 */
namespace Vitrail.Progress;

public sealed class ClaimAchievementSignal : Signal<AchievementRowData>;

public sealed class ClaimAchievementCmd : AbsClaimAchievementCmd
{
    [Inject]
    private AchievementRowData Row { get; set; }

    protected override AchievementTabType Tab => Row.AchievementTabType;

    public override void Execute()
    {
        var item = Row.achievementItem;
        if (!AchievementUtils.IsCanClaim(item, Hero, AchievementLogic))
            return;
        // Built before the row is marked, so that an exception here leaves it unclaimed.
        var reward = AchievementUtils.GetReward(item, ConfigManager);
        if (Tab == AchievementTabType.DailyQuest)
            AchievementLogic.UpdateMetric(MetricName.COMPLETE_ALL_DAILY_QUEST, 1);
        MarkClaimed(item);
        CountClaim();
        Grant(reward == null ? [] : [reward], claimedItems: 1);
        Metrics.System.SendClaimQuest(Hero, ConfigManager, Tab, item.Id);
    }
}
