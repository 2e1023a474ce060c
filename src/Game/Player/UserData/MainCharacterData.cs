using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>Everything the game keeps of one hero.</summary>
public sealed class MainCharacterData
{
    /// <summary>The whole part is the level, the fraction the way to the next.</summary>
    public float level = 1;
    public int groupId = 1;
    public int subId = 1;
    public int power;
    public string? userDeviceId;
    public string displayName = "Davoziv";
    public PotionData potionData = new();
    public InventoryData inventoryData = new();
    public SkillAndEquipmentPresetData pvePresetData = new();

    /// <summary>Heroes count from 1, in the order of their creation.</summary>
    public int createId = 1;
    public ResourceData soulData = new();
    public StoryboardData storyboardData = new();
    public FirstBundleData firstBundleData = new();
    public ResourceData bloodData = new();

    /// <summary>Missing in old saves; restored when the game starts.</summary>
    [AllowNull]
    public WorldMapData worldMapData;

    /// <summary>Seconds since 1970.</summary>
    public int timeCreateCharacter;
    public string? versionCreateCharacter;

    /// <summary>Seconds.</summary>
    public int playTime;
    public HeroDays days = new();
    public BossModeData newBossModeData = new();
    public ShopVendorData shopVendorData = new();
    public KeyData vantleTicketData = new();
    public KeyData goldenCardData = new();
    public KeyData wingTokenData = new();
    public ResourceData arenaCoin = new();
    public DailyLoginData dailyLoginData2 = new();
    public AchievementData achievementData = new();
    public ShopCardData shopCardData = new();
    public EquipmentLockData equipmentLockData = new();
    public FeatureUnlockedData featureUnlockedData = new();

    /// <summary>Draws take their seeds from <see cref="RandomSeedData"/>.</summary>
    public RandomSeedData randomSeedData = new();
    public LoginAccountData loginAccountData = new();
    public double realMoneySpend;

    /// <summary>The pet lent for a try-out.</summary>
    public int petTryOutCollectID;
    public BloodTowerData newBloodTowerData = new();
    public List<KeyValue> keyValues = [];
    public SubscriptionData subscriptionData = new();
    public StaminaData staminaData = new();

    /// <summary>Spent on a battle that is still loading. If the game ends before it begins, the next start gives it back.</summary>
    public int staminaAhead;
    public ResourceData oculusData = new();
    public ResourceData nectarData = new();
    public BattlePassData battlePass = new();
    public LevelPassData levelPass = new();
    public ArenaData newArenaData = new();
    public PassData bloodTowerPass = new();
    public AdsInterstitialData removeAdsSubscriptionInfo = new();
    public RecurringEventProgressLocal? recurringEventLocalData;
    public LobbyAnnouncementsMetaData announcementsMetaData = new();

    /// <summary>Null in old saves; restored when the game starts.</summary>
    [AllowNull]
    public CountryInfo countryInfo = new();
    public IaaData iaaData = new();

    /// <summary>What wins have brought and no screen has shown yet.</summary>
    public LevelUpCacheData levelUpCacheData = new();
    public DungeonId? newDungeonUnlocked;

    /// <summary>Paid without a claim and not shown yet, as texts of <see cref="ShopUtils.SerializeReward"/>.</summary>
    public List<string> unseenRewards = [];

    /// <summary>Purchases that the server has neither confirmed nor refused.</summary>
    public List<ServerOrder> openOrders = [];

    public MainCharacterData() { }

    public MainCharacterData(int groupId, int subId, int timeCreateCharacter, WorldMapData worldMapData)
    {
        this.groupId = groupId;
        this.subId = subId;
        this.timeCreateCharacter = timeCreateCharacter;
        this.worldMapData = worldMapData;
        versionCreateCharacter = Application.Version;
    }

    /// <summary>Written a second time under this name, never read.</summary>
    public string? UserDeviceId => userDeviceId;

    [JsonIgnore]
    public KeyData StaminaKeyData => staminaData.staminaKeyData;

    [JsonIgnore]
    public RandomSeedData RandomSeedData
    {
        get
        {
            randomSeedData.SetTimeCreateCharacter(timeCreateCharacter);
            return randomSeedData;
        }
    }

    /// <summary>There is only one preset, for any index.</summary>
    public SkillAndEquipmentPresetData PresetData(int preset) => pvePresetData;

    public void SetUserDeviceId(string? id)
    {
        if (!string.IsNullOrEmpty(id))
            userDeviceId = id;
    }

    public void AddLevel(float fraction) => level += Math.Max(0, fraction);

    /// <summary>Counts again how strong the hero is.</summary>
    public void UpdatePower(ConfigManager configManager) => power = StatUtils.GetPower(this, configManager);

    public void RefundStaminaAhead()
    {
        StaminaKeyData.RefundKey(staminaAhead);
        staminaAhead = 0;
    }

    public void AddPlayTime(int seconds) => playTime += Math.Max(0, seconds);

