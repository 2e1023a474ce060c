using System.Text.Json.Serialization;

namespace Vitrail.Progress;

/// <summary>The days on which sets of quests began, as in "2024-3-7", and whether their chest was taken. The newest is the last.</summary>
public sealed class QuestDateTime
{
    [JsonInclude]
    private bool isQuestStarted;

    [JsonInclude]
    private DateTime startTime;

    [JsonInclude]
    private Dictionary<string, bool>? questData;

    [JsonInclude]
    private Dictionary<string, bool>? questDataWeekly;

    [JsonInclude]
    private Dictionary<string, bool>? questDataMonthly;

    [JsonIgnore]
    public bool IsStarted => isQuestStarted;

    /// <summary>The weekly set ends when its chest is taken, not with the week.</summary>
    [JsonIgnore]
    public bool CanResetWeekly => IsLastTaken(questDataWeekly);

    [JsonIgnore]
    public bool canResetMonthly => IsLastTaken(questDataMonthly);

    public void StartDateTime(DateTime now)
    {
        isQuestStarted = true;
        startTime = now;
        questData = [];
        questDataWeekly = [];
        questDataMonthly = [];
    }

    public void StopDateTime() => isQuestStarted = false;

    public void AddNewDateTimeQuest(AchievementTabType tab, DateTime now) => PeriodsOf(tab)?.TryAdd(KeyOf(now), false);

    public bool IsFinishCurrentQuest(AchievementTabType tab, DateTime now) =>
        CurrentKey(tab, now) is { } key && PeriodsOf(tab)!.GetValueOrDefault(key);

    /// <summary>False before the period's renewal has run: a chest taken then could not be recorded.</summary>
    public bool HasCurrentQuest(AchievementTabType tab, DateTime now) =>
        CurrentKey(tab, now) is { } key && PeriodsOf(tab)!.ContainsKey(key);

    public void FinishDateTimeQuest(AchievementTabType tab, DateTime now)
    {
        if (HasCurrentQuest(tab, now))
            PeriodsOf(tab)![CurrentKey(tab, now)!] = true;
    }

    private static string KeyOf(DateTime day) => $"{day.Year}-{day.Month}-{day.Day}";

    private static bool IsLastTaken(Dictionary<string, bool>? periods) => periods is not { Count: > 0 } || periods.Last().Value;

    private Dictionary<string, bool>? PeriodsOf(AchievementTabType tab) =>
        tab switch
        {
            AchievementTabType.DailyQuest => questData,
            AchievementTabType.WeeklyQuest => questDataWeekly,
            AchievementTabType.MonthlyQuest => questDataMonthly,
            _ => null,
        };

    private string? CurrentKey(AchievementTabType tab, DateTime now)
    {
        if (PeriodsOf(tab) is not { Count: > 0 } periods)
            return null;
        return tab == AchievementTabType.DailyQuest ? KeyOf(now) : periods.Last().Key;
    }
}
