namespace Vitrail.Events;

/// <summary>Makes up a missed day. The local backend skips no day, so no screen offers it.</summary>
public sealed class ClaimPassDayRewardSignal : Signal<ClaimCheckInEventRewardParameter>;

public sealed class ClaimPassDayRewardCmd : ClaimCheckInEventRewardCmd
{
    protected override ServerOrder Order(string eventId, int day) => CheckInEventAPI.ClaimPassDayCheckInEvent(eventId, day);
}
