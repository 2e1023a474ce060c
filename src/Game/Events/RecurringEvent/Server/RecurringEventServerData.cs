namespace Vitrail.Events;

/// <summary>The details of one event with the hero's progress. Times are UTC seconds since 1970.</summary>
public sealed record RecurringEventServerData
{
    public int[] startTimeOfWeeks = [];
    public int[] startTimeOfDays = [];

    /// <summary>Counted from 1, as the next.</summary>
    public int currentWeek;
    public int currentDay;
    public string eventId = "";
    public string tokenIcon = "";
    public string spinTicketIcon = "";
    public string eventAtlasName = "";
    public string challengePointIcon = "";
    public int startedAt;

    /// <summary>Play earns nothing after it.</summary>
    public int endedAt;

    /// <summary>The shop and the rewards stay until then.</summary>
    public int exchangeRewardDate;
    public int saleOffMaxBonusRequire;

    /// <summary>How many spin tickets play may earn in a day.</summary>
    public int challengeRewardDailyLimit;
    public RecurringEventChallengeServerData[] challenges = [];

    /// <summary>A text key, as is <see cref="details"/>.</summary>
    public string name = "";
    public RecurringEventBundleData[] shopBundles = [];
    public RecurringEventShopItemServerData[] shopItems = [];
    public RecurringEventSaleOffItemData[] saleOffItems = [];
    public SaleOffChestData[] saleOffChests = [];
    public RecurringEventProgressServer userData;
    public RecurringEventChestItemData[] challengeChests = [];
    public RecurringEventChestItemData[] gachaChests = [];
    public RecurringEventSpinItemData[] gachaRewards = [];
    public GachaGuarantee gachaGuaranteedCount;
    public RankingRewardData[] dailyLeaderboardRewardConfig = [];
    public RankingRewardData[] leaderboardRewardConfig = [];
    public NotifyData[] notifications = [];
    public SpinTabConfig luckyWheelConfig = new();
    public RecurringEventRewardData[] featuredRewards = [];
    public TabConfig[] tabConfig = [];
    public string details = "";

    /// <summary>The picture of the overview.</summary>
    public string banner = "";

    /// <summary>See <see cref="EventTypeMethod"/>.</summary>
    public string type = "";
    public bool toggleLeaderboard;
    public bool toggleGachaChest;

    /// <summary>The quests open day by day.</summary>
    public bool challengeUnlockProgressToggle;

    /// <summary>This is the hero's first request of the day.</summary>
    public bool isNewDay;
    public bool enableTokenResourceBar;
    public bool enableSpinTicketResourceBar;

    /// <summary>Reads a reply and prepares its challenges. Throws if it is incomplete or names an unknown tab.</summary>
    public static RecurringEventServerData Parse(string reply)
    {
        var data = ServerRequest.Parse<RecurringEventServerData>(reply);
        foreach (var tabId in data.tabConfig.Select(tab => tab.tabId).Concat(data.notifications.Select(notice => notice.tabId)))
            RecurringEventUtils.ParseTab(tabId);
        data.FilterQuest();
        return data;
    }

    /// <summary>Names the cookie values of the challenges that are counted on this device.</summary>
    public void FilterQuest()
    {
        foreach (var challenge in challenges)
            challenge.finalCookies = challenge is { type: nameof(CHALLENGE_TYPE.client_progress), metricId: not -1 }
                ? CookiesOf(challenge)
                : [];
    }

    private static List<Cookie> CookiesOf(RecurringEventChallengeServerData challenge)
    {
        if (GenericCookiesMatcher.cookieNamesByMetricName.TryGetValue(challenge.metricId, out var names))
            return
            [
                .. (challenge.cookies ?? [])
                    .Select((value, i) => new Cookie(names.ElementAtOrDefault(i), value ?? ""))
                    .Where(cookie => cookie.value != ""),
            ];
        Log.Error($"A challenge counts an unknown metric: {Json.Write(challenge)}");
        return [];
    }
}
