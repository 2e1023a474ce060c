namespace Vitrail.Modes;

/// <summary>
/// What ends with a day or a season of the tower. Finished quests are credited first, and an ended season is paid. Its next one begins
/// with the server's reply to a join.
/// </summary>
internal static class BloodTowerPassTurn
{
    private static string Today => TimeUtils.GetDateTimeFormatToSendMetric(TimeUtils.CurrentUtcTimeInSecond());

    public static void Settle(NewDay day) => Settle(day.Hero, day.Tables, day.Binder, Today, HasSeasonEnded(day.Hero));

    public static void Reset(NewDay day)
    {
        if (day.Hero.bloodTowerPass.IsExist)
            Reset(day.Hero.bloodTowerPass, Today);
    }

    /// <param name="today">See <see cref="PassData.questDay"/>.</param>
    public static void Settle(MainCharacterData hero, ConfigManager tables, InjectionBinder binder, string today, bool hasSeasonEnded)
    {
        var pass = new BloodTowerPass(hero, tables);
        if (!pass.Data.IsExist)
            return;
        if (hasSeasonEnded || pass.Data.questDay != today)
            pass.Data.GetAllQuests().ForEach(quest => pass.ClaimQuest(quest));
        if (hasSeasonEnded)
            SettledRewards.Pay(pass.Claim(pass.ClaimableCells()), AddReason.ClaimBloodTowerPass, hero, binder);
    }

    public static void Reset(PassData pass, string today)
    {
        if (pass.questDay != today)
            BloodTowerPassQuestFactory.ResetQuests(pass, today);
    }

    private static bool HasSeasonEnded(MainCharacterData hero) =>
        NewBloodTowerUtils.CheckEndSeason(TimeUtils.CurrentUtcTimeInSecond(), hero);
}
