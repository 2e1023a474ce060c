/*
 * Offers the next level for Nectar, with the price and the dot coming from the base class.
 */
namespace Vitrail.Collection;

public sealed class UpgradePetButton() : AbsGrowPetButton("AEON_RAISE_TITLE", ItemType.Nectar)
{
    protected override PetEvolveUpgradeInfo? Step => PetUtils.GetUpgradeStep(Pet, ConfigManager);

    protected override int Balance => Hero.GetNectar();

    [Inject]
    private UpgradePetSignal UpgradePetSignal { get; set; }

    /// <summary>
    /// Mirrors the obstacles in UpgradePetCmd, so the button is not valid where the command would
    /// refuse the pet.
    /// </summary>
    protected override bool IsValid(PetCollectData pet, MainCharacterData hero) =>
        !PetUtils.IsCanEvolve(pet, ConfigManager) && !PetUtils.IsMaxLevel(pet, ConfigManager);

    protected override void OnClickButton() => Send(UpgradePetSignal);
}

public sealed class UpgradePetButtonLogic() : InfoButtonLogic<UpgradePetButton>(AssetPaths.BUTTON_WITH_PRICE3);
