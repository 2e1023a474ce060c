/*
 * Shows a shop card that can be claimed once a day, with either its buy button or a countdown to
 * midnight. OnShow picks the state from the claim record. A click checks again through CanClaim
 * before ClaimForToday stamps the offer and grants it.
 */
namespace Vitrail.Economy;

/// <summary>A gift, once a day.</summary>
public class FreeShopItemView : BaseShopItemView
{
    [Child]
    private readonly SceneObject mask;

    [Child]
    private readonly Countdown lbLock;

    protected override void OnShow()
    {
        var isOpen = ShopUtils.CheckEnableItemAvailableInMainScene(Offer, Hero);
        (btnBuy.Owner.Active, mask.Active) = (isOpen, !isOpen);
        ShowPrice();
        // The cast drops the fraction, so one second is added: 59.4 s left becomes 60 s, and the
        // refresh falls after the day has changed.
        if (isOpen)
            SetTag(LocalizationText.GetString("FREE"));
        else
            lbLock.Start((long)ShopUtils.TimeUntilMidnight.TotalSeconds + 1, () => OnRefreshShopSignal.Dispatch());
    }

    protected override void OnClick()
    {
        if (CanClaim(Offer))
            ClaimForToday(Offer, RewardLogics, showPopup: true);
    }

    protected virtual void ShowPrice() => btnBuy.ShowFree();

    /// <summary>What the screen shows may be a day old; then it is refreshed.</summary>
    protected bool CanClaim(ShopMappingData offer)
    {
        if (ShopUtils.IsValid(offer, Hero, ConfigManager) && ShopUtils.CheckEnableItemAvailableInMainScene(offer, Hero))
            return true;
        OnRefreshShopSignal.Dispatch();
        return false;
    }

    /// <summary>Returns what was granted.</summary>
    protected List<AbsRewardLogic> ClaimForToday(ShopMappingData offer, List<AbsRewardLogic> rewards, bool showPopup)
    {
        // IsValid reads this stamp for Free offers, while CheckEnableItemAvailableInMainScene
        // reads the separate claim record.
        ShopUtils.SaveFreeStamp(offer, Hero);
        return Claim(offer, rewards, showPopup);
    }
}
