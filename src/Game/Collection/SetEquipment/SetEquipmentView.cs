namespace Vitrail.Collection;

/// <summary>One set in the list of all sets, with the hero's best piece for each of its slots.</summary>
public sealed class SetEquipmentView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly List<EquipmentView> setSlots;

    /// <summary>Marks a set with some of its bonuses active.</summary>
    [Child]
    private readonly SceneObject highlight2;

    /// <summary>Marks a set with all of them active.</summary>
    [Child]
    private readonly SceneObject highlight5;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowEquipmentComparePopupSignal ShowEquipmentComparePopupSignal { get; set; }

    public void Show(int setId)
    {
        lbName.Text = SetEquipmentUtils.GetNameOfSet(setId, ConfigManager);
        foreach (var (slot, (type, visualId)) in setSlots.Zip(SetEquipmentUtils.GetElementSet(setId, ConfigManager)))
            SetEquipmentUtils.SetIconNonEquip(slot, type, visualId, Hero, ConfigManager);

        var total = SetEquipmentUtils.GetAllStatOfSet(Hero.groupId.ToCharacter(), setId, ConfigManager).Length;
        var active = SetEquipmentUtils.GetAllActiveStatOfSet(Hero, setId, ConfigManager).Count;
        highlight5.Active = active == total;
        highlight2.Active = active != total && active > 0;
    }

    public void MarkSelected(EquipmentCollectData? piece) => setSlots.ForEach(slot => slot.MarkIfShowing(piece));

    protected override void OnCreated()
    {
        base.OnCreated();
        setSlots.ForEach(slot => slot.ListenOnClick(OnClickView));
    }

    private void OnClickView(EquipmentView slot)
    {
        if (slot.EquipmentCollectData is { } piece)
            ShowEquipmentComparePopupSignal.Dispatch(new(piece, null, Hero));
    }
}
