/*
 * Answers a click with a tooltip and sends no signal for the pet, as there is no level left to
 * gain.
 */
namespace Vitrail.Collection;

/// <summary>Takes the place of the upgrade button at the highest level.</summary>
public sealed class MaxPetLevelButton() : AbsPetButton("MAX_LEVEL_BTN")
{
    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// The upgrade button requires the opposite, so a pet never qualifies for both.
    /// </summary>
    protected override bool IsValid(PetCollectData pet, MainCharacterData hero) => PetUtils.IsMaxLevel(pet, ConfigManager);

    protected override void OnClickButton() => ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("MAX_LEVEL_EQM")));
}

public sealed class MaxLevelPetButtonLogic() : InfoButtonLogic<MaxPetLevelButton>(AssetPaths.BUTTON_WITH_LABEl2);
