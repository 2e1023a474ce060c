/*
 * Defines an evolution as a growth step: it is refused unless the pet can evolve now, and it
 * raises evolveLevel by one while enhanceLevel stays.
 */
namespace Vitrail.Collection;

/// <summary>Evolves a pet at every tenth level, for Oculus.</summary>
public sealed class EvolvePetSignal : Signal<PetCollectData>;

public sealed class EvolvePetCmd() : AbsGrowPetCmd(ResourcesType.Oculus, Sfx.EvolveEquipmentSuccess)
{
    protected override PetEvolveUpgradeInfo? Step => PetUtils.GetEvolveStep(Pet, ConfigManager);

    protected override string? FindObstacle() => PetUtils.IsCanEvolve(Pet, ConfigManager) ? null : "PET_CANNOT_EVOLVE";

    protected override void Grow() => Pet.IncreaseOculus();
}
