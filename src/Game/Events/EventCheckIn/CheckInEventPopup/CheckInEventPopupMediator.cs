/*
 * Passes the reply of a booked claim to the open popup, which redraws its days from it.
 */
namespace Vitrail.Events;

public sealed class CheckInEventPopupMediator : Mediator<CheckInEventPopup>
{
    [Inject]
    private ClaimCheckInEventSuccessSignal ClaimCheckInEventSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(ClaimCheckInEventSuccessSignal, view.OnClaimDayRewardSuccess);
}
