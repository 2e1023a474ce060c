using System.Globalization;

namespace Vitrail.Shell;

/// <summary>Settings that can change without a new version of the game. They are fetched once a run.</summary>
public sealed partial class FirebaseRemoteConfigServices : PlatformDependentService
{
    /// <summary>How often a day a video may be watched for something; the others may not be watched for.</summary>
    private static readonly Dictionary<AdRewardReason, string> CappedAds = new()
    {
        [AdRewardReason.FreeAeon] = key_ad_free_aeon,
        [AdRewardReason.FreeWeapon] = key_add_free_weapon,
        [AdRewardReason.FreeArmor] = key_add_free_armor,
        [AdRewardReason.FreeAccessory] = key_add_free_accessory,
        [AdRewardReason.FreeWing] = key_add_free_wing,
        [AdRewardReason.FreePVPTicket] = key_add_free_pvpticket,
        [AdRewardReason.FreeBossKey] = key_add_free_bosskey,
        [AdRewardReason.Resurrect] = key_add_free_resurrect,
        [AdRewardReason.VantleTicket] = key_add_free_vantleticket,
        [AdRewardReason.BloodBonus] = key_add_free_bloodbonus,
        [AdRewardReason.DailyReward] = key_add_free_dailyreward,
        [AdRewardReason.InstantClearMap] = key_add_free_instantclearmap,
    };

    private readonly IPlatformKit? backend;
    private readonly IRemoteSettings? settings;

    public FirebaseRemoteConfigServices(InjectionBinder injectionBinder, IPlatformKit? backend, IRemoteSettings? settings)
    {
        (this.backend, this.settings) = (backend, settings);
        injectionBinder.BindShared(this);
    }

    public Promise InitForEditor() => InitForAndroidOrIos();

    /// <summary>Always settles; without new values the defaults apply.</summary>
    public Promise InitForAndroidOrIos()
    {
        SetMaxAdsPerDay();
        if (backend == null || settings == null)
            return Promise.Resolved();
        return backend
            .Start()
            .Then(isAvailable => isAvailable ? settings.Fetch() : Promise.Rejected(new IOException("Firebase not avaiable")))
            .Then(() =>
            {
                CountryHandle();
                SetMaxAdsPerDay();
                DLog.Log("Remote configuration ready");
            })
            .Catch(error => DLog.LogException(error));
    }

    public int GetIntValue(string key) =>
        long.TryParse(GetStringValue(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? (int)value : 0;

    public string GetStringValue(string key) => settings?.Find(key) ?? Defaults.GetValueOrDefault(key, "");

    public bool GetBoolValue(string key) => bool.TryParse(GetStringValue(key), out var value) && value;

    public bool GetAllTutorialRemoteConfig() => IsOn(key_config_all_tut);

    public bool GetTutorial1RemoteConfig() => IsOn(key_config_tut_1);

    public bool GetDailyLoginRemoteConfig() => IsOn(key_enable_dailylogin);

    public bool IsCharacterDurudEnable() => IsOn(key_enable_character_durud);

    public bool IsShopCardEnable() => IsOn(key_enable_shopcard);

    public bool IsFreeAdsButtonEnable() => IsOn(key_enable_free_ads_button);

    public bool IsGiftCodeEnable() => IsOn(key_enable_giftcode);

    public bool IsDailyQuestEnable() => IsOn(key_enable_daily_quest);

    public bool IsWeeklyQuestEnable() => IsOn(key_enable_weekly_quest);

    public bool IsMonthlyQuestEnable() => IsOn(key_enable_monthly_quest);

    public int CaseShowFirstBundle() => GetIntValue(key_case_show_first_bundle);

    public int TryCountToShowFirstBundleCase1() => GetIntValue(key_try_count_first_bundle);

    /// <summary>Seconds.</summary>
    public int GetEndGameResurrectCountdownTime() => GetIntValue(key_endgame_resurrect_countdown_time);

    /// <summary>Seconds between two instant clears of a node.</summary>
    public int GetTimeCountdownInstantClearMap() => GetIntValue(key_time_countdown_instantclearmap);

    /// <summary>Seconds between two raids of the tower.</summary>
    public int GetTimeCountdownRaidBloodTower() => GetIntValue(key_time_countdown_raid_bloodtower);

    public string MapFirstBundleEnableCase1() => GetStringValue(key_dungeon_first_bundle_case_1);

    public string MapFirstBundleEnableCase2() => GetStringValue(key_dungeon_first_bundle_case_2);

    public string GetCommunityEventLink() => GetStringValue(key_community_event_link);

    /// <summary>The battle from which on a connection is needed.</summary>
    public string GetInternetRequireCondition() => GetStringValue(key_map_internet_required);

    /// <summary>The battle whose clearing unlocks ads between battles.</summary>
    public string GetAdsInterUnlockCondition() => GetStringValue(key_add_ad_inter_unlock);

    public bool IsEnableBuyCharacter5() => GetBoolValue(key_enable_buy_character_5);

    public bool GetFreeDailyAdsCondition() => GetBoolValue(key_enable_free_daily_ads);

    /// <summary>Whether the player's country matters to the game.</summary>
    public bool GetCountryResourcesConfig() => GetIntValue(key_detect_country) != 1;

    /// <summary>Tables that a download replaces are never replaced by those shipped beside them.</summary>
    public bool EnableOverrideProgressConfig() => false;

    /// <summary>Whether a costume pack is on sale.</summary>
    public bool EnableCostumeFromRemoteConfig(int remoteId)
    {
        var disabled = GetStringValue(key_enable_buy_costume);
        DLog.Log($"EnableCostumeFromRemoteConfig = {disabled}");
        return !disabled.Split('_').Contains(remoteId.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Table, context and version of the download that is wanted: "PackConfig_A_4".</summary>
    public string GetConfigName(CONFIG_TYPE type) =>
        type switch
        {
            CONFIG_TYPE.PACK_CONFIG => GetStringValue(offer_system_packconfig),
            CONFIG_TYPE.FEATURE_UNLOCK_CONFIG => GetStringValue(feature_unlockconfig),
            _ => "",
        };

    public void HandleConfig() => CountryHandle();

    private void CountryHandle() => LoginUtils.country = GetCountryResourcesConfig();

    private void SetMaxAdsPerDay() => StaticDataRunTime.SetMaxAdsPerDay(CappedAds.ToDictionary(ad => ad.Key, ad => GetIntValue(ad.Value)));

    private bool IsOn(string key) => GetIntValue(key) == 1;
}
