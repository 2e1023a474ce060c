/*
 * Switches the inventory column between the piece grid and the set list. SelectTab goes to a tab
 * controller that is made on first use and holds OnSelectTab as its callback; that stores the
 * category, activates one of the two views and fills it. RefreshInventory later redraws the view
 * of the stored category without changing tabs.
 */
namespace Vitrail.Collection;

/// <summary>The category tabs, and below them either the grid of owned pieces or the list of sets.</summary>
public sealed class InventoryEquipmentView : View
{
    [Child]
    private readonly SceneObject tab;

    [Child]
    private readonly EquipmentInventoryView equipmentInventoryView;

    [Child]
    private readonly InventorySetEquipmentView setView;

    /// <summary>
    /// Null until GetTabs first runs, so tabs can be selected with or without a Preload before.
    /// </summary>
    private InventoryEquipmentTabController? tabController;

    public EquipmentCategory MainTab { get; private set; } = EquipmentCategory.Weapon;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>
    /// SetItem has no arm of its own. It would fall to All, but that tab shows setView and does not
    /// call ListPieces.
    /// </summary>
    private CharacterEquipmentSubTabType SubTabType =>
        MainTab switch
        {
            EquipmentCategory.Weapon => CharacterEquipmentSubTabType.AllWeapon,
            EquipmentCategory.Armor => CharacterEquipmentSubTabType.AllArmor,
            EquipmentCategory.Accessory => CharacterEquipmentSubTabType.AllAccessory,
            EquipmentCategory.Wing => CharacterEquipmentSubTabType.AllWing,
            _ => CharacterEquipmentSubTabType.All,
        };

    public void SelectTab(EquipmentCategory category) => GetTabs().SelectTab(category);

    /// <summary>Makes the tabs and cells without showing a piece, which would count as having seen it.</summary>
    public void Preload()
    {
        GetTabs();
        equipmentInventoryView.Show([]);
    }

    /// <summary>Follows a change of the inventory and keeps the scroll position.</summary>
    public void RefreshInventory()
    {
        if (MainTab == EquipmentCategory.SetItem)
            setView.ReupdateUI();
        else
            equipmentInventoryView.Refresh(ListPieces());
    }

    public void MarkSelected(EquipmentCollectData? piece)
    {
        // Both views are told, whichever is active, and null clears the mark in the set rows.
        equipmentInventoryView.MarkSelected(piece);
        setView.MarkSelected(piece);
    }

    /// <summary>
    /// Each category except All gets a tab, so a new enum value gets one too and needs an arm in
    /// SubTabType if it is to have its own sub-tab.
    /// </summary>
    private InventoryEquipmentTabController GetTabs() =>
        tabController ??= new(
            tab,
            [
                .. Enum.GetValues<EquipmentCategory>()
                    .Where(each => each != EquipmentCategory.All)
                    .Select(each => new TabInitInfo<EquipmentCategory>(each, OnSelectTab)),
            ]
        );

    private void OnSelectTab(EquipmentCategory category)
    {
        // Stored first, because ListPieces and SubTabType read it to choose the pieces.
        MainTab = category;
        var showsSets = category == EquipmentCategory.SetItem;
        (equipmentInventoryView.Owner.Active, setView.Owner.Active) = (!showsSets, showsSets);
        // Show starts a newly chosen tab, while RefreshInventory uses Refresh to keep the scroll
        // position.
        if (showsSets)
            setView.Show();
        else
            equipmentInventoryView.Show(ListPieces());
    }

    private List<ICollectData> ListPieces()
    {
        // The rule picks pieces by category and sub-tab and the comparer orders them. The result
        // then passes a second filter with the same category.
        var rule = new GetEquipmentByCategoryRule(
            MainTab,
            SubTabType,
            EquipmentRarityFilter.All,
            checkLock: false,
            Hero,
            ConfigManager,
            getAllEquipment: true
        );
        var pieces = Hero.inventoryData.GetListEquipment(new EquipmentCollectDataComparer(), rule);
        return EquipmentUtils.FilterEquipmentInventory(pieces, MainTab, Hero, ignoreEquipped: false, ignoreLock: false);
    }
}
