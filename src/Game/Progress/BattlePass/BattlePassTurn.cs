namespace Vitrail.Progress;

/// <summary>What ends with a day, a week or a season of the pass. Finished quests are credited first, and an ended season is paid.</summary>
internal static class BattlePassTurn
{
    private const int DaysPerWeek = 7;

    public static void Settle(NewDay day) => Settle(day.Hero, day.Tables, day.Binder, TimeUtils.CurrentUtcTimeInSecond());

    public static void Reset(NewDay day) => Reset(day.Hero.battlePass, TimeUtils.CurrentUtcTimeInSecond());

    /// <param name="time">UTC seconds since 1970. A time after the season settles all of it.</param>
    public static void Settle(MainCharacterData hero, ConfigManager tables, InjectionBinder binder, int time)
    {
        var (pass, table) = (hero.battlePass, tables.GetConfig<BattlePassConfig>());
        if (pass.SeasonId == 0)
            return;
        foreach (var quest in HasEnded(pass, time) ? pass.GetAllQuests() : EndingQuests(pass, time))
            BattlePassUtils.ClaimQuest(pass, quest, table);
        if (HasEnded(pass, time))
            SettledRewards.Pay(BattlePassUtils.TakeRewards(hero, tables), AddReason.ClaimBattlePass, hero, binder);
    }

    /// <summary>After the season, only the next one begins anew.</summary>
    public static void Reset(BattlePassData pass, int time)
    {
        if (HasEnded(pass, time))
            return;
        EndingQuests(pass, time).ForEach(quest => quest.ResetByNextDay());
        pass.SetLastTimeLogin(time);
    }

    private static bool HasEnded(BattlePassData pass, int time) => time >= pass.EndTimeEvent;

    /// <summary>The daily quests on a new UTC day, and the weekly ones in a new week of the season.</summary>
    private static List<BattlePassQuestProgress> EndingQuests(BattlePassData pass, int time)
    {
        var (previous, today) = (DayOfSeason(pass.LastTimeLogin), DayOfSeason(time));
        return
        [
            .. previous != today ? pass.GetDailyQuests() : [],
            .. previous / DaysPerWeek != today / DaysPerWeek ? pass.GetWeeklyQuests() : [],
        ];

        int DayOfSeason(int seconds) => DayClock.Server.DayAt(seconds) - DayClock.Server.DayAt(pass.StartTimeEvent);
    }
}
