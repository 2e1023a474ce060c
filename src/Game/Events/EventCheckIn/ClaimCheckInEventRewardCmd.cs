/*
 * Claims the gift of one check-in day: Execute places an order built from the parameter, and
 * OnBooked tells the caller and the popup once the server has accepted it.
 */
namespace Vitrail.Events;

public sealed class ClaimCheckInEventRewardSignal : Signal<ClaimCheckInEventRewardParameter>;

/// <param name="Success">Runs when the server has booked the claim, before the gift is shown.</param>
public sealed record ClaimCheckInEventRewardParameter(string eventId, CheckInRewardDayData day, Action Success);

public sealed class ClaimCheckInEventSuccessSignal : Signal<ClaimCheckInEventSuccessResponse>;

public class ClaimCheckInEventRewardCmd : Command
{
    [Inject]
    private ClaimCheckInEventRewardParameter Parameter { get; set; }

    [Inject]
    private ClaimCheckInEventSuccessSignal ClaimCheckInEventSuccessSignal { get; set; }

    public override void Execute()
    {
        var (eventId, day, _) = Parameter;
        var order = Order(eventId, day.day) with { goods = day.items, reason = AddReason.RecurringEvent };
        order.Place<ClaimCheckInEventSuccessResponse>(OnBooked);
    }

    /// <summary>
    /// The only step a subclass changes: it picks the server's function, while Execute adds the
    /// goods and the reason in either case.
    /// </summary>
    protected virtual ServerOrder Order(string eventId, int day) => CheckInEventAPI.ClaimCheckInEvent(eventId, day);

    private void OnBooked(ClaimCheckInEventSuccessResponse reply)
    {
        // The callback goes first because it reads the calendar whose days the signal's listener
        // then replaces with those of the reply.
        Parameter.Success();
        ClaimCheckInEventSuccessSignal.Dispatch(reply);
    }
}
