using System.Text.Json.Serialization;

namespace Vitrail.Events;

/// <summary>A hero's event earnings since the last sync with the server, keyed by event id.</summary>
public sealed class RecurringEventProgressLocal
{
    public Dictionary<string, EventProgressData> listEventProgressData = [];

    /// <summary>What came in since it was last shown.</summary>
    public Dictionary<string, RecurringEventTempResourcesAdded> rewardCache = [];
    public Dictionary<string, EventSaleOffCache> listEventSaleOffCache = [];

    /// <summary>Paid, but not yet confirmed by the server. The lobby reports them again.</summary>
    public List<PurchaseSaleOffItemParameter> undeliveredSalePacks = [];

    /// <summary>Drawn by the server, and granted when the wheel stops or else in the lobby.</summary>
    public List<RecurringEventRewardData> undeliveredSpinRewards = [];

    /// <summary>Paid, and reported again until the server confirms them.</summary>
    public List<RecurringEventBuyBundleParameter> unconfirmedBundles = [];

    [JsonIgnore]
    public bool HasEvent => listEventProgressData.Count > 0;

    /// <summary>
    /// From now on play earns in this event. A known event stays as it is. Those that are settled go, apart from the last one: it may have
    /// ended only on a wrong date.
    /// </summary>
    public void RegisterEvent(RecurringEventServerData data)
    {
        var now = TimeUtils.CurrentUtcTimeInSecond();
        var settled =
            from entry in listEventProgressData
            let progress = entry.Value
            where !progress.HasLocalChange && Math.Max(progress.eventEndAt, progress.exchangeRewardDate) <= now
            orderby progress.eventStartAt
            select entry.Key;
        foreach (var id in settled.SkipLast(1).ToArray())
            listEventProgressData.Remove(id);
        listEventProgressData.TryAdd(
            data.eventId,
            new()
            {
                isUserRegisterEvent = true,
                eventId = data.eventId,
                eventToken = data.userData.eventTokens,
                spinTicket = data.userData.totalLuckySpin,
                listChallengDataConfig = [.. data.challenges],
                tokenIcon = data.tokenIcon,
                spinIcon = data.spinTicketIcon,
                limitSpinEarnPerDay = data.challengeRewardDailyLimit,
                eventEndAt = data.endedAt,
                exchangeRewardDate = data.exchangeRewardDate,
                eventName = data.name,
                eventStartAt = data.startedAt,
            }
        );
    }

    /// <summary>Takes the three balances of a reply. An event that is not registered has none.</summary>
    public void UpdateFromServer(string eventId, RecurringEventProgressServer progress)
    {
        if (!listEventProgressData.ContainsKey(eventId))
            return;
        UpdateEventTokenFromServer(eventId, progress.eventTokens);
        UpdateSpinTicketFromServer(eventId, progress.totalLuckySpin);
        UpdateSpinCountFromServer(eventId, progress.totalPullCount);
    }

    public void UpdateEventTokenFromServer(string eventId, int value)
    {
        if (value >= 0)
            listEventProgressData[eventId].eventToken = value;
    }

    public void UpdateSpinTicketFromServer(string eventId, int value)
    {
        if (value >= 0)
            listEventProgressData[eventId].spinTicket = value;
    }

    public void UpdateSpinCountFromServer(string eventId, int value)
    {
        if (value >= 0)
            listEventProgressData[eventId].spinCount = value;
    }

    /// <summary>Copies of the rewards that can be shown while their event is not open.</summary>
    public RecurringEventRewardData[] WithEventIcons(string eventId, RecurringEventRewardData[] rewards)
    {
        var progress = listEventProgressData.GetValueOrDefault(eventId);
        return Array.ConvertAll(rewards, reward => reward with { eventId = eventId, icon = IconOf(reward.type) });

        string? IconOf(string? type) =>
            type switch
            {
                nameof(ItemType.RecurringEventToken) => progress?.tokenIcon,
                nameof(ItemType.RecurringSpinTicket) => progress?.spinIcon,
                _ => null,
            };
    }

    public int GetLocalEventToken(string eventId) => listEventProgressData.GetValueOrDefault(eventId)?.eventToken ?? 0;

