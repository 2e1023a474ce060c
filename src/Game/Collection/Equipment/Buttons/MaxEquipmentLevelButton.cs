/*
 * Stands in the info panel for a piece that can rise no further, and answers a click with an
 * explanation only. Its condition is the one that EnhanceEquipmentButton negates, so the two do
 * not show for the same piece.
 */
namespace Vitrail.Collection;

/// <summary>Takes the place of the enhance button at the highest level.</summary>
public sealed class MaxEquipmentLevelButton : AbsPieceButton
{
    [Child]
    private readonly Label lb_button;

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.CharacterEquip];

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool IsValid(EquipmentCollectData piece, MainCharacterData hero) =>
        EquipmentUtils.IsMaxEnhanceLevel(piece, ConfigManager);

    protected override void OnInit()
    {
        lb_button.Text = LocalizationText.GetString("MAX_LEVEL_BTN");
        lb_button.Color = EquipmentUtils.ColorOf(HUDTextType.TextTitleColor);
        // The dark form makes the button look inactive, although it still takes clicks.
        Get<Shape>()!.Form = new ButtonForm(Look.Of(Tone.Dark));
    }

    protected override void OnClickButton() => ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("MAX_LEVEL_EQM")));
}

public sealed class MaxLevelEquipmentButtonLogic() : InfoButtonLogic<MaxEquipmentLevelButton>(AssetPaths.BUTTON_WITH_LABEl2);
