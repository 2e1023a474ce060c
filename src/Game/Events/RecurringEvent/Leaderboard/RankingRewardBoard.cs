/*
 * Lists at most 20 prize bands, taken from the daily or the total list as the chosen tab asks.
 */
namespace Vitrail.Events;

/// <summary>The prizes of the leaderboards, by bands of ranks.</summary>
public sealed class RankingRewardBoard : AbsBoardPopup<ShowRankingRewardParameter>
{
    private const int MAX_LEADERBOARD_ROW = 20;

    /// <summary>
    /// Outlives a tab change: Fill gets the same list each time.
    /// </summary>
    private readonly List<RankingItemRow> rankingboardContainer = [];

    protected override void PasteData(LEADERBOARD_TYPE type)
    {
        var bands = type == LEADERBOARD_TYPE.DAILY ? Parameter.dailyRankingRewardDatas : Parameter.totalRankingRewardDatas;
        rankingboardContainer.Fill(table, AssetPaths.RANKING_REWARD_ROW, bands.Take(MAX_LEADERBOARD_ROW), (row, band) => row.OnShow(band));
    }
}
