namespace Vitrail.Modes;

public sealed partial class ArenaContentRanking
{
    public sealed class LeaderBoardInfo
    {
        public CharacterInfo[] leaderboard = [];

        /// <summary>To be sent with the request for the next page.</summary>
        public int lastPoint;

        /// <summary>Whether <see cref="currentUserRank"/> is filled.</summary>
        public bool isCurrentRankUpdate;

        public CurrentUserRankData currentUserRank = new();
    }

    public class CharacterInfo : ArenaProfileData
    {
        public CountryInfo? countryInfo;

        public override ArenaCharacterInfo Get() => base.Get() with { countryInfo = countryInfo };
    }

    public sealed class CurrentUserRankData : CharacterInfo
    {
        /// <summary>The place; below 1 if only the percentile is known.</summary>
        public int rankNum;

        public string percentileRank = ArenaLeaderboardView.NoPlace;

        public override ArenaCharacterInfo Get() => base.Get() with { rankNum = rankNum, percentRank = percentileRank };
    }
}
