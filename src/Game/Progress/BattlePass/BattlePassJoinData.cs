namespace Vitrail.Progress;

/// <summary>The server's reply to a join. Times are seconds of its clock since 1970.</summary>
public sealed class BattlePassJoinData
{
    public int seasonId;
    public int startSeasonTime;
    public int endSeasonTime;
    public int currentTime;
    public bool isFirstJoinSeason = true;
}
