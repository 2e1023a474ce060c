namespace Vitrail.Events;

public sealed class ClaimCheckInEventRewardSignal : Signal<ClaimCheckInEventRewardParameter>;

/// <param name="Success">Grants the day's rewards.</param>
public sealed record ClaimCheckInEventRewardParameter(string eventId, int day, Action Success);

public sealed class ClaimCheckInEventSuccessSignal : Signal<ClaimCheckInEventSuccessResponse>;

public class ClaimCheckInEventRewardCmd : Command
{
    [Inject]
    private ClaimCheckInEventRewardParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ClaimCheckInEventSuccessSignal ClaimCheckInEventSuccessSignal { get; set; }

    public override void Execute() =>
        ServerRequest.Claim.Send<ClaimCheckInEventSuccessResponse>(Call(Hero, Parameter.eventId, Parameter.day), OnClaimed);

    protected virtual Task<string> Call(MainCharacterData hero, string eventId, int day) =>
        CheckInEventAPI.ClaimCheckInEvent(hero, eventId, day);

    private void OnClaimed(ClaimCheckInEventSuccessResponse reply)
    {
        Parameter.Success();
        ClaimCheckInEventSuccessSignal.Dispatch(reply);
    }
}
