/*
 * Grants a shop offer in return for a video. OnClick checks the offer and asks for the video;
 * OnVideoEnded checks again, claims the rewards and, if the ladder goes on, opens the popup that
 * offers the next step.
 */
namespace Vitrail.Economy;

/// <summary>Today's step of a ladder of gifts for a video.</summary>
public sealed class AdShopItemView : FreeShopItemView
{
    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    [Inject]
    private ShowConfirmViewAdPopupSignal ShowConfirmViewAdPopupSignal { get; set; }

    [Inject]
    private ShowMultiRewardReceiveSignal ShowMultiRewardReceiveSignal { get; set; }

    protected override void ShowPrice() => btnBuy.ShowAdPrice(Hero);

    protected override void OnClick()
    {
        // Captured for the callback, so that the claim is for the offer that was clicked.
        var (offer, rewards) = (Offer, RewardLogics);
        if (!CanClaim(offer))
            return;
        Metrics.IAA.SendIAARequest(Hero, ConfigManager, AdRewardReason.ShopFree, $"{offer.ShopTabType}");
        ShowAdsRewardSignal.Dispatch(new((isWatched, _) => OnVideoEnded(isWatched, offer, rewards)));
    }

    private void OnVideoEnded(bool isWatched, ShopMappingData offer, List<AbsRewardLogic> rewards)
    {
        // Availability is asked again because it may have changed while the video ran.
        if (!isWatched || !ShopUtils.CheckEnableItemAvailableInMainScene(offer, Hero))
            return;
        var ladder = ShopUtils.GetAdLadder(offer, ConfigManager);
        // On a ladder A, B, C, offer B leads to C, and C to null, which marks the end. Equipment
        // offers have no next step.
        var next = offer.ShopTabType == ShopTabType.Equipment ? null : ladder.ElementAtOrDefault(ladder.IndexOf(offer) + 1);
        // The reward popup opens at once only when no step follows; otherwise NotifyReward shows
        // it, passed as a callback to the confirm popup.
        var granted = ClaimForToday(offer, rewards, showPopup: next == null);
        if (next != null && granted.Count > 0)
            ShowConfirmViewAdPopupSignal.Dispatch(new(granted[0], next, ladder[^1], () => NotifyReward(granted)));
        if (next != null || offer.ShopTabType == ShopTabType.Equipment)
            Metrics.IAA.SendIAAResponse(Hero, ConfigManager, AdRewardReason.ShopFree, $"{offer.ShopTabType}");
    }

    private void NotifyReward(List<AbsRewardLogic> rewards) => ShowMultiRewardReceiveSignal.Dispatch(new(rewards, () => { }));
}
