/*
 * Takes off the shown piece, and is offered only while the hero wears it, the exact opposite of
 * the condition in EquipEquipmentButton.
 */
namespace Vitrail.Collection;

public sealed class UnEquipEquipmentButton : AbsPieceButton
{
    [Child]
    private readonly Label lb_button;

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.CharacterEquip];

    [Inject]
    private UnequipEquipmentSignal UnequipEquipmentSignal { get; set; }

    [Inject]
    private ShowStatChangeToolTipPopupSignal ShowStatChangeToolTipPopupSignal { get; set; }

    protected override bool IsValid(EquipmentCollectData piece, MainCharacterData hero) => EquipmentUtils.IsEquipEquipment(piece, hero);

    protected override void OnInit() => lb_button.Text = LocalizationText.GetString("BTN_UNEQUIP");

    /// <summary>
    /// The unequip is handed over as a callback, not dispatched here, so that DispatchAround can
    /// act on both sides of it. EquipEquipmentButton reads the power before and after by itself
    /// instead.
    /// </summary>
    protected override void OnClickButton() =>
        ShowStatChangeToolTipPopupSignal.DispatchAround(() => UnequipEquipmentSignal.Dispatch(Piece), Hero, ConfigManager);
}

public sealed class UnequipButtonLogic() : InfoButtonLogic<UnEquipEquipmentButton>(AssetPaths.BUTTON_WITH_LABEl2);
