namespace Vitrail.Modes;

/// <summary>The pages of the leaderboard that were fetched so far.</summary>
public sealed class ArenaRanking
{
    public const int PageSize = 20,
        MAXIMUM_INDEX = 50;

    private const int INTERVAL_RESET_LEADERBOARD = 300;

    private readonly int createdAt = TimeUtils.CurrentUtcTimeInSecond();

    public List<ArenaCharacterInfo> Rows { get; } = [];

    /// <summary>Null until a reply has brought it.</summary>
    public ArenaCharacterInfo? CurrentUserRank { get; private set; }

    public int Pages { get; private set; }

    public int LastPoint { get; private set; }

    public bool IsComplete { get; private set; }

    public bool IsStale => TimeUtils.CurrentUtcTimeInSecond() - createdAt >= INTERVAL_RESET_LEADERBOARD;

    /// <summary>A player who slipped down between two requests is listed once.</summary>
    public void Add(ArenaContentRanking.LeaderBoardInfo page)
    {
        var unseen = page.leaderboard.Select(row => row.Get()).ExceptBy(Rows.ConvertAll(row => row.userId), row => row.userId);
        Rows.AddRange(unseen.Take(MAXIMUM_INDEX - Rows.Count));
        Pages++;
        LastPoint = page.lastPoint;
        IsComplete = page.leaderboard.Length < PageSize || Rows.Count >= MAXIMUM_INDEX;
        if (page.isCurrentRankUpdate)
            CurrentUserRank = page.currentUserRank.Get();
    }
}