    public void AddMoneySpend(double money) => realMoneySpend += money;

    /// <summary>Without what open orders keep aside.</summary>
    public int GetSoul() => Math.Max(0, soulData.Count - openOrders.Sum(order => order.soul));

    public int GetBlood() => bloodData.Count;

    public int GetArenaCoin() => arenaCoin.Count;

    public int GetOculus() => oculusData.Count;

    public int GetNectar() => nectarData.Count;

    // These only change the balance, where heroes are made and in tests. What is earned or spent in play goes through signals such as
    // ConsumeSoulSignal, which also count it for quests and report it.

    public void AddSoul(int amount, AddReason reason) => soulData.Gain(amount, reason);

    public void AddBlood(int amount, AddReason reason) => bloodData.Gain(amount, reason);

    public void AddArenaCoin(int amount, AddReason reason) => arenaCoin.Gain(amount, reason);

    public void AddOculus(int amount, AddReason reason) => oculusData.Gain(amount, reason);

    public void AddNectar(int amount, AddReason reason) => nectarData.Gain(amount, reason);

    public void ConsumeSoul(int amount, ConsumeReason reason) => soulData.Spend(amount, reason);

    public void ConsumeBlood(int amount, ConsumeReason reason) => bloodData.Spend(amount, reason);

    public void ConsumeArenaCoin(int amount, ConsumeReason reason) => arenaCoin.Spend(amount, reason);

    public void ConsumeOculus(int amount, ConsumeReason reason) => oculusData.Spend(amount, reason);

    public void ConsumeNectar(int amount, ConsumeReason reason) => nectarData.Spend(amount, reason);

    public UserResourcesInfomation ExtractResourcesData() => new(this);

    public int GetVantleToken() => Numbers.ToInt(vantleTicketData.CurrentKeyNow());

    public int GetGoldenCard() => Numbers.ToInt(goldenCardData.CurrentKeyNow());

    public int GetWingToken() => Numbers.ToInt(wingTokenData.CurrentKeyNow());

    public void SetVantleTicketConfig(int max, int interval) => vantleTicketData.SetupConfig(max, interval, enableAuto: false);

    public void SetGoldenCardConfig(int max, int interval) => goldenCardData.SetupConfig(max, interval, enableAuto: false);

    public void SetWingTokenConfig(int max, int interval) => wingTokenData.SetupConfig(max, interval, enableAuto: false);

    public void SetStaminaTicketConfig(int max, int interval) => StaminaKeyData.SetupConfig(max, interval, enableAuto: true);

    public void SetMaxStaminaTicketConfig(int max) => StaminaKeyData.SetupConfigMaxKey(max);

    public void AddVantleTicketPoint(float points) => vantleTicketData.AddKey(points);

    public RecurringEventProgressLocal GetRecurringEventLocalData() => recurringEventLocalData ??= new();

    public void SetNotShowAnnouncementAgain(bool flag) => announcementsMetaData.isCheckNotShowAgain = flag;

    public bool IsCheckNotShowAnnounceAgain() => announcementsMetaData.isCheckNotShowAgain;

    public int GetLastTimeFetching() => announcementsMetaData.lastTimeFetching;

    public void UpdateLastTimeFetchingAnnouncement() => announcementsMetaData.lastTimeFetching = TimeUtils.CurrentUtcTimeInSecond();

    public AdsInterstitialData GetAdsInterstitialData() => removeAdsSubscriptionInfo;

    /// <summary>
    /// Applies the server's purchased time; this device's counters are kept. A late reply, or a server that has lost a purchase, must not
    /// take time away.
    /// </summary>
    public void UpdateRemoveAdsSubInfo(AdsInterstitialData info)
    {
        removeAdsSubscriptionInfo.endTime = Math.Max(info.endTime, removeAdsSubscriptionInfo.endTime);
        removeAdsSubscriptionInfo.packIds = info.packIds;
    }

    public void SetEndTimeRemoveAds(long endTime) => removeAdsSubscriptionInfo.endTime = endTime;

    public long GetEndTimeRemoveAds() => removeAdsSubscriptionInfo.endTime;

    public bool CheckHasRemainTimeRemoveAdsPack() => removeAdsSubscriptionInfo.endTime > TimeUtils.CurrentUtcTimeInSecond();

    /// <summary>When the pack was bought last, in UTC seconds; 0 for never.</summary>
    public long GetTimeOfRemoveAdsPack(int packId) => removeAdsSubscriptionInfo.packIds?.Find(pack => pack.id == packId)?.buyTime ?? 0;

    public bool FindByKey(string key, [NotNullWhen(true)] out KeyValue? entry) => keyValues.FindByKey(key, out entry);

    public void SetKeyValue(KeyValue entry) => keyValues.SetKeyValue(entry);

    public void RemoveKeyValue(string key)
    {
        if (FindByKey(key, out var entry))
            keyValues.Remove(entry);
    }
}
