namespace Vitrail.Online;

/// <summary>One hero's fetched pages. They are cut from the order in which the mails arrived.</summary>
public sealed class MailboxCharacterCacheData
{
    private const int PageSize = MailBoxCacheStaticData.maxItemInPage;

    private readonly OrderedDictionary<string, MailBoxItemData> listMailItemCache = [];

    /// <summary>The unclaimed mails with rewards, on all pages: when each ends, by its id.</summary>
    private readonly Dictionary<string, int> gifts = [];

    /// <summary>In this run. A list that was asked for before a claim may arrive after it.</summary>
    private readonly HashSet<string> claimedIds = [];

    /// <summary>The latest stored reply, for its page number and cursors.</summary>
    private MailBoxData? latest;
    private string[] cacheIds = [];

    public string[] ClaimCacheIds { get; private set; } = [];

    /// <summary>Null until the server has said that there are no more pages.</summary>
    public int? MaxPageIndex { get; set; }

    public int FetchedMailTotal => listMailItemCache.Count;

    /// <summary>Null while nothing is stored.</summary>
    public int? LastPageFetched => latest?.currentPage;
    public bool CanRequestNextPage => latest?.canNextPage ?? true;
    public bool IsAllClaimed => latest != null && listMailItemCache.Values.All(mail => mail.isClaimed);

    public bool HasGift => gifts.Values.Any(end => TimeUtils.CurrentUtcTimeInSecond() < end);

    public FetchMailBoxParameter RequestFor(int page)
    {
        var cursors = latest ?? new();
        return new(page, PageSize, cursors.lastTime, cursors.lastTimestamp, cursors.lastPTime, cursors.lastPTimestamp, cacheIds);
    }

    /// <summary>A mail that is cached already is replaced and keeps its place.</summary>
    public void AddNewMailPage(MailBoxData page)
    {
        foreach (var mail in page.mailbox ?? [])
        {
            listMailItemCache[mail.id] = mail;
            gifts.Remove(mail.id);
            mail.isClaimed |= claimedIds.Contains(mail.id);
            if (mail is { isClaimed: false, rewards.Count: > 0 })
                gifts.Add(mail.id, mail.endedAt);
        }
        latest = page;
        if (!page.canNextPage)
            MaxPageIndex = page.currentPage;
    }

    /// <summary>Empty for a page that is not stored.</summary>
    public List<MailBoxItemData> GetMailDataByPage(int page) =>
        page < 1 ? [] : [.. listMailItemCache.Values.Skip((page - 1) * PageSize).Take(PageSize)];

    public void UpdateCacheIds(string[] cacheIds, string[] claimCacheIds) => (this.cacheIds, ClaimCacheIds) = (cacheIds, claimCacheIds);

    public void ClearCacheIds() => UpdateCacheIds([], []);

    /// <summary>The cache ids stay.</summary>
    public void ClearOldCache()
    {
        listMailItemCache.Clear();
        (latest, MaxPageIndex) = (null, null);
    }

    public void UpdateMailClaimStatus(IEnumerable<string> ids)
    {
        foreach (var id in ids)
        {
            gifts.Remove(id);
            claimedIds.Add(id);
            if (listMailItemCache.TryGetValue(id, out var mail))
                mail.isClaimed = true;
        }
    }
}
