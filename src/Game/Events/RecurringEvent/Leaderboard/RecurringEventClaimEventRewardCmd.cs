namespace Vitrail.Events;

/// <summary>Claims all prizes of an event's boards. Carries the event's id and the action that grants them.</summary>
public sealed class RecurringEventClaimEventRewardSignal : Signal<string, Action>;

public sealed class RecurringEventClaimEventRewardCmd : HeroCmd
{
    [Inject]
    private string EventId { get; set; }

    [Inject]
    private Action OnClaimSuccess { get; set; }

    [Inject]
    private ClaimEventRewardSuccessSignal ClaimEventRewardSuccessSignal { get; set; }

    public override void Execute() =>
        ServerRequest.Query.Send<ClaimEventRewardResponse>(
            RecurringEventAPI.ClaimLeaderboardReward(Hero, EventId, RecurringEventAPI.All),
            reply =>
            {
                OnClaimSuccess();
                ClaimEventRewardSuccessSignal.Dispatch(reply);
            }
        );
}
