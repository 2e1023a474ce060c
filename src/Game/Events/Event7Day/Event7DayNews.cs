namespace Vitrail.Events;

/// <summary>Whether the hero's first week has something to claim. The lobby asks the server, and the event's screen keeps it true.</summary>
public static class Event7DayNews
{
    private static readonly RunState<(MainCharacterData? Hero, ShowEvent7DayPopupParameter? Week)> Current = new(() => default);

    public static void Fetch(MainCharacterData hero, ConfigManager configManager) =>
        (
            ServerRequest.Background with
            {
                OnError = code => Set(hero, code == ErrorCode.ERORR_GET_DATA ? NotBegun(configManager) : null),
            }
        ).Send<Event7DayProgressServer>(
            Event7DayAPI.GetProgress(hero),
            progress =>
            {
                Event7DayQuestProgress.Report(progress, hero, configManager);
                Set(hero, new(progress));
            }
        );

    public static void Set(MainCharacterData hero, ShowEvent7DayPopupParameter? week) => Current.Value = (hero, week);

    public static bool CanClaim(MainCharacterData hero, ConfigManager configManager)
    {
        if (Current.Value.Week is not { } week || Current.Value.Hero != hero || HasEnded(week))
            return false;
        Event7DayQuestProgress.Update(week.ProgressServer, hero, configManager);
        return week.HasClaimable(configManager);
    }

    private static bool HasEnded(ShowEvent7DayPopupParameter week) =>
        week.ProgressServer.endedAt > 0 && TimeUtils.CurrentUtcTimeInSecond() >= week.ProgressServer.endedAt;

    /// <summary>The first look at the list of events begins the week, whose first day is then open.</summary>
    private static ShowEvent7DayPopupParameter NotBegun(ConfigManager configManager) =>
        new(
            new()
            {
                totalDaysLoggedIn = 1,
                progressData = [new() { day = 1, quests = Event7DayUtils.InitQuestFromConfig(configManager) }],
                eventPointChests = Event7DayUtils.InitTreasureFromConfig(configManager),
            }
        );
}
