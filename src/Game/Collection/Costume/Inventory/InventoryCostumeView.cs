/*
 * Switches between two bodies in one place: a grid for the tabs of pieces and a list of packs for
 * the tab of sets. SelectTab goes through the tab bar, whose callback OnSelectTab stores the type
 * in selectTab. The refresh, the frame update and the grid's filter all read that field, so it
 * decides which body is drawn and with what.
 */
namespace Vitrail.Collection;

/// <summary>The inventory's costume tabs, and below them either the grid of owned costumes or the list of sets.</summary>
public sealed class InventoryCostumeView : View
{
    /// <summary>
    /// Packs after the 15th in sorted order get no row.
    /// </summary>
    private const int MaxSets = 15;

    [Child]
    private readonly SceneObject tab;

    [Child]
    private readonly SceneObject tableForSet;

    [Child]
    private readonly Label lbTab;

    [Child]
    private readonly ScrollView scrollViewForSet;

    [Child]
    private readonly CostumeInventoryView inventoryView;

    private readonly List<CostumeRowView> rows = [];
    private CostumeTabBar? tabBar;
    private CostumeTabType selectTab;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    /// <summary>
    /// The first call builds the bar, with a tab for each value of the enum; later calls use it
    /// again.
    /// </summary>
    public void SelectTab(CostumeTabType type) => (tabBar ??= new(tab, Enum.GetValues<CostumeTabType>(), OnSelectTab)).SelectTab(type);

    /// <summary>Keeps the scroll position. A hidden view catches up when its tab is selected.</summary>
    public void RefreshInventory()
    {
        if (!Owner.ActiveInScene)
            return;
        if (selectTab == CostumeTabType.Set)
            ShowSets();
        else
            inventoryView.Refresh(ListCostumes());
    }

    protected override void OnLateFrame()
    {
        // Asked anew each frame, so the mark follows the popup when it opens, changes its costume
        // or closes; without a popup, null is passed.
        if (selectTab != CostumeTabType.Set)
            inventoryView.MarkSelected(PopupManager.GetPopupShow<CostumeInfoPopup>()?.Costume);
    }

    private void OnSelectTab(CostumeTabType type)
    {
        // Set before ListCostumes runs, because its rule reads this field and would otherwise
        // filter for the former tab.
        selectTab = type;
        lbTab.Text = CostumeUtils.GetTabName(type);
        var showsSets = type == CostumeTabType.Set;
        (inventoryView.Owner.Active, scrollViewForSet.Owner.Active) = (!showsSets, showsSets);
        if (!showsSets)
        {
            inventoryView.Show(ListCostumes(), shortcutType: ShortcutFindItem.FindItemType.COSTUME);
            return;
        }

        ShowSets();
        // Only a change of tab starts at the top. RefreshInventory calls ShowSets alone, which
        // leaves the position as it is.
        scrollViewForSet.ResetPosition();
    }

    private void ShowSets()
    {
        var packs = CostumeUtils.GetSortedPacks(CostumeTabType.Set, Hero, ConfigManager).Take(MaxSets);
        rows.Fill(tableForSet, AssetPaths.COSTUME_ROW_VIEW, packs, (row, pack) => row.Show(pack));
    }

    private List<CostumeCollectData> ListCostumes() =>
        Hero.inventoryData.FilterCostumes(new CostumeCollectDataComparer(Hero, ConfigManager), new GetCostumeByTypeRule(selectTab));
}
