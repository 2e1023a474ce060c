namespace Vitrail.Progress;

/// <summary>What ends with a day, a week or a season of the pass. Finished quests are credited first, and an ended season is paid.</summary>
internal static class BattlePassTurn
{
    private const int DaysPerWeek = 7;

    public static void Settle(NewDay day) => Settle(day.Hero, day.Tables, day.Binder, TimeUtils.CurrentUtcTimeInSecond());

    public static void Reset(NewDay day) => Reset(day.Hero, day.Tables.GetConfig<BattlePassConfig>(), TimeUtils.CurrentUtcTimeInSecond());

    /// <param name="time">UTC seconds since 1970. A time after the season settles all of it.</param>
    public static void Settle(MainCharacterData hero, ConfigManager tables, InjectionBinder binder, int time)
    {
        var (pass, table) = (hero.battlePass, tables.GetConfig<BattlePassConfig>());
        if (pass.SeasonId == 0)
            return;
        var isOver = IsOver(pass, time);
        foreach (var quest in isOver ? pass.GetAllQuests() : EndingQuests(pass, time))
            BattlePassUtils.ClaimQuest(pass, quest, table);
        if (isOver)
            SettledRewards.Pay(BattlePassUtils.TakeRewards(hero, tables), AddReason.ClaimBattlePass, hero, binder);
    }

    /// <summary>
    /// A hero who has joined a season is in each later one without another join, so that what he does counts before he looks, and without a
    /// connection. The seasons of a hero follow each other at once and are equally long; the next join corrects it.
    /// </summary>
    public static void Reset(MainCharacterData hero, BattlePassConfig table, int time)
    {
        var pass = hero.battlePass;
        if (pass.SeasonId == 0)
            return;
        if (IsOver(pass, time))
        {
            var length = pass.EndTimeEvent - pass.StartTimeEvent;
            var seasons = (int)Math.Floor((time - pass.StartTimeEvent) / (double)length);
            var start = pass.StartTimeEvent + seasons * length;
            Begin(hero, table, pass.SeasonId + seasons, start, start + length);
        }
        EndingQuests(hero.battlePass, time).ForEach(quest => quest.ResetByNextDay());
        hero.battlePass.SetLastTimeLogin(time);
    }

    /// <summary>The season that the hero leaves must be settled. If he left this one for a wrong date, it goes on where it stood.</summary>
    public static void Begin(MainCharacterData hero, BattlePassConfig table, int seasonId, int start, int end)
    {
        var left = hero.battlePass;
        DLog.Log($"Season {seasonId} of the battle pass follows season {left.SeasonId}");
        if (left.Previous is { } previous && previous.SeasonId == seasonId)
            hero.battlePass = previous;
        else
            (hero.battlePass = new()).NewSeason(
                start,
                end,
                seasonId,
                NewQuests(table, table.GetAllDailyQuest()),
                NewQuests(table, table.GetAllWeeklyQuest())
            );
        if (left.SeasonId != 0)
            hero.battlePass.Follow(left);
    }

    /// <summary>Also if it began on a wrong date, which has been set right.</summary>
    private static bool IsOver(BattlePassData pass, int time) =>
        time >= pass.EndTimeEvent || (time < pass.StartTimeEvent && time >= pass.Previous?.StartTimeEvent);

    private static List<BattlePassQuestProgress> NewQuests(BattlePassConfig table, int[] ids) =>
        [.. ids.Select(table.FindItemWithId).OfType<BattlePassItem>().Select(row => new BattlePassQuestProgress(row.Id, 0, row.Count))];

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
