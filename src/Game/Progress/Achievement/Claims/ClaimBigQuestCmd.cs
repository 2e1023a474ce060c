namespace Vitrail.Progress;

public sealed class ClaimBigQuestSignal : Signal<AchievementTabType>;

/// <summary>Claims the chest of the day, the week or the month. The quests themselves stay to be claimed.</summary>
public sealed class ClaimBigQuestCmd : AbsClaimAchievementCmd
{
    [Inject]
    private AchievementTabType AchievementTabType { get; set; }

    protected override AchievementTabType Tab => AchievementTabType;

    public override void Execute()
    {
        if (TakeChest() is { Count: > 0 } rewards)
            Grant(rewards, claimedItems: 0);
    }
}
