/*
 * Names the tabs; the member names also form keys of claim counts and localized texts.
 */
namespace Vitrail.Progress;

public enum AchievementTabType
{
    MonthlyQuest = 0,
    WeeklyQuest = 1,
    DailyQuest = 2,
    Achievement = 3,
    Challenge = 4,
}
