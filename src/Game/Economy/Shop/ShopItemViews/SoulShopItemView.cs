/*
 * Sells an offer for one of two in-game currencies. A click asks for confirmation, Buy then checks
 * the limits and requests the payment, and OnPaid records and grants the bundle once the payment
 * callback runs. Offer and rewards are handed along this chain as arguments, not read again from
 * the view.
 */
namespace Vitrail.Economy;

/// <summary>An offer for Soul or for Blood.</summary>
public sealed class SoulShopItemView : BaseShopItemView
{
    [Inject]
    private ConfirmConsumeResourcesPopupSignal ConfirmConsumeResourcesPopupSignal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override void OnShow()
    {
        btnBuy.ShowPrice(CurrencyOf(Offer), (int)BundleInfo.Price);
        btnBuy.ShowFormerPrice(BundleInfo.FakeSale > 0 ? BundleInfo.FakeSale.ToNumberQuantityFormat() : "");
        // Both conditions are needed: a Sale without ExtraTag shows no percentage.
        if (BundleInfo is { Sale: > 0, ExtraTag: true })
            SetTag($"-{BundleInfo.Sale}%");
    }

    protected override void OnClick()
    {
        // Held in locals because views are pooled: this one may show another offer by the time the
        // popup's callback runs.
        var (offer, rewards) = (Offer, RewardLogics);
        var (question, yes, cancel) = (
            LocalizationText.GetString("CONFIRM_BUY"),
            LocalizationText.GetString("YES"),
            LocalizationText.GetString("CANCEL")
        );
        // The same cast to int is used for the label, the question and the payment, so all three
        // agree on the amount.
        var price = (CurrencyOf(offer), (int)offer.Bundle.Price);
        ConfirmConsumeResourcesPopupSignal.Dispatch(
            new(question, yes, cancel, Hero.CharacterId(), rewards, price, () => Buy(offer, rewards))
        );
    }

    private static ResourcesType CurrencyOf(ShopMappingData offer) =>
        offer.ShopItemType == ShopItemType.Blood ? ResourcesType.Blood : ResourcesType.Soul;

    /// <summary>
    /// Limits are checked after the confirmation, against the hero's state at that moment. One
    /// reward over its token limit stops the whole purchase: with 8 of 10 tokens held, 3 more are
    /// refused and 2 pass.
    /// </summary>
    private void Buy(ShopMappingData offer, List<AbsRewardLogic> rewards)
    {
        if (PackUtils.HasReachedLimitPurchased(Hero, offer.Bundle))
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("PURCHASE_LIMITED")));
        else if (rewards.Exists(reward => ShopUtils.ExceedsTokenLimit(reward, Hero)))
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("ARCANA_OVER_CAN_BUY")));
        else
            CheckAndConsumeResourcesSignal.Dispatch(
                new(CurrencyOf(offer), (int)offer.Bundle.Price, ConsumeReason.BuyShop, () => OnPaid(offer, rewards))
            );
    }

    private void OnPaid(ShopMappingData offer, List<AbsRewardLogic> rewards)
    {
        Hero.firstBundleData.AddLogBuyFirstBundle(offer.Bundle.Id);
        Claim(offer, rewards, showPopup: true);
    }
}
