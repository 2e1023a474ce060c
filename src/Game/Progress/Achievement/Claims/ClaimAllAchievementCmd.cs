/*
 * Records all that is due on one tab through TakeAll, then grants the collected rewards together
 * and reports a single claim.
 */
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
        var (rewards, claimedItems) = TakeAll();
        DLog.Log($"rewards added: {rewards.Count}");
        if (rewards.Count == 0)
            return;
        // Has to come before Grant, which dispatches the signal that adds this claim's event
        // resources.
        Hero.GetRecurringEventLocalData().ResetLastResourcesAdded();
        Grant(rewards, claimedItems);
        Metrics.System.SendClaimQuest(Hero, ConfigManager, Tab, questId: 0);
    }
}
