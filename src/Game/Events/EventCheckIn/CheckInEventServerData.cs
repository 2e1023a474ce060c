namespace Vitrail.Events;

/// <summary>The calendar of the check-in event. Times are UTC seconds since 1970.</summary>
public sealed record CheckInEventServerData
{
    public string eventId = "";
    public int startedAt;
    public int endedAt;

    /// <summary>When the event closes for the player.</summary>
    public int exchangeRewardDate;
    public CheckInRewardDayData[] checkInRewards = [];
    public string eventAtlasName = "";

    /// <summary>A text key, as is <see cref="description"/>.</summary>
    public string name = "";
    public string description = "";
    public TabConfig[] tabConfig = [];
    public bool isNewDay;

    /// <summary>The pictures of a tab; the popup uses those of CHECK_IN.</summary>
    public sealed record TabConfig
    {
        public string tabId = "";
        public string backgroundImage = "";
        public string foregroundImage = "";
    }
}

public sealed record CheckInRewardDayData
{
    public const int NormalTier = 1;

    public int day;

    /// <summary>Any other than <see cref="NormalTier"/> marks a big day.</summary>
    public int tier = NormalTier;
    public bool isClaimed;
    public bool isCurrentDay;
    public bool isClaimable;
    public RecurringEventRewardData[] items = [];
}

/// <param name="checkInRewards">The whole calendar after the claim.</param>
public sealed record ClaimCheckInEventSuccessResponse(CheckInRewardDayData[] checkInRewards);
