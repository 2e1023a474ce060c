namespace Vitrail.Modes;

/// <summary>Defines the metrics that count for each quest of the tower's pass.</summary>
public static class BloodTowerPassQuestFactory
{
    private static readonly RunState<List<BasePassQuestCondition>> allConditions = new(() => []);

    public static IReadOnlyList<BasePassQuestCondition> AllConditions => allConditions.Value;

    /// <summary>A newer table replaces the quests of the older one.</summary>
    public static void InitFactory(List<PassQuestConfig> allConfigs) => allConditions.Value = allConfigs.ConvertAll(Create);

    private static BasePassQuestCondition Create(PassQuestConfig config) =>
        config.PassQuestType switch
        {
            PassQuestType.ClearBloodTowerFloor => new BloodTowerPassClearFloorCondition(config),
            PassQuestType.ClearBloodTowerRoom => new BloodTowerPassClearRoomCondition(config),
            PassQuestType.FightingBloodTower => new BloodTowerPassFightingCondition(config),
            PassQuestType.RaidBloodTower => new BloodTowerPassRaidCondition(config),
            _ => throw new FormatException($"Quest {config.Id} of the tower's pass counts nothing known: {config.Type}"),
        };
}
