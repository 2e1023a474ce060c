/*
 * Lets a popup's mediator react to pet upgrades, equips and unequips. A subclass passes three
 * actions to ListenWhileShown, and each signal sends its action through RunIfShown.
 */
namespace Vitrail.Collection;

/// <summary>Tells a popup about changes to the hero's pets.</summary>
public abstract class AbsPetMediator<TPopup> : Mediator<TPopup>
    where TPopup : AbsPopup
{
    [Inject]
    private OnUpgradePetSuccessSignal OnUpgradePetSuccessSignal { get; set; }

    [Inject]
    private OnEquipPetSuccessSignal OnEquipPetSuccessSignal { get; set; }

    [Inject]
    private OnUnEquipPetSuccessSignal OnUnEquipPetSuccessSignal { get; set; }

    protected void ListenWhileShown(Action onUpgrade, Action onEquip, Action onUnEquip)
    {
        Listen(OnUpgradePetSuccessSignal, () => RunIfShown(onUpgrade));
        Listen(OnEquipPetSuccessSignal, () => RunIfShown(onEquip));
        Listen(OnUnEquipPetSuccessSignal, () => RunIfShown(onUnEquip));
    }

    protected void RunIfShown(Action action)
    {
        // Checked when the signal arrives. A skipped action is not kept for later, so a popup has
        // to read the current state when it opens.
        if (Owner.ActiveInScene)
            action();
    }
}
