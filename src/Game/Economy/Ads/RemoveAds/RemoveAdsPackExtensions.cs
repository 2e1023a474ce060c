namespace Vitrail.Economy;

public static class RemoveAdsPackExtensions
{
    public static List<AbsRewardLogic> GetRewards(this RemoveAdsPackInfo pack, ConfigManager configManager) =>
        [
            .. configManager
                .GetConfig<RemoveAdsPackConfig>()
                .GetRewardInfoByPackId(pack.Id)!
                .Select(row => RewardUtils.ParseRewardLogic(row.ItemType, row.Value, row.Quantity, configManager))
                .OfType<AbsRewardLogic>(),
        ];

    /// <summary>The hero paid for it, but the server has not confirmed it yet.</summary>
    public static bool IsUndelivered(this RemoveAdsPackInfo pack, MainCharacterData hero) =>
        hero.GetAdsInterstitialData().undeliveredReceipts.ContainsKey($"{pack.Id}");

    /// <summary>For a gift that the server has booked. A late reply must not shorten what was bought since.</summary>
    /// <param name="endTime">In UTC seconds since 1970.</param>
    public static void TakeAdFreeTime(this MainCharacterData hero, long endTime)
    {
        hero.SetEndTimeRemoveAds(Math.Max(endTime, hero.GetEndTimeRemoveAds()));
        GameContext
            .Latest.InjectionBinder.GetInstance<ShowTooltipPopupSignal>()
            .Dispatch(new(LocalizationText.GetString("CLAIM_SUBSCRIPTION_SUCCESS"), isBottom: true));
    }

    /// <summary>A pack returns to the shop after its own days, even if another one that ran before has put off their end.</summary>
    public static bool CanBeBought(this RemoveAdsPackInfo pack, MainCharacterData hero) =>
        !pack.IsUnlockOnExpire
        || TimeUtils.CurrentUtcTimeInSecond() >= hero.GetTimeOfRemoveAdsPack(pack.Id) + pack.Time * TimeSpan.SecondsPerDay;
}
