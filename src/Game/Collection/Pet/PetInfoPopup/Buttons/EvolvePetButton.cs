/*
 * Stands in for the upgrade button while the pet can evolve, since their validity checks exclude
 * each other, and shows the price in Oculus.
 */
namespace Vitrail.Collection;

public sealed class EvolvePetButton() : AbsGrowPetButton("AEON_EVOLVE_TITLE", ItemType.Oculus)
{
    protected override PetEvolveUpgradeInfo? Step => PetUtils.GetEvolveStep(Pet, ConfigManager);

    protected override int Balance => Hero.GetOculus();

    [Inject]
    private EvolvePetSignal EvolvePetSignal { get; set; }

    protected override bool IsValid(PetCollectData pet, MainCharacterData hero) => PetUtils.IsCanEvolve(pet, ConfigManager);

    protected override void OnInit(ICollectData data, MainCharacterData hero)
    {
        base.OnInit(data, hero);
        // The base class leaves the text empty if there is no step, so no lone minus appears; 20
        // becomes -20.
        if (Get<ButtonWithPrice>()!.lb_price is { Text.Length: > 0 } price)
            price.Text = $"-{price.Text}";
    }

    protected override void OnClickButton() => Send(EvolvePetSignal);
}

public sealed class EvolvePetButtonLogic() : InfoButtonLogic<EvolvePetButton>(AssetPaths.BUTTON_WITH_PRICE3);
