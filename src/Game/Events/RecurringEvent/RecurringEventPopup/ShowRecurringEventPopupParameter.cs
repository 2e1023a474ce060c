/*
 * Flattens an event's server data into mutable fields for the event screen.
 * ShowRecurringEventPopupCmd fills one from the reply, and RecurringEventPopup keeps it and
 * injects it into the tabs. Arrays are taken over by reference, so changing an element also
 * changes it in the server data it came from. Some values from the user data are held in fields of
 * their own and have to be updated beside userEventProgress.
 */
namespace Vitrail.Events;

/// <summary>The open event. The popup and its tabs share one instance and change it in place as replies come in.</summary>
public sealed class ShowRecurringEventPopupParameter(RecurringEventServerData data, bool isShowTab, bool isShowEventResources)
    : AbsShowPopupParameter
{
    public int[] startTimeOfWeeks = data.startTimeOfWeeks;
    public int[] startTimeOfDays = data.startTimeOfDays;
    public string eventId = data.eventId;
    public string tokenIcon = data.tokenIcon;
    public string challengePointIcon = data.challengePointIcon;
    public string spinTicketIcon = data.spinTicketIcon;
    public string eventAtlasName = data.eventAtlasName;
    public string eventName = data.name;
    public int endEventAt = data.endedAt;
    /// <summary>
    /// In seconds of UTC, as the popup compares it with the current time. From this moment a new
    /// day no longer reloads the event.
    /// </summary>
    public int exchangeRewardDate = data.exchangeRewardDate;
    public int guaranteeLegendary = data.gachaGuaranteedCount.legendaryGuaranteedWithin;
    public int guaranteeUnique = data.gachaGuaranteedCount.uniqueGuaranteedWithin;
    public RecurringEventChallengeServerData[] listChallenge = data.challenges;
    public RecurringEventShopItemServerData[] listShopItem = data.shopItems;
    public RecurringEventSaleOffItemData[] saleOffItems = data.saleOffItems;
    public SaleOffChestData[] saleOffChests = data.saleOffChests;
    public RecurringEventBundleData[] listShopBundle = data.shopBundles;
    /// <summary>
    /// The with expression makes a copy that carries the event's id and leaves the server's record
    /// unchanged.
    /// </summary>
    public RecurringEventProgressServer userEventProgress = data.userData with { eventId = data.eventId };
    public RecurringEventSpinItemData[] listSpinItemData = data.gachaRewards;
    public RecurringEventChestItemData[] listChestItemData = data.gachaChests;
    /// <summary>
    /// Taken out of the user data together with listEventReward. A new userEventProgress doesn't
    /// refresh them, so OnClaimEventRewardSuccess sets all three.
    /// </summary>
    public RecurringEventRewardData[] listDailyReward = data.userData.dailyLeaderboardRewards;
    public RecurringEventRewardData[] listEventReward = data.userData.leaderboardRewards;
    public RankingRewardData[] dailyLeaderboardRewardConfig = data.dailyLeaderboardRewardConfig;
    public RankingRewardData[] totalLeaderboardRewardConfig = data.leaderboardRewardConfig;
    public SpinTabConfig luckyWheelConfig = data.luckyWheelConfig;
    public RecurringEventChestItemData[] challengeChests = data.challengeChests;
    public RecurringEventRewardData[] featuredRewards = data.featuredRewards;
    /// <summary>
    /// Decides which tabs are built when the event is first shown. Later openings reuse those tabs,
    /// while backgrounds are looked up here at each switch.
    /// </summary>
    public TabConfig[] tabConfigs = data.tabConfig;
    public string details = data.details;
    public string banner = data.banner;
    /// <summary>
    /// Compared as text with the name of EventType.PAID; a paid event ignores the tab last seen.
    /// </summary>
    public string type = data.type;
    public bool toggleLeaderboard = data.toggleLeaderboard;
    public bool toggleGachaChest = data.toggleGachaChest;
    public bool challengeUnlockProgressToggle = data.challengeUnlockProgressToggle;
    public bool isNewDay = data.isNewDay;
    public int startEventAt = data.startedAt;
    public int currentWeek = data.currentWeek;
    public int currentDay = data.currentDay;
    /// <summary>
    /// Also a separate copy: the sale handlers set it from each reply.
    /// </summary>
    public int totalSaleOffBonus = data.userData.totalSaleOffBonus;
    public int saleOffMaxBonusRequire = data.saleOffMaxBonusRequire;
    public bool enableTokenResourceBar = data.enableTokenResourceBar;
    public bool enableSpinTicketResourceBar = data.enableSpinTicketResourceBar;
    public bool isShowTab = isShowTab;
    /// <summary>
    /// When false, both the spin tickets and the tokens are hidden, whatever the two enable flags
    /// say.
    /// </summary>
    public bool isShowEventResources = isShowEventResources;

    /// <summary>For openers, which set only <see cref="eventId"/>.</summary>
    public ShowRecurringEventPopupParameter()
        : this(new() { userData = new(), gachaGuaranteedCount = new() }, false, false) { }
}
