namespace Vitrail.Collection;

/// <summary>Refreshes the open pet screen. A hidden one catches up at its next show.</summary>
public sealed class PetPopupMediator : AbsPetMediator<PetPopup>
{
    [Inject]
    private ShowPetInfoPopupSignal ShowPetInfoPopupSignal { get; set; }

    protected override void OnRegister()
    {
        ListenWhileShown(onUpgrade: view.OnPetUpgrade, onEquip: view.OnEquipPet, onUnEquip: view.RebuildList);
        Listen(ShowPetInfoPopupSignal, pet => RunIfShown(() => view.Select(pet)));
    }
}
