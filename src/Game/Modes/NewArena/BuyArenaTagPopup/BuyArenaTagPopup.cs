/*
 * Offers the ticket in two views, each with its own button and count. Both buttons lead to
 * BuyWith, which dispatches BuyArenaTagSignal with OnBought as the callback. A purchase that went
 * through comes back there, and UpdateUI reads the new counts and the next price from
 * NewArenaUtils.
 */
namespace Vitrail.Modes;

/// <summary>Sells one duel ticket at a time, for Soul or for a video.</summary>
public sealed class BuyArenaTagPopup : AbsBuyTicketPopup
{
    private const string Title = "X1";

    [Child]
    private readonly BuyTicketView adTicketView;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyArenaTagSignal BuyArenaTagSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        adTicketView.RegisterBuy(() => BuyWith(ResourcesType.Ads));
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => UpdateUI();

    protected override void Buy() => BuyWith(ResourcesType.Soul);

    private void BuyWith(ResourcesType payment) => BuyArenaTagSignal.Dispatch(new(Ticket: 1, OnBought), payment);

    private void OnBought(bool isBought)
    {
        // The reply may come after the popup is gone, and a failed purchase leaves nothing new to
        // show.
        if (isBought && IsAlive)
            UpdateUI();
    }

    private void UpdateUI()
    {
        Show(Title, NewArenaUtils.NumBuyTicket, NewArenaUtils.SeasonInfo.buyTicketPerDay);
        buy.ShowCurrency(ResourcesType.Soul, NewArenaUtils.GetNextTicketPrice(ConfigManager));
        adTicketView.SetTitle(Title);
        adTicketView.Show(NewArenaUtils.NumGetFreeTicketByAds, NewArenaUtils.SeasonInfo.freeAdsPerDay);
    }
}
