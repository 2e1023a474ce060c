/*
 * Holds what a hero has earned and spent in events between replies of the server. Server totals
 * and local changes lie in separate fields of EventProgressData: the Update methods overwrite the
 * totals, while IsEventChangeLocal and ResetLocalChangeToken deal with the changes. Earnings to be
 * shown wait in rewardCache, which TakeEarnings reads and then empties. EventSaleOffCache
 * remembers separately which packs of a sale lie face down.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Events;

/// <summary>A hero's event earnings since the last sync with the server, keyed by event id.</summary>
public sealed class RecurringEventProgressLocal
{
    public Dictionary<string, EventProgressData> listEventProgressData = [];

    /// <summary>What came in since it was last shown.</summary>
    public Dictionary<string, RecurringEventTempResourcesAdded> rewardCache = [];
    public Dictionary<string, EventSaleOffCache> listEventSaleOffCache = [];

    /// <summary>
    /// Derived from the dictionary, so it is kept out of the JSON.
    /// </summary>
    [JsonIgnore]
    public bool HasEvent => listEventProgressData.Count > 0;

    /// <summary>
    /// A negative value leaves the old total in place. Otherwise the event must already have an
    /// entry, as the indexer throws KeyNotFoundException for an unknown id.
    /// </summary>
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

    /// <summary>
    /// The server's last total, without localChangeTokenEventToken; 0 for an unknown event.
    /// </summary>
    public int GetLocalEventToken(string eventId) => listEventProgressData.GetValueOrDefault(eventId)?.eventToken ?? 0;

    public int GetLocalSpinTicket(string eventId) => listEventProgressData.GetValueOrDefault(eventId)?.spinTicket ?? 0;

    /// <summary>Whether there are changes to send to the server.</summary>
    public bool IsEventChangeLocal(string eventId) =>
        listEventProgressData.TryGetValue(eventId, out var progress)
        && (progress.localChangeSpinTicket != 0 || progress.localChangeTokenEventToken != 0 || progress.hasChangeEventChallenge);

    /// <summary>
    /// Clears the token and ticket changes but not hasChangeEventChallenge, so IsEventChangeLocal
    /// stays true while that flag is set. An unknown event is ignored.
    /// </summary>
    public void ResetLocalChangeToken(string eventId)
    {
        if (!listEventProgressData.TryGetValue(eventId, out var progress))
            return;
        progress.localChangeTokenEventToken = 0;
        progress.localChangeSpinTicket = 0;
    }

    public void LockEndedEvents()
    {
        var now = TimeUtils.CurrentUtcTimeInSecond();
        // The lock only ever goes on here: |= keeps an earlier one even if eventEndAt has since
        // moved. An event ending at 1000 is locked from second 1000 itself.
        // UpdateChallengeProgress calls this first and then skips the locked events.
        foreach (var progress in listEventProgressData.Values)
            progress.IsLockAddResouces |= progress.eventEndAt <= now;
    }

    /// <summary>
    /// A new list, so the caller can clear the cache and still hold the entries.
    /// </summary>
    public List<RecurringEventTempResourcesAdded> GetListReward() => [.. rewardCache.Values];

    public void ResetLastResourcesAdded() => rewardCache.Clear();
}

/// <summary>A hero's state in one event. Times are UTC seconds since 1970.</summary>
public sealed class EventProgressData
{
    public bool isUserRegisterEvent;
    public string? eventId;
    public string? tokenIcon;
    public string? spinIcon;

    /// <summary>Earned locally and not yet sent to the server, like the next field.</summary>
    public int localChangeTokenEventToken;
    public int localChangeSpinTicket;

    /// <summary>The server's last value, like the next two.</summary>
    public int eventToken;
    public int spinTicket;
    public int spinCount;
    public int limitSpinEarnPerDay;
    public int spinEarnToday;
    public int lastAddedSpinTicketTime;
    public int eventEndAt;
    /// <summary>
    /// Set by UpdateChallengeProgress when it counts something; makes IsEventChangeLocal true.
    /// </summary>
    public bool hasChangeEventChallenge;
    /// <summary>
    /// UpdateChallengeProgress raises currentProgress in these entries directly and treats null as
    /// no challenges.
    /// </summary>
    public RecurringEventChallengeServerData[]? listChallengDataConfig;

    /// <summary>The event has ended.</summary>
    public bool IsLockAddResouces;
    public bool HasLoginToday;
    public int lastLoginToEventTime;
    public bool isSyncFromServer;
    public string? eventName;
    public int eventStartAt;

    public override string ToString() => Json.Write(this);
}

/// <summary>Something earned for an event, kept until it is shown.</summary>
public sealed class RecurringEventTempResourcesAdded
{
    public int value;
    public ItemType itemType;
    public string? iconName;
    public string? eventId;
    public string? eventName;
    public int eventStartAt;

    /// <summary>Entries of one key are added up.</summary>
    public string key;

    /// <summary>
    /// Leaves key unset; whoever creates an entry this way, a deserializer included, has to fill it
    /// in.
    /// </summary>
    public RecurringEventTempResourcesAdded() { }

    public RecurringEventTempResourcesAdded(
        int value,
        ItemType itemType,
        string? iconName,
        string? eventId,
        string? eventName,
        int eventStartAt,
        string path,
        string challengeType
    )
    {
        this.value = value;
        this.itemType = itemType;
        this.iconName = iconName;
        this.eventId = eventId;
        this.eventName = eventName;
        this.eventStartAt = eventStartAt;
        // Joined without separators, a null part counting as empty: "e1", "arena", "win" and
        // ArenaCoin give "e1arenawinArenaCoin". The value is not part of it, so repeated earnings
        // of one source share a key.
        key = $"{eventId}{path}{challengeType}{itemType}";
    }
}

/// <summary>Which packs of an event's sale are still hidden.</summary>
public sealed class EventSaleOffCache
{
    public string? eventId;
    public int eventStartAt;
    public int eventEndAt;
    public HiddenStatusData[] saleOffItemHiddenStatusCache = [];
    public int lastTimeLogin;

    /// <summary>
    /// The first match decides; a pack without an entry counts as not hidden.
    /// </summary>
    public bool GetItemHiddenStatus(int itemId) =>
        Array.Find(saleOffItemHiddenStatusCache, item => item.itemId == itemId)?.isHidden ?? false;

    /// <summary>
    /// Changes existing entries only; an unknown id is ignored and nothing is added.
    /// </summary>
    public void SetItemHiddenStatus(int itemId, bool hidden)
    {
        foreach (var item in saleOffItemHiddenStatusCache)
            if (item.itemId == itemId)
                item.isHidden = hidden;
    }

    public void ResetCacheHiddenStatus()
    {
        foreach (var item in saleOffItemHiddenStatusCache)
            item.isHidden = true;
    }

    public override string ToString() => Json.Write(this);

    public sealed class HiddenStatusData
    {
        public int itemId;
        public bool isHidden;

        public override string ToString() => Json.Write(this);
    }
}
