/*
 * Shows the vendor's stock, the time until the next one and the free ticket. UpdateData is the one
 * path that fills the slots: it runs when the popup opens, when the stock timer ends and, through
 * the mediator, after a purchase or a refresh. The refresh button only opens the confirm popup;
 * the new stock arrives by signal.
 */
namespace Vitrail.Economy;

/// <summary>The caravan: a stock that changes by itself or for a video, and a free ticket.</summary>
[FullScreen, BackTo<ShowMainScenePopupSignal>]
public sealed class ShopVendorPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly VendorFreeTicketView freeTicket;

    [Child]
    private readonly List<ShopVendorItemView> grid;

    [Child]
    private readonly Countdown stockTimer;

    [Child]
    private readonly Button btnRefresh;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private RenewShopVendorStockSignal RenewShopVendorStockSignal { get; set; }

    [Inject]
    private ShowShopVendorRefreshConfirmPopupSignal ShowShopVendorRefreshConfirmPopupSignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    protected override bool EnableBack => true;

    public void UpdateData()
    {
        // Must come before the stock is read: it draws a new one if the period is over, and
        // otherwise leaves the present one.
        RenewShopVendorStockSignal.Dispatch();
        // Offers without a usable name for this hero are left out and the rest move up; with 8
        // left, slots 0 to 7 are filled and the last two get null, which hides them.
        var items = Hero.shopVendorData.itemDatas.FindAll(item => item.IsValidForCharacter(Hero, ConfigManager));
        foreach (var (index, slot) in grid.Index())
            slot.Show(items.ElementAtOrDefault(index));
        // At the end of the countdown UpdateData runs again, which renews the stock and starts the
        // next countdown.
        stockTimer.Start(ShopUtils.SecondsToNextStock(Hero, ConfigManager), UpdateData);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        btnRefresh.Clicked += () => ShowShopVendorRefreshConfirmPopupSignal.Dispatch();
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        SetActiveCharacterModelSignal.Dispatch(false);
        UpdateData();
        freeTicket.Show();
        Focus.Enter(btnRefresh.Owner);
    }
}

/// <summary>
/// Ties the popup to the two commands that change the stock, so neither needs to know the view.
/// </summary>
public sealed class ShopVendorPopupMediator : Mediator<ShopVendorPopup>
{
    [Inject]
    private OnBuyShopVendorSuccessSignal OnBuyShopVendorSuccessSignal { get; set; }

    [Inject]
    private OnRefreshShopVendorSuccessSignal OnRefreshShopVendorSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnBuyShopVendorSuccessSignal, view.UpdateData);
        Listen(OnRefreshShopVendorSuccessSignal, view.UpdateData);
    }
}
