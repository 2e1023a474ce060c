namespace Vitrail.Economy;

/// <summary>Dispatched whenever the lobby is shown: finishes undelivered packs, and once in a run fetches the time that is left.</summary>
public sealed class GetRemoveAdsPackSubSignal : Signal;

public sealed class GetRemoveAdsPackSubCmd : Command
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyRemoveAdsPackSignal BuyRemoveAdsPackSignal { get; set; }

    public override void Execute()
    {
        foreach (var pack in ConfigManager.GetConfig<RemoveAdsPackConfig>().GetRemoveAdsPack().Where(pack => pack.IsUndelivered(Hero)))
            BuyRemoveAdsPackSignal.Dispatch(pack);
        if (!Hero.CheckHasRemainTimeRemoveAdsPack() || AdsInterstitialUtils.HasUpdateSubInfoFromServer)
            return;
        AdsInterstitialUtils.HasUpdateSubInfoFromServer = true;
        (ServerRequest.Query with { OnError = AdsAPI.ShowError }).Send<AdsInterstitialData>(AdsAPI.GetRemainingTimeRemoveAds(Hero), Update);
    }

    /// <summary>A server that has lost a purchase must not take the paid time away.</summary>
    private void Update(AdsInterstitialData reply)
    {
        if (reply.endTime >= Hero.GetEndTimeRemoveAds())
            Hero.UpdateRemoveAdsSubInfo(reply);
    }
}
