/*
 * Remembers for one sale which packs are hidden, as an array of item ids with a flag.
 * RecurringEventProgressLocal creates it when a sale is registered, passes logins to OnLogin, and
 * reveals single packs through SetItemHiddenStatus.
 */
namespace Vitrail.Events;

/// <summary>Which packs of an event's sale are still hidden.</summary>
public sealed class EventSaleOffCache
{
    public string? eventId;
    public int eventStartAt;
    public int eventEndAt;
    public HiddenStatusData[] saleOffItemHiddenStatusCache = [];
    public int lastTimeLogin;

    public EventSaleOffCache() { }

    public EventSaleOffCache(string eventId, RecurringEventSaleOffItemData[] saleOffItems, int eventEndAt, int eventStartAt)
    {
        (this.eventId, this.eventEndAt, this.eventStartAt) = (eventId, eventEndAt, eventStartAt);
        OnLogin(saleOffItems, isNewDay: true);
    }

    /// <summary>A new day hides all packs again, and the new ones too.</summary>
    public void OnLogin(RecurringEventSaleOffItemData[] saleOffItems, bool isNewDay)
    {
        lastTimeLogin = TimeUtils.CurrentUtcTimeInSecond();
        // A login on the same day stops here, so packs already revealed stay visible.
        if (!isNewDay)
            return;
        // Ids of earlier packs are kept and new ones added once: cached 1, 2 and offered 2, 3 give
        // 1, 2, 3, all hidden.
        var ids = saleOffItemHiddenStatusCache.Select(item => item.itemId).Union(saleOffItems.Select(item => item.itemId));
        saleOffItemHiddenStatusCache = [.. ids.Select(id => new HiddenStatusData { itemId = id, isHidden = true })];
    }

    /// <summary>
    /// A pack that isn't in the cache counts as visible.
    /// </summary>
    public bool GetItemHiddenStatus(int itemId) =>
        Array.Find(saleOffItemHiddenStatusCache, item => item.itemId == itemId)?.isHidden ?? false;

    public void SetItemHiddenStatus(int itemId, bool hidden)
    {
        foreach (var item in saleOffItemHiddenStatusCache)
            if (item.itemId == itemId)
                item.isHidden = hidden;
    }

    public override string ToString() => Json.Write(this);

    public sealed class HiddenStatusData
    {
        public int itemId;
        public bool isHidden;

        public override string ToString() => Json.Write(this);
    }
}
