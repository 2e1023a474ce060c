namespace Vitrail.Events;

/// <summary>Claims all prizes of an event's boards. Carries the event's id, the prizes, and an action for when they are booked.</summary>
public sealed class RecurringEventClaimEventRewardSignal : Signal<string, RecurringEventRewardData[], Action>;

public sealed class RecurringEventClaimEventRewardCmd : HeroCmd
{
    [Inject]
    private string EventId { get; set; }

    [Inject]
    private RecurringEventRewardData[] Prizes { get; set; }

    [Inject]
    private Action OnClaimSuccess { get; set; }

    [Inject]
    private ClaimEventRewardSuccessSignal ClaimEventRewardSuccessSignal { get; set; }

    public override void Execute()
    {
        var order = RecurringEventAPI.ClaimLeaderboardReward(EventId, RecurringEventAPI.All) with
        {
            goods = Hero.GetRecurringEventLocalData().WithEventIcons(EventId, Prizes),
            reason = AddReason.RecurringEvent,
        };
        order.Place<ClaimEventRewardResponse>(OnBooked);
    }

    private void OnBooked(ClaimEventRewardResponse reply)
    {
        OnClaimSuccess();
        ClaimEventRewardSuccessSignal.Dispatch(reply);
    }
}
