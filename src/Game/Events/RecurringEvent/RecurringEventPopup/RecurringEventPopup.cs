/*
 * Shows one event and keeps its data current while the player spins, buys and claims. OnShowPopup
 * stores the parameter, builds or reuses the event's tabs, injects the parameter into them and
 * lets the menu open one. Later replies arrive through RecurringEventMediator; each handler writes
 * the reply into the shared eventParameter and then calls InjectDataToTab for the tabs that
 * display it. Data must be written before that call, or the tabs would redraw old values.
 */
using static Vitrail.Events.RecurringEventTabType;

namespace Vitrail.Events;

/// <summary>The screen in which an event is played. The server names its tabs; replies change the event's data and refill them.</summary>
public sealed class RecurringEventPopup : AbsPopup<ShowRecurringEventPopupParameter>
{
    private const string DefaultBackground = "bg_event_dazave_overview";
    private const int HackedSecondsLeft = 10;

    /// <summary>By event id. An event's tabs are built when it is first shown, and kept.</summary>
    private readonly Dictionary<string, List<TabContainer>> TabContainers = [];

    [Child("resourceBar")]
    private readonly UserResourcesView resourcesView;

    [Child]
    private readonly RecurringEventMenuTabView menuTabView;

    [Child]
    private readonly SceneObject tabContainerPos;

    [Child]
    private readonly TextureWidget backgroundTexture;

    [Child]
    private readonly SpinRateContainer gachaRateContainer;

    [Child]
    private readonly Button hackExpireBtn;

    [Child]
    private readonly Button ratesBtn;

