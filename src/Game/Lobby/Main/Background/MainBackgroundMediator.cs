namespace Vitrail.Lobby;

public sealed class MainBackgroundMediator : Mediator<MainBackgroundView>
{
    [Inject]
    private OnEquipEquipmentSignal OnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnUnEquipEquipmentSignal OnUnEquipEquipmentSignal { get; set; }

    [Inject]
    private OnMergeEquipmentSignal OnMergeEquipmentSignal { get; set; }

    [Inject]
    private OnSwapWeaponSignal OnSwapWeaponSignal { get; set; }

    [Inject]
    private UpdateCharacterSelectionModelSignal UpdateCharacterSelectionModelSignal { get; set; }

    [Inject]
    private OnSelectPetInInventorySignal OnSelectPetInInventorySignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    [Inject]
    private OnEquipCostumeSignal OnEquipCostumeSignal { get; set; }

    [Inject]
    private OnUnEquipCostumeSignal OnUnEquipCostumeSignal { get; set; }

    protected override void OnRegister()
    {
        OnEquipEquipmentSignal.AddListener(OnEquipmentChanged);
        OnUnEquipEquipmentSignal.AddListener(OnEquipmentChanged);
        OnMergeEquipmentSignal.AddListener(OnMerge);
        OnSwapWeaponSignal.AddListener(view.UpdateData);
        UpdateCharacterSelectionModelSignal.AddListener(view.UpdateCharacterSelectionModel);
        OnSelectPetInInventorySignal.AddListener(view.OnSelectPet);
        SetActiveCharacterModelSignal.AddListener(view.SetActiveModel);
        OnEquipCostumeSignal.AddListener(view.UpdateCharacterEquipCostume);
        OnUnEquipCostumeSignal.AddListener(view.UpdateCharacterUnEquipCostume);
    }

    protected override void OnRemove()
    {
        OnEquipEquipmentSignal.RemoveListener(OnEquipmentChanged);
        OnUnEquipEquipmentSignal.RemoveListener(OnEquipmentChanged);
        OnMergeEquipmentSignal.RemoveListener(OnMerge);
        OnSwapWeaponSignal.RemoveListener(view.UpdateData);
        UpdateCharacterSelectionModelSignal.RemoveListener(view.UpdateCharacterSelectionModel);
        OnSelectPetInInventorySignal.RemoveListener(view.OnSelectPet);
        SetActiveCharacterModelSignal.RemoveListener(view.SetActiveModel);
        OnEquipCostumeSignal.RemoveListener(view.UpdateCharacterEquipCostume);
        OnUnEquipCostumeSignal.RemoveListener(view.UpdateCharacterUnEquipCostume);
    }

    private void OnEquipmentChanged(EquipmentCollectData piece)
    {
        if (piece.equipmentConfigId.equipmentType is EquipmentType.Weapon or EquipmentType.Wing)
            view.UpdateData();
    }

    private void OnMerge(bool changesModel)
    {
        if (changesModel)
            view.UpdateData();
    }
}
