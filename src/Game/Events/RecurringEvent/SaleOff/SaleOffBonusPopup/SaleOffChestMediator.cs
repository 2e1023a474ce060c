/*
 * Listens for the signal of a successful chest claim and has the popup redraw its chests.
 */
namespace Vitrail.Events;

public sealed class SaleOffChestMediator : Mediator<SaleOffBonusPopup>
{
    [Inject]
    private ClaimSaleOffChestSuccessSignal ClaimSaleOffChestSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(ClaimSaleOffChestSuccessSignal, view.OnSuccessClaimChest);
}
