namespace Vitrail.Modes;

/// <summary>The second value is the payment: Soul or Ads.</summary>
public sealed class BuyArenaTagSignal : Signal<TicketArenaParameter, ResourcesType>;

/// <param name="Callback">Told whether the purchase went through; not called for a video that was cut short.</param>
public sealed record TicketArenaParameter(int Ticket, Action<bool> Callback);

/// <summary>The server books the tickets; Soul is taken only after it has agreed.</summary>
public sealed class BuyArenaTagCmd : HeroCmd
{
    [Inject]
    private TicketArenaParameter Parameter { get; set; }

    [Inject]
    private ResourcesType Payment { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        if (Payment == ResourcesType.Soul)
            BuyWithSoul();
        else if (Payment == ResourcesType.Ads)
            BuyWithVideo();
    }

    private void BuyWithSoul()
    {
        var price = NewArenaUtils.GetNextTicketPrice(ConfigManager);
        if (Hero.GetSoul() >= price)
        {
            CallbackServer(TicketPayment.Soul, Pay);
            return;
        }
        // The check shows the shortage.
        Pay();
        Parameter.Callback(false);

        void Pay() =>
            CheckAndConsumeResourcesSignal.Dispatch(
                new(ResourcesType.Soul, price, ConsumeReason.BuyArenaTag, () => Success("soul"), ShouldShowLocation: true)
            );
    }

    private void BuyWithVideo() =>
        WatchVideoSignal.Dispatch(
            new(AdRewardReason.ArenaFreeTag, () => CallbackServer(TicketPayment.Video, () => Success("ads")), ShowReason)
        );

    private void ShowReason(string message)
    {
        if (!string.IsNullOrEmpty(message))
            ShowTooltipPopupSignal.Dispatch(new(message));
    }

    private void CallbackServer(string type, Action onBooked)
    {
        var request = ServerRequest.Claim with
        {
            OnError = code =>
            {
                ServerRequest.ShowError(code);
                Parameter.Callback(false);
            },
        };
        request.Send<BuyArena>(NewArenaAPI.BuyTicket(Hero, Parameter.Ticket, type), Apply);

        void Apply(BuyArena reply)
        {
            NewArenaUtils.UpdateTicketInfo(reply.currentTicket);
            NewArenaUtils.UpdateBuyTicketInfo(reply.buyTicketPerDay, reply.freeAdsPerDay);
            onBooked();
            Parameter.Callback(true);
        }
    }

    /// <summary>The reward is only shown: the server holds the tickets.</summary>
    private void Success(string source)
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        AddRewardFromItemInfoSignal.Dispatch(
            new(new ArenaTagRewardLogic(Parameter.Ticket), () => { }, showPopup: true, AddReason.BuyArenaTag)
        );
        Metrics.Resource.SendTagIn(
            Hero,
            ConfigManager,
            NewArenaUtils.SeasonInfo.seasonId,
            NewArenaUtils.GetRankForMetric(),
            source,
            Parameter.Ticket
        );
    }
}
