/*
 * Grants the daily reward of a running subscription, at most once per server day. Execute fetches
 * the server's date, and Claim checks it against the purchase and claim logs, records the claim,
 * hands out the reward and saves. The caller hears of either outcome through ErrorCallback.
 */
namespace Vitrail.Economy;

public sealed class ClaimSubscriptionRewardSignal : Signal<ClaimSubscriptionRewardParameter>;

public sealed class OnClaimSubscriptionSuccessSignal : Signal<SubscriptionItemProduct>;

/// <param name="ErrorCallback">Receives the reason of a failure, or an empty text on success.</param>
public sealed record ClaimSubscriptionRewardParameter(SubscriptionItemProduct SubscriptionItemProduct, Action<string> ErrorCallback);

public sealed class ClaimSubscriptionRewardCmd : Command
{
    [Inject]
    private ClaimSubscriptionRewardParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnClaimSubscriptionSuccessSignal OnClaimSubscriptionSuccessSignal { get; set; }

    public override void Execute() =>
        SubscriptionUtils.GetTimeFromServer(Claim, () => Parameter.ErrorCallback(LocalizationText.GetString("SUBSCRIPTION_ERROR_SERVER")));

    private void Claim(DateTime date)
    {
        var product = Parameter.SubscriptionItemProduct;
        // False when the subscription isn't running, or when the logged claim date equals the
        // server's current day.
        if (!SubscriptionUtils.ClaimSubscriptionAvailable(product, date, Hero))
        {
            Parameter.ErrorCallback(LocalizationText.GetString("SUBSCRIPTION_ERROR_CLAIM"));
            return;
        }

        // The log entry is what refuses a second claim today. It has to precede the save, to be
        // part of it, and the success signal, whose listener redraws the packs from the log.
        Hero.subscriptionData.SaveLogClaim(product, date);
        AddRewardFromItemInfoSignal.Dispatch(new(product.RewardReceiveEachDay(), () => { }, showPopup: true, AddReason.ClaimSubscription));
        SaveAndLoadController.SaveFrame();
        Parameter.ErrorCallback("");
        OnClaimSubscriptionSuccessSignal.Dispatch(product);
    }
}
