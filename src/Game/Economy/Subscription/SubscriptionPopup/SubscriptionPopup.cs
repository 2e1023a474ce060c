/*
 * Shows a pack for each configured subscription, timed by the server and not by the device's date.
 * OnShowPopup hides the packs and asks for the date; OnDate stores it and calls ShowPacks. The
 * mediator calls ShowPacks again after a purchase or claim, so the packs redraw from the updated
 * logs.
 */
namespace Vitrail.Economy;

/// <summary>The subscriptions side by side. They appear when the server has told the date.</summary>
public sealed class SubscriptionPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly List<SubscriptionPackView> packs;

    [Child]
    private readonly Button btn_close;

    /// <summary>
    /// The server's date and the local reading taken on its arrival. Their sum with the time passed
    /// since gives the packs a running clock without further requests.
    /// </summary>
    private DateTime serverDate,
        receivedAt;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool EnableBack => true;

    public void ShowPacks()
    {
        // Zip stops at the shorter list: with three views and two products, the third view stays
        // hidden as OnShowPopup left it.
        foreach (var (view, product) in packs.Zip(ConfigManager.GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts()))
            view.Show(product, () => serverDate + (TimeUtils.CurrentServerTime() - receivedAt));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        foreach (var view in packs)
            view.Owner.Active = false;
        SubscriptionUtils.GetTimeFromServer(OnDate, OnError, Hide);
    }

    private void OnDate(DateTime date)
    {
        // The reply may come after the player has closed the popup, and is then ignored.
        if (!IsActive)
            return;
        (serverDate, receivedAt) = (date, TimeUtils.CurrentServerTime());
        ShowPacks();
    }

    private void OnError()
    {
        if (!IsActive)
            return;
        ShowTooltipPopupSignal.Dispatch(new($"{LocalizationText.GetString("ERROR_CONNECTION")} {LocalizationText.GetString("UNKNOWN_F")}"));
        Hide();
    }
}

public sealed class SubscriptionPopupMediator : Mediator<SubscriptionPopup>
{
    [Inject]
    private OnBuySubscriptionSuccessSignal OnBuySubscriptionSuccessSignal { get; set; }

    [Inject]
    private OnClaimSubscriptionSuccessSignal OnClaimSubscriptionSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnBuySubscriptionSuccessSignal, _ => view.ShowPacks());
        Listen(OnClaimSubscriptionSuccessSignal, _ => view.ShowPacks());
    }
}
