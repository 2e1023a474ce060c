/*
 * Runs the shop screen and ties its tab column to its content. Opening the popup or clicking a tab
 * ends in SelectTabCallback, which stores the tab, redraws through OnRefresh and reports the view
 * to metrics. OnRefresh also answers the refresh signal and the change of day, and redraws from
 * current data without changing the selection. A first visit to a level pass tab pays a one-time
 * reward.
 */
namespace Vitrail.Economy;

/// <summary>The shop: a column of tabs beside the selected tab's offers or level pass.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>]
public sealed class ShopResourcePopup : AbsPopup<ShowShopResourceParameter>
{
    private const int SoulForFirstLook = 2;

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly ShopTabController tabController;

    [Child]
    private readonly GridShopLayoutController offers;

    [Child]
    private readonly PassShopLayoutController pass;

    private ShopTabType tabTypeSelect;
    /// <summary>
    /// The tab that had an unclaimed gift at the last layout, or null. Comparing it with the
    /// present state reveals that a gift has just been claimed.
    /// </summary>
    private ShopTabType? tabWithGift;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    protected override bool EnableBack => true;

    public void OnRefresh()
    {
        // The refresh signal can arrive while the shop is closed.
        if (!IsActive)
            return;
        UpdateLayout();
        tabController.Show();
    }

    public override void OnNewDay() => OnRefresh();

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        tabController.Clicked += tab => SelectTabCallback(tab, TriggerReason.CLICK_TAB);
    }

    protected override void OnShowPopup(ShowShopResourceParameter parameter)
    {
        SetActiveCharacterModelSignal.Dispatch(false);
        // The request may name a main tab such as Currency; from here on the resolved tab counts,
        // for instance Soul.
        var tab = tabController.SelectTab(parameter.ShopTabType);
        // True only for main tabs without sub tabs, such as Arcana, since SelectTab resolves the
        // others to a sub tab.
        var isMainTab = Array.Exists(ShopTabController.TabDefine, entry => entry.Main == tab);
        SelectTabCallback(tab, isMainTab ? TriggerReason.CLICK_TAB : parameter.TriggerReason);
        // SelectTabCallback has just updated tabWithGift through the layout, so this must come
        // after it.
        if (tabWithGift == tab)
            offers.FocusFirst();
    }

    private void SelectTabCallback(ShopTabType tab, TriggerReason trigger)
    {
        tabTypeSelect = tab;
        // Comes before the refresh, because the dots on the level pass tabs read the flag that
        // this sets.
        if (tab.IsLevelPass())
            RewardFirstLook();
        OnRefresh();
        Metrics.ShopAndIap.SendShopView(Hero, ConfigManager, ShopType.Shop, $"{tab}", trigger);
    }

    private void UpdateLayout()
    {
        var isPass = tabTypeSelect.IsLevelPass();
        (pass.Owner.Active, offers.Owner.Active) = (isPass, !isPass);
        if (isPass)
            pass.Show(tabTypeSelect);
        else
            offers.Show(tabTypeSelect);
        LeaveClaimedGift();
    }

    /// <summary>The offer in the gift's place may have a price.</summary>
    private void LeaveClaimedGift()
    {
        // If Soul had a gift at the last layout and has none now, the focus moves to the back
        // button. After a switch of tabs the two differ and the focus is left alone.
        var hasGift = ShopUtils.HasFreeOffer(tabTypeSelect, Hero, ConfigManager);
        if (tabWithGift == tabTypeSelect && !hasGift)
            Focus.Enter(resourceBar.btn_back.Owner);
        tabWithGift = hasGift ? tabTypeSelect : null;
    }

    private void RewardFirstLook()
    {
        if (Hero.levelPass.FirstUnlockFeature)
            return;
        // Set before the dispatch, so that a listener that leads back here cannot grant the reward
        // twice.
        Hero.levelPass.FirstUnlockFeature = true;
        AddRewardFromItemInfoSignal.Dispatch(new(new SoulRewardLogic(SoulForFirstLook), () => { }, showPopup: true, AddReason.LevelPass));
    }
}

public sealed class ShopResourceMediator : Mediator<ShopResourcePopup>
{
    [Inject]
    private OnRefreshShopSignal OnRefreshShopSignal { get; set; }

    protected override void OnRegister() => Listen(OnRefreshShopSignal, view.OnRefresh);
}
