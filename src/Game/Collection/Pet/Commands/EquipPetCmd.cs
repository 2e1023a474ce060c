/*
 * Equips the signal's pet once the base class has found it to be owned and not yet equipped.
 */
namespace Vitrail.Collection;

/// <summary>Takes a pet along in place of any other.</summary>
public sealed class EquipPetSignal : Signal<PetCollectData>;

public sealed class EquipPetCmd : AbsPetCmd
{
    [Inject]
    private OnSelectPetInInventorySignal OnSelectPetInInventorySignal { get; set; }

    [Inject]
    private OnEquipPetSuccessSignal OnEquipPetSuccessSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    protected override string? FindObstacle() => PetUtils.IsEquippedPet(Hero, Pet) ? "PET_ALREADY_EQUIPPED" : null;

    protected override void Process()
    {
        // The preset changes before the save, so that the save holds it, and before the signals,
        // so that a list sorted by the equipped pet comes out right.
        Hero.pvePresetData.EquipPet(Pet);
        SaveAndLoadController.Save();
        OnSelectPetInInventorySignal.Dispatch(Pet);
        OnEquipPetSuccessSignal.Dispatch();
        SoundManager.instance.PlaySfx(Sfx.EquipAccessory);
    }
}
