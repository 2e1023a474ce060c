/*
 * Lets the hero put on the piece shown in an info panel and reports how the power changed. A click
 * works through signals and reads the power again right after them, so a change counts only if it
 * is made before Dispatch returns.
 */
namespace Vitrail.Collection;

public sealed class EquipEquipmentButton : AbsButtonView
{
    private EquipmentCollectData piece;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private EquipEquipmentSignal EquipEquipmentSignal { get; set; }

    [Inject]
    private HideEquipmentInfoPopupSignal HideEquipmentInfoPopupSignal { get; set; }

    [Inject]
    private ShowStatChangeToolTipPopupSignal ShowStatChangeToolTipPopupSignal { get; set; }

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.CharacterEquip, EquipmentInfoContext.InfoAfterCraft];

    protected override bool IsValid(ICollectData data, MainCharacterData hero) =>
        data is EquipmentCollectData item && !EquipmentUtils.IsEquipEquipment(item, hero);

    /// <summary>
    /// IsValid accepts equipment alone, which this cast depends on.
    /// </summary>
    protected override void OnInit(ICollectData data, MainCharacterData hero) => piece = (EquipmentCollectData)data;

    protected override void OnClickButton()
    {
        // Has to be read before the signal, as the old value can't be had afterwards: 100 before
        // and 120 after give new(100, 120).
        var powerBefore = StatUtils.GetPower(Hero, ConfigManager);
        EquipEquipmentSignal.Dispatch(piece);
        HideEquipmentInfoPopupSignal.Dispatch();
        var powerAfter = StatUtils.GetPower(Hero, ConfigManager);
        Log.Info($"After CP = {powerAfter}");
        // If the piece isn't worn now, the popup is closed all the same but no change is
        // announced.
        if (EquipmentUtils.IsEquipEquipment(piece, Hero))
            ShowStatChangeToolTipPopupSignal.Dispatch(new(powerBefore, powerAfter));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<ButtonWithLabel>()!.lb_button.TextKey = "BTN_EQUIP";
    }
}

public sealed class EquipButtonLogic() : InfoButtonLogic<EquipEquipmentButton>(AssetPaths.BUTTON_WITH_LABEl2);
