namespace Vitrail.Progress;

/// <summary>Carries the server's time in seconds since 1970.</summary>
public sealed class CheckNextDayBattlePassSignal : Signal<int>;

/// <summary>Resets the daily quests on a new UTC day, and the weekly ones in a new week of the season.</summary>
public sealed class CheckNextDayBattlePassCmd : AbsBattlePassCmd
{
    private const int DaysPerWeek = 7;

    [Inject]
    private int Time { get; set; }

    public override void Execute()
    {
        var (previous, today) = (DayOfSeason(Pass.LastTimeLogin), DayOfSeason(Time));
        if (previous != today)
            Pass.GetDailyQuests().ForEach(quest => quest.ResetByNextDay());
        if (previous / DaysPerWeek != today / DaysPerWeek)
        {
            Pass.GetWeeklyQuests().ForEach(quest => quest.ResetByNextDay());
            DLog.Log("reset weekly quest");
        }
        Pass.SetLastTimeLogin(Time);
    }

    private int DayOfSeason(int time) => (int)(time / TimeSpan.SecondsPerDay - Pass.StartTimeEvent / TimeSpan.SecondsPerDay);
}