    private ShowRecurringEventPopupParameter eventParameter = new();

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private HideLockScreenSignal HideLockScreenSignal { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowRecurringPopupSignal ShowRecurringPopupSignal { get; set; }

    [Inject]
    private ShowSaleOffEventPopupSignal ShowSaleOffEventPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override bool CheckInternet => true;

    /// <summary>
    /// Empty until the event's tabs have been built, so GetTab then returns null and the handlers
    /// refill nothing.
    /// </summary>
    private List<TabContainer> Tabs => TabContainers.GetValueOrDefault(eventParameter.eventId) ?? [];

    public TabContainer? GetTab(RecurringEventTabType type) => Tabs.Find(tab => tab.tabType == type);

    public override void Hide()
    {
        // Without this check, hiding a popup that isn't open would also dismiss a lock screen that
        // something else had put up.
        if (IsAlive && IsActive)
        {
            menuTabView.OnDisableEventPopup();
            // A lost connection closes the screen even while the wheel turns.
            HideLockScreenSignal.Dispatch();
        }
        base.Hide();
    }

    public override void BackPopup(SceneObject? clicked = null)
    {
        base.BackPopup(clicked);
        Metrics.Event.ClickEventTab(Hero, ConfigManager);
    }

    /// <summary>A request for a tab that the event doesn't have is ignored.</summary>
    public void OnSwitchEventTab(RecurringEventTabType tab)
    {
        if (GetTab(tab) == null)
            return;
        // Requests from outside the menu lead to the bundles; a click on the menu's own button
        // leads to the items.
        if (tab == SHOP)
            RecurringEventUtils.shopOpenContext = SHOP_OPEN_TYPE.SHOP_BUNDLE;
        menuTabView.OnSwitchTab(tab);
    }

    /// <summary>
    /// Works in two steps. The reply is written and the tabs are refilled at once, but the stored
    /// progress, onEnd and the new wheel contents wait for Finish. That runs when the wheel stops,
    /// or immediately if the lock screen is gone or the spin tab isn't active.
    /// </summary>
    public void OnSpinRequestSuccess(RecurringEventSpinResponse reply, Action onEnd)
    {
        // Kept in a local because eventParameter may belong to another event by the time the wheel
        // stops, and the progress must be stored under the event that was spun.
        var eventId = eventParameter.eventId;
        eventParameter.userEventProgress = reply.userData;
        eventParameter.listChestItemData = reply.gachaChests ?? [];
        eventParameter.guaranteeLegendary = reply.gachaGuaranteedCount.legendaryGuaranteedWithin;
        eventParameter.listShopItem = reply.shopItems;
        InjectDataToTab(SPIN, SHOP, BUNDLE);
        // After an error or a time-out the player has gone on.
        if (PopupManager.IsShowPopup<LockScreenPopup>() && GetTab(SPIN) is SpinTabContainer { IsActive: true } spinTab)
            spinTab.SpinWheel(reply, Finish);
        else
            Finish();

        void Finish()
        {
            HideLockScreenSignal.Dispatch();
            Hero.GetRecurringEventLocalData().UpdateFromServer(eventId, reply.userData);
            onEnd();
            // The slot of a companion that was won holds something else from now on.
            eventParameter.listSpinItemData = reply.gachaRewards ?? eventParameter.listSpinItemData;
            // Refills the wheel a second time, now with the new contents. A reply without
            // gachaRewards keeps the old list.
            InjectDataToTab(SPIN);
        }
    }

    public void OnBuyShopItemSuccess(RecurringEventBuyItemResponseData reply)
    {
        // The new list has to be in place before UpdateResources, which marks items in
        // eventParameter.listShopItem; otherwise it would mark those about to be dropped.
        eventParameter.listShopItem = reply.shopItems;
        UpdateResources(reply.userData);
        InjectDataToTab(SPIN, SHOP, BUNDLE);
    }

    /// <summary>
    /// This reply brings no shop list, so the shop is refilled for the items that UpdateResources
    /// has just made affordable.
    /// </summary>
    public void OnClaimChestSuccess(RecurringEventClaimChestResponse reply)
    {
        eventParameter.listChestItemData = reply.gachaChests;
        UpdateResources(reply.userData);
        InjectDataToTab(SPIN, SHOP);
    }

    public void OnBuyShopBundleSuccess(RecurringEventBuyBundleResponseData reply)
    {
        eventParameter.listShopBundle = reply.shopBundles;
        UpdateResources(reply.userData);
        InjectDataToTab(SPIN, SHOP, BUNDLE, PROGRESS_CHALLENGE);
    }

    /// <summary>A quest or a chest of points was claimed.</summary>
    public void OnClaimChallengeSuccess(RecurringEventProgressServer progress)
    {
        UpdateResources(progress);
        InjectDataToTab(SPIN, SHOP, PROGRESS_CHALLENGE);
    }

    public void OnShowRate(SpinRateResponseData reply) => gachaRateContainer.OnShow(reply.spinRateDatas);

    public void OnPurchaseSaleOffItemSuccess(PurchaseSaleOffItemResponseData reply)
    {
        // Only the bonus total is taken from the user data here; userEventProgress keeps its
        // earlier value.
        eventParameter.totalSaleOffBonus = reply.userData.totalSaleOffBonus;
        eventParameter.saleOffItems = reply.saleOffItems;
        eventParameter.saleOffChests = reply.saleOffChests;
        InjectDataToTab(SALE_OFF);
    }

    public void OnClaimSaleOffChestBonusSuccess(ClaimSaleOffChestResponseData reply)
    {
        eventParameter.userEventProgress = reply.userData;
        eventParameter.totalSaleOffBonus = reply.userData.totalSaleOffBonus;
        eventParameter.saleOffChests = reply.saleOffChests;
        InjectDataToTab(SALE_OFF);
    }

    public void OnClaimEventRewardSuccess(ClaimEventRewardResponse reply)
    {
        eventParameter.userEventProgress = reply.userData;
        eventParameter.listDailyReward = reply.userData.dailyLeaderboardRewards;
        eventParameter.listEventReward = reply.userData.leaderboardRewards;
        InjectDataToTab(OVERVIEW);
    }

    /// <summary>The day opens its quests and offers. An event that has ended says so in its tabs.</summary>
    public override void OnNewDay()
    {
        // Does nothing while another popup lies on top or once the exchange date is reached, the
        // exact second included.
        if (!IsTopmost || TimeUtils.CurrentUtcTimeInSecond() >= eventParameter.exchangeRewardDate)
            return;
        // Carries only the id, as the command fetches the rest and shows the popup again with a
        // fresh parameter. The empty action means that a reply after the time-out is dropped.
        var request = new ShowRecurringEventPopupParameter { eventId = eventParameter.eventId };
        if (GetTab(SALE_OFF) == null)
            ShowRecurringPopupSignal.Dispatch(request, _ => { });
        else
            ShowSaleOffEventPopupSignal.Dispatch(request, _ => { });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourcesView.DisableBlood();
        resourcesView.AddListenerWhenBack(() => BackPopup());
        menuTabView.Switched += SwitchBackground;
        // Both buttons are for developers and stay hidden for players.
        hackExpireBtn.Owner.Active = ratesBtn.Owner.Active = DeveloperMode.IsOn;
        hackExpireBtn.Clicked += HackEventExpire;
        ratesBtn.Clicked += () => gachaRateContainer.Owner.Active = !gachaRateContainer.Owner.Active;
    }

    /// <summary>
    /// The order matters: InitEventTab reads the eventParameter set here, and the tabs need their
    /// data before the menu shows one of them.
    /// </summary>
    protected override void OnShowPopup(ShowRecurringEventPopupParameter parameter)
    {
        HideLockScreenSignal.Dispatch();
        eventParameter = parameter;
        if (!TabContainers.ContainsKey(parameter.eventId))
            TabContainers[parameter.eventId] = InitEventTab();
        // Covers the tabs of every event shown so far, since they all sit in the same
        // tabContainerPos and would overlap.
        foreach (var tab in TabContainers.Values.SelectMany(tabs => tabs))
            tab.Hide();
        Tabs.ForEach(tab => tab.InjectParameter(parameter));
        menuTabView.OnShow(Tabs, parameter.type == EventTypeMethod.ToString(EventType.PAID), parameter.isShowTab);
        resourcesView.SetTextBack(LocalizationText.GetString(parameter.eventName));
        CheckShowEventResourceBar();
    }

    /// <summary>
    /// Keeps the order of the configs, which is also the order of the menu buttons. A prefab id is
    /// appended to a folder path, so ids that fail IsPlainName are skipped. Templates that give no
    /// object or have no TabContainer drop out in OfType.
    /// </summary>
    private List<TabContainer> InitEventTab() =>
        [
            .. eventParameter
                .tabConfigs.Where(config => config.isVisible && Utils.IsPlainName(config.prefabId))
                .Select(config => TemplateUtils.InstantiateTemplate(tabContainerPos, RecurringEventUtils.PrefabFolder + config.prefabId))
                .Select(tab => tab?.Get<TabContainer>())
                .OfType<TabContainer>(),
        ];

    /// <summary>
    /// Types that the event has no tab for are passed over, so callers can name every tab a reply
    /// might affect.
    /// </summary>
    private void InjectDataToTab(params ReadOnlySpan<RecurringEventTabType> types)
    {
        foreach (var type in types)
            GetTab(type)?.InjectParameter(eventParameter);
    }

    /// <summary>Tokens that came without a new shop list may have made an item affordable.</summary>
    private void UpdateResources(RecurringEventProgressServer progress)
    {
        // Must be read before the progress is replaced. Say tokens rise from 40 to 100: an item
        // for 60 becomes exchangeable if it is unlimited or not sold out, one for 30 keeps the
        // server's answer, and one for 150 stays as it was. Exclusive items are left alone, and if
        // the tokens fall, no item changes.
        var before = eventParameter.userEventProgress.eventTokens;
        eventParameter.userEventProgress = progress;
        Hero.GetRecurringEventLocalData().UpdateFromServer(eventParameter.eventId, progress);
        foreach (var item in eventParameter.listShopItem.Where(item => item.exchangeTokenRequire > before && !item.isExclusive))
            item.isExchangeable |=
                item.exchangeTokenRequire <= progress.eventTokens
                && (item.isUnlimitedQuantity || item.currentProgress < item.totalQuantity);
    }

    private void CheckShowEventResourceBar()
    {
        // Switches everything on first, because the bar is reused and may still lack what the
        // previous event had hidden.
        resourcesView.EnableForRecurringEvent();
        if (eventParameter is not { isShowEventResources: true, enableSpinTicketResourceBar: true })
            resourcesView.DisableRecurringEventSpinResources();
        if (eventParameter is not { isShowEventResources: true, enableTokenResourceBar: true })
            resourcesView.DisableRecurringEventTokenResources();
    }

    private void SwitchBackground(RecurringEventTabType type)
    {
        // If several configs name the tab, the last one decides. A missing config or a null image
        // gives the default background.
        var config = eventParameter.tabConfigs.LastOrDefault(each => RecurringEventUtils.ParseTab(each.tabId) == type);
        backgroundTexture.Picture = RecurringEventUtils.LoadTexture(config?.backgroundImage ?? DefaultBackground);
    }

    private void HackEventExpire()
    {
        // Moves the exchange date to ten seconds from now, in this screen's data only, so that a
        // developer can watch the tabs react to the end.
        eventParameter.exchangeRewardDate = TimeUtils.CurrentUtcTimeInSecond() + HackedSecondsLeft;
        Tabs.ForEach(tab => tab.InjectParameter(eventParameter));
    }
}
