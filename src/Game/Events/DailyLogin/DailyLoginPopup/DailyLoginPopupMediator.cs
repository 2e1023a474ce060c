namespace Vitrail.Events;

public sealed class DailyLoginPopupMediator : Mediator<DailyLoginPopup>
{
    [Inject]
    private OnClaimRewardSignal OnClaimRewardSignal { get; set; }

    protected override void OnRegister() => OnClaimRewardSignal.AddListener(view.Refresh);

    protected override void OnRemove() => OnClaimRewardSignal.RemoveListener(view.Refresh);
}
