using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>What players reach after days or weeks, and a run too seldom.</summary>
internal static class RareStates
{
    private static readonly TimeSpan LongestSeason = TimeSpan.FromDays(28);

    /// <summary>Of the day and of both passes.</summary>
    public static void FinishQuests(MainCharacterData hero)
    {
        var binder = GameContext.Latest.InjectionBinder;
        if (binder.Find<AchievementLogic>() is { } logic)
            foreach (var quest in AchievementUtils.GetAllAchievement(binder.GetInstance<ConfigManager>(), AchievementTabType.DailyQuest))
                logic.UpdateMetric((MetricName)quest.MetricId, quest.Count, quest.RequiredCookies());
        hero.battlePass.GetAllQuests().ForEach(quest => quest.SetProgressValue(Math.Max(quest.MaxValue, quest.GetProgressValue())));
        hero.bloodTowerPass.GetAllQuests().ForEach(quest => quest.progress = Math.Max(quest.count, quest.progress));
    }

    /// <summary>Of the pass or of the tower, whichever comes first; zero if the hero has joined neither.</summary>
    public static TimeSpan TimeUntilSeasonEnds(MainCharacterData hero)
    {
        var left = new[] { hero.battlePass.EndTimeEvent, hero.newBloodTowerData.endSeasonTime }
            .Select(end => TimeSpan.FromSeconds(end - TimeUtils.CurrentServerTimeInSeconds()))
            .Where(time => time > TimeSpan.Zero && time <= LongestSeason);
        return left.DefaultIfEmpty().Min();
    }
}
