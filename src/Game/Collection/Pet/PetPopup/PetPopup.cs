/*
 * Lets the player browse the hero's pets by family, with the figure and details of the selected
 * one and the hero's power. The tab sets petCategory, by which ListPets filters, and RebuildList
 * shows the result and selects its first entry. Select alone sets petCollectDataSelected, and it
 * updates the figure, the details and the power along with it. An upgrade keeps the selection,
 * while a change of tab or equipping a pet rebuilds the list.
 */
namespace Vitrail.Collection;

/// <summary>The screen of the current hero's companions.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>, BackTo<ReShowWorldMapPopupSignal>(From = typeof(WorldmapPopup))]
public sealed class PetPopup : AbsPopup
{
    private static readonly PetCategory[] Tabs =
    [
        PetCategory.All,
        PetCategory.Beast,
        PetCategory.Warrior,
        PetCategory.Archer,
        PetCategory.Mage,
    ];

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly PetFigureView petFigure;

    [Child]
    private readonly Label lbCp;

    [Child]
    private readonly SceneObject tabContainer;

    [Child]
    private readonly PetInventoryView inventoryView;

    [Child]
    private readonly InventoryTabView inventoryTabView;

    [Child]
    private readonly PetBarInfoView petBarInfoView;

    private PetTabController tabController;
    private PetCategory petCategory = PetCategory.All;
    private PetCollectData? petCollectDataSelected;

    protected override bool EnableBack => true;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private OnSelectPetInInventorySignal OnSelectPetInInventorySignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Hide()
    {
        base.Hide();
        // The pet panel is a popup of its own, so it has to be closed separately.
        HideInfo();
    }

    public void Select(PetCollectData? pet)
    {
        petCollectDataSelected = pet;
        petFigure.Show(pet);
        petBarInfoView.Show(pet);
        var power = StatUtils.GetPower(Hero, ConfigManager).ToNumberQuantityFormat();
        lbCp.Text = Markup.Colored($"CP: {power}", Look.Gold);
    }

    public void OnPetUpgrade()
    {
        inventoryView.Refresh(ListPets());
        // The same pet is selected again, because its level and the hero's power may have changed
        // though the reference has not.
        Select(petCollectDataSelected);
        petFigure.Celebrate();
    }

    public void OnEquipPet()
    {
        RebuildList();
        petFigure.Celebrate();
    }

    public void RebuildList()
    {
        var pets = ListPets();
        inventoryView.Show(pets, shortcutType: ShortcutFindItem.FindItemType.PET);
        // An empty list gives null, which hides the details and empties the pedestal.
        Select(pets.FirstOrDefault());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.EnablePet();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        tabController = new(tabContainer, [.. Tabs.Select(tab => new TabInitInfo<PetCategory>(tab, OnSelectTab))]);
        inventoryTabView.Init(() => { }, OnSelectEquipmentTab);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        // The tab's callback builds the list and sets the selection, so it has to run before the
        // selection is announced.
        tabController.SelectTab(PetCategory.All);
        if (petCollectDataSelected != null)
            OnSelectPetInInventorySignal.Dispatch(petCollectDataSelected);
        inventoryTabView.ForceInvokeLeft();
        // The cells may not be ready yet, so the focus waits for the grid; without a first item it
        // does not move.
        inventoryView.WaitUntilFinshRegister(() =>
        {
            if (inventoryView.FirstItem is { } first)
                Focus.Enter(first);
        });
    }

    /// <summary>
    /// Marked again each frame, so the mark follows both the selection and cells that have been
    /// filled anew.
    /// </summary>
    protected override void OnLateFrame() => inventoryView.MarkSelected(petCollectDataSelected);

    private void OnSelectTab(PetCategory category)
    {
        petCategory = category;
        // The open panel may belong to a pet that the new filter leaves out.
        HideInfo();
        RebuildList();
    }

    private void OnSelectEquipmentTab()
    {
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.COMING_SOON));
        // The equipment tab only shows a tooltip, so the choice returns to the left tab at once.
        inventoryTabView.ForceInvokeLeft();
    }

    private void HideInfo() => PopupManager.GetPopupShow<PetInfoPopup>()?.Hide();

    /// <summary>The equipped pet first, then the others in the order of acquisition.</summary>
    private List<PetCollectData> ListPets() =>
        [
            .. Hero
                .inventoryData.GetAllPetCollectData()
                .Where(pet =>
                    petCategory == PetCategory.All || PetUtils.GetPetStatInfo(pet.petConfigId, ConfigManager)?.Family == petCategory
                )
                .OrderByDescending(pet => PetUtils.IsEquippedPet(Hero, pet)),
        ];
}
