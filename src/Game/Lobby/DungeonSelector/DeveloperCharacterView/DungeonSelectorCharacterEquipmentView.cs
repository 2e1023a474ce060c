namespace Vitrail.Lobby;

/// <summary>
/// The slots of a test hero: seven for equipment, then the sub-weapon and the pet. A selected item can be enhanced and ascended.
/// </summary>
public sealed class DungeonSelectorCharacterEquipmentView : View
{
    private const int ItemCollectId = 1,
        PetCollectId = -1;

    [Child]
    private readonly List<SceneObject> table_equipment;

    [Child]
    private readonly Label lb_skills;

    [Child]
    private readonly SceneObject details;

    [Child]
    private readonly Label lb_item;

    [Child]
    private readonly Label lb_subStats;

    [Child]
    private readonly Button btnEnhance;

    [Child]
    private readonly Button btnAscend;

    private DungeonSelectorCharacterData data;
    private MainCharacterData hero;
    private Action onChanged;
    private int selectedSlot;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowGenerateEquipmentPopupSignal ShowGenerateEquipmentPopupSignal { get; set; }

    private static int SubWeaponSlot => DungeonSelectorCharacterData.Slots.Length;

    private static int PetSlot => SubWeaponSlot + 1;

    public void Edit(DungeonSelectorCharacterData characterData, Action onChanged) => (data, this.onChanged) = (characterData, onChanged);

    /// <param name="generated">The hero that the edited data produces.</param>
    public void Show(MainCharacterData generated)
    {
        hero = generated;
        foreach (var (slot, view) in table_equipment.Index())
            ShowSlot(slot, view.GetInChildren<ItemCell>()!);
        lb_skills.Text = string.Join(", ", EquipmentUtils.GetSkillStats(hero, ConfigManager).Select(skill => skill.Item1.SkillId));
        ShowDetails(ItemIn(selectedSlot));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (slot, view) in table_equipment.Index())
        {
            var buttons = view.GetAllInChildren<Button>().ToArray();
            var (cell, add, remove) = (buttons[0], buttons[1], buttons[2]);
            cell.Clicked += () => Change(slot, () => { });
            add.Clicked += () => Generate(slot);
            remove.Clicked += () => Change(slot, () => Remove(slot));
        }
        btnEnhance.Clicked += () => Change(selectedSlot, ItemIn(selectedSlot)!.IncreaseEnhanceLevel);
        btnAscend.Clicked += () => Change(selectedSlot, () => data.Ascend(ItemIn(selectedSlot)!, ConfigManager));
    }

    private static EquipmentType TypeOf(int slot) => slot < SubWeaponSlot ? DungeonSelectorCharacterData.Slots[slot] : EquipmentType.Weapon;

    private EquipmentCollectData? ItemIn(int slot)
    {
        if (slot == PetSlot)
            return null;
        return slot == SubWeaponSlot ? data.subWeapon : data.GetEquipment(TypeOf(slot));
    }

    private void Change(int slot, Action change)
    {
        selectedSlot = slot;
        change();
        onChanged();
    }

    private void Generate(int slot) =>
        ShowGenerateEquipmentPopupSignal.Dispatch(
            new(TypeOf(slot), hero, isPet: slot == PetSlot)
            {
                OnGenerate = id => Change(slot, () => Equip(slot, new(id, ItemCollectId))),
                OnGeneratePet = id => Change(slot, () => data.PetCollectData = new(id, PetCollectId)),
            }
        );

    private void Equip(int slot, EquipmentCollectData item)
    {
        if (slot == SubWeaponSlot)
            data.EquipSubWeapon(item);
        else
            data.EquipEquipment(item);
    }

    private void Remove(int slot)
    {
        if (slot == PetSlot)
            data.PetCollectData = null;
        else if (slot == SubWeaponSlot)
            data.subWeapon = null;
        else
            data.UnEquipEquipment(TypeOf(slot));
    }

    private void ShowSlot(int slot, ItemCell cell)
    {
        if (ItemIn(slot) is { } item)
            cell.ShowEquipment(item.equipmentConfigId, hero, ConfigManager, item.enhanceLevel);
        else if (slot == PetSlot && data.PetCollectData is { } pet)
            cell.ShowPet(pet.petConfigId);
        else
            cell.Clear();
        cell.IsSelected = slot == selectedSlot;
    }

    private void ShowDetails(EquipmentCollectData? item)
    {
        details.Active = item != null;
        if (item == null)
            return;
        var subStats = data.GetSubStats(item);
        lb_item.Text = EquipmentUtils.GetName(item.equipmentConfigId, hero.CharacterId(), ConfigManager);
        lb_subStats.Text = string.Join(", ", subStats.Where(slot => slot.IsValid).Select(slot => $"{slot.statType} +{slot.enhance}"));
        btnEnhance.Owner.Active = item.enhanceLevel < DungeonSelectorCharacterData.MaxEnhanceOf(item, ConfigManager);
        btnAscend.Owner.Active = subStats.Length > 0;
    }
}
