namespace Vitrail.Battle;

/// <summary>Announces a dropped item and keeps it for the win, which grants it.</summary>
public sealed class OnDropItemCommand : Command
{
    [Inject]
    private AbsRewardLogic Drop { get; set; }

    [Inject]
    private DungeonDataManager DungeonDataManager { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AchievementUnlockNotify? AchievementUnlockNotify { get; set; }

    public override void Execute()
    {
        if (Drop.Generate(MainCharacterData.CharacterId(), ConfigManager) is not { } reward)
            return;
        DungeonDataManager.AddRewardObtained(reward);
        AchievementUnlockNotify?.AddToQueue(reward);
    }
}
