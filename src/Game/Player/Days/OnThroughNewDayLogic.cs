namespace Vitrail.Player;

/// <summary>Performs the daily reset of one hero in its constructor.</summary>
public sealed class OnThroughNewDayLogic
{
    private static readonly string[] AdCounters =
    [
        PlayerPrefsX.AD_COUNT_SHOP_SUPPLY,
        PlayerPrefsX.AD_COUNT_SHOP_AEON,
        PlayerPrefsX.AD_COUNT_SHOP_FEATURED_EQUIPMENT,
        PlayerPrefsX.AD_COUNT_SHOP_FEATURED_WEAPON,
        PlayerPrefsX.AD_COUNT_SHOP_FREE_WEAPON,
        PlayerPrefsX.AD_COUNT_SHOP_FREE_ARMOR,
        PlayerPrefsX.AD_COUNT_SHOP_FREE_ACCESSORY,
        PlayerPrefsX.AD_COUNT_BOSS_KEY,
        PlayerPrefsX.AD_COUNT_RESURRECT,
        PlayerPrefsX.AD_COUNT_VANTLETICKET,
        PlayerPrefsX.AD_COUNT_BLOOD_BONUS,
        PlayerPrefsX.AD_COUNT_DAILY_REWARD,
        PlayerPrefsX.AD_COUNT_INSTANTCLEAR_MAP,
        PlayerPrefsX.AD_COUNT_RAID_BLOODTOWER,
    ];

    private static readonly string[] ShownToday =
    [
        PlayerPrefsX.HAS_SHOW_DAILY_LOGIN,
        PlayerPrefsX.HAS_SHOW_NEWS_EVENT_POPUP,
        PlayerPrefsX.HAS_DAILY_SUBSCRIPTION_POPUP,
        PlayerPrefsX.HAS_SHOW_NEWS_POPUP,
    ];

    private readonly ConfigManager configManager;

    public OnThroughNewDayLogic(MainCharacterData hero, ConfigManager configManager)
    {
        this.configManager = configManager;
        NewDay(hero);
    }

    private void NewDay(MainCharacterData hero)
    {
        Action<MainCharacterData>[] steps =
        [
            each => each.shopVendorData.ResetRefreshCount(),
            UpdateKey,
            each => each.dailyLoginData2.OnNewDay(),
            _ => UpdatePreferences(),
            each => ResetQuests(each.achievementData),
            each => each.staminaData.ResetNumPurchased(),
            each => each.achievementData.isLoginDue = true,
        ];
        foreach (var step in steps)
            Guarded(step, hero);
    }

    /// <summary>Keys above the maximum were bought or earned, and stay.</summary>
    private void UpdateKey(MainCharacterData hero)
    {
        var keys = hero.StaminaKeyData;
        if (configManager.GetConfig<KeyConfig>().GetStaminaKeyConfig().enableDailyMode && keys.CurrentKeyNow() < keys.MaxKey)
            keys.SetKeyToMax();
    }

    private static void UpdatePreferences()
    {
        foreach (var key in ShownToday)
            PlayerPrefsX.SetBool(key, false);
        foreach (var key in AdCounters)
            PlayerPrefsX.SetInt(key, 0);
    }

    private static void ResetQuests(AchievementData data)
    {
        var now = TimeUtils.CurrentTime();
        var dates = data.QuestDateTime;
        if (!dates.IsStarted)
            dates.StartDateTime(now);
        Reset(AchievementTabType.DailyQuest, data.dailyProgress);
        if (dates.CanResetWeekly)
            Reset(AchievementTabType.WeeklyQuest, data.weeklyProgress);
        if (dates.canResetMonthly)
            Reset(AchievementTabType.MonthlyQuest, data.monthlyProgress);

        void Reset(AchievementTabType tab, List<Progress.Progress> quests)
        {
            foreach (var quest in quests)
            {
                var item = data.GetAchievementItemData(quest.PropertyId);
                item.isUnlock = item.isClaimed = false;
                quest.SetProgressValue(0);
            }
            dates.AddNewDateTimeQuest(tab, now);
        }
    }

    /// <summary>The day counts as started afterwards, so one failure must not skip the other resets.</summary>
    private static void Guarded(Action<MainCharacterData> step, MainCharacterData hero)
    {
        try
        {
            step(hero);
        }
        catch (Exception error)
        {
            Log.Error($"The new day of {hero.displayName}", error);
        }
    }
}
