/*
 * Shows the tickets left to buy today and sends each purchase to the server through a signal. The
 * Soul button and the video button meet in one method that checks the day's remainder. The popup
 * changes nothing in the hero's record itself: it is redrawn from there once a purchase has
 * succeeded.
 */
namespace Vitrail.Modes;

/// <summary>Sells one tower ticket at a time, for Soul or for a video.</summary>
public sealed class BuyBloodTowerTicketPopup : AbsBuyDailyTicketPopup
{
    private const string OneTicket = "X1";

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyTicketBloodTowerSignal BuyTicketBloodTowerSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    private BloodTowerData Tower => Hero.newBloodTowerData;
    private NewBloodTowerConfig Config => ConfigManager.GetConfig<NewBloodTowerConfig>();

    /// <summary>
    /// The arguments are not needed, because the command updates the record before it reports
    /// success.
    /// </summary>
    public void OnBuySuccess(ResourcesType paid, int tickets) => UpdateUI();

    protected override void OnCreated()
    {
        base.OnCreated();
        // The remainder is read at each press, not once at creation.
        adTicketView.RegisterBuy(() => Buy(ResourcesType.Ads, Tower.limitedAdsFree));
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        // A hero with a full store gets a toast instead of the popup: with a maximum of 5, 4
        // tickets open it and 5 do not.
        if (Tower.ticket < Config.GetTicketMaxStore())
        {
            UpdateUI();
            return;
        }
        Hide();
        Toast("BLOOD_TOWER_MAX_TICKET_REACHED");
    }

    protected override void Buy() => Buy(ResourcesType.Soul, Tower.limitedBuyTicket);

    private void Buy(ResourcesType payment, int leftToday)
    {
        if (leftToday < 1)
            Toast("REACHED_LIMIT_BOSS_ENTRY_CAN_PURCHASE");
        else
            BuyTicketBloodTowerSignal.Dispatch(new(1, _ => { }), payment);
    }

    private void UpdateUI()
    {
        var limit = Config.GetBuyLimitedTicket();
        Show(OneTicket, Tower.limitedBuyTicket, limit);
        buy.ShowCurrency(ResourcesType.Soul, NewBloodTowerUtils.GetTicketPrice(Hero, ConfigManager));
        adTicketView.SetTitle(OneTicket);
        adTicketView.Show(Tower.limitedAdsFree, limit);
    }

    private void Toast(string key) => ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(key)));
}
