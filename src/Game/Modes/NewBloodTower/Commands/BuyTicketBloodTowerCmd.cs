namespace Vitrail.Modes;

/// <summary>Buys tickets for Soul or for a video.</summary>
public sealed class BuyTicketBloodTowerSignal : Signal<TicketBloodTowerParameter, ResourcesType>;

/// <summary>Carries what was paid and the number of tickets.</summary>
public sealed class OnBuyTicketBloodTowerSuccessSignal : Signal<ResourcesType, int>;

public sealed class BuyTicketBloodTowerCmd : AbsBloodTowerCmd
{
    [Inject]
    private TicketBloodTowerParameter Parameter { get; set; }

    [Inject]
    private ResourcesType Currency { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnBuyTicketBloodTowerSuccessSignal OnBuyTicketBloodTowerSuccessSignal { get; set; }

    public override void Execute()
    {
        if (Currency == ResourcesType.Soul)
            BuyWithSoul();
        else if (Currency == ResourcesType.Ads)
            WatchVideo(AdRewardReason.BloodTowerFreeKey, () => CallServer(TicketPayment.Video, Success));
    }

    private void BuyWithSoul()
    {
        var price = NewBloodTowerUtils.GetTicketPrice(Hero, ConfigManager);
        if (Hero.GetSoul() >= price)
        {
            CallServer(TicketPayment.Soul, Charge);
            return;
        }

        // The charge fails and shows where Soul is found.
        Charge();
        Parameter.Callback(false);

        void Charge() =>
            CheckAndConsumeResourcesSignal.Dispatch(
                new(ResourcesType.Soul, price, ConsumeReason.BuyBloodTowerKey, Success, ShouldShowLocation: true)
            );
    }

    private void CallServer(string type, Action onBooked) =>
        Parameter.Request.Send<BloodTowerBackEndData>(
            NewBloodTowerAPI.BuyTicket(Hero, Parameter.Ticket, type),
            reply =>
            {
                NewBloodTowerUtils.UpdateTickets(Hero, reply);
                onBooked();
                Parameter.Callback(true);
                SaveAndLoadController.ForceSave();
            }
        );

    private void Success()
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        AddRewardFromItemInfoSignal.Dispatch(
            new(new BloodTowerKeyRewardLogic(Parameter.Ticket), () => { }, true, AddReason.BuyBloodTowerTicket)
        );
        OnBuyTicketBloodTowerSuccessSignal.Dispatch(Currency, Parameter.Ticket);
    }
}
