/*
 * Passes a selected pack to the popup, which updates its panels, and has the current tab shown
 * again after a successful purchase.
 */
namespace Vitrail.Collection;

public sealed class NewCostumeMediator : Mediator<NewCostumePopup>
{
    [Inject]
    private OnSelectCostumePackSignal OnSelectCostumePackSignal { get; set; }

    [Inject]
    private OnPurchaseCostumeSuccessSignal OnPurchaseCostumeSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnSelectCostumePackSignal, view.OnSelectCostumePack);
        Listen(OnPurchaseCostumeSuccessSignal, view.OnPurchaseCostumeSuccess);
    }
}
