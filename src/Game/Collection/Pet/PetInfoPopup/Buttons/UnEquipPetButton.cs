/*
 * Is valid for the equipped pet only, while the equip button tests the opposite, so a pet
 * qualifies for exactly one of them.
 */
namespace Vitrail.Collection;

public sealed class UnEquipPetButton() : AbsPetButton("PET_UNEQUIP")
{
    [Inject]
    private UnEquipPetSignal UnEquipPetSignal { get; set; }

    protected override bool IsValid(PetCollectData pet, MainCharacterData hero) => PetUtils.IsEquippedPet(hero, pet);

    protected override void OnClickButton() => Send(UnEquipPetSignal);
}

public sealed class UnEquipPetButtonLogic() : InfoButtonLogic<UnEquipPetButton>(AssetPaths.BUTTON_WITH_LABEl2);
