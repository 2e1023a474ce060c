/*
 * Hands the daily and total prize bands to the prize popup. It uses the same camera group as the
 * leaderboard popup whose button leads to it.
 */
namespace Vitrail.Events;

public sealed class ShowRankingRewardBoardSignal : Signal<ShowRankingRewardParameter>;

public sealed class ShowRankingRewardParameter(List<RankingRewardData> daily, List<RankingRewardData> total) : AbsShowPopupParameter
{
    public List<RankingRewardData> dailyRankingRewardDatas { get; } = daily;
    public List<RankingRewardData> totalRankingRewardDatas { get; } = total;
}

public sealed class ShowRankingRewardBoardCmd : AbsShowPopupCmd<RankingRewardBoard, ShowRankingRewardParameter>
{
    protected override string GetAssetPath() => AssetPaths.RANKING_REWARD_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
