/*
 * Puts the shown piece on, closes the info popup and then reports how the hero's power changed.
 * The signal returns no result, so success is read from the hero afterwards.
 */
namespace Vitrail.Collection;

public sealed class EquipEquipmentButton : AbsPieceButton
{
    [Inject]
    private EquipEquipmentSignal EquipEquipmentSignal { get; set; }

    [Inject]
    private HideEquipmentInfoPopupSignal HideEquipmentInfoPopupSignal { get; set; }

    [Inject]
    private ShowStatChangeToolTipPopupSignal ShowStatChangeToolTipPopupSignal { get; set; }

    protected override EquipmentInfoContext[] Contexts { get; } =
    [EquipmentInfoContext.CharacterEquip, EquipmentInfoContext.InfoAfterCraft];

    protected override bool IsValid(EquipmentCollectData piece, MainCharacterData hero) => !EquipmentUtils.IsEquipEquipment(piece, hero);

    protected override void OnInit() => Get<ButtonWithLabel>()!.lb_button.TextKey = "BTN_EQUIP";

    protected override void OnClickButton()
    {
        // Has to be read before the dispatch, which changes what the hero wears and with it the
        // power.
        var powerBefore = StatUtils.GetPower(Hero, ConfigManager);
        EquipEquipmentSignal.Dispatch(Piece);
        HideEquipmentInfoPopupSignal.Dispatch();
        var powerAfter = StatUtils.GetPower(Hero, ConfigManager);
        Log.Info($"After CP = {powerAfter}");
        // The piece may have been refused, so the tooltip appears only if the hero really wears it
        // now.
        if (EquipmentUtils.IsEquipEquipment(Piece, Hero))
            ShowStatChangeToolTipPopupSignal.Dispatch(new(powerBefore, powerAfter));
    }
}

public sealed class EquipButtonLogic() : InfoButtonLogic<EquipEquipmentButton>(AssetPaths.BUTTON_WITH_LABEl2);
