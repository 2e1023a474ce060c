namespace Vitrail.Battle;

/// <summary>Announces a dropped item and keeps it for the win, which grants it.</summary>
public sealed class OnDropItemCommand : AbsRewardLogic.DrawingCmd
{
    [Inject]
    private AbsRewardLogic Drop { get; set; }

    [Inject]
    private DungeonDataManager DungeonDataManager { get; set; }

    [Inject]
    private AchievementUnlockNotify? AchievementUnlockNotify { get; set; }

    public override void Execute()
    {
        var reward = Draw(Drop);
        DungeonDataManager.AddRewardObtained(reward);
        AchievementUnlockNotify?.AddToQueue(reward);
    }
}
