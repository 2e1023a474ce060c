using System.Text.Json.Serialization;

namespace Vitrail.Events;

/// <summary>A challenge of an event, as the server sends it and the hero keeps it.</summary>
public sealed record RecurringEventChallengeServerData
{
    /// <summary>The day of the event from which it is open.</summary>
    public int day;
    public int week;
    public int questId;

    /// <summary>The name of a <see cref="QuickPathName"/>: where it is played.</summary>
    public string? path;

    /// <summary>The name of a <see cref="CHALLENGE_TYPE"/>.</summary>
    public string? type;
    public string? name;
    public int totalProgress;
    public int eventPoints;
    public bool watchAdsToClaim;

    /// <summary>The metric that this device counts for it; -1 for none.</summary>
    public int metricId;
    public string?[]? cookies;
    public bool isClaimed;
    public bool isHidden;
    public int currentProgress;

    /// <summary>Made here from <see cref="cookies"/>, never sent.</summary>
    public List<Cookie>? finalCookies;
    public RecurringEventRewardData[]? itemRewards;
}

public sealed record RecurringEventRewardData
{
    /// <summary>What the player gets.</summary>
    public int amount;

    /// <summary>Only in replies to gift codes; see <see cref="FromReply"/>.</summary>
    public int gain;

    /// <summary>After a gift code, what the server counts from now on: tickets, or the end of the time without breaks.</summary>
    [JsonIgnore]
    public int newValue;

    /// <summary>Bounds of what one earning gives, both included.</summary>
    public int min;
    public int max;
    public string? icon;

    /// <summary>The name of an <see cref="ItemType"/>.</summary>
    public string? type;

    /// <summary>The item within its type.</summary>
    public int variant;
    public int gId;

    /// <summary>The entry of the wheel that it was drawn from.</summary>
    public int parentId;
    public bool isRandom;
    public string? eventId;
    public string? eventName;
    public int eventStartAt;

    /// <summary>Where the server counts what it pays, it sends the new value as the amount, and the amount as the gain.</summary>
    public RecurringEventRewardData FromReply() => this with { amount = gain == 0 ? amount : gain, gain = 0, newValue = amount };
}

/// <summary>A hero's progress in one event, as most replies carry it.</summary>
public sealed record RecurringEventProgressServer
{
    /// <summary>Left today, as is <see cref="freeLuckySpinsCurrentDay"/>.</summary>
    public int adsLuckySpinsCurrentDay;
    public int eventTokens;
    public int freeLuckySpinsCurrentDay;
    public int totalDaysLoggedIn;

    /// <summary>Spin tickets held.</summary>
    public int totalLuckySpin;

    /// <summary>Spins made.</summary>
    public int totalPullCount;

    /// <summary>Waiting to be claimed, as the next.</summary>
    public RecurringEventRewardData[] dailyLeaderboardRewards = [];
    public RecurringEventRewardData[] leaderboardRewards = [];
    public int totalSaleOffBonus;
    public int totalChallengePoint;

    /// <summary>Not sent; the popup's parameter sets it.</summary>
    public string? eventId;
}

/// <summary>An entry of the token shop.</summary>
public sealed record RecurringEventShopItemServerData
{
    /// <summary>Units already exchanged.</summary>
    public int currentProgress;

    /// <summary>How much of the item one unit holds.</summary>
    public int exchangeAmount;
    public int exchangeTokenRequire;
    public bool isExclusive;
    public bool isUnlimitedQuantity;
    public int itemId;
    public string itemType = "";

    /// <summary>Shown as it is sent.</summary>
    public string name = "";
    public int itemVariant;
    public int orderNum;
    public int totalQuantity;
    public string itemIcon = "";
    public bool isExchangeable;

    /// <summary>Shows the item's usual icon in place of <see cref="itemIcon"/>.</summary>
    public bool isAbsolute;
}

public sealed record RecurringEventBundleData
{
    /// <summary>Values of <see cref="buyType"/>.</summary>
    public const int ForMoney = 1,
        ForVideo = 2,
        ForSoul = 3;

