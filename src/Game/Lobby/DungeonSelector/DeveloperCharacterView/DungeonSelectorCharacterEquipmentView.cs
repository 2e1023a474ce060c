/*
 * Maps each slot index to a part of the edited data and wires its cell, add and remove buttons.
 * Edit supplies the data and the callback, and must come before Show, which draws the cells and
 * skills. A click changes the data and then calls the callback; the owning view answers by saving,
 * generating a new hero and calling Show again. So nothing here redraws itself after a change.
 */
namespace Vitrail.Lobby;

/// <summary>The slots of a test hero: seven for equipment, then the sub-weapon and the pet. Below them are the weapons' skills.</summary>
public sealed class DungeonSelectorCharacterEquipmentView : View
{
    /// <summary>
    /// Items made here share one id, and so do pets. That is enough, because a generated hero adds
    /// its own copies by config id.
    /// </summary>
    private const int ItemCollectId = 1,
        PetCollectId = -1;

    [Child]
    private readonly List<SceneObject> table_equipment;

    [Child]
    private readonly List<SkillView> table_skill;

    [Child]
    private readonly List<SkillView> table_subSkill;

    private DungeonSelectorCharacterData data;
    private MainCharacterData hero;
    private Action onChanged;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowGenerateEquipmentPopupSignal ShowGenerateEquipmentPopupSignal { get; set; }

    /// <summary>
    /// Slots has seven entries, so the sub-weapon is at 7 and the pet at 8. A new equipment type
    /// moves both along.
    /// </summary>
    private static int SubWeaponSlot => DungeonSelectorCharacterData.Slots.Length;

    private static int PetSlot => SubWeaponSlot + 1;

    public void Edit(DungeonSelectorCharacterData characterData, Action onChanged) => (data, this.onChanged) = (characterData, onChanged);

    /// <param name="generated">The hero that the edited data produces.</param>
    public void Show(MainCharacterData generated)
    {
        hero = generated;
        foreach (var (slot, view) in table_equipment.Index())
            ShowSlot(slot, view.GetInChildren<ItemCell>()!);
        ShowSkills(table_skill, EquipmentUtils.GetMainWeapon(hero));
        ShowSkills(table_subSkill, EquipmentUtils.GetSubWeapon(hero));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (slot, view) in table_equipment.Index())
        {
            // Relies on the template's order within a slot: the cell's own button, then add, then
            // remove.
            var buttons = view.GetAllInChildren<Button>().ToArray();
            var (cell, add, remove) = (buttons[0], buttons[1], buttons[2]);
            cell.Clicked += () => ShowInfo(slot);
            add.Clicked += () => Generate(slot);
            remove.Clicked += () => Change(() => Remove(slot));
        }
    }

    /// <summary>
    /// The pet slot also gives Weapon here, so callers must test for the pet first or pass that
    /// fact along, as Generate does.
    /// </summary>
    private static EquipmentType TypeOf(int slot) => slot < SubWeaponSlot ? DungeonSelectorCharacterData.Slots[slot] : EquipmentType.Weapon;

    /// <summary>
    /// Null for an empty slot and for the pet, which is not equipment; a click on either cell
    /// therefore opens no popup.
    /// </summary>
    private EquipmentCollectData? ItemIn(int slot)
    {
        if (slot == PetSlot)
            return null;
        return slot == SubWeaponSlot ? data.subWeapon : data.GetEquipment(TypeOf(slot));
    }

    private void Change(Action change)
    {
        change();
        onChanged();
    }

    private void Generate(int slot) =>
        ShowGenerateEquipmentPopupSignal.Dispatch(
            new(TypeOf(slot), hero, isPet: slot == PetSlot)
            {
                OnGenerate = id => Change(() => Equip(slot, new(id, ItemCollectId))),
                OnGeneratePet = id => Change(() => data.PetCollectData = new(id, PetCollectId)),
            }
        );

    /// <summary>
    /// An ordinary item is filed under its own equipment type, not under the clicked slot.
    /// </summary>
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
        // The cells read the edited data, while the skills below come from the generated hero's
        // copies.
        if (ItemIn(slot) is { } item)
            cell.ShowEquipment(item.equipmentConfigId, hero, ConfigManager, item.enhanceLevel);
        else if (slot == PetSlot && data.PetCollectData is { } pet)
            cell.ShowPet(pet.petConfigId);
        else
            cell.Clear();
    }

    private void ShowSkills(List<SkillView> views, EquipmentCollectData? weapon)
    {
        if (weapon == null)
            views.ForEach(view => view.Hide());
        else
            EquipmentUtils.ShowSkillInfo(views, weapon, hero, ConfigManager);
    }

    private void ShowInfo(int slot)
    {
        // The popup gets the bare callback, because it makes its changes to the data itself and
        // then reports them.
        if (ItemIn(slot) is { } item)
            new TestItemInfo(data, item, ConfigManager, onChanged).Show();
    }
}
