/*
 * Stores one hero's achievement state: progress records per period, running maxima, claim counts
 * and flags per achievement. Progress sits in lists that are searched by property id, and adding a
 * known id overwrites its value instead of making a second record. AchievementLogic fills the
 * lists and reads them through FindProgress, which puts a running maximum ahead of the plain
 * records.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Vitrail.Progress;

/// <summary>A hero's achievements, challenges and quests.</summary>
public sealed class AchievementData
{
    /// <summary>Achievements and challenges.</summary>
    public List<Progress> progresses = [];
    public List<Progress> dailyProgress = [];
    public List<Progress> weeklyProgress = [];
    public List<Progress> monthlyProgress = [];
    /// <summary>
    /// Holds the highest values of the metrics that keep a maximum. AchievementLogic stores the
    /// same property ids in a progress list as well.
    /// </summary>
    public List<IncrementalProgress> incProgresses = [];

    /// <summary>Claims, by the name of the <see cref="AchievementTabType"/>.</summary>
    public Dictionary<string, int> totalQuestsCount = [];

    /// <summary>By achievement id.</summary>
    public Dictionary<string, AchievementItemData> achievementItemDatas = [];

    /// <summary>
    /// JsonInclude makes the serializer handle this private field, while the public property over
    /// it is ignored, so the value is stored once.
    /// </summary>
    [JsonInclude]
    private QuestDateTime questDateTime = new();

    [JsonIgnore]
    public QuestDateTime QuestDateTime => questDateTime;

    /// <summary>The achievements and challenges share one list.</summary>
    public List<Progress> ProgressOf(AchievementTabType tab) =>
        tab switch
        {
            AchievementTabType.DailyQuest => dailyProgress,
            AchievementTabType.WeeklyQuest => weeklyProgress,
            AchievementTabType.MonthlyQuest => monthlyProgress,
            _ => progresses,
        };

    public void AddProgress(Progress progress) => Add(progresses, progress);

    public void AddDailyProgress(Progress progress) => Add(dailyProgress, progress);

    public void AddWeeklyProgress(Progress progress) => Add(weeklyProgress, progress);

    public void AddMonthlyProgress(Progress progress) => Add(monthlyProgress, progress);

    /// <summary>A running maximum is returned as a copy, which is not saved.</summary>
    public bool FindProgress(int id, [NotNullWhen(true)] out Progress? progress)
    {
        // A maximum hides a plain record with the same id, whose own value is then not looked at.
        if (FindIncrementalProgress(id) is { } highest)
        {
            // To raise the maximum itself, use FindIncrementalProgress, which returns the stored
            // object.
            progress = new(id, highest.progress);
            return true;
        }
        // The first hit wins, so an id present in two lists resolves to the earlier one.
        return Find(progresses, id, out progress)
            || FindDailyProgress(id, out progress)
            || FindWeeklyProgress(id, out progress)
            || FindMonthlyProgress(id, out progress);
    }

    public bool FindDailyProgress(int id, [NotNullWhen(true)] out Progress? progress) => Find(dailyProgress, id, out progress);

    public bool FindWeeklyProgress(int id, [NotNullWhen(true)] out Progress? progress) => Find(weeklyProgress, id, out progress);

    public bool FindMonthlyProgress(int id, [NotNullWhen(true)] out Progress? progress) => Find(monthlyProgress, id, out progress);

    public IncrementalProgress? FindIncrementalProgress(int id) => incProgresses.Find(progress => progress.propertyId == id);

    /// <summary>
    /// Creates and stores the record on the first request, so callers can set its flags directly.
    /// Merely asking for id 7 adds the key "7" to the data, with both flags false.
    /// </summary>
    public AchievementItemData GetAchievementItemData(int achievementId)
    {
        if (!achievementItemDatas.TryGetValue($"{achievementId}", out var item))
            achievementItemDatas[$"{achievementId}"] = item = new() { achievementId = achievementId };
        return item;
    }

    /// <summary>
    /// Reads the tab's count, which is created at 0 when missing, and stores one more. The first
    /// daily claim leaves "DailyQuest" at 1.
    /// </summary>
    public void ClaimAchievement(AchievementTabType tab) => totalQuestsCount[tab.ToString()] = GetTotalAchievement(tab) + 1;

    public int GetTotalAchievement() => totalQuestsCount.Values.Sum();

    /// <summary>
    /// The keys are enum names, so renaming a member of AchievementTabType would cut it off from
    /// its stored count.
    /// </summary>
    public int GetTotalAchievement(AchievementTabType tab)
    {
        // Leaves an existing count alone and makes sure that the indexer below finds the key.
        totalQuestsCount.TryAdd(tab.ToString(), 0);
        return totalQuestsCount[tab.ToString()];
    }

    private static bool Find(List<Progress> list, int id, [NotNullWhen(true)] out Progress? progress)
    {
        progress = list.Find(known => known.PropertyId == id);
        return progress != null;
    }

    /// <summary>
    /// Writes into a known record instead of replacing it, so whoever already holds that object,
    /// such as the engine values of AchievementLogic, stays current. Adding id 5 with value 3 while
    /// 5 is stored at 1 leaves one record at 3.
    /// </summary>
    private static void Add(List<Progress> list, Progress progress)
    {
        if (progress == null)
            throw new ArgumentException("Progress cannot be null");
        if (Find(list, progress.PropertyId, out var known))
            known.SetProgressValue(progress.GetProgressValue());
        else
            list.Add(progress);
    }
}

public sealed class AchievementItemData
{
    public int achievementId;
    public bool isClaimed;

    /// <summary>The player was notified of reaching it.</summary>
    public bool isUnlock;
}
