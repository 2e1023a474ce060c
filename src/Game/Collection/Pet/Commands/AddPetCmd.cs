/*
 * Puts a pet of the signalled kind into the hero's inventory and then saves, so that the save
 * includes it.
 */
namespace Vitrail.Collection;

public sealed class AddPetSignal : Signal<PetConfigId>;

public sealed class AddPetCmd : Command
{
    [Inject]
    private PetConfigId PetConfigId { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        Hero.inventoryData.AddPet(PetConfigId);
        SaveAndLoadController.Save();
    }
}
