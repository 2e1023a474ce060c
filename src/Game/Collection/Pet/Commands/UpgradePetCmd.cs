namespace Vitrail.Collection;

/// <summary>Raises a pet by one level, for Nectar.</summary>
public sealed class UpgradePetSignal : Signal<PetCollectData>;

public sealed class UpgradePetCmd() : AbsGrowPetCmd(ResourcesType.Nectar, Sfx.UpgradeEquipmentSuccess)
{
    protected override PetEvolveUpgradeInfo? Step => PetUtils.GetUpgradeStep(Pet, ConfigManager);

    protected override string? FindObstacle()
    {
        // An evolution is only offered at its exact level, so it must not be passed.
        if (PetUtils.IsCanEvolve(Pet, ConfigManager))
            return "TUTORIAL_EVOLVE";
        return PetUtils.IsMaxLevel(Pet, ConfigManager) ? "PET_IS_MAX_LEVEL" : null;
    }

    protected override void Grow()
    {
        Pet.IncreaseLevel();
        AchievementLogic?.UpdateMetric(
            MetricName.UPGRADE_AN_AEON,
            1,
            new Cookie(CookieName.AeonId, Pet.petConfigId.ToCharacterId().StringValue),
            new Cookie(CookieName.UpgradeNumber, $"{Pet.enhanceLevel}")
        );
    }
}
