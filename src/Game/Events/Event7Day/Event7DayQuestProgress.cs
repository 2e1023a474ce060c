namespace Vitrail.Events;

/// <summary>Measures the first week's quests by the hero's achievements, so what was done before the event counts too.</summary>
public static class Event7DayQuestProgress
{
    private const int MaxCountingDays = 10;

    /// <summary>Brings the quests up to date and returns those that changed.</summary>
    public static Event7DayQuestServer[] Update(Event7DayProgressServer progress, MainCharacterData hero, ConfigManager configManager)
    {
        var achievements = AchievementUtils.GetAllAchievement(configManager);
        var changed = new List<Event7DayQuestServer>();
        foreach (var quest in progress.All())
        {
            var value = ValidQuest(quest, achievements.Find(item => item.Id == quest.questId), hero);
            if (
                value == null
                && progress.totalDaysLoggedIn <= MaxCountingDays
                && hero.achievementData.FindProgress(quest.questId, out var counted)
            )
                value = counted.GetProgressValue();
            if (value == null || value == quest.currentProgress)
                continue;
            quest.currentProgress = value.Value;
            changed.Add(quest);
        }
        return [.. changed];
    }

    /// <summary>Tells the server too, which pays finished quests even if the event is never opened again.</summary>
    public static void Report(Event7DayProgressServer progress, MainCharacterData hero, ConfigManager configManager)
    {
        if (Update(progress, hero, configManager) is [_, ..] changed)
            ServerRequest.Background.Send(Event7DayAPI.UpdateProgress(hero, changed));
    }

    /// <summary>For a hero who may not open the event again: when the week ends, the server pays what is finished.</summary>
    public static void Report(MainCharacterData hero, ConfigManager configManager) =>
        ServerRequest.Background.Send<Event7DayProgressServer>(
            Event7DayAPI.UpdateProgress(hero, Measure(hero, configManager)),
            week =>
            {
                if (week.endedAt <= TimeUtils.CurrentUtcTimeInSecond())
                    Event7DayUtils.EndNotification(hero, week.endedAt);
            }
        );

    /// <summary>At the end of a day. What is done from now on may come too late, so this report must arrive.</summary>
    public static void ReportDay(MainCharacterData hero, ConfigManager configManager) =>
        Event7DayAPI.ReportDay(hero, Measure(hero, configManager)).Keep(hero);

    private static Event7DayQuestServer[] Measure(MainCharacterData hero, ConfigManager configManager) =>
        Update(new() { progressData = [new() { quests = Event7DayUtils.KnownQuests(configManager) }] }, hero, configManager);

    /// <summary>The progress of a quest that the hero's present state settles; null for any other.</summary>
    private static int? ValidQuest(Event7DayQuestServer quest, AchievementItem? item, MainCharacterData hero) =>
        (MetricName?)item?.MetricId switch
        {
            MetricName.LOGIN => quest.totalProgress,
            MetricName.COMPLETE_A_MAP_3_STARS when HasAllStars(item!, hero) => quest.totalProgress,
            MetricName.REACH_HERO_LEVEL when int.TryParse(item!.Cookie2, out var level) && hero.level > level => (int)hero.level,
            MetricName.UPGRADE_AN_AEON
                when int.TryParse(item!.Cookie3, out var level)
                    && hero.inventoryData.GetAllPetCollectData().Exists(pet => pet.enhanceLevel >= level) => quest.totalProgress,
            _ => null,
        };

    private static bool HasAllStars(AchievementItem item, MainCharacterData hero) =>
        int.TryParse(item.Cookie2, out var map)
        && Enum.TryParse<Difficulty>(item.Cookie3, out var difficulty)
        && Enumerable
            .Range(1, WorldMapUtils.NUM_OF_NODE_IN_MAP)
            .All(node => hero.worldMapData.GetNodeProgress(new(map, node, difficulty)).status == NodeStatus.ThreeStar);
}
