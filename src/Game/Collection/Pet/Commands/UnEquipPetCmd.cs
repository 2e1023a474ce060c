/*
 * Clears the pet from the hero's PvE preset, saves and then announces it; a pet that is not
 * equipped is refused beforehand.
 */
namespace Vitrail.Collection;

public sealed class UnEquipPetSignal : Signal<PetCollectData>;

public sealed class UnEquipPetCmd : AbsPetCmd
{
    [Inject]
    private OnUnEquipPetSuccessSignal OnUnEquipPetSuccessSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    protected override string? FindObstacle() => PetUtils.IsEquippedPet(Hero, Pet) ? null : "PET_NOT_EQUIPPED";

    protected override void Process()
    {
        // The call names no pet, so FindObstacle must first make sure that the equipped one is
        // this pet.
        Hero.pvePresetData.UnEquipPet();
        SaveAndLoadController.Save();
        OnUnEquipPetSuccessSignal.Dispatch();
        SoundManager.instance.PlaySfx(Sfx.UnEquipAccessory);
    }
}