    /// <summary>Times bought.</summary>
    public int currentProgress;
    public string icon = "";
    public bool isPurchasable;
    public bool isSale;
    public RecurringEventRewardData[] items = [];

    /// <summary>A text key.</summary>
    public string name = "";
    public double price;

    /// <summary>How often it can be bought.</summary>
    public int quantity;
    public int saleFrom;

    /// <summary>Without the store's prefix.</summary>
    public string sku = "";
    public int buyType;
}

/// <summary>A pack of the sale.</summary>
public sealed record RecurringEventSaleOffItemData
{
    public int itemId;

    /// <summary>Times bought.</summary>
    public int currentProgress;
    public int totalQuantity;
    public bool isPurchasable;
    public bool isUnlimitedQuantity;

    /// <summary>In per cent.</summary>
    public float discountRate;

    /// <summary>Before the discount.</summary>
    public int price;
    public bool isShow;

    /// <summary>With or without the store's prefix.</summary>
    public string sku = "";
    public bool isAbsolute;
    public string icon = "";
    public int tier;
    public string atlasName = "";

    /// <summary>As that of a <see cref="RecurringEventBundleData"/>.</summary>
    public int buyType;
    public string name = "";
    public RecurringEventRewardData[] items = [];
}

public sealed record SaleOffChestData
{
    public int chestId;
    public int totalSaleOffBonusRequire;
    public RecurringEventRewardData[] items = [];
    public bool isClaimable;
    public bool isClaimed;
}

/// <summary>A chest that opens at a number of spins or of challenge points.</summary>
public sealed record RecurringEventChestItemData
{
    public int chestId;
    public bool isClaimable;
    public bool isClaimed;
    public RecurringEventRewardData[] items = [];

    /// <summary>Spins needed.</summary>
    public int totalPullCountRequire;

    /// <summary>Challenge points needed.</summary>
    public int requireToClaim;
}

/// <summary>A slot of the wheel.</summary>
public sealed record RecurringEventSpinItemData
{
    /// <summary>The slot's id, which the rewards drawn from it carry.</summary>
    public int parentId;
    public int gId;
    public RecurringEventRewardData[] items = [];

    /// <summary>A <see cref="RewardSpinTier"/>.</summary>
    public int tier;
    public string icon = "";
    public string atlasName = "";
    public bool isAbsolute;

    /// <summary>The <see cref="Rarity"/> of its frame.</summary>
    public int displayRarity;
}

/// <summary>Spins left until a reward of that kind is certain.</summary>
public sealed record GachaGuarantee
{
    public int legendaryGuaranteedWithin;
    public int uniqueGuaranteedWithin;
}

/// <summary>The prize of a band of ranks. Both bounds are -1 in the band of all other ranks.</summary>
public sealed record RankingRewardData
{
    public int minRank;
    public int maxRank;
    public RecurringEventRewardData[] items = [];
}

/// <summary>A tab that has something new.</summary>
public sealed record NotifyData
{
    public string tabId = "";
}

public sealed record SpinTabConfig
{
    public string wheelPrefabId = "";
    public EpicGuaranteedConfig epicRewardGuaranteed = new();
    public CountGuaranteed countGuaranteed = new();

    public sealed record EpicGuaranteedConfig
    {
        public string prefabId = "";
        public string localizeKey = "";
        public RecurringEventRewardData? item;
    }

    public sealed record CountGuaranteed
    {
        public string prefabId = "";
        public string localizeKey = "";
    }
}

/// <summary>A tab of the event popup.</summary>
public sealed record TabConfig
{
    /// <summary>The name of a <see cref="RecurringEventTabType"/> in any letter case.</summary>
    public string tabId = "";
    public string backgroundImage = "";

    /// <summary>Its template in <see cref="RecurringEventUtils.PrefabFolder"/>.</summary>
    public string prefabId = "";
    public int layoutStyle;
    public bool isVisible;
    public PreviewRewardData? preview;
}

public sealed record PreviewRewardData
{
    /// <summary>Values of <see cref="previewType"/>.</summary>
    public const int Costume = 1,
        Pet = 2;

    public RecurringEventRewardData[] items = [];
    public int previewType;
    public bool isActive;
}
