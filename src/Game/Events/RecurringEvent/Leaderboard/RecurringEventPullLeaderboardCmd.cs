/*
 * Asks the server for one page of an event's boards and passes the reply to the signal for the
 * popup. Prizes and reward bands are not part of the request; they ride along in the parameter
 * because the popup needs them beside the boards.
 */
namespace Vitrail.Events;

/// <summary>Fetches both boards of an event and shows them.</summary>
public sealed class RecurringEventPullLeaderboardSignal : Signal<PullLeaderboardParameter>;

/// <param name="rewards">The prizes that wait to be claimed.</param>
public sealed record PullLeaderboardParameter(
    string eventId,
    int limit,
    int page,
    string tabId,
    List<RecurringEventRewardData> rewards,
    List<RankingRewardData> dailyRankings,
    List<RankingRewardData> totalRankings
);

public sealed class RecurringEventPullLeaderboardCmd : HeroCmd
{
    [Inject]
    private PullLeaderboardParameter Parameter { get; set; }

    [Inject]
    private RecurringEventShowLeaderboardPopupSignal ShowLeaderboardPopupSignal { get; set; }

    /// <summary>
    /// The popup's signal is dispatched only in the reply callback, so it never goes out without
    /// boards to show.
    /// </summary>
    public override void Execute() =>
        ServerRequest.Query.Send<RecurringEventLeaderboardResponseData>(
            RecurringEventAPI.PullLeaderboardPopup(Hero, Parameter.eventId, Parameter.limit, Parameter.page, Parameter.tabId),
            boards => ShowLeaderboardPopupSignal.Dispatch(new(boards, Parameter.rewards, Parameter.dailyRankings, Parameter.totalRankings))
        );
}
