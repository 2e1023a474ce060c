namespace Vitrail.Modes;

public sealed class BuyBossModeEntryKeySignal : Signal<BossKeyParam>;

public sealed class OnBuyBossModeEntryKeySuccessSignal : Signal;

/// <param name="resourceType">Soul to pay, or Ads to watch a video.</param>
public sealed record BossKeyParam(int quantity, ResourcesType resourceType);

/// <summary>Buys as many of the wanted keys as today's allowance has left.</summary>
public sealed class BuyBossModeEntryKeyCmd : AbsBossModeCmd
{
    private int quantity;

    [Inject]
    private BossKeyParam Parameter { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnBuyBossModeEntryKeySuccessSignal OnBuyBossModeEntryKeySuccessSignal { get; set; }

    private bool IsForVideo => Parameter.resourceType == ResourcesType.Ads;

    public override void Execute()
    {
        quantity = Math.Min(Parameter.quantity, NewBossModeUtils.TicketRemainCanReceived(Hero, Parameter.resourceType));
        if (quantity < 1)
            return;
        if (IsForVideo)
            WatchVideo(AdRewardReason.BossModeFreeKey, BuyWithVideo);
        else
            BuyWithSoul();
    }

    private void BuyWithVideo() => ServerRequest.Claim.Send(NewBossModeAPI.BuyTicket(Hero, quantity, TicketPayment.Video), _ => Grant());

    /// <summary>With too little Soul the charge fails and shows where it is found; the server is not asked.</summary>
    private void BuyWithSoul()
    {
        var price = NewBossModeUtils.GetPricePurchaseOfTicket(quantity, Hero, ConfigManager);
        var charge = new CheckAndConsumeResourcesParameter(
            ResourcesType.Soul,
            price,
            ConsumeReason.BuyBossModeEntryKey,
            Grant,
            ShouldShowLocation: true
        );
        if (Hero.GetSoul() < price)
            CheckAndConsumeResourcesSignal.Dispatch(charge);
        else
            ServerRequest.Claim.Send(
                NewBossModeAPI.BuyTicket(Hero, quantity, TicketPayment.Soul),
                _ => CheckAndConsumeResourcesSignal.Dispatch(charge)
            );
    }

    private void Grant()
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        NewBossModeUtils.AddTicket(Hero, quantity, Parameter.resourceType);
        AddRewardFromItemInfoSignal.Dispatch(
            new(new BossEntryKeyRewardLogic(quantity), () => { }, showPopup: true, AddReason.BuyBossEntryKey)
        );
        OnBuyBossModeEntryKeySuccessSignal.Dispatch();
        Metrics.Resource.SendBossKey(Hero, ConfigManager, quantity, IsForVideo ? "watch_ads" : "soul");
        SaveAndLoadController.ForceSave();
    }
}
