namespace Vitrail.Progress;

/// <summary>Claims all that is due on a tab whose quests are about to begin anew.</summary>
public sealed class SettleQuestsSignal : Signal<AchievementTabType>;

public sealed class SettleQuestsCmd : AbsClaimAchievementCmd
{
    [Inject]
    private AchievementTabType AchievementTabType { get; set; }

    protected override AchievementTabType Tab => AchievementTabType;

    public override void Execute()
    {
        var (rewards, claimedItems) = TakeAll();
        EarnEventResources(claimedItems);
        SettledRewards.Pay(rewards, AchievementUtils.ToAddReason(Tab), Hero, InjectionBinder);
    }
}
