namespace Vitrail.Events;

/// <summary>Dates a hero's first start, and builds the first week's records from the tables.</summary>
public static class Event7DayUtils
{
    public const int TOTAL_DAY_OF_EVENT = 7;

    private const string VALIDATE_EVENT_7DAY = "VALIDATE_EVENT_7DAY",
        VALIDATE_EVENT_TIME = "VALIDATE_EVENT_TIME";

    private const int NotificationDays = 10;

    /// <summary>Only the first call for a hero counts.</summary>
    public static void SetFirstStart(MainCharacterData hero)
    {
        if (!hero.FindByKey(VALIDATE_EVENT_7DAY, out _))
            hero.SetKeyValue(new(VALIDATE_EVENT_7DAY, $"{FirstStartOf(hero)}"));
    }

    /// <summary>UTC seconds since 1970; the present if no start was noted.</summary>
    public static long FirstStartOf(MainCharacterData hero) =>
        hero.FindByKey(VALIDATE_EVENT_7DAY, out var entry) && long.TryParse(entry.value, out var time)
            ? time
            : TimeUtils.CurrentUtcTimeInSecond();

    /// <summary>Only the first call for a hero counts.</summary>
    public static void SetValidNotificationEvent(MainCharacterData hero)
    {
        if (!hero.FindByKey(VALIDATE_EVENT_TIME, out _))
            hero.SetKeyValue(new(VALIDATE_EVENT_TIME, TimeUtils.CurrentTimeInSecond()));
    }

    /// <summary>Without the week the dot would lead to nothing. If the week has ended only on a wrong date, both return with the right one.</summary>
    /// <param name="endedAt">UTC seconds since 1970.</param>
    public static void EndNotification(MainCharacterData hero, int endedAt)
    {
        var end = TimeUtils.CurrentTimeInSecond() + endedAt - TimeUtils.CurrentUtcTimeInSecond();
        hero.SetKeyValue(new(VALIDATE_EVENT_TIME, end - NotificationDays * (int)TimeSpan.SecondsPerDay));
    }

    /// <summary>Whether the hero is new enough for the event's red dot.</summary>
    public static bool IsValidNotificationEvent(MainCharacterData hero) =>
        hero.FindByKey(VALIDATE_EVENT_TIME, out var entry)
        && TimeUtils.ParseToDateTime(entry.IntValue).AddDays(NotificationDays) > TimeUtils.CurrentTime();

    /// <summary>The quests of a week that begins now.</summary>
    public static Event7DayQuestServer[] InitQuestFromConfig(ConfigManager configManager) =>
        QuestsOf(configManager.GetConfig<Event7DayConfig>().GetEventsInDay, configManager);

    /// <summary>All quests that a running week may hold.</summary>
    public static Event7DayQuestServer[] KnownQuests(ConfigManager configManager) =>
        QuestsOf(configManager.GetConfig<Event7DayConfig>().GetKnownEventsInDay, configManager);

    public static Event7DayTreasureServer[] InitTreasureFromConfig(ConfigManager configManager) =>
        [
            .. configManager
                .GetConfig<Event7DayConfig>()
                .GetAllTreasure()
                .Select(chest => new Event7DayTreasureServer { eventPointsNeed = chest.Point }),
        ];

    public static RecurringEventRewardData ToRewardData(Event7DayConfig.EventReward reward) =>
        new()
        {
            type = $"{reward.ItemType}",
            variant = reward.Value,
            amount = reward.Quantity,
        };

    public static List<AbsRewardLogic> Rewards(List<int> ids, ConfigManager configManager) =>
        [
            .. configManager
                .GetConfig<Event7DayConfig>()
                .GetAllRewards(ids)
                .Select(line => RewardUtils.ParseRewardLogic(line.ItemType, line.Value, line.Quantity, configManager))
                .OfType<AbsRewardLogic>(),
        ];

    private static Event7DayQuestServer[] QuestsOf(Func<int, List<Event7DayConfig.EventData>> questsOfDay, ConfigManager configManager)
    {
        var achievements = configManager.GetConfig<AchievementConfig>();
        return
        [
            .. Enumerable
                .Range(1, TOTAL_DAY_OF_EVENT)
                .SelectMany(questsOfDay)
                .Select(quest => new Event7DayQuestServer
                {
                    day = quest.Day,
                    questId = quest.QuestId,
                    totalProgress = achievements.GetAchievementItem(quest.QuestId).Count,
                }),
        ];
    }
}
