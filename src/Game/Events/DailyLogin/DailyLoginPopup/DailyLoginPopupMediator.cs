/*
 * Redraws the popup through its Refresh whenever OnClaimRewardSignal is dispatched.
 */
namespace Vitrail.Events;

public sealed class DailyLoginPopupMediator : Mediator<DailyLoginPopup>
{
    [Inject]
    private OnClaimRewardSignal OnClaimRewardSignal { get; set; }

    protected override void OnRegister() => Listen(OnClaimRewardSignal, view.Refresh);
}
