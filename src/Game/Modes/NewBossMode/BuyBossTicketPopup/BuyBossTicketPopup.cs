namespace Vitrail.Modes;

/// <summary>Sells one entry key at a time, for Soul or for a video. An offer that is used up for today takes no clicks.</summary>
public sealed class BuyBossTicketPopup : AbsBuyDailyTicketPopup
{
    public const int QUANTITY = 1;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyBossModeEntryKeySignal BuyBossModeEntryKeySignal { get; set; }

    public void UpdateUI()
    {
        Show($"X{QUANTITY}", Hero.newBossModeData.limitTicketCanPurchase, NewBossModeUtils.MAX_TICKET);
        buy.ShowCurrency(ResourcesType.Soul, NewBossModeUtils.GetPricePurchaseOfTicket(QUANTITY, Hero, ConfigManager));
        adTicketView.SetTitle($"X{QUANTITY}");
        adTicketView.Show(Hero.newBossModeData.limitTicketCanViewAds, NewBossModeUtils.MAX_TICKET);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        adTicketView.RegisterBuy(() => BuyBossModeEntryKeySignal.Dispatch(new(QUANTITY, ResourcesType.Ads)));
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => UpdateUI();

    protected override void Buy() => BuyBossModeEntryKeySignal.Dispatch(new(QUANTITY, ResourcesType.Soul));
}
