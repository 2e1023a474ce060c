/*
 * Offers to equip the shown pet unless it is equipped already; Send also reports the change that
 * this makes to the hero's power.
 */
namespace Vitrail.Collection;

public sealed class EquipPetButton() : AbsPetButton("PET_EQUIP")
{
    [Inject]
    private EquipPetSignal EquipPetSignal { get; set; }

    public void OnClickButtonFromTutorial() => OnClickButton();

    protected override bool IsValid(PetCollectData pet, MainCharacterData hero) => !PetUtils.IsEquippedPet(hero, pet);

    protected override void OnClickButton() => Send(EquipPetSignal);
}

public sealed class EquipPetButtonLogic() : InfoButtonLogic<EquipPetButton>(AssetPaths.BUTTON_WITH_LABEl2);
