namespace Vitrail.Events;

/// <summary>A challenge of an event, as the server sends it and the hero keeps it.</summary>
public sealed class RecurringEventChallengeServerData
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
    public string[]? cookies;
    public bool isClaimed;
    public bool isHidden;
    public int currentProgress;

    /// <summary>Made here from <see cref="cookies"/>, never sent.</summary>
    public List<Cookie>? finalCookies;
    public RecurringEventRewardData[]? itemRewards;
}

/// <summary>One reward of an event.</summary>
public sealed class RecurringEventRewardData
{
    public int amount;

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
}
