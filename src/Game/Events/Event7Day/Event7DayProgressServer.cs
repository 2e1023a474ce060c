namespace Vitrail.Events;

/// <summary>A hero's first week as the server keeps it. Times are UTC seconds since 1970.</summary>
public sealed record Event7DayProgressServer
{
    public int startedAt;
    public int endedAt;
    public bool isFailed;
    public Data[] progressData = [];
    public int[] purchasedBundleIds = [];
    public Event7DayTreasureServer[] eventPointChests = [];
    public int eventPoints;

    /// <summary>Each day on which the hero has played opens one day of the event.</summary>
    public int totalDaysLoggedIn;

    public int[] loggedDays = [];

    public List<Event7DayQuestServer> All() => [.. progressData.SelectMany(day => day.quests)];

    public sealed record Data
    {
        public int day;
        public Event7DayQuestServer[] quests = [];
    }
}

public sealed record Event7DayQuestServer
{
    public int day;

    /// <summary>The id of the achievement that measures it.</summary>
    public int questId;

    public bool isClaimed;
    public int totalProgress;
    public int eventPoints = 1;
    public int currentProgress;

    public bool IsClaimable() => !isClaimed && currentProgress >= totalProgress;
}

public sealed record Event7DayTreasureServer
{
    public int eventPointsNeed;
    public bool isClaimed;
}
