namespace Vitrail.Events;

/// <summary>A running event as the server lists it. Times are UTC seconds since 1970.</summary>
public sealed record EventActiveInfo
{
    public int startedAt;

    /// <summary>It can be opened until then.</summary>
    public int exchangeRewardDate;
    public int endedAt;
    public int id;
    public string eventId = "";

    /// <summary>A text key, as is <see cref="description"/>.</summary>
    public string name = "";

    /// <summary>The server has the hero's progress already; otherwise the row creates it before it is shown.</summary>
    public bool initProgress;
    public int priority;
    public string description = "";

    /// <summary>The lowest version of the game that can open it.</summary>
    public string appVersion = "0";
    public string miniBanner = "";
    public UnlockEventCondition unlockCondition = new();

    /// <summary>See <see cref="EventTypeMethod"/>.</summary>
    public string type = "";
}

public sealed record UnlockEventCondition
{
    /// <summary>The node that must be won first, such as "4_7_Normal"; empty for none.</summary>
    public string adventure = "";
}
