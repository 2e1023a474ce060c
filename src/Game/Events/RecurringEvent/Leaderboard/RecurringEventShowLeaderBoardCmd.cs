/*
 * Carries the fetched boards and the reward lists to the leaderboard popup. The parameter splits
 * the reply into its two tabs, and the command adds only the asset path and the camera to what its
 * base class does.
 */
namespace Vitrail.Events;

public sealed class RecurringEventShowLeaderboardPopupSignal : Signal<ShowLeaderboardPopupParameter>;

/// <summary>
/// The lists are held by reference, not copied, so when the popup clears rewards, the list that the
/// sender passed in is emptied too.
/// </summary>
public sealed class ShowLeaderboardPopupParameter(
    RecurringEventLeaderboardResponseData boards,
    List<RecurringEventRewardData> rewards,
    List<RankingRewardData> dailyRankingRewards,
    List<RankingRewardData> totalRankingRewards
) : AbsShowPopupParameter
{
    public RecurringEventLeaderboardTabData dailyLeaderboard { get; } = boards.dailyLeaderboard;
    public RecurringEventLeaderboardTabData eventLeaderboard { get; } = boards.eventLeaderboard;

    /// <summary>The prizes that wait; a claim empties the list.</summary>
    public List<RecurringEventRewardData> rewards { get; } = rewards;
    public List<RankingRewardData> dailyRankingRewards { get; } = dailyRankingRewards;
    public List<RankingRewardData> totalRankingRewards { get; } = totalRankingRewards;
}

public sealed class RecurringEventShowLeaderBoardCmd : AbsShowPopupCmd<RecurringEventLeaderboardPopup, ShowLeaderboardPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.RECURRING_EVENT_LEADERBOARD_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
