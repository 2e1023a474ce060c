namespace Vitrail.Progress;

public sealed class ClaimBigQuestSignal : Signal<AchievementTabType>;

/// <summary>Claims the chest of a set of quests together with the quests' own rewards, because the set ends with its chest.</summary>
public sealed class ClaimBigQuestCmd : AbsClaimAchievementCmd
{
    [Inject]
    private AchievementTabType AchievementTabType { get; set; }

    protected override AchievementTabType Tab => AchievementTabType;

    public override void Execute()
    {
        if (!AchievementUtils.CanClaimBigQuest(Hero, Tab, ConfigManager))
            return;
        var (rewards, claimedItems) = TakeAll();
        Grant(rewards, claimedItems);
    }
}
