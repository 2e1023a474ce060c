/*
 * Keeps the shop's panels on the same pack. Opening it only asks for the tab of sets; the tab
 * controller then dispatches a pack, which returns through NewCostumeMediator to
 * OnSelectCostumePack and fills the panels. A click on a card takes the same way.
 */
namespace Vitrail.Collection;

/// <summary>The costume shop. The lobby's hero stays visible beside it and wears the selected pack.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>, BackTo<ReShowWorldMapPopupSignal>(From = typeof(WorldmapPopup))]
public sealed class NewCostumePopup : AbsPopup
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly CostumeTabController tabController;

    [Child]
    private readonly CostumeLore lore;

    [Child]
    private readonly CostumeProductsView productsView;

    [Child]
    private readonly CostumePreview preview;

    protected override bool EnableBack => true;

    public void OnSelectCostumePack(PackCostumeInfo pack)
    {
        tabController.RefreshHighlight(pack);
        lore.Show(pack);
        productsView.Show(pack);
        preview.Show(pack);
    }

    public void OnPurchaseCostumeSuccess() => tabController.RefreshTab();

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.EnableBackContainer();
        resourceBar.AddListenerWhenBack(() => BackPopup());
    }

    /// <summary>
    /// Each opening starts at the sets, whichever tab was shown last. If there are none, this call
    /// shows a toast and selects no pack.
    /// </summary>
    protected override void OnShowPopup(AbsShowPopupParameter parameter) => tabController.ShowTab(CostumeTabType.Set);
}
