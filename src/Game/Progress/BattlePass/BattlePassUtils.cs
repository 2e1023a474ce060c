using Vitrail.Progress.Unlockables;

namespace Vitrail.Progress;

/// <summary>The rules of the battle pass.</summary>
public static class BattlePassUtils
{
    private const int DaysPerWeek = 7;

    /// <summary>In sapphires.</summary>
    public const int BUY_LEVEL_PRICE = 150;

    /// <summary>In US dollars.</summary>
    public const double PACK_PREMIUM_PRICE = 3.99;

    public static readonly string PACK_PREMIUM_SKU = Sku.GetFinalSku("battlepass.1");

    public static List<string> GetSkuOfPackForBattlePass() => [PACK_PREMIUM_SKU];

    /// <summary>The tracks that pay, as values for an <c>isPremium</c> parameter; the free one is first.</summary>
    public static bool[] UnlockedTracks(BattlePassData pass) => pass.IsUnlockPremium ? [false, true] : [false];

    public static bool HasRewardToClaim(BattlePassData pass, BattlePassConfig table) =>
        Enumerable.Range(1, table.FindLevel(pass.Exp)).Any(level => UnlockedTracks(pass).Any(track => !pass.IsClaimed(level, track)));

    public static bool HasQuestToClaim(BattlePassData pass) => pass.GetAllQuests().Exists(quest => quest.CanClaim);

    public static BattlePassReward? FindReward(BattlePassConfig table, int level, bool isPremium) =>
        isPremium ? table.FindPremiumReward(level) : table.FindFreeReward(level);

    /// <summary>Skips entries of an unknown type; a missing row has no rewards.</summary>
    public static List<AbsRewardLogic> GetRewards(BattlePassReward? row, ConfigManager configManager) =>
        [
            .. (row?.GetAllDatas() ?? [])
                .Select(entry => RewardUtils.ParseRewardLogic(entry.ItemType, entry.Value, entry.Quantity, configManager))
                .OfType<AbsRewardLogic>(),
        ];

    /// <summary>Resets the daily quests on a new UTC day, and the weekly ones in a new week of the season.</summary>
    public static void TurnDay(BattlePassData pass, int time)
    {
        var (previous, today) = (DayOfSeason(pass.LastTimeLogin), DayOfSeason(time));
        if (previous != today)
            pass.GetDailyQuests().ForEach(quest => quest.ResetByNextDay());
        if (previous / DaysPerWeek != today / DaysPerWeek)
        {
            pass.GetWeeklyQuests().ForEach(quest => quest.ResetByNextDay());
            DLog.Log("reset weekly quest");
        }
        pass.SetLastTimeLogin(time);

        int DayOfSeason(int seconds) => (int)(seconds / TimeSpan.SecondsPerDay - pass.StartTimeEvent / TimeSpan.SecondsPerDay);
    }

    /// <summary>Progress is not capped, and goes on after a quest was claimed.</summary>
    public static void UpdateBattlePassQuest(
        int metricId,
        int value,
        Cookie[] cookies,
        CookiesMatcher matcher,
        ConfigManager configManager,
        MainCharacterData hero
    )
    {
        var rows = configManager.GetConfig<BattlePassConfig>().FindItemWithMetric(metricId);
        // Left to the next opening, the reset would also take what was done today.
        var now = TimeUtils.CurrentUtcTimeInSecond();
        if (rows.Any() && TimeUtils.IsThroughNewDay(hero.battlePass.LastTimeLogin, now) && now < hero.battlePass.EndTimeEvent)
            TurnDay(hero.battlePass, now);

        foreach (var row in rows)
            if (matcher.Match(row.Id, row.RequiredCookies(), metricId, cookies) && hero.battlePass.FindQuest(row.Id) is { } quest)
                quest.SetProgressValue(quest.GetProgressValue() + value);
    }
}
