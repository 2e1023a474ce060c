/*
 * Connects the game's signals to the lobby background. Changes to equipment, merges, weapon swaps
 * and selections lead to MainBackgroundView.UpdateData, which loads the model anew. Costume
 * signals instead go to methods that redress the model already standing there, and
 * SetActiveCharacterModelSignal only shows or hides it. The two private handlers filter out events
 * that need no new model.
 */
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
        Listen(OnEquipEquipmentSignal, OnEquipmentChanged);
        Listen(OnUnEquipEquipmentSignal, OnEquipmentChanged);
        Listen(OnMergeEquipmentSignal, OnMerge);
        Listen(OnSwapWeaponSignal, view.UpdateData);
        Listen(UpdateCharacterSelectionModelSignal, view.UpdateCharacterSelectionModel);
        Listen(OnSelectPetInInventorySignal, view.OnSelectPet);
        Listen(SetActiveCharacterModelSignal, view.SetActiveModel);
        Listen(OnEquipCostumeSignal, view.UpdateCharacterEquipCostume);
        Listen(OnUnEquipCostumeSignal, view.UpdateCharacterUnEquipCostume);
    }

    /// <summary>
    /// Serves both putting on and taking off. Pieces other than weapons and wings cause no reload.
    /// </summary>
    private void OnEquipmentChanged(EquipmentCollectData piece)
    {
        if (piece.equipmentConfigId.equipmentType is EquipmentType.Weapon or EquipmentType.Wing)
            view.UpdateData();
    }

    /// <summary>
    /// The signal's flag decides: a merge that leaves the model as it was costs no reload.
    /// </summary>
    private void OnMerge(bool changesModel)
    {
        if (changesModel)
            view.UpdateData();
    }
}
