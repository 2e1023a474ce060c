namespace Vitrail.Events;

public sealed record EventCommunityServerData
{
    public string eventId = "";

    /// <summary>A text key, as is <see cref="description"/>.</summary>
    public string name = "";
    public string description = "";
    public string miniBanner = "";
    public CommunityRewardItem[] communityRewardItems = [];
}

/// <summary>A page of the game's community.</summary>
public sealed record CommunityRewardItem
{
    /// <summary>A sprite of the common atlas.</summary>
    public string image = "";

    /// <summary>Only shown; the game grants nothing for a visit.</summary>
    public RecurringEventRewardData[] items = [];
    public string link = "";
    public string localizeKey = "";
}
