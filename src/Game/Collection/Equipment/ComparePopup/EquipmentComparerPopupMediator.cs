/*
 * Connects the compare popup to the equipment signals, with one Listen call for each signal.
 * Taking off, selling and automatic equipping hide the popup, while changes that the shown piece
 * may survive make it refresh itself.
 */
namespace Vitrail.Collection;

public sealed class EquipmentComparerPopupMediator : Mediator<EquipmentComparePopup>
{
    [Inject]
    private OnEquipEquipmentSignal OnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnUnEquipEquipmentSignal OnUnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnSellEquipmentSignal OnSellEquipmentSignal { get; set; }

    [Inject]
    private OnAutoEquipEquipmentSignal OnAutoEquipEquipmentSignal { get; set; }

    [Inject]
    private OnEnhanceEquipmentSuccessSignal OnEnhanceEquipmentSuccessSignal { get; set; }

    [Inject]
    private OnEvolveEquipmentSuccessSignal OnEvolveEquipmentSuccessSignal { get; set; }

    [Inject]
    private OnChangeEquipmentStatusSignal OnChangeEquipmentStatusSignal { get; set; }

    [Inject]
    private OnDissembleEquipmentSignal OnDissembleEquipmentSignal { get; set; }

    [Inject]
    private OnMergeEquipmentSignal OnMergeEquipmentSignal { get; set; }

    [Inject]
    private OnSwapWeaponSignal OnSwapWeaponSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnEquipEquipmentSignal, _ => view.OnEquipEquipment());
        // The piece in the signal is ignored, here and for a sale, so the popup closes whichever
        // piece was meant.
        Listen(OnUnEquipEquipmentSignal, _ => view.Hide());
        Listen(OnSellEquipmentSignal, _ => view.Hide());
        Listen(OnAutoEquipEquipmentSignal, view.Hide);
        // Enhancing and evolving pass the improved piece on, because the view shows the success
        // only if that is the piece on display.
        Listen(OnEnhanceEquipmentSuccessSignal, view.OnEnhanceEquipment);
        Listen(OnEvolveEquipmentSuccessSignal, view.OnEnhanceEquipment);
        Listen(OnChangeEquipmentStatusSignal, view.UpdateStatus);
        // Dismantling or merging may have used up the shown piece; UpdateStatus looks it up in the
        // inventory and hides the popup if it is gone.
        Listen(OnDissembleEquipmentSignal, view.UpdateStatus);
        Listen(OnMergeEquipmentSignal, _ => view.UpdateStatus());
        Listen(OnSwapWeaponSignal, view.UpdateStatus);
    }
}
