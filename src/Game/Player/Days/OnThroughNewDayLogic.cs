namespace Vitrail.Player;

/// <summary>
/// Turns the days of the hero in play. Every feature with a day, week or season of its own is listed here with its clock. All are
/// settled before any begins anew.
/// </summary>
public sealed class OnThroughNewDayLogic(MainCharacterData hero, ConfigManager configManager, InjectionBinder binder)
{
    private static readonly DayTurn[] Turns =
    [
        // Before anything is paid, so that earned Lanterns come on top.
        new(DayClock.Player, Settle: RefillLanterns),
        new(DayClock.Player, day => day.Hero.shopVendorData.ResetRefreshCount()),
        new(DayClock.Player, day => day.Hero.dailyLoginData2.OnNewDay()),
        new(DayClock.Player, ResetPreferences),
        new(DayClock.Player, QuestTurn.Reset, QuestTurn.Settle),
        new(DayClock.Player, day => day.Hero.staminaData.ResetNumPurchased()),
        new(DayClock.Server, BattlePassTurn.Reset, BattlePassTurn.Settle),
        new(DayClock.Server, BloodTowerPassTurn.Reset, BloodTowerPassTurn.Settle),
        new(DayClock.Server, SubscriptionTurn.Reset),
        new(DayClock.Server, Settle: day => day.Binder.GetInstance<ReportEventDaySignal>().Dispatch()),
        // The server settles and resets its events, tickets and offers itself, once it knows that the hero is played.
        new(DayClock.Server, day => day.Binder.GetInstance<GetChallengeMetaDataSignal>().Dispatch()),
    ];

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
        PlayerPrefsX.HAS_SHOW_OFFER,
    ];

    /// <summary>Returns whether a day has begun.</summary>
    /// <param name="isFirstOfPlayer">No other hero has begun the day yet.</param>
    public bool Run(bool isFirstOfPlayer)
    {
        var day = new NewDay(hero, configManager, binder) { IsFirstOfPlayer = isFirstOfPlayer, IsNewHero = hero.days.player == 0 };
        DayClock[] over = [.. Enum.GetValues<DayClock>().Where(hero.days.IsOver)];
        var turns = Array.FindAll(Turns, turn => over.Contains(turn.Clock));
        var settled = Array.FindAll(turns, turn => Guarded(turn.Settle, day));
        Array.ForEach(over, hero.days.BeginToday);
        foreach (var turn in settled)
            Guarded(turn.Reset, day);
        if (over.Contains(DayClock.Player))
            binder.Find<AchievementLogic>()?.UpdateMetric(MetricName.LOGIN, 1, new Cookie(CookieName.Count, "1"));
        return over.Length > 0;
    }

    /// <summary>Keys above the maximum were bought or earned, and stay.</summary>
    private static void RefillLanterns(NewDay day)
    {
        var keys = day.Hero.StaminaKeyData;
        if (day.Tables.GetConfig<KeyConfig>().GetStaminaKeyConfig().enableDailyMode && keys.CurrentKeyNow() < keys.MaxKey)
            keys.SetKeyToMax();
    }

    /// <summary>The player's heroes share them. A new hero is shown what the others have seen, but brings no more videos or instant clears.</summary>
    private static void ResetPreferences(NewDay day)
    {
        if (day.IsFirstOfPlayer || day.IsNewHero)
            Array.ForEach(ShownToday, key => PlayerPrefsX.SetBool(key, false));
        if (day.IsFirstOfPlayer)
            Array.ForEach(AdCounters, key => PlayerPrefsX.SetInt(key, 0));
    }

    /// <summary>The day counts as begun afterwards, so one failure must not skip the other features.</summary>
    private static bool Guarded(Action<NewDay>? step, NewDay day)
    {
        try
        {
            step?.Invoke(day);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"The new day of {day.Hero.displayName}", error);
            return false;
        }
    }
}
