/*
 * Writes the summoned pet's group id to the log and reports the summon to the combat metrics, with
 * the main character's data and the pet's config id.
 */
namespace Vitrail.Battle;

/// <summary>The player has summoned the companion.</summary>
public sealed class OnSummonPetSignal : Signal<PetCollectData>;

public sealed class OnSummonPetCmd : Command
{
    [Inject]
    private PetCollectData Pet { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    public override void Execute()
    {
        DLog.Log($"Summon pet {Pet.petConfigId.groupId}");
        Metrics.Combat.SendSummonPet(MainCharacterData, Pet.petConfigId);
    }
}
