/*
 * Ties the inventory popup to the signals of equipment, costume, pet and material changes. Most
 * handlers only call UpdateData, which marks the popup as outdated, so several signals in one
 * frame still cost one refresh at its end. Equipping also passes the piece on for its effect, a
 * slot click selects a tab, and opening one side panel closes the other. A new kind of change
 * needs its own Listen here to reach the screen.
 */
namespace Vitrail.Collection;

/// <summary>Refreshes the open inventory after every change. A hidden one catches up at its next show.</summary>
public sealed class InventoryPopupMediator : AbsPetMediator<InventoryPopup>
{
    [Inject]
    private OnEquipEquipmentSignal OnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnUnEquipEquipmentSignal OnUnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnEnhanceEquipmentSuccessSignal OnEnhanceEquipmentSuccessSignal { get; set; }

    [Inject]
    private OnEvolveEquipmentSuccessSignal OnEvolveEquipmentSuccessSignal { get; set; }

    [Inject]
    private OnEvolveEquipmentSignal OnEvolveEquipmentSignal { get; set; }

    [Inject]
    private OnSellEquipmentSignal OnSellEquipmentSignal { get; set; }

    [Inject]
    private OnAutoEquipEquipmentSignal OnAutoEquipEquipmentSignal { get; set; }

    [Inject]
    private OnSwapWeaponSignal OnSwapWeaponSignal { get; set; }

    [Inject]
    private OnDissembleEquipmentSignal OnDissembleEquipmentSignal { get; set; }

    [Inject]
    private OnMergeEquipmentSignal OnMergeEquipmentSignal { get; set; }

    [Inject]
    private OnChangeEquipmentStatusSignal OnChangeEquipmentStatusSignal { get; set; }

    [Inject]
    private OnUpgradeSubStatSuccessSignal OnUpgradeSubStatSuccessSignal { get; set; }

    [Inject]
    private ClickEquipmentSlotSignal ClickEquipmentSlotSignal { get; set; }

    [Inject]
    private OnEquipCostumeSignal OnEquipCostumeSignal { get; set; }

    [Inject]
    private OnUnEquipCostumeSignal OnUnEquipCostumeSignal { get; set; }

    [Inject]
    private ShowEquipmentComparePopupSignal ShowEquipmentComparePopupSignal { get; set; }

    [Inject]
    private ShowPetInfoPopupSignal ShowPetInfoPopupSignal { get; set; }

    /// <summary>
    /// The material strip is redrawn by the same refresh as the hero, so a changed quantity needs
    /// only the general update.
    /// </summary>
    [Inject]
    private OnChangeEquipmentEssenceQuantitySignal OnChangeEquipmentEssenceQuantitySignal { get; set; }

    [Inject]
    private OnChangeEquipmentFragmentQuantitySignal OnChangeEquipmentFragmentQuantitySignal { get; set; }

    protected override void OnRegister()
    {
        // Both panels lie over the right column.
        Listen(ShowEquipmentComparePopupSignal, _ => view.HidePanel<PetInfoPopup>());
        // The mirror of the line above, so at most one of the two panels stays open whichever
        // comes second.
        Listen(ShowPetInfoPopupSignal, _ => view.HidePanel<EquipmentComparePopup>());
        // These callbacks cover the pet's upgrade, equip and unequip through the base class.
        ListenWhileShown(onUpgrade: view.UpdateData, onEquip: view.UpdateData, onUnEquip: view.UpdateData);
        // Passes the piece along, unlike the other handlers, because the popup plays an effect for
        // it after the refresh.
        Listen(OnEquipEquipmentSignal, view.OnEquipEquipment);
        Listen(OnUnEquipEquipmentSignal, _ => view.UpdateData());
        Listen(OnEnhanceEquipmentSuccessSignal, _ => view.UpdateData());
        Listen(OnEvolveEquipmentSuccessSignal, _ => view.UpdateData());
        Listen(OnSellEquipmentSignal, _ => view.UpdateData());
        Listen(OnMergeEquipmentSignal, _ => view.UpdateData());
        Listen(OnUpgradeSubStatSuccessSignal, _ => view.UpdateData());
        // Costumes change what the hero wears, and the refresh redraws the worn column on either
        // tab.
        Listen(OnEquipCostumeSignal, _ => view.UpdateData());
        Listen(OnUnEquipCostumeSignal, _ => view.UpdateData());
        // From here on the signals carry no argument, so UpdateData fits as it is. Those above
        // carry one that is discarded.
        Listen(OnEvolveEquipmentSignal, view.UpdateData);
        Listen(OnChangeEquipmentEssenceQuantitySignal, view.UpdateData);
        Listen(OnChangeEquipmentFragmentQuantitySignal, view.UpdateData);
        Listen(OnAutoEquipEquipmentSignal, view.UpdateData);
        Listen(OnSwapWeaponSignal, view.UpdateData);
        Listen(OnDissembleEquipmentSignal, view.UpdateData);
        Listen(OnChangeEquipmentStatusSignal, view.UpdateData);
        // Only the slot type matters for choosing the tab, so the second argument is dropped.
        Listen(ClickEquipmentSlotSignal, (type, _) => view.ClickSlot(type));
    }
}
