/*
 * Runs the equipment screen: it lays out which views show for the equipment and costume tabs and
 * keeps them in step with the hero. Changes reported through UpdateData or OnEquipEquipment only
 * leave a note, and OnLateFrame turns all notes of a frame into one Refresh. The same frame step
 * copies the piece of the open compare panel to the slots and the grid as their selection. Opening
 * goes through OnShowPopup, which resets the state and then forces the tab that the parameter
 * names.
 */
namespace Vitrail.Collection;

/// <summary>The screen of the current hero's equipment.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>, BackTo<ReShowWorldMapPopupSignal>(From = typeof(WorldmapPopup))]
public sealed class InventoryPopup : AbsPopup<ShowInventoryPopupParameter>
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly CharacterEquipmentView characterEquipmentView;

    [Child]
    private readonly HeroSheetView heroSheet;

    [Child]
    private readonly InventoryMaterialsView materials;

    [Child]
    private readonly InventoryEquipmentView inventoryEquipmentView;

    [Child]
    private readonly InventoryCostumeView inventoryCostumeView;

    [Child]
    private readonly InventoryActionsView actions;

    [Child]
    private readonly InventoryTabView inventoryTabView;

    [Child]
    private readonly Button btnDetail;

    [Child]
    private readonly CharacterStatDetail characterStatDetail;

    /// <summary>
    /// Pieces equipped since the last refresh, still waiting for their effect.
    /// </summary>
    private readonly List<EquipmentCollectData> justEquipped = [];
    private bool isOutdated;
    /// <summary>
    /// True if this showing opened on the equipment tab. It decides whether a later visit to the
    /// costumes is reported.
    /// </summary>
    private bool fromInventory;

    public UserResourcesView UserResourcesView => resourceBar;

    protected override bool EnableBack => true;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddTutorialRequestSignal AddTutorialRequestSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Hide()
    {
        base.Hide();
        // The panels are popups of their own, so hiding this one would otherwise leave them open.
        HidePanel<EquipmentComparePopup>();
        HidePanel<CostumeInfoPopup>();
        HidePanel<PetInfoPopup>();
    }

    public override void ExecuteBack()
    {
        // Back closes the open stat detail first, and only the next press leaves the screen.
        if (characterStatDetail.Owner.Active)
            characterStatDetail.Hide();
        else
            base.ExecuteBack();
    }

    /// <summary>
    /// Does nothing if no such panel is shown.
    /// </summary>
    public void HidePanel<TPanel>()
        where TPanel : AbsPopup => PopupManager.GetPopupShow<TPanel>()?.Hide();

    /// <summary>Makes the figure, tabs and cells, and leaves the popup hidden.</summary>
    public void Preload()
    {
        ShowHero();
        inventoryEquipmentView.Preload();
        Owner.Active = false;
    }

    /// <summary>Refreshes at the end of the frame, once for all the pieces that an auto-equip or a sale touches.</summary>
    public void UpdateData() => isOutdated = true;

    /// <summary>The piece is celebrated after the refresh, when its slot shows it.</summary>
    public void OnEquipEquipment(EquipmentCollectData piece)
    {
        UpdateData();
        justEquipped.Add(piece);
    }

    /// <summary>
    /// A slot leads to the tab of its category, so a click on the helmet slot lists armour.
    /// </summary>
    public void ClickSlot(EquipmentType type) => inventoryEquipmentView.SelectTab(type.ToEquipmentCategory());

    public void UpdateInventoryForTutorial() => inventoryEquipmentView.SelectTab(EquipmentCategory.Armor);

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.EnableInventoryPopup();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        inventoryTabView.Init(ShowEquipmentTab, ShowCostumeTab);
        btnDetail.Clicked += ShowStatDetail;
    }

    protected override void OnShowPopup(ShowInventoryPopupParameter parameter)
    {
        // Notes left from an earlier showing are dropped, since ShowHero below draws the current
        // data anyway.
        isOutdated = false;
        justEquipped.Clear();
        characterStatDetail.Hide();
        SwitchTo(InventoryTab.Equipment);
        ShowHero();
        Focus.Return(actions.btnAutoEquip.Owner);
        // Must be set before a tab is forced, because ShowCostumes reads it.
        fromInventory = parameter.InventoryTab == InventoryTab.Equipment;
        if (fromInventory)
        {
            inventoryTabView.ForceInvokeLeft();
            return;
        }

        // Opened on the costumes, the visit is reported here as "lobby" and ShowCostumes stays
        // silent. Opened on the equipment, each later switch to the costumes is reported there as
        // "inventory".
        ReportCostumeTab("lobby");
        inventoryTabView.ForceInvokeRight();
    }

    protected override void OnLateFrame()
    {
        if (isOutdated)
            Refresh();
        // Read anew in each frame, so closing the panel gives null and clears the marks without an
        // event.
        var selected = PopupManager.GetPopupShow<EquipmentComparePopup>()?.Piece;
        characterEquipmentView.MarkSelected(selected);
        inventoryEquipmentView.MarkSelected(selected);
    }

    private void Refresh()
    {
        isOutdated = false;
        ShowHero();
        // A hidden grid is skipped, because ShowEquipmentTab selects a tab and so lists the pieces
        // again.
        if (inventoryEquipmentView.Owner.Active)
            inventoryEquipmentView.RefreshInventory();
        // Runs after ShowHero, because the skill effects look for cells that already show the new
        // piece's skills.
        foreach (var piece in justEquipped)
        {
            characterEquipmentView.EquipEquipment(piece);
            heroSheet.PlaySkillEffects(piece.equipmentConfigId.equipmentType);
        }

        justEquipped.Clear();
    }

    private void ShowHero()
    {
        characterEquipmentView.Show();
        heroSheet.Show();
        materials.Show();
    }

    private void ShowStatDetail() => characterStatDetail.Show(Hero);

    private void ShowEquipmentTab()
    {
        HidePanel<CostumeInfoPopup>();
        SwitchTo(InventoryTab.Equipment);
        inventoryEquipmentView.SelectTab(EquipmentCategory.Weapon);
        AddTutorialRequestSignal.Dispatch(TutorialName.INVENTORY_MERGE_NEW, new CircleTutorialShapePoint(this));
        // The upgrade tutorial is requested only once the merge tutorial is complete.
        if (UserData.tutorialData.HasCompletedTutorial(TutorialName.INVENTORY_MERGE_NEW))
            AddTutorialRequestSignal.Dispatch(TutorialName.INVENTORY_UPGRADE_NEW, new CircleTutorialShapePoint(this));
    }

    private void ShowCostumeTab()
    {
        // ShowCostumes is passed as the action for an unlocked feature. If the costume view is
        // still inactive after this call, the tab bar is sent back to the left tab. This relies on
        // the action running within the call.
        FeatureUtils.CheckAndShowErrorUnlock(FeatureName.Costume, Hero, ConfigManager, ShowTooltipPopupSignal, ShowCostumes);
        if (!inventoryCostumeView.Owner.Active)
            inventoryTabView.ForceInvokeLeft();
    }

    private void ShowCostumes()
    {
        HidePanel<EquipmentComparePopup>();
        HidePanel<PetInfoPopup>();
        SwitchTo(InventoryTab.Costume);
        inventoryCostumeView.SelectTab(CostumeTabType.All);
        if (fromInventory)
            ReportCostumeTab("inventory");
    }

    private void SwitchTo(InventoryTab tab)
    {
        // The inventory actions belong to the equipment tab and are shown and hidden with it.
        inventoryEquipmentView.Owner.Active = actions.Owner.Active = tab == InventoryTab.Equipment;
        inventoryCostumeView.Owner.Active = tab == InventoryTab.Costume;
        characterEquipmentView.ShowTab(tab);
    }

    private void ReportCostumeTab(string trigger) =>
        GameContext.Latest.InjectionBinder.GetInstance<Metrics>().Costume.SendEnterCostume(Hero, ConfigManager, trigger);
}
