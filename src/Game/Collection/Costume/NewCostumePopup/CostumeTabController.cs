/*
 * Turns the choice of a tab into a list of cards and a selected pack. ShowTab checks that the tab
 * has packs and passes it to the tab bar, whose callback OnSelectTab fills the list and dispatches
 * the first pack. NewCostumePopup receives that pack and calls RefreshHighlight, as it does after
 * a click on a card.
 */
namespace Vitrail.Collection;

/// <summary>The shop's tabs, and the packs of the selected one.</summary>
public sealed class CostumeTabController : View
{
    /// <summary>
    /// Packs after the 14th in sorted order get no card.
    /// </summary>
    public const int MaxPacks = 14;

    private static readonly CostumeTabType[] Tabs =
    [
        CostumeTabType.Set,
        CostumeTabType.Weapon_I,
        CostumeTabType.Weapon_II,
        CostumeTabType.Weapon_III,
    ];

    [Child]
    private readonly SceneObject tabTable;

    [Child]
    private readonly SceneObject itemTable;

    [Child]
    private readonly Label lbTab;

    [Child]
    private readonly ScrollView itemScrollView;

    private readonly List<CostumePackWrapItem> items = [];
    private CostumeTabBar? tabBar;
    private CostumeTabType currentTabType = CostumeTabType.Set;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private OnSelectCostumePackSignal OnSelectCostumePackSignal { get; set; }

    /// <summary>Selects the tab and its first pack. A tab without packs is locked and only shows a toast.</summary>
    public void ShowTab(CostumeTabType tab)
    {
        tabBar ??= new(tabTable, Tabs, OnSelectTab);
        // The locks are set again at each call, for all tabs and not only for the requested one.
        foreach (var view in tabBar.TabViews)
            view.Lock(GetPacks(view.tabType).Count == 0);
        // OnSelectTab takes packs[0], which would throw for an empty list, so an empty tab is not
        // passed on from here.
        if (GetPacks(tab).Count == 0)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.COMING_SOON));
        else
            tabBar.SelectTab(tab);
    }

    /// <summary>
    /// Runs the whole of ShowTab for the last selected tab, so the locks are checked again as well.
    /// </summary>
    public void RefreshTab() => ShowTab(currentTabType);

    public void RefreshHighlight(PackCostumeInfo pack)
    {
        foreach (var item in items)
            item.HighlightIfShowing(pack);
    }

    private void OnSelectTab(CostumeTabType tab)
    {
        currentTabType = tab;
        var packs = GetPacks(tab);
        lbTab.Text = CostumeUtils.GetTabName(tab);
        items.Fill(itemTable, AssetPaths.COSTUME_PACK_VIEW, packs.Take(MaxPacks), (item, pack) => item.Show(pack));
        itemScrollView.ResetPosition();
        // Comes after Fill, because the highlight compares this pack with the one that each card
        // holds; earlier, the cards would still hold those of the former tab.
        OnSelectCostumePackSignal.Dispatch(packs[0]);
    }

    private List<PackCostumeInfo> GetPacks(CostumeTabType tab) => CostumeUtils.GetSortedPacks(tab, Hero, ConfigManager);
}
