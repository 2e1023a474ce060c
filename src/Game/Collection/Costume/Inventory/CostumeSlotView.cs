/*
 * Draws the costume worn in one slot, or an empty slot of the matching equipment type, each time
 * Show is called. A click selects the slot's tab through a signal and, if something is worn, also
 * opens its info popup.
 */
namespace Vitrail.Collection;

/// <summary>The costume that the hero wears in one slot, beside the inventory's figure.</summary>
public sealed class CostumeSlotView : View
{
    public CostumeType costumeType;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private OnClickCostumeSlotSignal OnClickCostumeSlotSignal { get; set; }

    [Inject]
    private ShowCostumeInfoPopupSignal ShowCostumeInfoPopupSignal { get; set; }

    /// <summary>
    /// Looked up again at each read, so a click acts on what is worn at that moment, even if Show
    /// has not run since.
    /// </summary>
    private CostumeCollectData? Worn => Hero.inventoryData.GetCostumeById(Hero.pvePresetData.GetCostume(costumeType));

    public void Show()
    {
        var slot = Get<EquipmentView>()!;
        if (Worn is { } costume)
            slot.Show(costume);
        else
            slot.ShowEmpty(EquipmentUtils.ConvertToEquipmentType(costumeType));
        // The style number becomes that many letters: 2 gives "II", and 0 leaves the label empty.
        Get<ItemCell>()!.lb_level.Text = new('I', CostumeUtils.GetWeaponStyle(CostumeUtils.ConvertToCostumeTabType(costumeType)));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += OnClickCostume;
    }

    private void OnClickCostume()
    {
        OnClickCostumeSlotSignal.Dispatch(CostumeUtils.ConvertToCostumeTabType(costumeType));
        if (Worn is { } costume)
            ShowCostumeInfoPopupSignal.Dispatch(new(costume, CostumeInfoPopupParameter.Slide.Left));
    }
}
