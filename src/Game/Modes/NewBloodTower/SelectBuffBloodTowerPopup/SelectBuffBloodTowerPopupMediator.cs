namespace Vitrail.Modes;

public sealed class SelectBuffBloodTowerPopupMediator : Mediator<SelectBuffBloodTowerPopup>
{
    [Inject]
    private OnRefreshBuffSuccessSignal OnRefreshBuffSuccessSignal { get; set; }

    protected override void OnRegister() => OnRefreshBuffSuccessSignal.AddListener(view.UpdateRefreshBuffButtonStatus);

    protected override void OnRemove() => OnRefreshBuffSuccessSignal.RemoveListener(view.UpdateRefreshBuffButtonStatus);
}
