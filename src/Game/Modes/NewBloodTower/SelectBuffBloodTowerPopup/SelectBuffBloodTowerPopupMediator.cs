/*
 * Updates the popup's refresh buttons, price and Soul count whenever OnRefreshBuffSuccessSignal is
 * dispatched.
 */
namespace Vitrail.Modes;

public sealed class SelectBuffBloodTowerPopupMediator : Mediator<SelectBuffBloodTowerPopup>
{
    [Inject]
    private OnRefreshBuffSuccessSignal OnRefreshBuffSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnRefreshBuffSuccessSignal, view.UpdateRefreshBuffButtonStatus);
}