    public int GetLocalSpinTicket(string eventId) => listEventProgressData.GetValueOrDefault(eventId)?.spinTicket ?? 0;

    /// <summary>Whether there are changes to send to the server.</summary>
    public bool IsEventChangeLocal(string eventId) => listEventProgressData.GetValueOrDefault(eventId) is { HasLocalChange: true };

    /// <summary>Replaces the stored challenges by those of the same id; it neither adds nor removes any.</summary>
    public void OverrideChallengeProgress(string eventId, RecurringEventChallengeServerData[] challenges)
    {
        if (!listEventProgressData.TryGetValue(eventId, out var progress))
            return;
        var stored = progress.listChallengDataConfig ??= [.. challenges];
        foreach (var challenge in challenges)
            if (Array.FindIndex(stored, each => each.questId == challenge.questId) is >= 0 and var index)
                stored[index] = challenge;
    }

    /// <summary>Counts so many earnings in every running event, and returns the whole cache.</summary>
    public List<RecurringEventTempResourcesAdded> AddChallengeEventResources(QuickPathName path, CHALLENGE_TYPE challengeType, int quantity)
    {
        LockEndedEvents();
        for (var i = 0; i < quantity; i++)
            foreach (var progress in listEventProgressData.Values)
                progress.AddLocalChangeResources(path, challengeType).ForEach(Cache);
        return GetListReward();
    }

    /// <summary>Adds rewards of the server to what waits to be shown.</summary>
    public void AddRewardCache(IEnumerable<RecurringEventRewardData> rewards)
    {
        foreach (var reward in rewards)
            if (Enum.TryParse<ItemType>(reward.type, out var type))
                Cache(new(reward.amount, type, reward.icon, reward.eventId, reward.eventName, reward.eventStartAt, "", ""));
    }

    /// <summary>The ids of the challenges that a kind of play counts for, by event id.</summary>
    public Dictionary<string, List<int>> GetAllChallengeId(QuickPathName path, CHALLENGE_TYPE challengeType) =>
        listEventProgressData.ToDictionary(pair => pair.Key, pair => pair.Value.GetListChallengeID(path, challengeType));

    /// <summary>One that had ended only on a wrong date goes on.</summary>
    public void LockEndedEvents()
    {
        var now = TimeUtils.CurrentUtcTimeInSecond();
        foreach (var progress in listEventProgressData.Values)
            progress.IsLockAddResouces = progress.eventEndAt <= now;
    }

    public List<RecurringEventTempResourcesAdded> GetListReward() => [.. rewardCache.Values];

    public void ResetLastResourcesAdded() => rewardCache.Clear();

    /// <summary>A known event stays as it is. All others go: only one sale runs at a time.</summary>
    public void RegisterSaleOffEvent(string eventId, RecurringEventSaleOffItemData[] saleOffItems, int eventEndAt, int eventStartAt)
    {
        foreach (var other in listEventSaleOffCache.Keys.Where(id => id != eventId).ToArray())
            listEventSaleOffCache.Remove(other);
        listEventSaleOffCache.TryAdd(eventId, new(eventId, saleOffItems, eventEndAt, eventStartAt));
    }

    public void OnLoginSaleOffEvent(string eventId, RecurringEventSaleOffItemData[] saleOffItems, bool isNewDay) =>
        listEventSaleOffCache.GetValueOrDefault(eventId)?.OnLogin(saleOffItems, isNewDay);

    /// <summary>Reveals a pack of the sale.</summary>
    public void SetHiddenStatusForItem(string eventId, int itemId) =>
        listEventSaleOffCache.GetValueOrDefault(eventId)?.SetItemHiddenStatus(itemId, hidden: false);

    /// <summary>All packs of an unknown sale are hidden.</summary>
    public bool GetHiddenStatusItem(string eventId, int itemId) =>
        listEventSaleOffCache.GetValueOrDefault(eventId)?.GetItemHiddenStatus(itemId) ?? true;

    private void Cache(RecurringEventTempResourcesAdded earned)
    {
        if (!rewardCache.TryAdd(earned.key, earned))
            rewardCache[earned.key].value += earned.value;
    }
}
