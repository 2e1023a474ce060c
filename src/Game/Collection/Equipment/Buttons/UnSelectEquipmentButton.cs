/*
 * Dispatches UnSelectEquipmentSignal for the piece last given to OnInit. It derives from
 * AbsButtonView and not from AbsPieceButton, because it also accepts data that is no piece of
 * equipment.
 */
namespace Vitrail.Collection;

/// <summary>Takes a piece out of the selection of the ascension screen.</summary>
public sealed class UnSelectEquipmentButton : AbsButtonView
{
    [Child]
    private readonly Label lb_button;

    /// <summary>
    /// Null until OnInit has received a piece; a click does nothing until then.
    /// </summary>
    private EquipmentCollectData? equipmentCollectData;

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.Ascension];

    [Inject]
    private UnSelectEquipmentSignal UnSelectEquipmentSignal { get; set; }

    /// <summary>
    /// Data of another kind passes; a piece passes only if the hero wears it.
    /// </summary>
    protected override bool IsValid(ICollectData data, MainCharacterData hero) =>
        data is not EquipmentCollectData piece || EquipmentUtils.IsEquipEquipment(piece, hero);

    protected override void OnInit(ICollectData data, MainCharacterData hero)
    {
        lb_button.Text = LocalizationText.GetString("BTN_UNSELECT");
        // Data that is no piece leaves the earlier piece in place.
        equipmentCollectData = data as EquipmentCollectData ?? equipmentCollectData;
    }

    protected override void OnClickButton()
    {
        if (equipmentCollectData != null)
            UnSelectEquipmentSignal.Dispatch(equipmentCollectData);
    }
}

public sealed class UnSelectButtonLogic() : InfoButtonLogic<UnSelectEquipmentButton>(AssetPaths.BUTTON_WITH_LABEl2);
