/*
 * Opens the pet panel for the pet that the signal carries, wrapped in the parameter from which the
 * popup reads it; without a popup instance nothing happens.
 */
namespace Vitrail.Collection;

public sealed class ShowPetInfoPopupSignal : Signal<PetCollectData>;

public sealed class ShowPetInfoPopupParameter(PetCollectData pet) : AbsShowPopupParameter
{
    public PetCollectData PetCollectData { get; } = pet;
}

public sealed class ShowPetInfoPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private PetCollectData Pet { get; set; }

    public override void Execute() => GetInstance<PetInfoPopup>()?.ShowPopup(new ShowPetInfoPopupParameter(Pet));

    protected override string GetAssetPath() => AssetPaths.PET_INFO_POPUP;
}
