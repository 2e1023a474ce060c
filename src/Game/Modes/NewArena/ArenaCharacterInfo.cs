namespace Vitrail.Modes;

/// <summary>The arena's summary of the player, an opponent, a past duel or a row of the leaderboard.</summary>
public sealed record ArenaCharacterInfo
{
    public string userId = "";
    public string name = "";
    public bool isBot;
    public int groupId;
    public int level;
    public int power;
    public CountryInfo? countryInfo;
    public ArenaRankName rankName;
    public int rankTier;
    public int point;

    /// <summary>Of the season.</summary>
    public int win,
        lose,
        totalBattles,
        winStreak;

    public int dailyWinStreak;
    public ArenaResultBattle result = ArenaResultBattle.Pending;

    /// <summary>What a win against this opponent brings, or what a past duel changed.</summary>
    public int bonusPoint;

    /// <summary>The player's place on the leaderboard; below 1 if only the percentile is known.</summary>
    public int rankNum;

    public string percentRank = ArenaLeaderboardView.NoPlace;
}
