namespace Vitrail.Economy;

/// <summary>
/// Reports a paid pack to the server and grants its days and items. Dispatch it again to finish one that is still undelivered.
/// </summary>
public sealed class BuyRemoveAdsPackSignal : Signal<RemoveAdsPackInfo>;

public sealed class BuyRemoveAdsPackCmd : Command
{
    [Inject]
    private RemoveAdsPackInfo Pack { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    private Dictionary<string, string> Receipts => Hero.GetAdsInterstitialData().undeliveredReceipts;

    public override void Execute()
    {
        Receipts.TryAdd($"{Pack.Id}", $"{Guid.NewGuid():N}");
        var receipt = Receipts[$"{Pack.Id}"];
        (ServerRequest.Claim with { OnError = AdsAPI.ShowError }).Send(
            AdsAPI.BuyRemoveAdsPack(Hero, Pack.Time, Pack.Id, receipt),
            ParseConfirmation,
            reply => Deliver(reply, receipt)
        );
    }

    /// <summary>A reply without an end time confirms nothing, so the receipt is kept for another attempt.</summary>
    private static AdsInterstitialData ParseConfirmation(string text) =>
        ServerRequest.Parse<AdsInterstitialData>(text) is { endTime: > 0 } reply
            ? reply
            : throw new InvalidDataException("Error parse object to ads pack");

    /// <summary>A late reply may find the pack delivered by a retry, or the game loaded anew with its own copy of the receipt.</summary>
    private void Deliver(AdsInterstitialData reply, string receipt)
    {
        if (Receipts.GetValueOrDefault($"{Pack.Id}") != receipt || InjectionBinder.GetInstance<MainCharacterData>() != Hero)
            return;
        Receipts.Remove($"{Pack.Id}");
        Hero.UpdateRemoveAdsSubInfo(reply);
        AddRewardFromItemInfoSignal.Dispatch(new(Pack.GetRewards(ConfigManager), () => { }, showPopup: true, AddReason.RemoveAdsPack));
        SaveAndLoadController.SaveFrame();
    }
}
