namespace Vitrail.Events;

/// <summary>The rules of the calendar of gifts.</summary>
public static class DailyLoginUtils
{
    public const int DAY_OF_WEEK = 7;
    public const int TIME_TO_CLOSE_AFTER_CLAIMED_ALL_REWARD = (int)TimeSpan.SecondsPerDay;

    public static List<DailyLoginGift> Gifts(ConfigManager configManager) =>
        configManager.GetConfig<DailyLoginConfig>().GetDailyLoginGifts();

    /// <summary>Begins the hero's calendar, if there are any gifts.</summary>
    public static void GenerateDayLoginReward(MainCharacterData hero, ConfigManager configManager)
    {
        if (IsCanGenerateNewDailyLogin(configManager))
            hero.dailyLoginData2.GenerateNewGift(TimeUtils.CurrentTimeInSecond());
    }

    public static bool HasReachEndOfDailyLogin(MainCharacterData hero, ConfigManager configManager) =>
        hero.dailyLoginData2.HighestDayClaimedReward >= configManager.GetConfig<DailyLoginConfig>().GetNumDailyLoginAllow();

    public static bool HasClaimedAllReward(MainCharacterData hero, ConfigManager configManager) =>
        hero.dailyLoginData2.HighestDayClaimedReward >= Gifts(configManager).Count;

    public static bool IsCanGenerateNewDailyLogin(ConfigManager configManager) => Gifts(configManager).Count > 0;

    /// <param name="week">Counted from 0.</param>
    public static bool IsLastWeek(int week, ConfigManager configManager) => (week + 1) * DAY_OF_WEEK >= Gifts(configManager).Count;

    /// <summary>The day whose gift is due, or was claimed today.</summary>
    public static int Today(MainCharacterData hero) =>
        hero.dailyLoginData2.HighestDayClaimedReward + (hero.dailyLoginData2.hasClaimTodayReward ? 0 : 1);

    /// <summary>Both the device's day and the server's date must have changed since the last claim.</summary>
    public static bool CanClaim(MainCharacterData hero, ConfigManager configManager, int serverTime) =>
        !hero.dailyLoginData2.hasClaimTodayReward
        && hero.dailyLoginData2.IsCheckLastTimeClaim(serverTime)
        && !HasReachEndOfDailyLogin(hero, configManager);

    /// <summary>What the day pays, or has paid: the second reward if the hero has the first already.</summary>
    /// <param name="times">2 after a video.</param>
    public static AbsRewardLogic RewardOf(
        DailyLoginGift gift,
        MainCharacterData hero,
        UserData userData,
        ConfigManager configManager,
        int times = 1
    )
    {
        var reward = RewardUtils.ParseToRewardInfo(gift.ItemType, gift.Value, gift.Quantity * times, configManager)!;
        var calendar = hero.dailyLoginData2;
        return (
            calendar.HasClaimedReward(gift.Day)
                ? calendar.daysOfSecondReward.Contains(gift.Day)
                : IsFirstRewardOwned(gift, hero, userData, configManager)
        )
            ? RewardUtils.ParseToRewardInfo(gift.ItemType2, gift.Value2, gift.Quantity2 * times, configManager)!
            : reward;
    }

    /// <summary>Of companions and heroes, a second one would be worth nothing.</summary>
    public static bool IsFirstRewardOwned(DailyLoginGift gift, MainCharacterData hero, UserData userData, ConfigManager configManager) =>
        RewardUtils.ParseToRewardInfo(gift.ItemType, gift.Value, gift.Quantity, configManager) switch
        {
            PetRewardLogic pet => PetUtils.HasPetWithPetConfigId(hero, pet.petConfigId),
            CharacterRewardLogic other => Utils.IsCharacterUnlocked(other.character, userData, configManager),
            _ => false,
        };

    /// <summary>Quantity and name.</summary>
    public static string Caption(AbsRewardLogic reward, MainCharacterData hero, ConfigManager configManager) =>
        $"{reward.Quantity().ToNumberQuantityFormat()} {reward.NameText(hero.CharacterId(), configManager)}";
}
