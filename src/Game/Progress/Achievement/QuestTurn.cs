/*
 * Turns the quest sets over when a new day comes. Settle announces each ending set through
 * SettleQuestsSignal, and Reset then clears the quests and opens a new period. Settle has to run
 * first, because Reset wipes the progress and claim marks.
 */
namespace Vitrail.Progress;

/// <summary>The daily quests begin anew each day, and those of a week or a month on the day after their chest was taken.</summary>
internal static class QuestTurn
{
    public static void Settle(NewDay day)
    {
        var dates = day.Hero.achievementData.QuestDateTime;
        foreach (var tab in dates.IsStarted ? EndingTabs(dates) : [])
            day.Binder.GetInstance<SettleQuestsSignal>().Dispatch(tab);
    }

    public static void Reset(NewDay day)
    {
        var data = day.Hero.achievementData;
        var (dates, date) = (data.QuestDateTime, day.Hero.days.Date);
        // Read before StartDateTime empties the dates, because a set without periods counts as
        // ended.
        AchievementTabType[] ended = [.. EndingTabs(dates)];
        if (!dates.IsStarted)
            dates.StartDateTime(TimeUtils.CurrentTime());
        foreach (var tab in ended)
        {
            foreach (var quest in data.ProgressOf(tab))
            {
                var item = data.GetAchievementItemData(quest.PropertyId);
                item.isUnlock = item.isClaimed = false;
                quest.SetProgressValue(0);
            }
            // The new period is stored as not taken, so a weekly or monthly set stays out of
            // EndingTabs until its chest is taken.
            dates.AddNewDateTimeQuest(tab, date);
        }
    }

    private static IEnumerable<AchievementTabType> EndingTabs(QuestDateTime dates)
    {
        yield return AchievementTabType.DailyQuest;
        if (dates.CanResetWeekly)
            yield return AchievementTabType.WeeklyQuest;
        if (dates.canResetMonthly)
            yield return AchievementTabType.MonthlyQuest;
    }
}
