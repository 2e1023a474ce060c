/*
 * Shows the chosen board, the hero's own row and a claim button that follows the waiting prizes.
 * Both boards arrive with the parameter, so a tab change only redraws through PasteData. A claim
 * goes out by signal and returns through OnClaimSuccess, which empties the prize list and greys
 * the button.
 */
namespace Vitrail.Events;

/// <summary>Who has gained the most tokens, and the claim of the prizes that the hero has won that way.</summary>
public sealed class RecurringEventLeaderboardPopup : AbsBoardPopup<ShowLeaderboardPopupParameter>
{
    /// <summary>
    /// OverviewTabContainer also sends this as the limit of its request, so as many rows are asked
    /// for as can be drawn.
    /// </summary>
    public const int MAX_LEADERBOARD_ROW = 100;

    private readonly List<RecurringEventLeaderboardItemView> leaderboardContainer = [];

    [Child]
    private readonly RecurringEventLeaderboardItemView userLeaderboardRow;

    [Child]
    private readonly Button btnShowRankingReward;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly SceneObject notifyClaimReward;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private RecurringEventClaimEventRewardSignal RecurringEventClaimEventRewardSignal { get; set; }

    [Inject]
    private ShowRankingRewardBoardSignal ShowRankingRewardBoardSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    private bool IsClaimable => Parameter.rewards.Count > 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaim.Clicked += OnClickButtonClaimReward;
        btnShowRankingReward.Clicked += () =>
            ShowRankingRewardBoardSignal.Dispatch(new(Parameter.dailyRankingRewards, Parameter.totalRankingRewards));
    }

    protected override void PasteData(LEADERBOARD_TYPE type)
    {
        // Splits the tab's data into its rows and the hero's own row, which is null when the hero
        // has no place.
        var (board, own) = type == LEADERBOARD_TYPE.DAILY ? Parameter.dailyLeaderboard : Parameter.eventLeaderboard;
        leaderboardContainer.Fill(
            table,
            AssetPaths.RECURRING_EVENT_LEADERBOARD_ITEM_VIEW,
            board.Take(MAX_LEADERBOARD_ROW),
            (view, row) => view.OnShow(row, isOwn: row == own)
        );
        if (own != null)
            userLeaderboardRow.OnShow(own, isOwn: true);
        else
            userLeaderboardRow.ShowUnranked(Hero.displayName);
        ShowClaim();
    }

    /// <summary>
    /// With no prizes the dot is off and the button grey; a click then brings a tooltip instead of
    /// a claim.
    /// </summary>
    private void ShowClaim() => (notifyClaimReward.Active, btnClaim.IsGrey) = (IsClaimable, !IsClaimable);

    private void OnClickButtonClaimReward()
    {
        // The spread copies the prizes into an array, so clearing the list in OnClaimSuccess
        // cannot empty what the claim command holds.
        if (IsClaimable)
            RecurringEventClaimEventRewardSignal.Dispatch(RecurringEventUtils.LastSelectedEventId, [.. Parameter.rewards], OnClaimSuccess);
        else
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("NOT_READY_REWARD")));
    }

    private void OnClaimSuccess()
    {
        // Runs once the claim is booked; from then on IsClaimable is false on both tabs.
        Parameter.rewards.Clear();
        ShowClaim();
    }
}
