namespace Vitrail.Economy;

/// <summary>Counts today's videos. The counts belong to the device, whichever hero is played.</summary>
public sealed class AdsCounter(FirebaseRemoteConfigServices remoteConfig)
{
    private const int Most = 999;

    private static readonly Dictionary<AdRewardReason, string> mapValue = new()
    {
        [AdRewardReason.FreeAeon] = "adCountShopAeon",
        [AdRewardReason.FreeBossKey] = "adCountBossKey",
        [AdRewardReason.Resurrect] = "adCountResurrect",
        [AdRewardReason.VantleTicket] = "adCountVantleTicket",
        [AdRewardReason.BloodBonus] = "adCountBloodBonus",
        [AdRewardReason.DailyReward] = "adCountDailyReward",
        [AdRewardReason.InstantClearMap] = "adCountInstantClearMap",
        [AdRewardReason.FreePVPTicket] = "adCountPVPTicket",
        [AdRewardReason.FreeWeapon] = "adCountFreeWeapon",
        [AdRewardReason.FreeArmor] = "adCountFreeArmor",
        [AdRewardReason.FreeAccessory] = "adCountFreeAccessory",
        [AdRewardReason.RaidBloodTower] = "adCountRaidBloodTower",
        [AdRewardReason.FreeWing] = "adCountFreeWing",
    };

    public int GetCurrentAdCount(AdRewardReason reason) => mapValue.TryGetValue(reason, out var key) ? Preferences.GetInt(key) : 0;

    public int GetMaxAdPerDay(AdRewardReason reason) => remoteConfig.GetMaxAdsPerDay(reason);

    public bool IsAdsAvailable(AdRewardReason reason) => GetCurrentAdCount(reason) < GetMaxAdPerDay(reason);

    public void OnWatchAds(AdRewardReason reason)
    {
        if (mapValue.TryGetValue(reason, out var key)) Preferences.Set(key, Math.Clamp(GetCurrentAdCount(reason) + 1, 0, Most));
    }
}
