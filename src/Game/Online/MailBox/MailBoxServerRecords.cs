namespace Vitrail.Online;

/// <summary>One page of mails.</summary>
public sealed class MailBoxData
{
    public List<MailBoxItemData>? mailbox;

    /// <summary>Together with <see cref="claimCacheIds"/>: the cached pages are out of date.</summary>
    public bool cache;

    /// <summary>Counted from 1.</summary>
    public int currentPage;
    public int nextPage;

    /// <summary>Cursors that only the server reads.</summary>
    public int lastTime,
        lastTimestamp,
        lastPTime,
        lastPTimestamp;
    public bool canNextPage;

    /// <summary>Sent back with later requests for pages.</summary>
    public string[]? cacheIds;

    /// <summary>Confirmed to the server once the page is stored.</summary>
    public string[]? claimCacheIds;
}

public sealed class MailBoxItemData
{
    /// <summary>The <see cref="type"/> of a mail whose end makes the stored cache ids invalid.</summary>
    public const int CachedType = 1;

    /// <summary>As many as a row of the mailbox shows.</summary>
    public const int MaxRewards = 5;

    /// <summary>The <see cref="endedAt"/> of a mail that stays until it is claimed, and shows no countdown.</summary>
    public const int Endless = int.MaxValue;

    public string id;

    /// <summary>Shown as it is sent, as is the message.</summary>
    public string title = "";
    public string message = "";

    /// <summary>UTC seconds since 1970, as the next.</summary>
    public int startedAt;
    public int endedAt;
    public int type;
    public List<MailBoxRewardData> rewards = [];
    public bool isClaimed;
}

public sealed class MailBoxRewardData
{
    /// <summary>The name of an <see cref="ItemType"/>.</summary>
    public string? type;

    /// <summary>The item within its type.</summary>
    public int variant;
    public int amount;
}

public sealed class ClaimMailBoxResponseData
{
    public string? id;
    public bool isClaimed;
    public List<MailBoxRewardData> rewards = [];
}

public sealed class ClaimAllMailBoxResponseData
{
    public List<MailBoxRewardData> rewards = [];
    public List<string> claimedIds = [];
}
