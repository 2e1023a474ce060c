/*
 * Keeps a count of watched videos per reason in the device's preferences and compares it with the
 * daily limit from the runtime data. Callers check IsAdsAvailable before offering a video and call
 * OnWatchAds after one was watched.
 */
namespace Vitrail.Economy;

/// <summary>Counts today's videos. The counts belong to the device, whichever hero is played.</summary>
public sealed class AdsCounter
{
    /// <summary>
    /// The stored count stops here: a further video at 999 leaves it at 999.
    /// </summary>
    private const int Max = 999;

    /// <summary>
    /// A reason missing here reads as 0 and isn't recorded by OnWatchAds, so a new reason needs its
    /// own preference key.
    /// </summary>
    private static readonly Dictionary<AdRewardReason, string> mapValue = new()
    {
        [AdRewardReason.FreeAeon] = PlayerPrefsX.AD_COUNT_SHOP_AEON,
        [AdRewardReason.FreeBossKey] = PlayerPrefsX.AD_COUNT_BOSS_KEY,
        [AdRewardReason.Resurrect] = PlayerPrefsX.AD_COUNT_RESURRECT,
        [AdRewardReason.VantleTicket] = PlayerPrefsX.AD_COUNT_VANTLETICKET,
        [AdRewardReason.BloodBonus] = PlayerPrefsX.AD_COUNT_BLOOD_BONUS,
        [AdRewardReason.DailyReward] = PlayerPrefsX.AD_COUNT_DAILY_REWARD,
        [AdRewardReason.InstantClearMap] = PlayerPrefsX.AD_COUNT_INSTANTCLEAR_MAP,
        [AdRewardReason.FreePVPTicket] = PlayerPrefsX.AD_COUNT_PVP_TICKET,
        [AdRewardReason.FreeWeapon] = PlayerPrefsX.AD_COUNT_SHOP_FREE_WEAPON,
        [AdRewardReason.FreeArmor] = PlayerPrefsX.AD_COUNT_SHOP_FREE_ARMOR,
        [AdRewardReason.FreeAccessory] = PlayerPrefsX.AD_COUNT_SHOP_FREE_ACCESSORY,
        [AdRewardReason.RaidBloodTower] = PlayerPrefsX.AD_COUNT_RAID_BLOODTOWER,
        [AdRewardReason.FreeWing] = PlayerPrefsX.AD_COUNT_SHOP_FREE_WING,
    };

    public int GetCurrentAdCount(AdRewardReason reason) => mapValue.TryGetValue(reason, out var key) ? Preferences.GetInt(key) : 0;

    /// <summary>Without a limit from outside, no video is offered.</summary>
    public int GetMaxAdPerDay(AdRewardReason reason) => StaticDataRunTime.GetMaxAdsPerDay().GetValueOrDefault(reason);

    /// <summary>
    /// With a limit of 3, a count of 2 still allows a video and 3 doesn't. A missing limit is 0,
    /// and 0 is not below 0.
    /// </summary>
    public bool IsAdsAvailable(AdRewardReason reason) => GetCurrentAdCount(reason) < GetMaxAdPerDay(reason);

    public void OnWatchAds(AdRewardReason reason)
    {
        if (mapValue.TryGetValue(reason, out var key))
            Preferences.Set(key, Math.Clamp(GetCurrentAdCount(reason) + 1, 0, Max));
    }
}
