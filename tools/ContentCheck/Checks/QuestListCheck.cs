/*
 * Finds deeds that more than one quest list asks for. Run brings each list down to metrics, from
 * achievement items, pass quests or the metric names of festivals. DeedOf then maps metrics that
 * the same deed counts to one of them, and the names of the lists are grouped by the result.
 */
using Vitrail.Backend;

namespace Vitrail.ContentChecks;

/// <summary>A player may see the quests of the day, the pass, a festival and the first week on one evening. No two lists ask for the same.</summary>
public sealed class QuestListCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        var achievements = check.Tables.GetConfig<AchievementConfig>();
        var pass = check.Tables.GetConfig<BattlePassConfig>();
        var week = check.Tables.GetConfig<Event7DayConfig>();
        (string Name, IEnumerable<MetricName> Metrics)[] lists =
        [
            ("the day", achievements.GetAchievementByTabType(AchievementTabType.DailyQuest).Select(MetricOf)),
            ("the pass", pass.GetAllDailyQuest().Concat(pass.GetAllWeeklyQuest()).Select(id => MetricOf(pass.FindItemWithId(id)!))),
            (
                "festivals",
                FestivalRules.Current.Themes.SelectMany(theme => theme.Quests).Select(quest => Enum.Parse<MetricName>(quest.Metric))
            ),
            (
                "the first week",
                Enumerable
                    .Range(1, Event7DayUtils.TOTAL_DAY_OF_EVENT)
                    .SelectMany(week.GetEventsInDay)
                    .Select(quest => MetricOf(achievements.GetAchievementItem(quest.QuestId)))
            ),
        ];
        // Distinct works within one list, so a group larger than 1 means different lists, not one
        // list that repeats itself. PLAY_ADVENTURE in the day and CLEAR_A_DUNGEON in the pass both
        // end up under CLEAR_A_DUNGEON, which is reported as asked for by "the day and the pass".
        var askers = from list in lists from deed in list.Metrics.Select(DeedOf).Distinct() group list.Name by deed;
        foreach (var deed in askers.Where(deed => deed.Count() > 1))
            check.AddFault("quests", $"{deed.Key}", $"{string.Join(" and ", deed)} ask for it");
    }

    /// <summary>
    /// The cast does not test whether MetricName has such a member; an unknown value goes through
    /// DeedOf unchanged and is compared like the others.
    /// </summary>
    private static MetricName MetricOf(AchievementItem item) => (MetricName)item.MetricId;

    /// <summary>Metrics that one and the same deed counts are taken as one.</summary>
    private static MetricName DeedOf(MetricName metric) =>
        metric switch
        {
            MetricName.PLAY_ADVENTURE => MetricName.CLEAR_A_DUNGEON,
            MetricName.WIN_PVP => MetricName.ENTER_A_ARENA,
            MetricName.CLEAR_A_BLOOD_TOWER or MetricName.CONSUME_BLOOD_TOWER_KEY => MetricName.FIGHTING_A_BLOOD_TOWER,
            MetricName.CLEAR_A_BOSSMODE => MetricName.FIGHTING_A_BOSSMODE,
            _ => metric,
        };
}
