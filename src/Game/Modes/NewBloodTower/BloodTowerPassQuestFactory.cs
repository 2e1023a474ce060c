/*
 * Turns the config table of the tower's pass into conditions and feeds game events to them.
 * InitFactory fills the shared list, ResetQuests starts a day's progress from it, and Trigger
 * later passes each event to the conditions of its type. Progress lives in the hero's pass, while
 * the conditions hold only the rules.
 */
namespace Vitrail.Modes;

/// <summary>Defines the metrics that count for each quest of the tower's pass.</summary>
public static class BloodTowerPassQuestFactory
{
    /// <summary>
    /// Starts empty, so until InitFactory has run Trigger counts nothing and ResetQuests creates no
    /// quests.
    /// </summary>
    private static readonly RunState<List<BasePassQuestCondition>> allConditions = new(() => []);

    public static IReadOnlyList<BasePassQuestCondition> AllConditions => allConditions.Value;

    /// <summary>A newer table replaces the quests of the older one.</summary>
    public static void InitFactory(List<PassQuestConfig> allConfigs) => allConditions.Value = allConfigs.ConvertAll(Create);

    /// <param name="day">See <see cref="PassData.questDay"/>.</param>
    public static void ResetQuests(PassData pass, string day)
    {
        pass.questDay = day;
        pass.InitProgress(AllConditions.Select(each => new PassQuestData(each.Id, each.Config.Type, each.Config.Value, each.Count)));
    }

    /// <summary>Counts one event for every quest that it satisfies. The caller saves.</summary>
    public static void Trigger(MainCharacterData hero, PassQuestType type, BasePassQuestConditionParameter parameter)
    {
        foreach (var condition in AllConditions.Where(condition => condition.QuestType == type && condition.Satisfy(parameter)))
        {
            hero.bloodTowerPass.Trigger(condition);
            // Looked up after the count, so that the event which reaches the target is seen here.
            // A quest that the pass does not hold gives null and is not reported.
            if (hero.bloodTowerPass.GetQuest(type, condition.Id) is { isClaimed: false } quest && quest.progress >= quest.count)
                ReportComplete(hero, condition);
        }
    }

    private static void ReportComplete(MainCharacterData hero, BasePassQuestCondition condition)
    {
        var binder = GameContext.Latest.InjectionBinder;
        binder
            .GetInstance<Metrics>()
            .BloodTowerPass.SendQuestComplete(hero, binder.GetInstance<ConfigManager>(), $"{condition.QuestType}", condition.Id);
    }

    /// <summary>
    /// An unknown type throws while the new list is still being built, so the list from the
    /// previous table stays in place.
    /// </summary>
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
