/*
 * Redraws the bundle on the popup's current page when the reload signal is dispatched, without
 * querying the offers again.
 */
namespace Vitrail.Economy;

public sealed class OnReloadFirstPurchasePopupSignal : Signal;

public sealed class FirstPurchaseMediator : Mediator<FirstPurchasePopup>
{
    [Inject]
    private OnReloadFirstPurchasePopupSignal OnReloadFirstPurchasePopupSignal { get; set; }

    protected override void OnRegister() => Listen(OnReloadFirstPurchasePopupSignal, view.ShowAvailableItem);
}
