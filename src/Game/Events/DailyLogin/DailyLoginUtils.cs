namespace Vitrail.Events;

/// <summary>The rules of the calendar of gifts.</summary>
public static class DailyLoginUtils
{
    /// <summary>Begins the hero's calendar, if there are any gifts.</summary>
    public static void GenerateDayLoginReward(MainCharacterData hero, ConfigManager configManager)
    {
        if (configManager.GetConfig<DailyLoginConfig>().GetDailyLoginGifts().Count > 0)
            hero.dailyLoginData2.GenerateNewGift(TimeUtils.CurrentTimeInSecond());
    }

    public static bool HasReachEndOfDailyLogin(MainCharacterData hero, ConfigManager configManager) =>
        hero.dailyLoginData2.HighestDayClaimedReward >= configManager.GetConfig<DailyLoginConfig>().GetNumDailyLoginAllow();

    public static bool HasClaimedAllReward(MainCharacterData hero, ConfigManager configManager) =>
        hero.dailyLoginData2.HighestDayClaimedReward >= configManager.GetConfig<DailyLoginConfig>().GetDailyLoginGifts().Count;

    public static bool IsCanGenerateNewDailyLogin(ConfigManager configManager) =>
        configManager.GetConfig<DailyLoginConfig>().GetDailyLoginGifts().Count > 0;
}
